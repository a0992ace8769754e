/**
 * Sends somebody to a state in a bare level and writes down what follows, with the tick that it follows on:
 *
 *   perform('bunny comein', { level: 1, ticks: 40 })
 *   → ['23 play jumpSound', '39 stop jumpSound', '39 bunny: lookninu', '39 ninu2: askbunny']
 */
import '../src/art/index.ts';
import { LEVELS } from '../src/game/engine.ts';
import { setRunningLevel } from '../src/game/running.ts';
import { cast, levels } from '../src/library/cast/index.ts';
import '../src/library/catalogue.ts';
import { Clip, create, define, Stage } from '../src/runtime/clip.ts';
import { HOME } from '../src/runtime/geometry.ts';
import { type SoundHandle, usePlayer } from '../src/runtime/sound.ts';
import { game, resetVisit } from '../src/state.ts';

interface Scene {
  level: 1 | 2 | 3 | 4 | 5;
  /** How long it plays. */
  ticks: number;
  /** What is set before. */
  game?: Partial<typeof game>;
}

const track = (name: string, symbol: string) => ({ name, symbol, keys: [{ frame: 0, ...HOME }] });
type Named = Readonly<Record<string, string>>;
/** Everybody in a level with their symbols, also those who are inside others. */
export function everybody(inside: Named): Named {
  const known = cast as Readonly<Record<string, { inside?: Named }>>;
  const deeper = Object.values(inside).map(symbol => everybody(known[symbol]?.inside ?? {}));
  return Object.assign({}, ...deeper, inside);
}

/** A line's tick, and whom it tells of: `39 ninu2`. With the second space of `39  jumpSound` the sounds come first. */
const subject = (line: string) => /^\d+ +\w+/.exec(line.replace(/ (play|loop|stop) /, '  '))?.[0] ?? '';

let scenes = 0;
define('somebody', () => ({ name: 'somebody', frames: 2, tracks: [] }));
define('a wish', () => ({ name: 'a wish', frames: 1, tracks: [track('hint', 'somebody')] }));

export function perform(does: string, { level, ticks, game: before }: Scene): string[] {
  const said: string[] = [];
  let tick = 0;
  let next: number = level;
  const say = (text: string) => said.push(`${tick} ${text}`);

  resetVisit();
  Object.assign(game, { currentLevel: level }, before);
  const [who = '', ...state] = does.split(' ');
  const actors: Named = levels[`level${level}`];
  const plays = everybody(actors)[who];
  const others = Object.keys(actors).filter(actor => actor !== who);
  const name = `a bare level ${++scenes}`;
  define(name, () => ({
    name: `Level${level}`,
    frames: 1,
    tracks: [
      ...others.map(actor => track(actor, actor === 'hint' ? 'a wish' : 'somebody')),
      ...(plays ? [track(who, plays)] : []),
    ],
  }));
  const stage = new Stage();
  const scene = create(name) as Clip;
  game.currentStep = game.currentScreen = scene;
  stage.add(scene);
  const rules = LEVELS[level - 1];
  if (rules) setRunningLevel(rules);

  usePlayer({
    volume: 1,
    play(id, loops) {
      say(`${loops ? 'loop' : 'play'} ${id}`);
      let playing = true;
      const stop = () => {
        if (playing) say(`stop ${id}`);
        playing = false;
      };
      return { id, loops, volume: 1, stop } satisfies SoundHandle;
    },
  });

  // Only who is on stage can be sent to a state.
  stage.advance(-2);
  const player = scene.find(who) as Clip;
  if (state.length) player.goTo(state.join(' '));
  else player.playFrom(1);
  for (const path of [...others, who, 'hint.hint']) {
    const clip = scene.find(path);
    if (!(clip instanceof Clip) || (clip === player && !state.length)) continue;
    const actor = path === 'hint.hint' ? 'wish' : path;
    for (const how of ['goTo', 'playFrom'] as const) {
      clip[how] = target => void say(`${actor}: ${target}${how === 'playFrom' ? ' and on' : ''}`);
    }
  }
  const bubble = scene.find('hint') as Clip;
  for (tick = 0; tick < ticks; tick++) {
    const { x, y } = bubble;
    stage.advance(tick);
    if (bubble.x !== x || bubble.y !== y) say(`wish at ${bubble.x} ${bubble.y}`);
    if (game.currentLevel !== next) say(`on to level ${(next = game.currentLevel)}`);
  }
  // Within a tick all come by name. Only what happens to one and the same keeps its order.
  return said.sort((a, b) => subject(a).localeCompare(subject(b), 'en', { numeric: true }));
}
