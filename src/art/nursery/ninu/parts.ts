/** What only Ninu on the nursery floor has: her own looks, mouths, forearms, the bag's strap and the notes. */
import { type At, at, clip, drawing, type How, holder, oval, picker, shape } from '../../../library/clips.ts';
import { crying, eyes, glance } from '../../ninu/eyes.ts';

eyes('Eyefrontblinkfb');
/** At the rabbit. */
eyes('Eyefront_Pogocopy', { look: [3.5, 4.5] });
/** At the parrot in the air, on her hand, and at the grandmother. */
eyes('Eyefront_Pogo_look_at_', { look: [-3.9, -2.2] });
eyes('Eyefront_Pogo', { look: [-3, 4] });
eyes('Eyefront_Pogo_look_at_copy', { look: [4, -2.2] });

eyes('Babyst4happy', { frames: 73, wander: glance(4) });
eyes('Babyst4tense', { frames: 73, wander: glance(4), tense: true });
eyes('Babycrysobing', { frames: 25, ...crying('teardrop') });
clip(
  'teardrop',
  { drop: at('eyedropshspe01', 0.1, 0.7, { move: { 6: { dy: -1.2, scale: [1, 0.69] }, 12: {} } }) },
  { frames: 13 },
);

const face = [
  at('_74', -132, -103, { scale: 0.558, as: 'bowL' }),
  at('_74', 133.6, -102, { scale: 0.558, mirror: true, as: 'bowR' }),
  at('_200', -97, -91, { scale: 0.795 }),
  at('_119', -97, -91, { scale: 0.795 }),
];
picker('Babyface1', 8, { '0-7': face });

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

const forearm = at('_80', -18.2, -29.7, { scale: [0.687, 0.756], skew: [-7.9, -5.2] });
picker('hand', 7, { 0: at('_80', 18, -29.7, { scale: [0.687, 0.756], skew: [7.9, 185.2] }), 1: forearm });
holder('Babyhand01copy', at('_304', -11, -31, { scale: 0.802 }));
holder('babyhand02copy', at('_304', 12.5, -25.9, { scale: 0.802, mirror: true, turn: 4 }));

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
/** The parrot's song, in the colours of the book. */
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
export const song = at('musiccopy', -95.9, 28.7, { scale: [0.57, 0.664], skew: [-2.2, -0.6], below: 'parrot' });
holder('Mc_music', at('_404', -81, -79));
holder('bagf', at('UJTJ', -20.2, -63.3, { scale: 0.453 }));
holder('hsssss', at('_66', -59, -18, { scale: [0.495, 0.645] }));

// Hidden by other parts, or never seen in play.

const line = { stroke: 'rgba(102,51,0,0.302)', width: 1.2 };
const bare = { path: 'M-8 -8 C-10 4 -14 12 -12 20 C-6 27 8 27 12 20 C13 12 10 4 8 -8 Z', fill: '#FCD7C7', ...line };
const toes = [-9, -3, 3, 9].map(x => ({ path: oval(x, 22, 3.4), fill: '#FEEDE7', ...line }));
picker('B_leg3', 4, { 3: drawing(0, 0, bare, ...toes) });
holder(
  'Ninl_legs',
  at('B_leg3', 37.1, 5.9, { scale: 1.23, skew: [-22, 158], show: 3 }),
  at('B_leg3', -37.4, 5.9, { scale: 1.205, turn: 22, show: 3 }),
  at('B_leg2copy_1', 37.1, -44.1, { scale: [1.062, 1.048], skew: [9.3, -166.6], pivot: [-9.5, -28.6], show: 0 }),
  at('B_leg2copy_1', -34.1, -45.2, { scale: [1.053, 1.055], skew: [-5.2, -6.6], pivot: [-9.4, -28.4], show: 0 }),
);
picker('babylegLsdsd', 9, {
  3: at('_406', -12.2, 3.5, { scale: 0.625, turn: -17.9 }),
  4: at('_407', -5, -8, { scale: 0.426 }),
});
