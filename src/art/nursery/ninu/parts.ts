/** What Ninu on the nursery floor has: looks and mouths, her bag, and Pogo's song. */
import { type At, at, clip, type How, holder, picker, shape } from '../../../library/clips.ts';
import { eyes } from '../../ninu/eyes.ts';

/** At the rabbit. */
eyes('Eyefront_Pogocopy', { look: [3.5, 4.5] });
/** At Pogo in the air, on her hand, and at the grandmother. */
eyes('Eyefront_Pogo_look_at_', { look: [-3.9, -2.2] });
eyes('Eyefront_Pogo', { look: [-3, 4] });
eyes('Eyefront_Pogo_look_at_copy', { look: [4, -2.2] });

picker('Babymouth01', 11, {
  0: at('_206', -22, -12, { scale: 0.252 }),
  1: at('_201', -30, -13, { scale: 0.633 }),
  3: at('_207', -27, -13, { scale: 0.63 }),
  4: at('_208', -23, -12, { scale: 0.495 }),
  5: at('_208', -23, -12, { scale: [0.495, 0.514] }),
  7: at('_204', -42, -18, { scale: [0.401, 0.386] }),
  8: at('_209', -22.5, -5.1, { scale: 0.517, turn: -19.2 }),
  10: at('_405', -5, -6, { scale: 0.726 }),
});

/** The strap of her bag where it comes from behind her shoulder. */
shape('bagb', {
  path: 'M5 -41 C-5 -26 -9 4 -7 43 L-2 43 C-4 8 1 -20 8 -35 Z',
  fill: {
    from: [0, 14],
    to: [0, 60],
    stops: [
      [0.114, '#FF9CC3'],
      [1, '#FF0066'],
    ],
  },
  stroke: '#c2667a',
  width: 1.2,
});

/** One note: it grows out of his beak, sways as it rises, past her to the left, and fades. */
function note(first: number, colour: How['colour'], left: number, size: number): At {
  const life = Math.min(70, 93 - first);
  const way = Array.from({ length: life + 1 }, (_, age) => {
    const swing = Math.sin(age / 6.5);
    const grown = Math.min(1, (age + 1) / 7);
    return [
      first + age,
      {
        x: -left * (1 - 0.94 ** age) + 22 * swing * grown,
        y: -40 * (1 - 0.8 ** age) - 7.5 * age,
        scale: size * grown,
        turn: 13 * swing,
        alpha: Math.min(1, (life - age) / 16),
      },
    ] as const;
  });
  return at('Mc_music', 0, 0, {
    colour,
    on: `${first}-${first + life}`,
    move: Object.fromEntries(way),
  });
}
/** Pogo's song, in the colours of the book. */
clip(
  'musiccopy',
  {
    coral: note(0, { saturation: 19, hue: -3 }, 190, 0.62),
    teal: note(5, { saturation: -35, hue: 165, brightness: 40 }, 100, 0.54),
    plum: note(17, { saturation: -50, hue: -75, brightness: 15 }, 150, 0.62),
    yellow: note(44, { saturation: 19, hue: 38, brightness: 30 }, 110, 0.56),
    blue: note(57, { saturation: -20, hue: 190, brightness: 40 }, 180, 0.62),
    leaf: note(71, { saturation: -5, hue: 90, brightness: 45 }, 110, 0.56),
  },
  { frames: 94 },
);
/** At his beak, as he sits on her hand. */
export const song = at('musiccopy', -95.9, 28.7, { scale: [0.57, 0.664], skew: [-2.2, -0.6], below: 'pogo' });
holder('Mc_music', at('_404', -81, -79));
holder('bagf', at('UJTJ', -20.2, -63.3, { scale: 0.453 }));
holder('hsssss', at('_66', -59, -18, { scale: [0.495, 0.645] }));
