/** The grandfather: his figure, how he stands and laughs, comes in, and answers the grandmother. */
import { level1, play } from '../../game/story.ts';
import { at, clip, from, holder, loopFrom, picker, pops, stateClip, swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { pose, rig } from '../../library/pose.ts';

// His parts lie around the middle of their pictures.
holder('dwdww', at('_399', -32.5, -24.5));
holder('faceeeee', at('_398', -65, -81, { scale: 1.11 }));
holder('gjacket2tshcopy', at('_394', -99.5, -116));
holder('gpleg', at('_393', -89.5, -144.5));
holder('armmtsh', at('_395', -36, -51.5));
holder('arm00tsha', at('_395', 36, -51.5, { mirror: true }));
for (const name of ['sasasa', 'hnad00001'] as const) holder(name, at('_396', -25.5, -41));
for (const name of ['_77777777y', 'gphand'] as const) holder(name, at('_397', -29, -31.5));
holder('Grandpaeyebro', at('_400', -15.2, -5.4, { scale: 0.893 }));
holder('lipsasas', at('_53', 28.4, -17, { scale: 0.567, mirror: true }));

const lips = (x: number, y: number, scale: number | readonly [number, number]) =>
  at('_53', x, y, { scale, mirror: true });
picker('lipsasascopy', 30, {
  '0-6': lips(28.4, -17, 0.567),
  '7-11': lips(26.2, -14, [0.52, 0.43]),
  '12-16': lips(24.7, -13, [0.48, 0.32]),
  '17-21': lips(28.4, -17, 0.57),
  '22-29': lips(26.2, -16, [0.52, 0.43]),
});

const white =
  'M-11.5 3.5C-10.5 -5 -5 -7.5 1.5 -7.5C8.5 -7.5 13.5 -4 14 4C12.5 9.5 8 11.8 1.5 11.8C-5 11.8 -10 9 -11.5 3.5Z';

/** Blinks once in its 50 frames; the brow comes down with the lid. */
function eye(name: ClipName, [x, y]: readonly [number, number], more: 'wrinkle' | 'heavy brow' | 'plain'): void {
  const lowered = { x: 19.3, y: -5.2, pivot: [-14.4, 5.2], skew: [-3.7, 176.3], jump: true } as const;
  const early = { x: 19.3, y: -5.2, pivot: [-14.3, 5.3], skew: [-2.7, 177.3], jump: true } as const;
  const brow = (move: Parameters<typeof at>[3]) =>
    at('Grandpaeyebro', 3.5, -10.9, { scale: 1.1, mirror: true, ...move });
  clip(
    name,
    {
      ...(more === 'heavy brow' && {
        browAbove: brow({ move: { '9-10': early, '11-13': lowered, 14: { jump: true } } }),
      }),
      brow: brow({ move: { '11-13': lowered, 14: { jump: true } } }),
      ...(more === 'wrinkle' && {
        wrinkle: at('_8', -13.8, 1, {
          scale: [1.171, 1.744],
          mirror: true,
          move: { '11-13': { x: -12.8, y: 5, jump: true }, 14: { jump: true } },
        }),
      }),
      pupil: at('_403', x + 6.5, y + 6.5, { scale: 1.3, pivot: [6.5, 6.5], on: '0-10 14-49', mask: 'white' }),
      open: at('_401', -14, -10, { on: '0-10 14-49' }),
      lid: at('_402', -18, -14, { on: '11-13' }),
    },
    { frames: 50, masks: { white } },
  );
}
eye('mc_eye003', [-6, -4], 'heavy brow');
eye('mc_eye003copy2', [-12, -4], 'plain');
eye('mc_eye005', [-6, -4], 'wrinkle');
eye('mc_eye005copy2', [0, -2], 'wrinkle');

/** He faces right here, and left on stage: near is what is near to us. */
const grandpa = rig(
  {
    nose: at('dwdww', 18.5, -191),
    mouth: at('lipsasas', 17.1, -173.8),
    farEye: at('mc_eye003', 49.9, -204.7, { scale: [0.742, 0.8], mirror: true, pivot: [-14, 4.8] }),
    nearEye: at('mc_eye005', -4.8, -208.5),
    face: at('faceeeee', -1.1, -212.1),
    hand: at('_77777777y', -122.5, 21.2, { pivot: [-21.7, -22.3] }),
    forearm: at('sasasa', -119.9, -62.5, { scale: [1, 1.21], pivot: [-3.3, -35.8] }),
    arm: at('armmtsh', -90.4, -136.9, { pivot: [17.7, -41.8] }),
    jacket: at('gjacket2tshcopy', 2, -70.5),
    legs: at('gpleg', 0.2, 135.8),
    farHand: at('gphand', 108.9, 8.4, { scale: 0.921, skew: [-25.8, 154.2], pivot: [-21.8, -22.3] }),
    farForearm: at('hnad00001', 73.2, -59.9, { scale: [0.921, 1.114], skew: [-25.8, 154.2], pivot: [-3.3, -35.8] }),
    farArm: at('arm00tsha', 72.5, -88.1, { scale: 0.921, turn: 6.7 }),
    shadow: at('gshadow', 2.9, 261.2, { scale: 1.66 }),
  },
  {
    leans: { about: [40, -153], parts: ['nose', 'mouth', 'farEye', 'nearEye', 'face'] },
    nods: { about: [-16, -149.5], parts: ['nose', 'mouth', 'farEye', 'nearEye', 'face'] },
    rocks: { about: [-106, -107.5], parts: ['nose', 'mouth', 'farEye', 'nearEye', 'face'] },
  },
);

/** Shoulders and arms rise with his head. */
const rises = (frame: number, last: number, by: number, turn: number) => ({
  jacket: { [frame]: { dy: -by }, [last]: {} },
  arm: { [frame]: { dy: -by, turn }, [last]: {} },
  forearm: { [frame]: { dy: -by, turn }, [last]: {} },
  hand: { [frame]: { dy: -by, turn }, [last]: {} },
  farHand: { [frame]: { dy: -by, turn: -turn }, [last]: {} },
  farForearm: { [frame]: { dy: -by, turn: -turn }, [last]: {} },
});

pose('GPstandnormalstep03', grandpa, {
  frames: 25,
  move: { leans: { 12: { turn: 2.5 }, 24: {} }, ...rises(12, 24, 0.8, 0.1) },
});

pose('GPstandlaugh', grandpa, {
  frames: 13,
  move: {
    rocks: { 6: { turn: -3 }, 12: {} },
    ...rises(6, 12, 3, 0.7),
    farArm: { 6: { turn: -1.4 }, 12: {} },
  },
});

/** "All right!" */
const leaning = <Move>(move: Move) => ({ '7-42': move, 49: {} });
pose('GPstandhello', grandpa, {
  frames: 50,
  add: {
    words: at('Mc_txtgranny', 70.6, -241.3, { scale: 0.44, mirror: true, show: 4, ...pops('0-7', '42-49', 0.3) }),
  },
  show: {
    mouth: { 0: swap('lipsasascopy', 0), 7: swap('lipsasascopy', loopFrom(0)), 42: swap('lipsasascopy', 0) },
    farEye: { 0: from(7), 7: swap('mc_eye003copy2', 7), 42: swap('mc_eye003copy2', from(7)), 49: 7 },
    nearEye: { 0: from(7), 7: swap('mc_eye005copy2', 7), 42: swap('mc_eye005copy2', from(7)), 49: 7 },
  },
  move: {
    nods: leaning({ turn: 5.2 }),
    hand: leaning({ turn: 3.2 }),
    forearm: leaning({ turn: 3.2 }),
    farHand: leaning({ turn: -1.2 }),
    farForearm: leaning({ turn: -1.2 }),
    farArm: leaning({ turn: -1.2 }),
  },
  scripts: { 7: () => play('grandpaOk', 'grandpaOkSND') },
  end() {
    play('byeSound');
    level1.send('ninu2', 'bye');
    level1.send('grandpa1', 'normal');
  },
});

/** Rocks from foot to foot; after three or nine frames he stands as at rest. */
clip(
  'GPwalks',
  {
    grandpa: at('GPstandnormalstep03', 2.9, 270, {
      pivot: [2.9, 270],
      move: { '1-2': { dy: -7, turn: 2.5 }, 3: {}, '4-5': { dy: -7, turn: -2.5 } },
    }),
  },
  { frames: 6 },
);

clip(
  'grandfacome',
  {
    grandpa: at('GPwalks', 322, -1.9, {
      scale: 0.567,
      mirror: true,
      on: '0-9',
      move: { 9: { x: -1.7 } },
    }),
  },
  { frames: 11, end: { 1: () => level1.send('grandpa1', 'normal') } },
);

stateClip(
  'Mc_Grandpains4',
  {
    normal: 'GPstandnormalstep03',
    laugh: 'GPstandlaugh',
    comein: at('grandfacome', 0, 0.9),
    ok: 'GPstandhello',
    blank: null,
  },
  { at: { x: -1.7, y: -1, scale: 0.567, mirror: true } },
);
