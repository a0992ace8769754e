/** Pogo: perched, flying in to Ninu's hand, and off to the crib. */
import { level1, loop, play } from '../../game/story.ts';
import { at, clip, loopFrom, stateClip, swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { pose, rig } from '../../library/pose.ts';

/**
 * Parts run from front to back. A leg and its foot share one anchor, so move them together. A move
 * of 'head' carries both eyes, beak and face about one point.
 */
const perched = rig(
  {
    nearEye: at('birdeyecopy', -22.7, -45.3),
    beak: at('birdmouth', -44, -28, { show: 8 }),
    nearLeg: at('bird_leg', -17, 26),
    wing: at('bird_wing', -9, -10),
    farEye: at('birdeyeleftcopy2', -48.6, -46, { scale: [0.67, 0.94] }),
    face: at('birdface', -22, -25),
    body: at('birdbody', -8, -8),
    tail: at('birdtail', 12, 2),
    farWing: at('bird_wing', -3, -10, { scale: 0.94 }),
    nearFoot: at('bird_feet', -17, 26),
    farLeg: at('bird_leg', 0, 27, { scale: 0.81, turn: 6 }),
    farFoot: at('bird_feet', 0, 27, { scale: 0.81, turn: 6 }),
  },
  { head: { about: [-14, -16], parts: ['nearEye', 'beak', 'farEye', 'face'] } },
);

/** He lifts his head with a slow breath, and sinks back. */
const breath = {
  frames: 26,
  move: {
    head: { 14: { turn: 7.5, dx: 2, dy: -2, ease: 1 }, 15: { turn: 7.5, dx: 2, dy: -2 }, 25: { ease: 1 } },
    body: { 14: { scale: [0.98, 1.02], turn: 1, ease: 1 }, 15: { scale: [0.98, 1.02], turn: 1 }, 25: { ease: 1 } },
    tail: { 14: { turn: 3.4, ease: 1 }, 15: { turn: 3.4 }, 25: { ease: 1 } },
    wing: { 14: { turn: 3.1, ease: 1 }, 15: { turn: 3.1 }, 25: { ease: 1 } },
  },
} as const;
// Frame 25 is back at rest, so the 26 frames join up when they repeat.
pose('parrotnormal', perched, breath);
// The same breath, with only the eyes changed: an edit to breath alters both poses.
pose('sobbingtodogcopy', perched, {
  ...breath,
  show: { nearEye: swap('birdeyesobbingcopy'), farEye: swap('birdeyeleftsobbingcopy') },
});

/** One beat of his wings in eight frames; those who show it carry it along. */
function flying(name: ClipName): void {
  // The value is taken from y, so beat(3) lifts a part by 3 at frame 3 and has it back by 6. Head
  // parts use 3, body and legs 4.
  const beat = (down: number) => ({ 3: { dy: -down }, 6: {}, 7: {} });
  // Widest at frame 3, just when the body is highest.
  const wings = { 1: { turn: 4 }, 3: { turn: 30 }, 5: { turn: 12 }, 7: {} };
  // Each eye is two clips, on 0-2 and 3-7. The ranges must meet without overlap, or an eye would
  // vanish or double for a frame.
  clip(
    name,
    {
      wing: at('Wingsofparrot_fly', 2.5, -11.4, { scale: 0.38, move: wings }),
      beak: at('birdmouth', -60.6, -19.1, { turn: 2, show: 6, move: beat(3) }),
      nearEye: at('birdeyecopy2', -38.7, -35.7, { on: '0-2', turn: 2, move: beat(3) }),
      nearEyeDown: at('birdeyecopy', -38.7, -35.7, { on: '3-7', turn: 2, move: beat(3) }),
      leg: at('bird_leg', 25.6, 9.2, { scale: 0.9, turn: -102, move: beat(4) }),
      farEye: at('birdeyeleftcopy2', -64.6, -37.3, { on: '0-2', scale: [0.67, 0.94], move: beat(3) }),
      farEyeDown: at('birdeyeleftcopy', -64.6, -37.3, { on: '3-7', scale: [0.67, 0.94], move: beat(3) }),
      face: at('birdface', -38.7, -15.4, { turn: 2, move: beat(3) }),
      body: at('birdbodycopy', -2.7, -9.2, { scale: [1.08, 0.9], turn: -36, move: beat(4) }),
      tail: at('birdtail', 23.9, -17.8, { turn: -28, move: { 3: { turn: -6, dy: -4 }, 6: {}, 7: {} } }),
      farWing: at('Wingsofparrot_fly', -13.3, -25.8, { scale: 0.32, turn: -44, move: wings }),
      foot: at('bird_feet', 25.6, 9.2, { scale: 0.9, turn: -102, move: beat(4) }),
      farLeg: at('bird_leg', 31.1, -2.8, { scale: 0.81, turn: -102, move: beat(4) }),
      farFoot: at('bird_feet', 31.1, -2.8, { scale: 0.81, turn: -102, move: beat(4) }),
    },
    { frames: 8 },
  );
}
flying('birdtodog_step01_1');
flying('birdtodog_step01');

const inTheAir = { scale: 0.932, turn: -4.3, pivot: [-22.6, -3.8] } as const;

// He travels 791.6 to the left here, but the scene mirrors him at scale 0.446, so on screen he
// goes about 353 to the right. Ninu gets 'handahed' at 24, while he is still on his way.
clip(
  'birdflytoin1',
  {
    pogo: at('birdtodog_step01_1', -41.7, -79.6, {
      ...inTheAir,
      on: '0-46',
      show: { 0: loopFrom(0), 46: loopFrom(1) },
      move: { 46: { x: -833.3, y: 186.7 } },
    }),
  },
  {
    frames: 48,
    scripts: { 24: () => level1.send('ninu2', 'handahed') },
    // These names are fixed, so 'comein' suits only pogo1. It goes blank last, once Ninu has taken
    // over. Her stopsing pose stops the song by the same 'birdSingSND'.
    end() {
      loop('birdsing', 'birdSingSND');
      level1.send('ninu2', 'singsong');
      level1.send('pogo1', 'blank');
    },
  },
);

// A short push up, a leap at 5, a climb to 27, then over to the crib. loopFrom(4) and loopFrom(5)
// keep the wingbeat in step; at 27 it is set to frame 1, where running on would give 3.
clip(
  'birdflyto_Near_Remy',
  {
    pogo: at('birdtodog_step01_1', -115.8, -33.7, {
      ...inTheAir,
      on: '0-48',
      show: { 0: loopFrom(0), 4: loopFrom(4), 5: loopFrom(5), 27: loopFrom(1), 48: loopFrom(0) },
      move: {
        4: { x: -113.7, y: -90.2 },
        5: { x: -111.1, y: -101.7, jump: true },
        27: { x: -8.8, y: -375, turn: -19.5 },
        48: { x: -200.2, y: -433.5, turn: 6.5 },
      },
    }),
  },
  {
    frames: 50,
    // The bird on the crib, pogo3, appears before the flown one, pogo2, goes blank, so he is not
    // missing in between. 'gocrib' therefore suits only pogo2.
    end() {
      play('LaughSound', 'laughSND');
      level1.send('ninu2', 'laugh');
      level1.send('pogo3', 'normal');
      level1.send('pogo2', 'blank');
    },
  },
);

const perch = { x: -32.1, y: 13, pivot: [-0.1, -0.1] } as const;
// 'comein' and 'gocrib' are passages, not resting states: each blanks its own bird at the end.
stateClip(
  'pdtand',
  {
    normal: 'parrotnormal',
    '#1': 'sobbingtodogcopy',
    comein: at('birdflytoin1', 56.6, 50),
    gocrib: at('birdflyto_Near_Remy', 56.6, 50),
    blank: null,
  },
  { at: perch },
);
