/** What Ninu thinks of, for children who can't read yet: one thing after the other comes to her in a cloud. */
import { type At, at, but, holder, type Things } from '../../library/clips.ts';
import type { Move, Times } from '../../library/place.ts';
import { figure, rig } from '../../library/pose.ts';

holder('hintshapecopy', at('_2', 93.4, -79, { scale: 0.981, mirror: true }));

/** The cloud beside her head, for `frames` ticks. */
export function thought(things: Things, frames: number) {
  const parts: Things = { ...things, cloud: at('hintshapecopy', 0, 0, { scale: 1.5, mirror: true }) };
  const [small, last] = [{ grow: 0 }, frames - 1];
  return figure(rig(parts, { all: { about: [-100, 80], parts: Object.keys(parts) } }), {
    stops: [last],
    move: { all: { 0: small, 7: { grow: 1.04 }, 10: {}, [last - 6]: {}, [last]: small } },
  });
}

/** It comes to her on the first of these frames. */
export function comes(frames: `${number}-${number}`, thing: At): At {
  const first = Number.parseInt(frames, 10);
  const way: Times<Move> = { [first]: { grow: 0 }, [first + 5]: { grow: 1.15 }, [first + 8]: {} };
  return but(thing, { on: frames, move: way });
}
