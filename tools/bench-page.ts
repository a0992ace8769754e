/** The page in which `npm run bench` measures. */
import '../src/art/index.ts';
import '../src/library/catalogue.ts';
import { type Clip, create, Stage } from '../src/runtime/clip.ts';
import { loadFiles } from '../src/runtime/loader.ts';
import { hearMisses } from '../src/runtime/misses.ts';
import { Renderer } from '../src/runtime/renderer.ts';
import { LONG } from '../src/runtime/web-sound.ts';
import { game } from '../src/state.ts';

export interface Cost {
  /** The fullest moments. */
  moments: readonly Moment[];
  /** Bytes. */
  sound: number;
}
export interface Moment {
  what: string;
  /** Milliseconds. */
  tick: number;
  bare: number;
  pictures: number;
}

/** Where it is fullest: who is in which state, and how long until all stand there. */
const SCENES: readonly { what: string; level: number; states: Readonly<Record<string, string>>; after?: number }[] = [
  {
    what: 'everybody in the nursery',
    level: 1,
    states: {
      ninu2: 'talktoboth',
      pogo3: 'normal',
      bunny: 'lookninu',
      granny1: 'talkninu',
      grandpa1: 'laugh',
      'hint.hint': 'h_toys',
      hint: 'end',
    },
  },
  { what: 'the fruit stall, and its list', level: 2, states: { '': 'gameplay', zoomScreen: 'fruitsec' }, after: 40 },
];

function enter({ level: number, states, after = 0 }: (typeof SCENES)[number]): Stage {
  game.currentLevel = number;
  const stage = new Stage();
  const level = create(`Level${number}`) as Clip;
  game.currentStep = game.currentScreen = level;
  stage.add(level);
  stage.advance(0);
  for (const [who, state] of Object.entries(states)) (who ? (level.find(who) as Clip | undefined) : level)?.goTo(state);
  for (let tick = 1; tick <= after; tick++) stage.advance(tick);
  return stage;
}

/** The middle of many runs, in milliseconds. */
function time(run: () => void): number {
  const times = Array.from({ length: 151 }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
  return times.sort((a, b) => a - b)[75] ?? 0;
}

// As in the shipped game.
hearMisses(() => undefined);

async function measure(): Promise<Cost> {
  const { manifest } = await (await fetch('manifest.json')).json();
  const { images, sounds } = await loadFiles(manifest, () => undefined);
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [1600, 960];
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('No canvas');
  /** Who reads a pixel waits until all is drawn. */
  const finish = () => context.getImageData(0, 0, 1, 1);
  const renderer = new Renderer(context, images);
  const draw = context.drawImage.bind(context) as (...words: unknown[]) => void;

  const moments = SCENES.map(scene => {
    const stage = enter(scene);
    let ticks = scene.after ?? 0;
    context.drawImage = draw;
    const tick = time(() => {
      stage.advance(++ticks);
      renderer.draw(stage, 2, 2);
      finish();
    });

    const calls: (() => void)[] = [];
    context.drawImage = (...words: unknown[]) => {
      const [matrix, alpha] = [context.getTransform(), context.globalAlpha];
      calls.push(() => {
        context.setTransform(matrix);
        context.globalAlpha = alpha;
        draw(...words);
      });
    };
    renderer.draw(stage, 2, 2);
    const bare = time(() => {
      context.setTransform(1, 0, 0, 1, 0, 0);
      context.clearRect(0, 0, canvas.width, canvas.height);
      for (const call of calls) call();
      finish();
    });
    return { what: scene.what, tick, bare, pictures: calls.length };
  });
  return { moments, sound: await decoded(sounds) };
}

/** All short sounds stay decoded, and one tune. */
async function decoded(sounds: Record<string, ArrayBuffer>): Promise<number> {
  const context = new AudioContext();
  let [short, tune] = [0, 0];
  for (const file of Object.values(sounds)) {
    const { byteLength } = file;
    const { length, numberOfChannels } = await context.decodeAudioData(file);
    const size = 4 * length * numberOfChannels;
    if (byteLength < LONG) short += size;
    else tune = Math.max(tune, size);
  }
  return short + tune;
}

Object.assign(window, { measure });
