/** The grandmother's parts: head, dress and limbs on their joints, hands, mouths and legs. */
import { at, clip, holder, picker } from '../../library/clips.ts';
import { steps } from './hurry.ts';

picker('gmLlowhand', 4, { 0: at('_58', -20, -51, { scale: 0.768 }) });

holder('face', at('_51', -75.7, -37.7, { scale: 0.8 }));
/** The hair over her forehead, and her glasses. */
holder('h1', at('_52', -79.2, -54.7, { scale: 0.8 }));
holder('backhair', at('_65', -35.7, -75.2, { scale: 0.8 }));
holder('gmdress', at('_56', -92.6, -180.6, { scale: 0.99 }));
/** Her dress as she sits. */
holder('gmdresscopy', at('_56', 0, -144, { scale: [0.904, 0.673], skew: [12, 0], pivot: [93.5, 37] }));
const shoulder = [22.8, 20.9] as const;
holder('gmLupphand', at('_57', 0, 0, { scale: 0.8, skew: [-33.3, 146.7], pivot: shoulder }));
holder('gmRupphand', at('_57', 0, 0, { scale: [0.8, 0.71], turn: 49, pivot: shoulder }));
holder('gshadow', at('_66', -60, -13.9, { scale: 0.496 }));

const right = at('_61', -14, -34, { scale: 0.755 });
picker('Lhand', 7, { 0: at('_60', -17, -33, { scale: 0.755 }), 1: right, 3: right });

const smile = at('_53', -24, -18, { scale: 0.557 });
const rest = at('_54', -22, -18, { scale: 0.557 });
picker('gmmouth', 3, { 0: smile, 1: rest });
picker('gmmouthtalk', 34, {
  '0-5': smile,
  '6-10 16-22 27-33': rest,
  '11-15': at('_71', -24, -18, { scale: 0.434 }),
  '23-26': at('_72', -17, -18, { scale: 0.415 }),
});

holder('rgdrterererr', at('_67', -17.3, -27.7, { scale: 0.8 }));
holder('ggfgffdd', at('_67', -14, -33, { scale: 0.8 }));
/** Stands on its first frame; played on, it walks. */
clip('gmlegs', {
  shoeL: at('_69', -53, 6, { scale: 0.531, move: steps(1, true) }),
  legL: at('rgdrterererr', -19.9, -18, { move: steps(1, true) }),
  shoeR: at('_68', 17, 13, { scale: 0.572, move: steps(1, false) }),
  legR: at('ggfgffdd', 36.3, -13.7, { move: steps(1, false) }),
});
