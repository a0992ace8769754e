/** Symbols that hold one picture in a fixed place: backgrounds, buttons and signs, and Ninu's limbs. */
import { at, holder, middle } from './clips.ts';

holder('ring', at('_382', -121, -161, { scale: 1.942 }));
holder('monybag', at('_102', -25, -52, { scale: 0.78 }));
// This and the next have the same picture and numbers, but each name is defined on its own: a
// change to one does not reach the other.
holder('tble', at('_247', -657, -121, { scale: 1.406 }));
holder('tblecopyfhhhf', at('_247', -657, -121, { scale: 1.406 }));
holder('Symbol82', at('Ueeeeeeeeee', -58, -37.3, { scale: [1.969, 1.265] }));
holder('levelupframe', at('_312_1', -297, -246, { scale: 4.228 }));
holder('FinalTrycopycxzdf', at('rtyy', -123.7, -61.4, { scale: 0.866 }), middle('_253', 8, 17, { scale: [4.7, 2.5] }));
holder('Symbol20', middle('Bitmap34'));
holder('Symbol20copy', middle('Bitmap34'));
holder('Symbol1', middle('uiui', 0, 0, { scale: [0.446, 0.439] }));
holder('MC_FullScreen1', middle('FullScreen1', 0, 0, { scale: 0.5 }));
holder('MC_FullScreen2', middle('FullScreen2', 0, 0, { scale: 0.5 }));
holder('BtnRestart', middle('Bitmap4', 0, 0, { scale: 0.5 }));
holder('BtnHome', middle('Bitmap3', 0, 0, { scale: 0.5 }));
holder('level01bg', at('levrgrel1', -358, -275));
// Stretched by 1.15 and 1.01, so it has a corner of its own; the other three level backgrounds
// share (-358, -275).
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
// A clip within a clip: whatever changes the size or place of `coin` shows here too.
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
// A skew near 180 on one axis alone mirrors the picture. It then runs leftwards from its corner,
// which is why x is 44.2 and not negative as for the other limbs.
holder('bclbodycopy_1', at('_100', 44.2, -60.7, { scale: [0.679, 0.723], skew: [-13.7, -178.5] }));
holder('bclbodycopy', at('_100', 44.2, -60.7, { scale: [0.679, 0.723], skew: [-13.7, -178.5] }));
holder('MC_Sqart', at('_103', -59, -9, { scale: 0.796 }));
holder('MC_Sqart_1', at('_103', -59, -9, { scale: 0.796 }));
holder('barmcopy2_1', at('_76', -11, -27, { scale: 0.678 }));
holder('barmcopy2', at('_76', -11, -27, { scale: 0.678 }));
// `as const` keeps the names as literals; as mere strings `holder` would not take them for a
// `ClipName`.
for (const name of ['eyedropshspe01', 'eyedropshspe01_1', 'eyedropshspe01copy', 'birdeyedrop'] as const) {
  holder(name, at('_107', -18, -10, { scale: 0.783 }));
}
holder('sobingdrop', at('eyedropshspe01', 0.1, 0.7));
holder('sobingdrop_1', at('eyedropshspe01_1', 0.1, 0.7));
// The drop is stretched and turned about the point (15.7, -9.1) of `birdeyedrop`, not about its
// origin, so a new pivot also moves it.
holder('sobingdropcopy', at('birdeyedrop', 16.3, -8.3, { scale: [1.071, 0.654], turn: -1.2, pivot: [15.7, -9.1] }));
