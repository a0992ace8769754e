/** For `npm run story`: a calm child plays from the title to the next day's, and what she sees and hears is written down. */
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { parentPort } from 'node:worker_threads';
import { exportRoot, pointer } from '../src/game/stage.ts';
import { cast } from '../src/library/cast/index.ts';
import { type SoundName, sounds } from '../src/library/sounds.ts';
import { Clip } from '../src/runtime/clip.ts';
import { displayList } from '../src/runtime/display-list.ts';
import { play } from '../test/child.ts';
import { game, loops, openGame, said, wait } from '../test/playground.ts';
import { dice } from '../test/simulation.ts';
import { fileOf } from './pictures.ts';
import { root } from './svg.ts';

export interface Scene {
  name: string;
  /** What happens, with the scene's tick: `103 ninu2 clap`. */
  told: string[];
  /** For each tick a sum of all that is drawn. */
  looks: string[];
  /** Of each picture that is seen a sum of its file. */
  pictures: Record<string, string>;
  /** And of each sound that is heard. */
  sounds: Record<string, string>;
}

/** In ticks: nobody needs longer for a scene. */
const PATIENCE = 24 * 60 * 8;

/** All scenes, or where the story stands still. */
function tellDay(): Scene[] | string {
  openGame();
  const day: Scene[] = [];
  do {
    const scene = tellScene(game.currentScreen as Clip);
    if (scene.looks.length > PATIENCE) return `${scene.name} has no end. The last was: ${scene.told.at(-1)}`;
    day.push(scene);
  } while (game.currentScreen?.definition.name !== 'Welcome');
  return day;
}

/** Until another is there, or patience ends. */
function tellScene(screen: Clip): Scene {
  const scene: Scene = { name: screen.definition.name, told: [], looks: [], pictures: {}, sounds: {} };
  const say = (text: string) => scene.told.push(`${scene.looks.length + 1} ${text}`);
  const child = play(game, pointer);
  let before = new Map<string, string>();
  // So that random choices don't depend on the scenes before.
  Math.random = dice(1);
  while (game.currentScreen === screen && scene.looks.length <= PATIENCE) {
    child.next();
    wait();
    const played = said.splice(0).filter(line => line.startsWith('play '));
    played.forEach(say);
    for (const id of [...loops, ...played.map(line => line.replace('play ', ''))])
      scene.sounds[id] ??= sumOf(readFileSync(`${root}sounds/${sounds[id as SoundName]}.mp3`));
    const now = new Map([...look(screen), ...Array.from(loops, id => [id, 'sounds'] as const)]);
    for (const [who, state] of now) if (before.get(who) !== state) say(`${who} ${state}`);
    for (const who of before.keys()) if (!now.has(who)) say(`${who} goes`);
    before = now;
    scene.looks.push(sumOfLook(scene.pictures));
  }
  return scene;
}

type Named = Readonly<Record<string, { inside?: object }>>;

/** All that has a name in `cast` and is shown: the path to it, and its state. */
function* look(clip: Clip, path = ''): Generator<readonly [who: string, state: string]> {
  for (const name of Object.keys((cast as Named)[clip.definition.name]?.inside ?? {})) {
    const thing = clip.find(name);
    if (!thing?.onStage || !thing.visible) continue;
    yield [path + name, (thing instanceof Clip && thing.currentLabel) || 'comes'];
    if (thing instanceof Clip) yield* look(thing, `${path}${name}.`);
  }
}

function sumOfLook(pictures: Scene['pictures']): string {
  const painted = (id: string) => (pictures[id] ??= sumOf(readFileSync(`${root}www/${fileOf(id)}`)));
  const drawn = JSON.stringify(displayList(exportRoot, 1, 1), (key, value) => {
    if (key === 'thing') return value.id ? painted(value.id) : (value.drawings ?? value.definition.name);
    return typeof value === 'number' ? Math.round(100 * value) / 100 : value;
  });
  return sumOf(drawn);
}

const sumOf = (data: string | Buffer) => createHash('sha1').update(data).digest('hex').slice(0, 8);

parentPort?.postMessage(tellDay());
