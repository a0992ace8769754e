/** The page in which `npm run shot` draws. */
import '../src/library/catalogue.ts';
import '../src/art/index.ts';
import { Clip, create, Picture, Stage, type Thing } from '../src/runtime/clip.ts';
import { Renderer } from '../src/runtime/renderer.ts';
import { game } from '../src/state.ts';

const images: Record<string, HTMLImageElement> = {};

function pictures(thing: Thing, found = new Set<string>()): Set<string> {
  if (thing instanceof Picture) found.add(thing.id);
  if (thing instanceof Clip) for (const child of thing.children) pictures(child, found);
  return found;
}

async function load(ids: Iterable<string>, files: Record<string, string>) {
  await Promise.all(
    [...ids].map(async id => {
      if (images[id] || !files[id]) return;
      const image = new Image();
      image.src = `/${files[id]}`;
      await image.decode().catch(() => undefined);
      images[id] = image;
    }),
  );
}

/** `12`, `clap`, or `clap+12`: twelve ticks later. */
function atMoment(symbol: string, when: string): Stage {
  const stage = new Stage();
  const thing = create(symbol);
  stage.add(thing);
  let tick = 0;
  const run = (times: number) => {
    for (let i = 0; i < times; i++) stage.advance(++tick);
  };
  run(1);
  const [place = '0', more = '0'] = when.split('+');
  if (!(thing instanceof Clip)) return stage;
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
  return stage;
}

type View = [x: number, y: number, width: number, height: number];

function draw(stage: Stage, [x, y, width, height]: View, scale: number): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [Math.ceil(width * scale), Math.ceil(height * scale)];
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('No canvas');
  [stage.x, stage.y] = [-x, -y];
  new Renderer(context, images).draw(stage, scale, scale);
  return canvas;
}

/** Where anything is drawn. */
function extent(stages: Stage[]): View {
  const [size, scale] = [2400, 0.25];
  let [left, top, right, bottom] = [size, size, -size, -size];
  for (const stage of stages) {
    const canvas = draw(stage, [-size / 2, -size / 2, size, size], scale);
    const data = canvas.getContext('2d')?.getImageData(0, 0, canvas.width, canvas.height).data ?? [];
    for (let i = 3; i < data.length; i += 4) {
      if (!data[i]) continue;
      const x = (((i - 3) / 4) % canvas.width) / scale - size / 2;
      const y = Math.floor((i - 3) / 4 / canvas.width) / scale - size / 2;
      [left, top, right, bottom] = [Math.min(left, x), Math.min(top, y), Math.max(right, x), Math.max(bottom, y)];
    }
  }
  if (right < left) return [-50, -50, 100, 100];
  return [left - 8, top - 8, right - left + 20, bottom - top + 20];
}

export interface Order {
  symbol: string;
  moments: string[];
  files: Record<string, string>;
  scale: number;
  level: number;
  background: string;
  view?: View;
}

async function shot({ symbol, moments, files, scale, level, background, view }: Order) {
  game.currentLevel = level;
  const all = create(symbol);
  await load(pictures(all), files);
  const stages = moments.map(moment => atMoment(symbol, moment));
  for (const stage of stages) await load(pictures(stage), files);
  const seen = view ?? extent(stages);
  const cells = stages.map(stage => draw(stage, seen, scale));
  const [width, height] = [(cells[0]?.width ?? 0) + 8, (cells[0]?.height ?? 0) + 24];
  const columns = Math.max(1, Math.min(cells.length, Math.floor(1600 / width)));
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [columns * width, Math.ceil(cells.length / columns) * height];
  const context = canvas.getContext('2d');
  if (!context) throw new Error('No canvas');
  context.fillStyle = background;
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.font = '13px sans-serif';
  cells.forEach((cell, i) => {
    const [x, y] = [(i % columns) * width, Math.floor(i / columns) * height];
    context.drawImage(cell, x + 4, y + 4);
    context.fillStyle = '#7a4a3a';
    context.fillText(moments[i] ?? '', x + 8, y + height - 6);
  });
  document.body.replaceChildren(canvas);
}

Object.assign(window, { shot });
