/** The page in which `npm run shot` draws. */
import '../src/library/catalogue.ts';
import '../src/art/index.ts';
import { cast } from '../src/library/cast/index.ts';
import { Clip, create, Stage } from '../src/runtime/clip.ts';
import { onMistake } from '../src/runtime/mistakes.ts';
import type { Thing } from '../src/runtime/thing.ts';
import { draw, extent, layOut, load } from './sheet.ts';
import type { Order } from './studio.ts';

/** If this is a name from a level, the error tells which symbol it has there. */
function find(symbol: string): Thing {
  try {
    return create(symbol);
  } catch {
    const scenes = Object.values<{ labels?: string; inside?: Readonly<Record<string, string>> }>(cast);
    const played = new Set(scenes.flatMap(({ inside }) => inside?.[symbol] ?? []));
    const right = played.size
      ? `in the levels that is ${[...played].join(' or ')}`
      : 'all names stand in src/library/names.ts; if it is there, no index.ts imports its file';
    throw new Error(`There is no symbol ${symbol}: ${right}`);
  }
}

/** `12`, `clap`, `clap+12` (twelve ticks later), or `clap+12>normal+2`: one after another. */
function atMoment(symbol: string, when: string): Stage {
  // Each moment is played on a stage of its own from the beginning, so none depends on another.
  // The tick count runs on through all steps of one moment.
  const stage = new Stage();
  const thing = create(symbol);
  stage.add(thing);
  let tick = 0;
  const run = (times: number) => {
    for (let i = 0; i < times; i++) stage.advance(++tick);
  };
  run(1);
  if (!(thing instanceof Clip)) return stage;
  for (const step of when.split('>')) {
    // "clap+12" gives the place "clap" and 12 more ticks; without a plus, no ticks are added.
    const [, place = '', more = 0] = step.match(/^(.*?)(?:\+(\d+))?$/) ?? [];
    const { frames, labels = new Map() } = thing.definition;
    const frame = Number(place);
    // A label goes before a frame number. A word that is no label becomes NaN, which is below
    // nothing, and so ends in the error.
    if (labels.has(place)) {
      thing.goTo(place);
      run(1);
    } else if (frame < frames) {
      // Plays up to the frame tick by tick, so that what is inside moves along. If the clip stops
      // or turns off before it, the clip is sent there directly.
      for (let i = 0; i < frame && thing.currentFrame !== frame; i++) run(1);
      if (thing.currentFrame !== frame) {
        thing.goTo(frame);
        run(1);
      }
    } else {
      throw new Error(`${symbol} has no ${place}, only ${[...labels.keys(), `frames 0 to ${frames - 1}`].join(', ')}`);
    }
    run(Number(more));
  }
  return stage;
}

export interface Shot {
  symbol: string;
  moments: string[];
  /** Above 0: all frames, in such steps. */
  every: number;
}

async function take({ symbol, moments, every, files, scale, wide, background, view }: Order & Shot) {
  const thing = find(symbol);
  onMistake(mistake => console.log(`Mistake: ${mistake}`));
  const frames = thing instanceof Clip ? thing.frames : 1;
  // Replaces the moments asked for: 25 frames in steps of 10 give 0, 10 and 20.
  if (every) moments = Array.from({ length: Math.ceil(frames / every) }, (_, i) => `${i * every}`);
  const stages = moments.map(moment => atMoment(symbol, moment));
  // Must come before measuring, which goes by the pixels drawn.
  for (const stage of stages) await load(stage, files);
  // One view for all moments keeps the cells equally large and the movement between them
  // comparable.
  const seen = view ?? extent(stages);
  layOut(
    stages.map((stage, i) => [draw(stage, seen, scale * wide, scale), moments[i] ?? '']),
    background,
  );
}

// Names in a module are not global, so the function is put on the window to be called from
// outside.
Object.assign(window, { take });
