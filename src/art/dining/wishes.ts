/** What Ninu wishes for at the table. */
import { type At, at, type How, holder, middle } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { PictureName } from '../../library/pictures.ts';
import { figure, type Rig } from '../../library/pose.ts';
import { mother } from '../family/mother.ts';
import { bubble, wishes } from '../guides/wish.ts';
import { front } from '../ninu/front.ts';
import { perched } from '../pets/pogo.ts';
import { rabbit } from '../pets/rabbit.ts';

// The plate in Ninu's wishes: four bites, three, two.
const bite = (x: number, y: number) => at('breadcopy24xfxvxf', x, y, { scale: 0.508 });
const [near, right, far, left] = [bite(-4.6, 8.2), bite(18.7, -0.5), bite(0.2, -12.7), bite(-23.1, -4)];
const plate = at('jkukuyk', -47.7, -22.3, { scale: 0.474 });
holder('Symbol90copyfgffr', right, near, far, left, plate);
holder('Symbol90copydfdfg', right, far, left, plate);
holder('Symbol90copyfdrrr', far, left, plate);

bubble('hintbubblennu3', 'Mc_hintbubblennu3');

/** Only the head of a figure: for whom it is. */
function head(whose: Rig, x: number, y: number, scale: number, how: How & { mouth?: number } = {}): At {
  const { mouth, ...stands } = how;
  const parts = whose.groups.head?.parts ?? [];
  const alone = figure(whose, {
    frames: 1,
    show: { mouth },
    without: Object.keys(whose.parts).filter(part => !parts.includes(part)),
  });
  return at(alone, x, y, { scale, ...stands });
}
// Pogo and Mummy are on the left, as at the table.
const ninu = head(front, 493, -146, 0.21, { mouth: 7 });
const bunny = head(rabbit, 500, -151, 0.36, { mouth: 2 });
const pogo = head(perched, 407, -136, 0.62, { mirror: true });
const mummy = head(mother, 416, -138, 0.43, { mouth: 2 });

const it = (symbol: ClipName | PictureName, how: How = {}) => at(symbol, 440, -163, how);
const chillies = [pogo, at('chillybowl', 474, -163, { scale: 1.55, show: 2 })] as const;
wishes('Mc_hintbubblennu3', 12, {
  0: ['blank'],
  1: ['h_chilli', ...chillies],
  2: ['h_chilli1', ...chillies],
  // As many bites as are left.
  3: ['h_mini', ninu, it('Symbol90copyfgffr')],
  4: ['h_mini1', ninu, it('Symbol90copydfdfg')],
  5: ['h_mommini', mummy, at('Symbol90copyfdrrr', 474, -163)],
  6: ['h_kabab', ninu, at('fruitstickdropcopy3', 434, -163, { scale: [0.56, 0.63], skew: [-99.1, -109.8] })],
  7: ['h_banana', bunny, it('banana', { scale: 1.05 })],
  8: ['h_apple', bunny, it('Rapple', { scale: 1.4 })],
  9: ['h_carrot', bunny, middle('Bitmap29', 436, -162, { scale: 0.21 })],
  10: ['h_carrot1', bunny, at('Mc_Carrot', 446, -158, { scale: 0.72, turn: -118 })],
  11: [
    'h_askchair',
    at('NI_Normalbagcopy', 485, -157, { scale: 0.2, show: 0 }),
    at('chair', 434, -163, { scale: 0.31 }),
  ],
});
