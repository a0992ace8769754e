/** Arms that reach: how shoulder and elbow turn to bring the hand to a point; and what is held. */
import { type At, entriesOf, type Move, type Times } from '../../library/place.ts';

type Point = readonly [x: number, y: number];
type Joints = Readonly<Record<'shoulder' | 'elbow' | 'wrist', Point>>;

const degrees = (y: number, x: number) => (Math.atan2(y, x) * 180) / Math.PI;

/**
 * An arm by its joints at rest. What it gives is how far the whole arm turns about the shoulder, and on
 * top of that the forearm about the elbow. The elbow bends down and away from the body; what is too far
 * is reached for with a straight arm.
 */
export function arm({ shoulder, elbow, wrist }: Joints) {
  const [sx, sy] = shoulder;
  const outward = Math.sign(elbow[0] - sx);
  const upper = Math.hypot(elbow[0] - sx, elbow[1] - sy);
  const fore = Math.hypot(wrist[0] - elbow[0], wrist[1] - elbow[1]);
  const rest = {
    upper: degrees(elbow[1] - sy, elbow[0] - sx),
    fore: degrees(wrist[1] - elbow[1], wrist[0] - elbow[0]),
  };
  return ([x, y]: Point): { whole: number; fore: number } => {
    const direction = Math.atan2(y - sy, x - sx);
    const far = Math.min(Math.max(Math.hypot(x - sx, y - sy), Math.abs(upper - fore) + 0.1), upper + fore - 0.1);
    const spread = Math.acos((upper ** 2 + far ** 2 - fore ** 2) / (2 * upper * far));
    const elbowAt = (angle: number) => [sx + upper * Math.cos(angle), sy + upper * Math.sin(angle)] as const;
    const low = ([x, y]: Point) => y + 0.8 * outward * x;
    let bend = [direction - spread, direction + spread].map(elbowAt).reduce((a, b) => (low(a) > low(b) ? a : b));
    const turnTo = ([x, y]: Point) => nearest(degrees(y - sy, x - sx) - rest.upper, 0);
    // No elbow crosses the chest: it goes out, and the hand comes as near as it can.
    if (outward * turnTo(bend) > 60) bend = elbowAt(((rest.upper - outward * 35) * Math.PI) / 180);
    const whole = turnTo(bend);
    const turned = degrees(y - bend[1], x - bend[0]) - rest.fore - whole;
    // A forearm takes the shorter way; straight up it goes before the body.
    return { whole, fore: nearest(turned, outward * 20) };
  };
}

/** The same angle, less than half a turn from another one. */
const nearest = (angle: number, to: number) => angle - 360 * Math.round((angle - to) / 360);

/** The ways of both joints: `null` is rest. A forearm that swings far points towards us on its way, and looks `short`. */
export function reaching(reach: ReturnType<typeof arm>, points: Times<Point | null>, short: Move['scale'] = 1) {
  const turns = entriesOf(points).map(({ frame, until, value }) => ({
    frame,
    until,
    ...(value ? reach(value) : { whole: 0, fore: 0 }),
  }));
  const whole: Record<string, Move> = {};
  const fore: Record<string, Move> = {};
  turns.forEach((turn, i) => {
    const before = turns[i - 1];
    // Never all the way round: from beside the face it goes to the mouth directly.
    if (before && Math.abs(turn.fore - before.fore) > 200) turn.fore = nearest(turn.fore, before.fore);
    if (before && turn.frame - before.until > 3 && Math.abs(turn.fore - before.fore) > 70) {
      const halfway = Math.round((before.until + turn.frame) / 2);
      fore[halfway] = { turn: (before.fore + turn.fore) / 2, scale: short };
    }
    const frames = turn.until > turn.frame ? `${turn.frame}-${turn.until}` : turn.frame;
    whole[frames] = { turn: turn.whole };
    fore[frames] = { turn: turn.fore };
  });
  return { whole, fore };
}

/** A thing in her hands: it breathes with her, right under a part. Its name is what it is placed `as`. */
export const held = (thing: At, below: string) => ({
  [thing.how.as ?? 'held']: { ...thing, how: { with: 'body', below, ...thing.how } },
});
