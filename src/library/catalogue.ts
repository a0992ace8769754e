/** The symbols that every scene is made with: pictures, hit areas and empty clips. */
import { define } from '../runtime/clip.ts';
import { register } from '../runtime/symbols.ts';
import { Picture } from '../runtime/thing.ts';
import { at, box, clip, holder, shape, unseen } from './clips.ts';
import { empties, twins } from './names.ts';
import { filled, type PictureName, sizes, solid } from './pictures.ts';

for (const id of Object.keys(sizes) as PictureName[])
  register(id, () => new Picture(id, ...sizes[id], solid[id], filled[id]));

for (const name of empties) clip(name, {});

for (const [name, source] of Object.entries(twins)) define(name, source);

// Hit areas: nothing is seen of them, and every point of them counts.
const area = { path: box(-186.2, -232.7, 372.5, 465.5), fill: unseen };
shape('hit', area);
shape('hit_1', area);
shape('hitcopy', area);
for (const n of [3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13] as const) shape(`hitcopy${n}`, area);
shape('Symbol8', { path: box(-43.6, -33.7, 87.3, 67.5), fill: unseen });
shape('Symbol14', { path: box(-22.3, -15.9, 44.7, 31.9), fill: unseen });
shape('Symbol15', { path: box(-86.5, -60.8, 173.1, 121.7), fill: unseen });
// No tap counts on these two. The first is only hidden and shown, the second stands nowhere.
shape('Symbol13', { path: box(-86.1, 0.1, 108.3, 81.3), fill: 'rgba(51,153,0,0)' });
shape('hitaaa', { path: box(-97.5, -88.9, 196.9, 186.9), fill: 'rgba(0,0,255,0)' });

// Black patches, and the bubble that spoken words stand in.
shape('Symbol1_1', { path: box(0.1, 0.1, 722.1, 565.9), fill: '#000000' });
shape('blackpatch', { path: box(-348.5, -348.4, 854.3, 672.2), fill: '#000000' });
holder('textbox', at('_70', 174.2, -88.9, { scale: [1.211, 1.188], skew: [0, -179.5] }));
