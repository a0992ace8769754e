/**
 * What follows when a clip has ended. Each scene tells it by the actor and its state, in the order of the story:
 *
 *   after: {
 *     'mom2 comein'() {              she has come in
 *       level5.send('mom2', 'sayhi');
 *     },
 *     'bunny eatcarrot bites'() { … }   a moment on the way there
 *     clock1() { … }                 an actor without states
 *   }
 *
 * A row runs only if the clip's own table has `end`, `ends`, or the moment that the row names.
 */
import type { LabelOf, LevelName, levels, Told } from '../library/cast/index.ts';
import { hearClips } from '../library/telling.ts';
import { type Clip, Stage } from '../runtime/clip.ts';
import { reportMistake } from '../runtime/mistakes.ts';

/** It gets the pose, a clip inside of `ninu2`. Ninu herself is sent on with `level1.send('ninu2', 'normal')`. */
type Handler = (pose: Clip) => void;
export type Handlers<Key extends string = string> = { readonly [key in Key]?: Handler };
/** `scene` is the level itself. */
type Scene<L extends LevelName> = 'scene' | `scene ${LabelOf<Capitalize<L>>}`;
export type After<L extends LevelName> = Handlers<Told<(typeof levels)[L]> | Scene<L>>;

/** Several parts of a story as one. What follows is told once. */
export function mergeStories<L extends LevelName>(...parts: readonly (After<L> | undefined)[]): After<L> {
  const all: Record<string, Handler | undefined> = {};
  for (const [key, handler] of parts.flatMap(part => Object.entries(part ?? {}))) {
    if (all[key]) throw new Error(`It is told twice what follows ${key}`);
    all[key] = handler as Handler;
  }
  return all as After<L>;
}

/** The same for each of these: `each(['granny1', 'granny3'], { goout() { … } })`. */
export const each = <Who extends string, State extends string>(names: readonly Who[], story: Record<State, Handler>) =>
  Object.fromEntries(
    names.flatMap(name => Object.entries(story).map(([state, handler]) => [`${name} ${state}`, handler])),
  ) as Record<`${Who} ${State}`, Handler>;

const stories = new Map<string, Handlers>();

/** What follows in a scene, by its symbol: `setStory('Level5', { … })`. */
export function setStory(scene: string, story: Handlers): void {
  stories.set(scene, story);
}

/** Clips lie in clips: the innermost one that the story tells of is meant. */
hearClips((ended, moment) => {
  const within: Clip[] = [];
  for (let clip: Clip | null = ended; clip && !(clip instanceof Stage); clip = clip.parent) within.push(clip);
  const scene = within.pop();
  const story = stories.get(scene?.definition.name ?? '');
  if (!scene || !story) return;
  const keys = (within.length ? within : [scene]).map(clip =>
    [clip === scene ? 'scene' : clip.parent?.nameOf(clip), clip.currentLabel, moment].filter(Boolean).join(' '),
  );
  const handler = keys.map(key => story[key]).find(Boolean);
  if (handler) handler(ended);
  else reportMistake(`Nobody tells what follows ${keys.join(', or ')}`);
});
