/** The symbols that every scene is made with: pictures, hit areas and small clips; the holders stand beside it. */
import { register } from '../runtime/clip.ts';
import { Picture } from '../runtime/thing.ts';
import { at, box, clip, middle, picker, shape, twin, unseen } from './clips.ts';
import { empties, twins } from './names.ts';
import { type PictureName, sizes, solid } from './pictures.ts';
import './holders.ts';
import './holders-kitchen.ts';
import './holders-shop.ts';
import './holders-table.ts';

for (const id of Object.keys(sizes) as PictureName[]) register(id, () => new Picture(id, ...sizes[id], solid[id]));

for (const name of empties) clip(name, {});

for (const [name, source] of Object.entries(twins)) twin(name as keyof typeof twins, source);

// Hit areas: nothing is seen of them, and every point of them counts.
const area = { path: box(-186.2, -232.7, 372.5, 465.5), fill: unseen };
shape('hit', area);
shape('hit_1', area);
shape('hitcopy', area);
for (const n of [3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13] as const) shape(`hitcopy${n}`, area);
shape('Symbol8', { path: box(-43.6, -33.7, 87.3, 67.5), fill: unseen });
shape('Symbol14', { path: box(-22.3, -15.9, 44.7, 31.9), fill: unseen });
shape('Symbol15', { path: box(-86.5, -60.8, 173.1, 121.7), fill: unseen });
// These two never count: they are only hidden and shown.
shape('Symbol13', { path: box(-86.1, 0.1, 108.3, 81.3), fill: 'rgba(51,153,0,0)' });
shape('hitaaa', { path: box(-97.5, -88.9, 196.9, 186.9), fill: 'rgba(0,0,255,0)' });

// Black patches, and the star of the card machine.
shape('Symbol1_1', { path: box(0.1, 0.1, 722.1, 565.9), fill: '#000000' });
shape('blackpatch', { path: box(-348.5, -348.4, 854.3, 672.2), fill: '#000000' });
const corner = (n: number) => {
  const [radius, angle] = [n % 2 ? 3.3 : 8.6, (n * Math.PI) / 5];
  return `${(radius * Math.cos(angle)).toFixed(1)} ${(radius * Math.sin(angle)).toFixed(1)}`;
};
shape('glow_Star1', { path: `M${Array.from({ length: 10 }, (_, n) => corner(n)).join('L')}Z`, fill: '#ffffff' });

// Small clips.
picker('bro_side_baby_body', 2, { 1: at('_132', -67, -80) });
picker('Mc_Rabbit_body', 3, { 0: at('_319', -66, -43, { scale: 0.905 }) });
picker('doc_01_plam', 4, { 0: at('_229', -14, -23, { scale: 0.65 }) });
picker('gmLlowhand', 4, { 0: at('_58', -20, -51, { scale: 0.768 }) });
picker('hand_1', 10, { 0: at('_376', -11.3, 12.5, { scale: [0.779, 0.596], skew: [-165.9, 13.8] }) });
picker('NIlips', 18, { 0: at('_206', -22, -12, { scale: 0.248 }) });
clip('mom_hair_01', { hair: at('_359', -87, -97) }, { frames: 16 });
clip('Symbol24_1', { face: middle('Bitmap5copy', 0, 0, { scale: 0.5 }) }, { frames: 4 });
clip('Symbol26', { face: middle('Bitmap4', 0, 0, { scale: 0.5 }) }, { frames: 4 });
clip('carwheel', { wheel: at('wheel', 0, 0, { move: { 12: { turn: -360 } } }) }, { frames: 13 });
clip('glow_Star', { star: at('glow_Star1', 0, 0.1, { move: { 19: { turn: 143.1, dy: -0.1 } } }) }, { frames: 20 });
