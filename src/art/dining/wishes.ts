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
// What is listed first lies in front, so the plate comes last. The near bite goes first and then
// the right one, in the order in which the quiches leave the dish on the table.
holder('Symbol90copyfgffr', right, near, far, left, plate);
holder('Symbol90copydfdfg', right, far, left, plate);
holder('Symbol90copyfdrrr', far, left, plate);

bubble('hintbubblennu3', 'Mc_hintbubblennu3');

/** Only the head of a figure: it tells for whom the food is. */
function head(whose: Rig, x: number, y: number, scale: number, how: How & { mouth?: number } = {}): At {
  // The mouth is a setting of the figure, while everything else in how belongs to its placing, so
  // the two are parted here.
  const { mouth, ...stands } = how;
  const parts = whose.groups.head?.parts ?? [];
  // Leaving out every part that is not in the head group keeps the head alone. A rig without such
  // a group gives an empty list, and then all its parts are left out.
  const alone = figure(whose, {
    frames: 1,
    show: { mouth },
    without: Object.keys(whose.parts).filter(part => !parts.includes(part)),
  });
  // A scale given in how would win over the parameter, as it is spread last.
  return at(alone, x, y, { scale, ...stands });
}
// Pogo and Mummy are on the left, as at the table.
const ninu = head(front, 489, -149, 0.18, { mouth: 7 });
const bunny = head(rabbit, 492, -151, 0.33, { mouth: 2 });
const pogo = head(perched, 416, -136.5, 0.54, { mirror: true });
const mummy = head(mother, 422, -144, 0.38, { mouth: 2 });

/**
 * Ninu's food shares this spot, about 50 to the left of her head at 489.
 */
const it = (symbol: ClipName | PictureName, how: How = {}) => at(symbol, 438.5, -165.5, how);
/**
 * Both chilli wishes show the same picture, so they share one list.
 */
const chillies = [pogo, at('chillybowl', 477, -160, { scale: 1.4, show: 2 })] as const;
// The 12 matches the keys 0 to 11; a further wish needs a higher count, too.
wishes('Mc_hintbubblennu3', 12, {
  0: ['blank'],
  1: ['h_chilli', ...chillies],
  2: ['h_chilli1', ...chillies],
  // As many bites as are left.
  3: ['h_mini', ninu, it('Symbol90copyfgffr', { scale: 0.74 })],
  4: ['h_mini1', ninu, it('Symbol90copydfdfg', { scale: 0.74 })],
  5: ['h_mommini', mummy, at('Symbol90copyfdrrr', 478, -165, { scale: 0.74 })],
  6: ['h_kabab', ninu, it('fruitstickdropcopy3', { scale: [0.52, 0.59], skew: [-99.1, -109.8] })],
  7: ['h_banana', bunny, at('banana', 440, -163, { scale: 0.95 })],
  8: ['h_apple', bunny, at('Rapple', 435, -165, { scale: 1.3 })],
  9: ['h_carrot', bunny, middle('Bitmap29', 435, -163, { scale: 0.19 })],
  10: ['h_carrot1', bunny, at('Mc_Carrot', 434, -159, { scale: 0.65, turn: -118 })],
  11: [
    'h_askchair',
    at('NI_Normalbagcopy', 480, -153, { scale: 0.195, show: 0 }),
    at('chair', 435.5, -162, { scale: 0.25 }),
  ],
});
