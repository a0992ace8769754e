/** The symbols that every scene is made with: pictures, hit areas, holders and small clips. */
import { Picture, register } from '../runtime/clip.ts';
import { at, box, clip, holder, picker, shape, twin, unseen } from './clips.ts';
import { empties, twins } from './names.ts';
import { type PictureName, sizes, solid } from './pictures.ts';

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

// Holders that scenes set the stage with.
holder('ring', at('_382', -121, -161, { scale: 1.942 }));
holder('monybag', at('_102', -25, -52, { scale: 0.78 }));
holder('tble', at('_247', -657, -121, { scale: 1.406 }));
holder('tblecopyfhhhf', at('_247', -657, -121, { scale: 1.406 }));
holder('Symbol82', at('Ueeeeeeeeee', -58, -37.3, { scale: [1.969, 1.265] }));
holder('levelupframe', at('_312_1', -297, -246, { scale: 4.228 }));
holder('FinalTrycopycxzdf', at('rtyy', -123.7, -61.4, { scale: 0.866 }));
holder('Symbol20', at('Bitmap34', -12.5, -7));
holder('Symbol20copy', at('Bitmap34', -12.5, -7));
holder('Symbol1', at('uiui', -49.5, -47, { scale: [0.446, 0.439] }));
holder('MC_FullScreen1', at('FullScreen1', -31, -30.5, { scale: 0.5 }));
holder('MC_FullScreen2', at('FullScreen2', -31.5, -30.2, { scale: 0.5 }));
holder('BtnRestart', at('Bitmap4', -57.5, -54.7, { scale: 0.5 }));
holder('BtnHome', at('Bitmap3', -57.5, -54.7, { scale: 0.5 }));
holder('level01bg', at('levrgrel1', -358, -275));
holder('level01bgcopy', at('level2', -362, -318, { scale: [1.15, 1.01] }));
holder('level01bgcopy2', at('step3bg', -358, -275));
holder('level01bgcopy3', at('level4', -358, -275));
holder('bg1hometomall', at('bgppp', -1275.5, -285.2));
holder('bg1', at('Untitled7', -1271.5, -285.2));
holder('_0220', at('_151', -287, -155, { scale: 1.071 }));
holder('dish', at('hfh', -46.7, -20.8, { scale: [0.267, 0.266], skew: [0, -1.3] }));
holder('textbox', at('_70', 174.2, -88.9, { scale: [1.211, 1.188], skew: [0, -179.5] }));
holder('shdw', at('_66', -32, -10, { scale: [0.262, 0.358] }));
holder('hintshapecopy', at('_2', 93.4, -79, { scale: 0.981, mirror: true }));
holder('coin', at('_234', -4, -1, { scale: 0.244 }));
holder('coinanim', at('coin'));
holder('butterp', at('_251', -20, -4, { scale: 0.637 }));

// Ninu's limbs, from the front and turned, as all her poses place them.
holder('NIarm1copy_1', at('_304', -11, -31, { scale: 0.802 }));
holder('NIarm1copy', at('_304', -11, -31, { scale: 0.802 }));
holder('NIhand1copy2', at('_80', -18.2, -29.7, { scale: [0.687, 0.756], skew: [-7.9, -5.2] }));
holder('Baby34Dress_1', at('_101', -37, -60, { scale: 0.626 }));
holder('Baby34Dress', at('_101', -37, -60, { scale: 0.626 }));
holder('baby_face_1', at('_75', -58, -63, { scale: 0.561 }));
holder('baby_face', at('_75', -58, -63, { scale: 0.561 }));
holder('bclbodycopy_1', at('_100', 44.2, -60.7, { scale: [0.679, 0.723], skew: [-13.7, -178.5] }));
holder('bclbodycopy', at('_100', 44.2, -60.7, { scale: [0.679, 0.723], skew: [-13.7, -178.5] }));
holder('MC_Sqart', at('_103', -59, -9, { scale: 0.796 }));
holder('MC_Sqart_1', at('_103', -59, -9, { scale: 0.796 }));
holder('barmcopy2_1', at('_76', -11, -27, { scale: 0.678 }));
holder('barmcopy2', at('_76', -11, -27, { scale: 0.678 }));
for (const name of ['eyedropshspe01', 'eyedropshspe01_1', 'eyedropshspe01copy', 'birdeyedrop'] as const) {
  holder(name, at('_107', -18, -10, { scale: 0.783 }));
}
holder('sobingdrop', at('eyedropshspe01', 0.1, 0.7));
holder('sobingdrop_1', at('eyedropshspe01_1', 0.1, 0.7));
holder('sobingdropcopy', at('birdeyedrop', 16.3, -8.3, { scale: [1.071, 0.654], turn: -1.2, pivot: [15.7, -9.1] }));

// Small clips.
picker('bro_side_baby_body', 2, { 1: at('_132', -67, -80) });
picker('Mc_Rabbit_body', 3, { 0: at('_319', -66, -43, { scale: 0.905 }) });
picker('doc_01_plam', 4, { 0: at('_229', -14, -23, { scale: 0.65 }) });
picker('gmLlowhand', 4, { 0: at('_58', -20, -51, { scale: 0.768 }) });
picker('hand_1', 10, { 0: at('_376', -14.9, 17.3, { scale: [0.64, 0.544], skew: [-165, 15] }) });
picker('NIlips', 18, { 0: at('_206', -22, -12, { scale: 0.248 }) });
clip('mom_hair_01', { hair: at('_359', -87, -97) }, { frames: 16 });
clip('Symbol24_1', { face: at('Bitmap5copy', -57.5, -54.7, { scale: 0.5 }) }, { frames: 4 });
clip('Symbol26', { face: at('Bitmap4', -57.5, -54.7, { scale: 0.5 }) }, { frames: 4 });
clip('carwheel', { wheel: at('wheel', 0, 0, { move: { 12: { turn: -360 } } }) }, { frames: 13 });
clip('glow_Star', { star: at('glow_Star1', 0, 0.1, { move: { 19: { turn: 143.1, dy: -0.1 } } }) }, { frames: 20 });
