/** The water jug and the glass, as they stand still. */
import { at, box, clip, holder, middle } from '../../library/clips.ts';

// The water jug; it turns about its middle.
holder('waterjug_up', middle('dfsggr', 0, 0, { scale: 0.7 }));
holder('water3', middle('_281', -2.4, 5.7, { scale: 0.7 }));
holder('water11', middle('_317', 0, 0, { scale: 0.97 }));
holder('Symbol44', middle('_66', 0, 0, { scale: [0.32, 0.36] }));

holder('water1', at('_277', -14, -3, { scale: [0.4, 0.42] }));

/** The water's level in the jug: before a glass is poured, and after. */
const full = 0.1;
/**
 * Larger is lower. `LEVELS` in pour.ts begins and ends with these two numbers; change them
 * together, or the surface jumps when the pouring clip comes or goes.
 */
const poured = 9.9;

const jug = at('waterjug_up', 0, 2.4);
const surface = (level: number) => at('water11', -6, level);
const water = at('water3', -6.1, 16.4, { mask: 'water' });
/**
 * The mask's top edge is the level itself, so each clip below gives `surface` and `below` the same
 * one; otherwise the water would stand above its surface or fall short of it.
 */
const below = (level: number) => ({ masks: { water: box(-38.3, level, 60.1, 44.4) } });

/** Under the jug. */
export const shadow = at('Symbol44', -3, 40);
export const glass = at('_276', -62, 3, { scale: 0.49 });
export const rim = at('_279', -62, -1, { scale: [0.484, 0.542] });

clip('water_jug', { glass, jug, surface: surface(full), water, rim }, below(full));
clip('water_jugcopy2', { jug, surface: surface(full), water }, below(full));
clip('water_jug1copy', { jug, surface: surface(poured), water }, below(poured));
// The pouring ends in just this picture: the jug, `top` and `drink` lie where its last frame
// leaves them, so the change is not seen.
clip(
  'water_juganil4copy',
  {
    glass,
    jug,
    surface: surface(poured),
    water,
    top: at('water1', -47.6, 11.4),
    drink: at('_278', -61, 11),
    rim,
    shadow,
  },
  below(poured),
);

holder(
  'glass',
  at('_276', -21, -20, { scale: 0.709 }),
  at('_279', -21, -25, { scale: 0.713 }),
  at('water1', -0.2, -7.1, { scale: 1.452 }),
  at('_278', -21, -9, { scale: 1.565 }),
  at('_66', -14, 17, { scale: 0.134 }),
);
// The mask begins at 1.5, beside the surface at 1.6, so `drink` is seen only below it.
clip(
  'water_jughint',
  {
    glass: at('_276', -16, -7, { scale: 0.486 }),
    top: at('water1', -1.7, 1.6, { scale: 0.97 }),
    drink: at('_278', -15, 1, { mask: 'low' }),
    rim: at('_279', -16, -10, { scale: [0.484, 0.472] }),
  },
  { masks: { low: box(-15.4, 1.5, 27.5, 21.1) } },
);
