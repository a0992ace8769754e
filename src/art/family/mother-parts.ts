/** The mother's parts: most hold one picture, her hands and mouths several. */
import { at, clip, holder, picker } from '../../library/clips.ts';

holder('motherfacecopy', at('_358', -78, -101, { scale: 0.96 }));
holder('mh7', at('_372', -47, -81, { scale: 0.94 }));
holder('mh5', at('_373', -37.6, -41.3, { scale: 0.966 }));
holder('mh6', at('_377', -36.5, -44.4, { scale: 1.091 }));
// Both of her forearms are this one holder, mirrored and turned differently in `mother.ts`, so a
// new offset or scale here shifts the left and the right alike.
holder('mh1copy', at('_374', -13.8, -38.2, { scale: 0.785 }));
holder(
  'momleg',
  at('_378', -48.2, -90.8, { scale: [1.494, 0.964] }),
  at('_379', -24.5, 65.8, { scale: 0.802 }),
  at('_379', -3.5, 62.5, { scale: 0.802 }),
);
picker('hand_1', 10, { 0: at('_376', -11.3, 12.5, { scale: [0.779, 0.596], skew: [-165.9, 13.8] }) });
// Nothing moves in these 16 frames, but `mother.ts` shows the hair at frame 10, so the clip has to
// be longer than that.
clip('mom_hair_01', { hair: at('_359', -87, -97) }, { frames: 16 });

/** Open to greet, at rest, pinching a bite, and with the thumb up. */
picker('mh2', 15, {
  0: at('_375', -12.6, -30.7, { scale: 0.885 }),
  3: at('_376', -10.7, -19.8, { scale: 0.747 }),
  7: at('_381', -11.1, -20.6, { scale: 0.745 }),
  8: at('_212', 0.4, 24.2, { scale: [0.72, 0.92], turn: 199, pivot: [37.3, 18.4] }),
});

/**
 * These four mouths serve both clips below: `mouthmcopy` holds one still by number, `lipsing` runs
 * through them. `wide` is the picture of `open` stretched in height and set a little higher.
 */
const smile = at('_368', -13.9, -6.7, { scale: 0.202 });
const open = at('_369', -13.9, -7.3, { scale: 0.202 });
const wide = at('_369', -13.9, -7.9, { scale: [0.202, 0.23] });
const narrow = at('_371', -10.1, -6.4, { scale: 0.202 });
picker('mouthmcopy', 7, { 0: smile, 2: open, 4: narrow });
/** She talks. */
picker('lipsing', 48, {
  '0-6 13-16 20-24 32-35 42-47': smile,
  '7-9 17-19 28-31': open,
  '36-41': wide,
  '10-12 25-27': narrow,
});
