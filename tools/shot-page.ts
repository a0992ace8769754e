/** The page in which `npm run shot` draws. */
import '../src/library/catalogue.ts';
import '../src/art/index.ts';
import { Clip, create, Stage } from '../src/runtime/clip.ts';
import { hearMisses } from '../src/runtime/misses.ts';
import { game } from '../src/state.ts';
import { draw, extent, layOut, load } from './sheet.ts';
import type { Order } from './studio.ts';

/** `12`, `clap`, `clap+12` (twelve ticks later), or `clap+12>normal+2`: one after another. */
function atMoment(symbol: string, when: string): Stage {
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
    const [place = '0', more = '0'] = step.split('+');
    if (/^\d+$/.test(place)) {
      const frame = Number(place);
      for (let i = 0; i < frame && thing.currentFrame !== frame; i++) run(1);
      if (thing.currentFrame !== frame) {
        thing.goTo(frame);
        run(1);
      }
    } else {
      thing.goTo(place);
      run(1);
    }
    run(Number(more));
  }
  return stage;
}

export interface Shot {
  symbol: string;
  moments: string[];
  level: number;
}

hearMisses(mistake => console.log(`Mistake: ${mistake}`));

async function take({ symbol, moments, level, files, scale, background, view }: Order & Shot) {
  game.currentLevel = level;
  const stages = moments.map(moment => atMoment(symbol, moment));
  for (const stage of stages) await load(stage, files);
  const seen = view ?? extent(stages);
  layOut(
    stages.map((stage, i) => [draw(stage, seen, scale), moments[i] ?? '']),
    background,
  );
}

Object.assign(window, { take });
