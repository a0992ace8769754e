/** The grandfather's parts: head, waistcoat and limbs on their joints, eyes, mouths and legs. He faces right. */
import { at, clip, holder, middle, picker } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { Move, Times } from '../../library/place.ts';
import { steps } from './hurry.ts';

holder('faceeeee', at('_398', 0, 0, { scale: 1.55, pivot: [58, 122] }));
/** His nose and moustache. */
holder('dwdww', at('_399', 0, 0, { scale: 1.37, pivot: [32.5, 49] }));
holder('gjacket2tshcopy', at('_394', 0, 0, { pivot: [99.5, 28] }));
holder('armmtsh', at('_395', 0, 0, { scale: 1.06, pivot: [36, 19] }));
holder('sasasa', at('_396', 0, 0, { scale: 1.125, pivot: [25.5, 14.5] }));
holder('gphand', at('_397', 0, 0, { scale: 0.9, pivot: [29, 14] }));
holder('Grandpaeyebro', middle('_400'));

const smile = middle('_54', 0, 0, { scale: 0.5 });
holder('lipsasas', smile);
/** "Okay!" */
picker('lipsasascopy', 30, {
  '0 17-29': smile,
  '1-6': middle('_72', 0, 3, { scale: 0.38 }),
  '7-9': middle('_53', 0, 1, { scale: [0.44, 0.32] }),
  '10-16': middle('_53', 0, 4, { scale: 0.5 }),
});

const white =
  'M-12.3 1.8C-11.4 -7.9 -5.3 -11.4 .9 -11.4C7.9 -11.4 12.3 -6.2 12.3 2.6C10.6 9.7 6.2 12.3 0 12.3C-6.2 12.3 -11.4 7.9 -12.3 1.8Z';

/** Blinks once in its 50 frames; the brow comes down with the lid. */
function eye(name: ClipName, side: 'far' | 'near', x: number, y: number): void {
  const mirror = side === 'far';
  const out = mirror ? 1 : -1;
  const drops: Times<Move> = { '11-13': { dy: 4, jump: true }, 14: { jump: true } };
  clip(
    name,
    {
      brow: at('Grandpaeyebro', out * 2, -21, { scale: 1.15, turn: 4 * out, mirror, move: drops }),
      ...(side === 'near' && { wrinkle: middle('_8', -20, 4, { scale: 1.5, mirror: true }) }),
      pupil: middle('_403', x, y, { scale: [1.62, 1.86], on: '0-10 14-49', mask: 'white' }),
      open: middle('_401', 0, 0, { on: '0-10 14-49' }),
      lid: middle('_402', 0, 0, { on: '11-13' }),
    },
    { frames: 50, masks: { white } },
  );
}
// He looks at the family, and while he speaks down at Ninu.
eye('mc_eye003', 'far', 1.2, 0.5);
eye('mc_eye005', 'near', 1.2, 0.5);
eye('mc_eye003copy2', 'far', 3, 2.5);
eye('mc_eye005copy2', 'near', 3, 2.5);

/** Stands on its first frame; played on, it walks. */
clip('gpleg', {
  near: at('_393', -40, 0, { scale: 0.75, pivot: [82, 29], move: steps(-1.1, true) }),
  far: at('_393', 40, -3, { scale: 0.75, pivot: [82, 29], move: steps(-1.1, false) }),
});
