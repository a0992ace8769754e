/** The car as the levels know it: it comes, stands open with Ninu in it, waits for her, and drives off. */
import { type At, at, but, type How, stateClip } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { stop } from '../../library/sounding.ts';
import { OPEN, parts, SEAT } from './car.ts';
import { sinks } from './car-ninu.ts';

/** A part of the parked car, seen the way it drives. */
const mirrored = ({ symbol, x, y, how }: At): At =>
  at(symbol, -165.7 - x, y - 17.7, { ...how, turn: -(how.turn ?? 0), mirror: true });

/** The grandmother at the wheel, and Ninu in the open door; her seat takes taps with the car. */
const open = (ninu: ClipName) => {
  const { door, front, granny, frontWheel, backWheel, shadow } = parts;
  const still = (part: At) => mirrored(but(part, { show: 0 }));
  return [
    at('hit', -216.7, -17.2, { scale: [0.266, 0.314], as: 'ninuhit' }),
    mirrored({ ...door, how: {} }),
    mirrored({ ...parts.ninu, symbol: ninu, ...SEAT }),
    mirrored(front),
    mirrored(granny),
    still(frontWheel),
    still(backWheel),
    at('Symbol53', -154, -8.2),
    mirrored(shadow),
  ];
};

const drive = (symbol: ClipName, as: string) => at(symbol, -165.4, -18, { as });
const states = {
  comein: drive('carentercopy3', 'carIn'),
  Expnormalcar: open(sinks),
  Exptensecar: open('Babystndstp5normalcartense'),
  Expsobbingcar: open('Babystndstp5carsobbing'),
  closedoor: at('carstop', -165.7, -17.7, { mirror: true, show: 1 }),
  goout: drive('cargo', 'carIn_1'),
};
const later = {
  run: 'carpink02',
  gohome: drive('cargohome', 'carIn_3'),
  '#10': 'carpink02copy4',
  blank: null,
} as const;
const place = { at: { x: -165.7, y: -17.7, mirror: true } };

const calls = drive('carentercopy2', 'carIn_2');
const toAndFro = { ...states, callcar: calls, dropninu: 'carstopcopy', ...later } as const;
stateClip(
  'carin',
  // She is lifted out of it: its door is open already.
  { ...toAndFro, dropninu: at('carstopcopy', -165.7, -17.7, { mirror: true, show: OPEN }) },
  { ...place, enter: { comein: () => stop('carSND') } },
);
stateClip('carincopy2', toAndFro, place);
stateClip('carincopy', { ...states, callcar1: calls, dropninu: 'carstopcopy', ...later }, place);

/** In a scene it keeps its shape about its middle, which lies beside its place. */
export function car(symbol: 'carin' | 'carincopy' | 'carincopy2', x: number, y: number, how: How = {}): At {
  const scale = 0.878;
  const axis = scale * place.at.x;
  return at(symbol, x, y, { ...how, scale, stretches: false, axis: how.mirror ? -axis : axis });
}
