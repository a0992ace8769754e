/** The corner of every page and level: the kitchen's mark, and the buttons of other builds. */
import { at, clip, holder } from '../../library/clips.ts';

/**
 * The keys are the names under which the buttons stand on a page, apart from the symbols that draw
 * them.
 */
export const links = {
  BtnYouTube: at('Symbol9copy6', 114.7, 35.1, { pivot: [0.1, 0.1] }),
  fullScreenBtn: at('Symbol19copy6', 190.3, 35),
  BtnNIX: at('Symbol1copy4', 650.1, 35.1, { scale: 0.9, pivot: [0.1, 0.1] }),
  BtnFacebook: at('Symbol30copy5', 38.8, 35),
  moreBtn: at('moreGamescopy3', 48.8, 433.8, { scale: [0.741, 0.733] }),
};

// The mark has no `on`, so it is there in all four frames, while the clip halts on the first.
clip('Symbol1copy4', { mark: at('lim1', -161.5, -36.5) }, { frames: 4, stops: [0] });

holder('Symbol30copy5', at('fb', -30.5, -29.7, { scale: 0.401 }));
holder('Symbol9copy6', at('utube', -31.1, -30.3, { scale: 0.41 }));
holder('moreGamescopy3', at('FlowerLogo', -65.5, -73.4, { scale: 0.462 }));
// Both pictures lie in one holder, and `as` gives each a name of its own by which it can be
// reached.
holder(
  'Symbol19copy6',
  at('MC_FullScreen1', 0.1, 0.2, { as: 'fullScreen1' }),
  at('MC_FullScreen2', -0.5, 0.3, { as: 'fullScreen2' }),
);
