/** The parts of Ninu turned a little to one side: hands, arms, mouths, eyes, hair and legs. */
import { at, but, clip, holder, picker, type Things } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { PictureName } from '../../library/pictures.ts';
import type { Move, Stand, Times } from '../../library/place.ts';

// Scales multiply: 0.626 here times the rig's [2.42, 1.92] in turned.ts draws the dress at about
// [1.51, 1.20]. Change one and the other has to follow.
holder('Baby34Dress_1', at('_101', -37, -60, { scale: 0.626 }));
holder('baby_face_1', at('_75', -58, -63, { scale: 0.561 }));
holder('bclbodycopy_1', at('_100', 44.2, -60.7, { scale: [0.679, 0.723], skew: [-13.7, -178.5] }));
/** A hem. No pose shows it. */
holder('MC_Sqart', at('_103', -59, -9, { scale: 0.796 }));
holder('barmcopy2_1', at('_76', -11, -27, { scale: 0.678 }));
holder('eyedropshspe01', at('_107', -18, -10, { scale: 0.783 }));
holder('sobingdrop', at('eyedropshspe01', 0.1, 0.7));

/**
 * The offsets grow with the size, so that the picture's point 48, 37 lands on 3, 8 at every scale:
 * 0.5 gives -21, -10.5 and 0.4 gives -16.2, -6.8. Mouths change without drifting.
 */
const mouth = (picture: PictureName, size: number) => at(picture, -48 * size + 3, -37 * size + 8, { scale: size });
picker('leaps34', 14, {
  0: mouth('_40', 0.4),
  1: mouth('_41', 0.36),
  2: mouth('_42', 0.45),
  3: mouth('_43', 0.5),
  4: mouth('_44', 0.4),
  5: mouth('_45', 0.36),
  9: mouth('_41', 0.34),
});

/** Hands and forearms hang from their joint, which is somewhere in the picture. */
const hang = (picture: PictureName, joint: readonly [x: number, y: number], how: Stand) =>
  at(picture, 0, 0, { pivot: joint, ...how });

// Poses ask for these by number: the rig rests with 0 and 8, and `holding` shows 12. The joint
// lies at 0, 0 in each, so hands can be swapped without coming loose from the wrist.
picker('bpaw_1', 18, {
  0: hang('_82', [17.3, -0.4], { scale: 0.698 }),
  1: hang('_83', [22.4, 27.4], { scale: 0.606, turn: 90 }),
  2: hang('_84', [15.2, 24.2], { scale: 0.623, turn: 90 }),
  5: hang('_88', [11.3, 15], { scale: 1.045, turn: 90 }),
  6: hang('_89', [12.7, 21.8], { scale: 0.697, turn: 90 }),
  8: hang('_91', [25, 2], { scale: 0.625 }),
  9: hang('_92', [24.4, 8.9], { scale: 0.9 }),
  10: hang('_93', [23.5, 9.1], { scale: 0.932 }),
  12: hang('_90', [22.6, 9.2], { scale: 1.112, mirror: true }),
  13: hang('_95', [16.4, -1.4], { scale: 0.75 }),
  14: hang('_96', [16.4, -1.4], { scale: 0.75 }),
  15: hang('_97', [29, 5.8], { scale: 1.037 }),
  17: hang('_99', [12.3, -0.6], { scale: 1.03 }),
});

const bare = { scale: [0.687, 0.756], skew: [-1.4, 1.3] } as const;
const far = hang('_77', [25.5, 6.1], bare);
const near = hang('_80', [25.5, 6.1], bare);
/** Of the oven glove, round the wrist. */
const cuff = at('_81', 0, 50, { pivot: [18, 45.4], scale: [0.72, 0.684], skew: [-3.6, 6.6] });
// The near arm rests at 3 and the far one at 0; 6 and 5 are the same arms with the cuff, listed
// first so that it lies over the forearm.
picker('bhand1_1', 7, { 0: far, 3: near, 5: [cuff, far], 6: [cuff, near] });

holder('hair_bow', at('_74', -45, -48, { scale: 0.56 }));
const bows = [
  at('hair_bow', -78, -48, { scale: [0.72, 0.62], turn: -8, as: 'bowL' }),
  at('hair_bow', 57, -46, { scale: [0.86, 0.64], mirror: true, turn: 8, as: 'bowR' }),
] as const;
holder('bhair03', ...bows, at('_73', -98.2, -74.3, { scale: 0.591, turn: -4.4 }));
holder('babyhairR_1', ...bows, at('_235', -88.4, -84.6, { scale: 0.785 }));

// Legs, with the shoes pointing where she looks.
picker('babylegLsdsdcopy_1', 2, { '0-1': at('_106', -42.5, -13, { scale: 1.62 }) });
holder(
  'legscopy',
  at('babylegLsdsdcopy_1', 27.4, 9.5, { show: 0, as: 'shoeR' }),
  at('B_leg2copysdsd_1', 26.4, -45.5, { skew: [-9, -9], pivot: [-9.4, -28.4], show: 0, as: 'legR' }),
  at('babylegLsdsdcopy_1', -25.6, 4.5, { show: 0, as: 'shoeL' }),
  at('B_leg2copysdsd_1', -25.8, -50.5, { skew: [-7, -7], pivot: [-9.4, -28.4], show: 0, as: 'legL' }),
);

// Eyes. The near one is drawn to be mirrored.

interface Eye {
  side: 'near' | 'far';
  /**
   * Has to be above 10, since the eye opens again at 10 and stays so to the last frame, and above
   * the last key of `wander`.
   */
  frames?: number;
  /** Where the iris looks, in units from straight ahead. */
  look?: readonly [x: number, y: number];
  wander?: Times<Move>;
  mood?: 'tense' | 'sobbing';
  /** Looking down, the lid comes along; the eyeball is another one, drawn about its middle. */
  down?: true;
}

/**
 * `eye` reads the lids by position: open, half shut, shut. `open` and `half` outline the gap
 * between them, with the iris midway across: the near gap starts from -12.4 and 21.9, so x is 4.7;
 * the far one from -10 and 17.2, so 3.6.
 */
const SIDES = {
  near: {
    lids: ['_07', '_08', '_09'],
    lid: { x: -34.7, y: -37.9, how: { scale: [0.415, 0.38] } },
    iris: at('_010pngddd', 4.7, 5.1, { scale: [0.341, 0.405], pivot: [44.5, 47.5] }),
    brow: at('_011', -7, -39.5, { scale: 0.19 }),
    open: 'M-12.4 9.3 C-13.5 -6.4 -5.3 -14.8 5.8 -14.8 C16 -14.8 22.5 -5.4 21.9 8.3 C20.9 20 13.8 24.4 4.7 24.4 C-4.4 24.4 -11.4 20 -12.4 9.3 Z',
    half: 'M-12.9 5 C-7.4 -7 16.9 -8.4 22.3 1.2 C21.9 18 13.8 24.4 4.7 24.4 C-4.4 24.4 -12 19 -12.9 5 Z',
  },
  far: {
    lids: ['_033', '_034', '_035'],
    lid: { x: 27, y: -29, how: { scale: [0.53, 0.5], mirror: true } },
    iris: at('_010', 3.6, 5.1, { scale: [0.29, 0.405], pivot: [44.5, 47.5], mirror: true }),
    brow: at('_011', -8, -33, { scale: [0.16, 0.18], turn: -4 }),
    open: 'M-10 9.4 C-10.8 -6 -4.4 -14.1 4.4 -14.1 C12.4 -14.1 17.6 -5 17.2 8.4 C16.4 20 10.8 24.3 3.6 24.3 C-3.6 24.3 -9.2 20 -10 9.4 Z',
    half: 'M-10.3 5 C-6 -6.6 13.2 -7.9 17.5 2.2 C17.2 18 10.8 24.3 3.6 24.3 C-3.6 24.3 -9.6 19 -10.3 5 Z',
  },
} as const;

/**
 * Blinks once a round: open for 0 to 3, half shut for 4 to 6, shut for 7 to 9, then open to the
 * end. Lids, iris, brow and mask each carry these frames themselves, so a new timing has to go
 * into all of them.
 */
function eye(name: ClipName, { side, frames = 40, look = [0, 0], wander, mood, down }: Eye): void {
  const { lids, lid, iris, brow, open, half } = SIDES[side];
  const last = frames - 1;
  const [opened, halfShut, shut] = lids.map(picture => (on: string) => at(picture, lid.x, lid.y, { ...lid.how, on }));
  const sink = { 4: { dy: 1, jump: true }, 7: { dy: 3, jump: true }, 10: { jump: true } };
  const worried = at('_011', side === 'near' ? -12 : -9, -29, { scale: brow.how.scale ?? 1, turn: -24 });
  // The iris is gone for 7 to 9, or it would show on the shut lid. With 40 frames the range reads
  // `0-6 10-39`.
  const sees = { on: `0-6 10-${last}`, mask: 'lids', ...(wander && { move: wander }) };
  // Topmost first: the iris lies over the lid pictures, and only the mask keeps it inside the gap.
  // `iball3_4` brings its own scale and pivot, so those of the iris are left out, or they would
  // count twice.
  const things: Things = {
    ...(mood === 'sobbing' && { tear: at('sobingdrop', 2, 34, { turn: 90, scale: 0.62 }) }),
    brow: but(mood ? worried : brow, { move: sink }),
    iris: at(down ? 'iball3_4' : iris.symbol, iris.x + look[0], iris.y + look[1], { ...(!down && iris.how), ...sees }),
    ...(opened && !down && { open: opened(`0-3 10-${last}`) }),
    ...(halfShut && { half: halfShut(down ? `0-6 10-${last}` : '4-6') }),
    ...(shut && { shut: shut('7-9') }),
  };
  clip(name, things, { frames, masks: { lids: { 0: down ? half : open, 4: half, 10: down ? half : open } } });
}

/** A glance to one side, then, farther, to the other. */
const glances = (near: boolean): Times<Move> =>
  Object.fromEntries(
    (
      [
        [16, 1.8, -2.5],
        [19, 4.7, -5.5],
        [29, 1.8, -3.2],
        [32, -0.1, -0.6],
        [42, -3.1, 2.6],
        [46, -8.1, 6],
        [57, -3.1, 2.4],
        [60, 0, 0],
      ] as const
    ).map(([frame, nearX, farX]) => [frame, { dx: (near ? nearX : farX) * 0.7, jump: true }]),
  );

eye('Eyeblink002', { side: 'near' });
eye('Eyebkink001', { side: 'far' });
// The rig mirrors the near eye, so its x runs the other way: 4 here and -4 for the far one look to
// the same side.
eye('Eyeblink0side', { side: 'near', look: [4, -2] });
eye('Eyebkink0side', { side: 'far', look: [-4, -2] });
// The glances go on until 60, past the usual 40 frames. At 46 the near iris is at -8.1 * 0.7 =
// -5.67 and the far one at 4.2, which is one direction on her face.
eye('Eyeblinkwacth1', { side: 'near', frames: 75, wander: glances(true) });
eye('Eyebkinkwatch', { side: 'far', frames: 75, wander: glances(false) });
eye('Eyeblinkwacthtense1', { side: 'near', frames: 75, wander: glances(true), mood: 'tense' });
eye('Eyebkinkwatchtense', { side: 'far', frames: 75, wander: glances(false), mood: 'tense' });
eye('Eyeblinksobbing1', { side: 'near', mood: 'sobbing' });
eye('Eyebkinksobbing', { side: 'far', mood: 'sobbing' });
eye('Eyeblink_Look_at_Remy', { side: 'near', look: [4, 1] });
eye('Eyebkink_Look_at_Remy', { side: 'far', look: [-4, 1] });
holder('iball3_4', at('_010', 0, 0, { scale: [0.32, 0.38], pivot: [44.5, 47.5] }));
eye('Eyeblink0down', { side: 'near', look: [0, 12], down: true });
eye('Eyebkink0down', { side: 'far', look: [0, 12], down: true });

// Crying: both eyes squeezed shut, and tears that run down and outwards.
const tears = (count: number, run: number) =>
  Array.from({ length: count }, (_, i) => {
    // How far a tear has run, from 0 to 1: the first of frame 0 is at 0.1 / 5 = 0.02, the fifth of
    // frame 3 at 4.85 / 5 = 0.97. `run` grows by 0.25 a frame, and the step after 0.85 is 1.1, the
    // second tear of frame 0.
    const way = (i + run) / 5;
    return at('_367', -4 - 12 * way, 20 + 40 * way, { scale: 0.05 + 0.02 * way, pivot: [123, 94], turn: 12 });
  });
picker('eyedropscopy', 4, { 0: tears(3, 0.1), 1: tears(4, 0.35), 2: tears(4, 0.6), 3: tears(5, 0.85) });
const squeezed = { scale: [0.287, 0.268], pivot: [100, 85] } as const;
picker('Eyelidcopy', 4, { '0-3': [at('eyedropscopy'), at('_366', 4.7, 6, squeezed)] });
holder('Eye01copy', at('b_', -12, -29, { scale: 0.19, turn: -24 }), at('Eyelidcopy', 0, 0, { show: 3 }));
// Narrower, like the far eye above. Its `scale` has to come after the spread to replace the shared
// one.
holder(
  'Eye02copy',
  at('eyedropscopy'),
  at('b_', -9, -26, { scale: [0.16, 0.18], turn: -24 }),
  at('_366', 3.6, 6, { ...squeezed, scale: [0.23, 0.257] }),
);
