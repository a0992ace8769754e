/** The parts of Ninu from the front: hands, mouths, head, dress and legs. Poses choose them by number. */
import { at, holder, picker } from '../../library/clips.ts';
import type { PictureName } from '../../library/pictures.ts';
import type { Stand } from '../../library/place.ts';

holder('shdw', at('_66', -32, -10, { scale: [0.262, 0.358] }));

// Both upper arms in front.ts are this clip, with their pivot at -7.9, -25.9: that is 3.1 right of
// the picture's origin and 5.1 below it. If the picture moves here, that pivot has to move too, or
// the arm leaves its shoulder.
holder('NIarm1copy_1', at('_304', -11, -31, { scale: 0.802 }));
holder('NIhand1copy2', at('_80', -18.2, -29.7, { scale: [0.687, 0.756], skew: [-7.9, -5.2] }));

/** A hand hangs from the wrist, which is somewhere in its picture; the arm turns it. */
const hang = (picture: PictureName, wrist: readonly [x: number, y: number], how: Stand, glove = false) =>
  at(picture, glove ? 7.3 : 3.9, glove ? -15.5 : -14.3, { pivot: wrist, ...how });

/**
 * Placed without hang(), so no wrist is told for it; a turn added here would need a new x and y as
 * well.
 */
const resting = at('_82', 15.7, -13.9, { scale: 0.698, mirror: true });
const raised = hang('_210', [29.3, 12.6], { scale: 0.83, mirror: true });
const fist = hang('_83', [22.4, 27.4], { scale: 0.606, turn: 90 });
const pointing = hang('_88', [11.3, 15], { scale: 1.074, turn: 90 });
const flat = hang('_89', [12.7, 21.8], { scale: 0.697, turn: 90 });
const thumbApart = hang('_298', [31.6, 12.3], { scale: 0.7 });
const grip = hang('_300', [24.5, 12.6], { scale: 0.7 });
const bent = hang('_90', [22.6, 9.2], { scale: 1.112 });
const finger = hang('_93', [23.5, 9.1], { scale: 0.932 });
const glove = hang('_96', [16.4, -1.4], { scale: 0.75, mirror: true, turn: 6 }, true);

// Poses refer to these numbers: `holding` shows 19, `gloved` 31, the wrong answer 29. A number
// must keep its meaning, even where several share a hand, as 0, 19 and 27 do.
picker('NIpam_1', 36, {
  0: resting,
  1: flat,
  2: raised,
  3: fist,
  5: pointing,
  7: flat,
  8: thumbApart,
  10: grip,
  11: { ...grip, y: grip.y + 2 },
  12: bent,
  14: finger,
  19: resting,
  23: hang('_305', [24.5, 12.3], { scale: 0.7 }),
  24: thumbApart,
  27: resting,
  28: hang('_212', [37.3, 18.4], { scale: 0.772, mirror: true }),
  29: pointing,
  30: hang('_86', [24.5, 12.6], { scale: 0.7 }),
  31: glove,
  32: hang('_97', [29, 5.8], { scale: 1.037, mirror: true }, true),
  33: { ...glove, x: glove.x + 0.4 },
  34: hang('_355', [25.4, 12.6], { scale: 0.7 }),
  35: bent,
});

// The same hands under other numbers: 11 is the flat hand here but the grip in NIpam_1, and 23
// differs too. Don't carry a number from one clip to the other.
picker('c_finger', 24, {
  0: resting,
  2: raised,
  8: thumbApart,
  9: bent,
  11: flat,
  12: bent,
  13: pointing,
  23: finger,
});

// Mouths.
const calm = at('_201', -30, -13, { scale: 0.633 });
const speaking = at('_207', -27, -13, { scale: 0.63 });
const round = at('_209', -22.5, -5.1, { scale: 0.517, turn: -19.2 });

// Her rig in front.ts rests on 1, the calm mouth, which is also the one that opens and closes the
// speaking clip below.
picker('NIlips_1', 18, {
  0: at('_206', -22, -12, { scale: 0.252 }),
  1: calm,
  2: at('_201', -25, -14, { scale: [0.54, 0.56], turn: 7 }),
  3: speaking,
  4: at('_208', -23, -12, { scale: 0.495 }),
  7: at('_204', -42, -18, { scale: [0.401, 0.386] }),
  8: at('jyjy', -20, -10.5, { scale: 0.52 }),
  16: at('_209', -31, -7.5, { scale: 0.75, turn: -19.2 }),
});

// The ranges cover 0 to 25 without a gap. `lips` in speaking.ts holds 0 while she is silent and
// loops from 6, the first frame with an open mouth, so shifting the ranges shifts where her talk
// sets in.
picker('Babymouth01lipss', 26, {
  '0-5 14-17 22-25': calm,
  '6-9': speaking,
  '10-13': round,
  '18-21': at('_209', -27, -5.1, { scale: [0.66, 0.44], turn: -19.2 }),
});

// The last two pictures share one place and scale and fit only if they are moved together.
holder(
  'NIfacecopy_1',
  at('_74', -132, -103, { scale: 0.558 }),
  at('_74', 133.6, -102, { scale: 0.558, mirror: true }),
  at('_200', -97, -91, { scale: 0.795 }),
  at('_119', -97, -91, { scale: 0.795 }),
);
holder(
  'NIdresscopy_1',
  at('_118', -60.5, -18.5, { scale: 0.82 }),
  at('_103', -59.1, 94.3, { scale: 0.84 }),
  at('_117', -20, -32, { scale: 0.8 }),
);
/** The forearm in an oven glove: its cuff ends under the hand. */
holder(
  'NIhand1copy_1',
  at('_81', -13.4, -5.6, { scale: [0.72, 0.684], skew: [-10.1, 0] }),
  at('_80', -14.3, -27.4, { scale: 0.675, skew: [-4.1, 0] }),
);
/** The forearm turned over, for a raised arm: elbow and wrist stay where they are. */
holder('NIhand1copy3', at('_80', 16.8, -33.8, { scale: [0.687, 0.756], skew: [-5.4, 171.9] }));

// Just 0 has a picture, which is why the legs below are all placed with `show: 0`.
picker('B_leg2copysdsd_1', 2, { 0: at('_104', -28, -49, { scale: 0.68 }) });
picker('babylegLsdsdcopy2_1', 2, { 0: at('_105', -29, -14.5, { scale: 1.42 }) });
// The second B_leg2copysdsd_1 is mirrored by its skew and not by `mirror`: its two angles, 9.3 and
// -166.6, lie about 176 degrees apart, while those of the first differ by 1.4.
holder(
  'Ninl_legscopy',
  at('babylegLsdsdcopy2_1', -36.4, 5.9, { show: 0 }),
  at('babylegLsdsdcopy2_1', 36.1, 5.9, { mirror: true, show: 0 }),
  at('B_leg2copysdsd_1', -34.1, -45.2, { scale: [1.053, 1.055], skew: [-5.2, -6.6], pivot: [-9.4, -28.4], show: 0 }),
  at('B_leg2copysdsd_1', 37.1, -44.1, { scale: [1.062, 1.048], skew: [9.3, -166.6], pivot: [-9.5, -28.6], show: 0 }),
);
