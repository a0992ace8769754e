/**
 * Plays a symbol in a bare level and writes down what it says, with the tick that it says it on:
 *
 *   perform('Mc_Rabbitjumplefttoright', { level: 1, ticks: 40 })
 *   → ['23 play jumpSound', '39 stop jumpSound', '39 ninu2: askbunny', '39 bunny: lookninu']
 */
import { answer, type Calls } from '../src/game/calls.ts';
import { levels } from '../src/library/cast/index.ts';
import '../src/library/catalogue.ts';
import { Clip, create, define, Stage } from '../src/runtime/clip.ts';
import { HOME } from '../src/runtime/geometry.ts';
import { type SoundHandle, usePlayer } from '../src/runtime/sound.ts';
import { game, resetVisit } from '../src/state.ts';
import './alone.ts';

interface Scene {
  level: 1 | 2 | 3 | 4 | 5;
  /** How long it plays. */
  ticks: number;
  /** The state that the symbol is sent to first. */
  state?: string;
  /** What is set before. */
  game?: Partial<typeof game>;
}

let scenes = 0;
define('somebody', () => ({ name: 'somebody', frames: 1, tracks: [] }));

export function perform(symbol: string, { level, ticks, state, game: before }: Scene): string[] {
  const said: string[] = [];
  let tick = 0;
  const say = (text: string) => said.push(`${tick} ${text}`);

  resetVisit();
  Object.assign(game, { currentLevel: level }, before);
  const name = `a bare level ${++scenes}`;
  const actors = [...Object.keys(levels[`level${level}`]), 'the one who plays'];
  define(name, () => ({
    name,
    frames: 1,
    tracks: actors.map((actor, i) => ({
      name: actor,
      symbol: i === actors.length - 1 ? symbol : 'somebody',
      keys: [{ frame: 0, ...HOME }],
    })),
  }));
  const stage = new Stage();
  const scene = create(name) as Clip;
  game.currentStep = game.currentScreen = scene;
  stage.add(scene);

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
  const spoken =
    (call: keyof Calls) =>
    (...words: unknown[]) =>
      void say([call, ...words].join(' '));
  answer(Object.fromEntries(CALLS.map(call => [call, spoken(call)])));

  for (const actor of actors.slice(0, -1)) {
    const clip = scene.find(actor);
    if (!(clip instanceof Clip)) continue;
    for (const how of ['goTo', 'playFrom'] as const) {
      clip[how] = target => void say(`${actor}: ${target}${how === 'playFrom' ? ' and on' : ''}`);
    }
  }
  const player = scene.find('the one who plays');
  if (state && player instanceof Clip) {
    // Only who is on stage can be sent to a state.
    stage.advance(-2);
    player.goTo(state);
  }
  for (tick = 0; tick < ticks; tick++) stage.advance(tick);
  return said;
}

const CALLS: (keyof Calls)[] = [
  'showHint',
  'showHintAtOnce',
  'setHintPos',
  'actHint',
  'startGame',
  'afterCallName',
  'afterLaugh',
  'afterClap',
  'afterNice',
  'afterHurray',
];
