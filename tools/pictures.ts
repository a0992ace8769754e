/**
 * Draws `pictures/ID.svg` as the PNG and JPEG files that the game loads, only what changed.
 *
 *   npm run pictures                          all of them, into www/images/
 *   npm run pictures -- _119 _200 --scale=3   these, beside each other, into out/pictures.png, to look at
 *                       --bg=#fbeedd --view=x,y,w,h (a part of each, to look closely)
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import sharp from 'sharp';
import { SOLID } from '../src/runtime/hits.ts';
import { commandLine, refuse } from './command-line.ts';
import { draw, FONT, fill, root, size } from './svg.ts';

const JPEG = new Set(
  'bgppp dfsdfsd kichan level4 level2 levrgrel1 sdfg step3bg Stp001 stp8 Untitled7 welcodsgme'.split(' '),
);
/** The page's own pictures, which the game's list of assets does not name. */
const PAGE = { 'Bg_Pause.jpg': 'page/pause', 'portrait.png': 'page/portrait', 'preloader_ninu.png': 'page/preloader' };

/** All but two buttons for other builds, which never show here. */
export const isLoaded = (id: string) => id !== 'fb' && id !== 'utube';
export const fileOf = (id: string) => `images/${id}.${JPEG.has(id) ? 'jpg' : 'png'}`;
export const pictureIds = readdirSync(`${root}pictures`)
  // An editor's lock begins with a dot.
  .filter(file => /^[^.].*\.svg$/.test(file))
  .map(file => file.slice(0, -4));

/** The picture's SVG, with its includes filled in. */
function source(id: string): string {
  const path = `${root}pictures/${id}.svg`;
  if (!existsSync(path)) refuse(`There is no picture ${id}: pictures/ has no ${id}.svg`);
  return fill(readFileSync(path, 'utf8'));
}

/** Whatever is wrong with a picture, its file is named. */
const blame = (id: string) => (problem: unknown) => refuse(`pictures/${id}.svg: ${(problem as Error).message}`);

/** Pixels. */
const RIM = 2;

/** The smaller a picture, the finer it is drawn, so that it stays sharp where the game enlarges it. */
function fineness([w, h]: [number, number]): number {
  const side = Math.max(w, h);
  return side <= 60 ? 3 : side <= 400 ? 2 : side <= 1000 ? 1.5 : 1.25;
}

/** Where a picture is solid, for taps: of each of 16 rows the first and the last 64th, as two letters. */
function solid({ width, height, pixels }: { width: number; height: number; pixels: Buffer }): string {
  let rows = '';
  for (let row = 0; row < 16; row++) {
    let [first, last] = [width, -1];
    for (let y = Math.floor((row * height) / 16); y < ((row + 1) * height) / 16; y++) {
      for (let x = 0; x < width; x++) {
        if ((pixels[(y * width + x) * 4 + 3] ?? 0) < 60) continue;
        first = Math.min(first, x);
        last = Math.max(last, x);
      }
    }
    const letter = (x: number) => SOLID.charAt(Math.floor((x / width) * 64));
    rows += last < 0 ? '  ' : letter(first) + letter(last);
  }
  return rows.replace(/^(A\/){16}$/, '');
}

/** The part where anything is, with a blank rim for soft edges: left, top, width and height. */
function filled({ width, height, pixels }: { width: number; height: number; pixels: Buffer }): Box {
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (!pixels[(y * width + x) * 4 + 3]) continue;
      [left, right] = [Math.min(left, x), Math.max(right, x + 1)];
      [top, bottom] = [Math.min(top, y), Math.max(bottom, y + 1)];
    }
  }
  if (!right) return [0, 0, width, height];
  [left, top] = [Math.max(0, left - RIM), Math.max(0, top - RIM)];
  return [left, top, Math.min(width, right + RIM) - left, Math.min(height, bottom + RIM) - top];
}

async function write(job: Job) {
  const image = await draw(job.svg, fineness(size(job.svg)));
  job.record.solid = solid(image);
  // Blank edges would be sampled anew with each drawing.
  const [left, top, width, height] = job.trims ? filled(image) : [0, 0, image.width, image.height];
  const [x, y] = [size(job.svg)[0] / image.width, size(job.svg)[1] / image.height];
  const whole = width === image.width && height === image.height;
  job.record.filled = whole ? undefined : [left * x, top * y, width * x, height * y].map(side => +side.toFixed(2));
  const pixels = await sharp(image.asPng()).extract({ left, top, width, height }).png().toBuffer();
  const file = job.file.endsWith('.jpg')
    ? sharp(pixels).flatten({ background: '#fff' }).jpeg({ quality: 82, mozjpeg: true }).toBuffer()
    : smallPng(pixels);
  writeFileSync(job.file, await file);
}

/** In 256 colours, half as large, where the eye sees no difference: faces show every speck. */
async function smallPng(pixels: Buffer): Promise<Buffer> {
  const few = await sharp(pixels).png({ palette: true, quality: 100, effort: 8, compressionLevel: 9 }).toBuffer();
  // The eye mixes neighbouring dots.
  const seen = (file: Buffer) => sharp(file).flatten({ background: '#eee' }).blur(0.8).png().toBuffer();
  const apart = sharp(await seen(pixels)).composite([{ input: await seen(few), blend: 'difference' }]);
  const { channels } = await sharp(await apart.png().toBuffer()).stats();
  const worst = Math.max(...channels.slice(0, 3).map(({ max }) => max));
  return worst > 12 ? sharp(pixels).png({ compressionLevel: 9 }).toBuffer() : few;
}

type Box = [left: number, top: number, width: number, height: number];
interface Drawn {
  hash: string;
  solid: string;
  /** In the picture's own units. If left out: all of it. */
  filled?: number[] | undefined;
}
interface Job {
  id: string;
  svg: string;
  file: string;
  record: Drawn;
  trims: boolean;
}

/** What all pictures are drawn with: when it changes, they are drawn anew. */
function drawnWith(): string {
  const { devDependencies: versions } = JSON.parse(readFileSync(`${root}package.json`, 'utf8'));
  const hash = createHash('sha1').update(`${versions['@resvg/resvg-js']} ${versions.sharp}`);
  for (const file of [`${root}tools/pictures.ts`, `${root}tools/svg.ts`, FONT]) hash.update(readFileSync(file));
  return hash.digest('hex');
}

/** What an earlier build knew of its pictures: nothing, if there was none, or a full disk cut it short. */
function recall(memory: string): { [file: string]: Drawn } {
  try {
    return JSON.parse(readFileSync(memory, 'utf8'));
  } catch {
    return {};
  }
}

export async function buildPictures(www = `${root}www/`) {
  mkdirSync(`${www}images`, { recursive: true });
  mkdirSync(`${root}.cache`, { recursive: true });
  const memory = `${root}.cache/pictures.json`;
  const before = recall(memory);
  const after: { [file: string]: Drawn } = {};
  const jobs: Job[] = [];
  const tool = drawnWith();
  const sizes: { [id: string]: [number, number] } = {};
  const add = async (id: string, file: string) => {
    const svg = source(id);
    const trims = file === fileOf(id) && !JPEG.has(id);
    if (file === fileOf(id)) sizes[id] = size(svg);
    const hash = createHash('sha1').update(tool).update(svg).digest('hex');
    const old = before[file];
    const record = { hash, solid: old?.solid ?? '', filled: old?.filled };
    after[file] = record;
    if (hash === old?.hash && existsSync(www + file)) return;
    delete before[file];
    jobs.push({ id, svg, file: www + file, record, trims });
  };
  for (const id of pictureIds) await add(id, fileOf(id)).catch(blame(id));
  for (const [file, id] of Object.entries(PAGE)) await add(id, file).catch(blame(id));
  for (const file of readdirSync(`${www}images`)) if (!after[`images/${file}`]) rmSync(`${www}images/${file}`);
  // Pictures that are drawn anew are forgotten first: when the build is broken off, nobody knows how far it came.
  writeFileSync(memory, JSON.stringify(before));

  const total = jobs.length;
  // The first time this takes a minute.
  if (total > 20) console.log(`Drawing ${total} pictures …`);
  const hand = async () => {
    for (let job = jobs.pop(); job; job = jobs.pop()) {
      if (jobs.length && jobs.length % 100 === 0) console.log(`${jobs.length} are left …`);
      await write(job).catch(blame(job.id));
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, hand));
  writeFileSync(memory, JSON.stringify(after));
  const measure = (what: 'solid' | 'filled') =>
    Object.fromEntries(pictureIds.flatMap(id => (after[fileOf(id)]?.[what] ? [[id, after[fileOf(id)]?.[what]]] : [])));
  const measured = JSON.stringify({ sizes, solid: measure('solid'), filled: measure('filled') });
  const table = `${root}src/library/measured.json`;
  if (!existsSync(table) || readFileSync(table, 'utf8') !== measured) writeFileSync(table, measured);
  return total;
}

/** How pictures are laid side by side: on the colour of a room. */
const SHEET = { scale: 2, bg: '#e9dccb', view: '', out: 'pictures' };

async function sheet(ids: string[], { scale, bg, view, out }: typeof SHEET) {
  const part = async (id: string) => {
    const svg = source(id);
    if (!view) return draw(svg, scale);
    const [x, y, width = 0, height = 0] = view.split(',').map(Number);
    // The renderer breaks off at a blurred part that lies far outside: it gets as much room as the whole picture needs.
    const moved = svg.replace(/(<svg[^>]*? viewBox=")[^"]*/, `$1${[x, y, ...size(svg)].join(' ')}`);
    return draw(moved, scale, [width, height]);
  };
  const cells = await Promise.all(ids.map(id => part(id).catch(blame(id))));
  const gap = 12;
  const placed: { input: Buffer; left: number; top: number }[] = [];
  let [x, y, row, width] = [gap, gap, 0, 0];
  for (const cell of cells) {
    if (x > gap && x + cell.width > 1600) [x, y, row] = [gap, y + row + gap, 0];
    placed.push({ input: cell.asPng(), left: x, top: y });
    x += cell.width + gap;
    row = Math.max(row, cell.height);
    width = Math.max(width, x);
  }
  mkdirSync(`${root}out`, { recursive: true });
  const file = `${root}out/${out}.png`;
  const canvas = { width, height: y + row + gap, channels: 4 as const, background: bg };
  await sharp({ create: canvas }).composite(placed).png().toFile(file);
  console.log(file);
}

if (process.argv[1] === import.meta.filename) {
  const { words: ids, options } = commandLine(SHEET);
  if (ids.length) await sheet(ids, options);
  else console.log(`${await buildPictures()} pictures drawn`);
}
