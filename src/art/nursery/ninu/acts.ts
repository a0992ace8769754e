/** Ninu claps, holds out her hand, sings, thinks, laughs and waves. */
import { at, loopFrom, swap } from '../../../library/clips.ts';
import { figure, pose, rig } from '../../../library/pose.ts';
import { comes, thought } from '../../guides/thought.ts';
import { front } from '../../ninu/front.ts';
import { laughing } from '../../ninu/laughs.ts';
import { clapping } from '../../ninu/reactions.ts';
import { lasting } from '../../ninu/speaking.ts';
import { perched } from '../../pets/pogo.ts';
import { bag, floor, withPogo } from './floor.ts';
import { song } from './parts.ts';

// `times` and `end` come after the spread, so they win over any that the layer brings. She claps
// on `front`, not `floor`, which puts other clips in place of the hands and the mouth: a layer's
// frame numbers would pick other pictures there.
pose('NI_clapcopy', front, { ...clapping, times: [3, 'clapCount', 'plays on'], end: true });

/** A nod, and her hand is there for Pogo to land on. */
pose('bodyBabynormal_wid_Pogo_Look_at', floor, {
  frames: 16,
  show: { eyes: swap('Eyefront_Pogo_look_at_'), handL: { 0: 0, 10: 8 } },
  move: {
    head: { 6: { dy: 8, ease: -0.51 }, 15: { ease: 1 } },
    dress: { 6: { dy: 2, grow: 0.99 }, 15: {} },
    left: { 6: { turn: -10 }, 14: { turn: 74, ease: 1 }, 15: { turn: 71, dx: -0.3, dy: -1.5 } },
    // It ends as she holds him.
    handL: { 6: { turn: -8 }, 11: { turn: -12 }, 15: { turn: 18.5, dx: -3.4, dy: 1 } },
    forearmL: { 6: {}, 15: { scale: [1, 1.208] } },
    right: { 6: { turn: 4 }, 15: {} },
  },
  stops: [15],
});

/** Pogo sings with his whole body. */
const singing = figure(perched, {
  frames: 25,
  show: { beak: { 0: 4, 2: 2, 4: 0, 9: 4, 12: 2, 14: 0, 17: 2, 19: 0, 23: 4 } },
  move: {
    head: { 4: { turn: 12, dy: -3, ease: 1 }, 9: {}, 14: { turn: 16, dy: -4, ease: 1 }, 24: {} },
    trunk: { 6: { dy: -3 }, 12: { turn: 4 }, 18: { dy: -3 }, 24: {} },
    wing: { 4: { turn: 26 }, 9: {}, 14: { turn: 34 }, 19: { turn: 22 }, 24: {} },
    farWing: { 4: { turn: 10 }, 9: {}, 14: { turn: 14 }, 24: {} },
    tail: { 6: { turn: -6 }, 12: {}, 18: { turn: -6 }, 24: {} },
  },
});

/** They sing and sway together, and her free hand beats time. */
pose('bodyBabynormal_wid_Pogo', withPogo, {
  frames: 25,
  add: { notes: song },
  show: {
    pogo: swap(singing),
    eyes: swap('Eyefront_Pogo'),
    mouth: { 0: 1, 2: 3, 5: 10, 10: 3, 13: 7, 20: 3, 23: 1 },
    handR: 2,
  },
  rest: { wholeRight: { turn: -16 }, right: { turn: -96 } },
  move: {
    head: { 0: { turn: -3 }, 12: { turn: 5 }, 24: { turn: -3 } },
    lean: { 0: { turn: -2.4 }, 6: { dy: -2 }, 12: { turn: 2.6 }, 18: { dy: -2 }, 24: { turn: -2.4 } },
    perch: { 6: { turn: 5 }, 12: {}, 18: { turn: 5 }, 24: {} },
    right: { 6: { turn: -24 }, 12: {}, 18: { turn: -24 }, 24: {} },
    handR: { 4: { turn: -14 }, 10: { turn: 8 }, 16: { turn: -14 }, 24: {} },
  },
  times: [4, 'actionCount'],
  end: true,
});

/** Who could watch over Remy? Pogo! And Bunny! */
const idea = thought(
  {
    remy: at('bro_side_babysleepingnewn', 2, 0, { scale: 0.28, mirror: true }),
    bunny: comes('42-76', at('Mc_rabbit_normal', 84, -18, { scale: 0.39 })),
    pogo: comes('24-76', at('parrotnormal', -79, -7, { scale: 0.5, mirror: true })),
  },
  77,
);

// Four rounds of 20 frames make 80, enough for the thought, which takes 77: Pogo comes at 24 and
// Bunny at 42, in the second and third rounds. Fewer rounds would cut it off. `rest` holds the arm
// up and `move` only adds small turns, each back to `{}` at 19, so that one round runs into the
// next.
pose('bodyBabythinka', withPogo, {
  frames: 20,
  add: { idea: at(idea, 172, -245) },
  show: { eyes: swap('NIeyethink'), handR: 23 },
  rest: { wholeRight: { turn: 6 }, right: { turn: 146 }, handR: { turn: -14 } },
  move: {
    head: { 9: { turn: 1.7 }, 19: {} },
    right: { 9: { turn: 3 }, 19: {} },
    // A finger taps at her cheek.
    handR: { 4: { turn: 7 }, 7: { turn: -3 }, 10: { turn: 7 }, 13: { turn: -3 }, 16: { turn: 4 }, 19: {} },
  },
  front: ['right'],
  times: [4, 'thinkCount'],
  end: true,
});

// Like the clapping, a layer for `front` with the rounds and the end added here. The count has a
// name of its own, while singing and waving share `actionCount`.
pose('bodyBabylaugh', front, { ...laughing, times: [4, 'laughCount'], end: true });

/** She waves twice, and says it with the first wave. */
const byeBye = figure(rig({ mouth: at('Babymouth01lipss', 0, 0) }), {
  frames: 46,
  show: { mouth: { 0: loopFrom(6), 22: 0 } },
});

// Two waves of 23 frames make 46, the length of `byeBye`, and the balloon's 45 is the last of
// them. Change the frames or the rounds and these have to follow. The mouth goes to 0 at 22, the
// end of the first wave, so the second is silent. The bag is tied to the body by `with` and rises
// with it.
pose('bodyBabybye2', floor, {
  frames: 23,
  add: { words: lasting(at('texbnnu5copy', -116, -124.2, { scale: 0.85, show: 2 }), 45), ...bag },
  show: { mouth: swap(byeBye), handL: 2 },
  rest: { wholeLeft: { turn: 12 }, left: { turn: 160 } },
  move: {
    head: { 11: { turn: -5.7 }, 22: {} },
    left: { 11: { turn: -60 }, 22: {} },
    handL: { 5: { turn: 16 }, 11: {}, 16: { turn: -16 }, 22: {} },
    body: { 11: { dy: -0.9 }, 22: {} },
  },
  front: ['left'],
  times: [2, 'actionCount'],
  end: true,
});
