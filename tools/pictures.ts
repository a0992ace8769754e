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
import { pictures } from '../src/library/pictures.ts';
import { draw, fill, root, size } from './svg.ts';

const JPEG = new Set(
  'bgppp dfsdfsd kichan level4 level2 levrgrel1 sdfg step3bg Stp001 stp8 Untitled7 welcodsgme'.split(' '),
);
/** The page's own pictures, which the game's list of assets does not name. */
const PAGE = { 'Bg_Pause.jpg': 'page/pause', 'portrait.png': 'page/portrait', 'preloader_ninu.png': 'page/preloader' };

/** Pictures of the page's buttons for other builds: the game never loads them. */
export const isPage = (id: string) => id === 'fb' || id === 'utube';
export const fileOf = (id: string) => `images/${id}.${JPEG.has(id) ? 'jpg' : 'png'}`;
const sourceOf = (id: string) => `${root}pictures/${id}.svg`;
export const isDrawn = (id: string) => existsSync(sourceOf(id));

/** What stands for a picture that is not drawn yet: a plain card with its name. */
function card(id: string, [w, h]: readonly [number, number]): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${w} ${h}" width="${w}" height="${h}"><!--include style-->
    <rect x="1" y="1" width="${w - 2}" height="${h - 2}" rx="${Math.min(w, h) / 8}" class="r-wall"/>
    <text x="${w / 2}" y="${h / 2 + 4}" font-size="${Math.min(14, (w / id.length) * 1.5)}" fill="#a37447">${id}</text></svg>`;
}

function source(id: string): string {
  if (isDrawn(id)) return fill(readFileSync(sourceOf(id), 'utf8'));
  return fill(card(id, pictures[id as keyof typeof pictures] ?? [100, 100]));
}

/** Small pictures are drawn finer than their size, so that they stay sharp where the game enlarges them. */
function fineness([w, h]: [number, number]): number {
  const side = Math.max(w, h);
  return side <= 60 ? 3 : side <= 400 ? 2 : side <= 1000 ? 1.5 : 1.25;
}

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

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
    const letter = (x: number) => LETTERS.charAt(Math.floor((x / width) * 64));
    rows += last < 0 ? '  ' : letter(first) + letter(last);
  }
  return rows.replace(/^(A\/){16}$/, '');
}

async function write(job: Job) {
  const image = await draw(job.svg, fineness(size(job.svg)));
  job.record.solid = solid(image);
  const pixels = sharp(image.asPng());
  // Small ones keep all their colours: faces show every speck, and it costs little.
  const palette = Math.max(...size(job.svg)) > 400;
  const done = job.file.endsWith('.jpg')
    ? pixels.flatten({ background: '#fff' }).jpeg({ quality: 82, mozjpeg: true })
    : pixels.png({ palette, quality: 90, effort: 7, dither: 1 });
  await done.toFile(job.file);
}

interface Drawn {
  hash: string;
  solid: string;
}
interface Job {
  svg: string;
  file: string;
  record: Drawn;
}

/** Takes the sizes of the drawings over into the library's table. */
function takeSizes() {
  const table = `${root}src/library/pictures.ts`;
  const old = readFileSync(table, 'utf8');
  let now = old;
  for (const [id, [w, h]] of Object.entries(pictures)) {
    if (!isDrawn(id)) continue;
    const [width, height] = size(readFileSync(sourceOf(id), 'utf8'));
    if (width !== w || height !== h) now = now.replace(`  ${id}: [${w}, ${h}],`, `  ${id}: [${width}, ${height}],`);
  }
  if (now !== old) writeFileSync(table, now);
}

export async function buildPictures(www = `${root}www/`) {
  takeSizes();
  mkdirSync(`${www}images`, { recursive: true });
  mkdirSync(`${root}.cache`, { recursive: true });
  const memory = `${root}.cache/pictures.json`;
  const before: { [file: string]: Drawn } = existsSync(memory) ? JSON.parse(readFileSync(memory, 'utf8')) : {};
  const after: { [file: string]: Drawn } = {};
  const jobs: Job[] = [];
  const tool = readFileSync(new URL(import.meta.url), 'utf8');
  const add = (id: string, file: string) => {
    const svg = source(id);
    const hash = createHash('sha1').update(tool).update(svg).digest('hex');
    const old = before[file];
    const record = { hash, solid: old?.solid ?? '' };
    after[file] = record;
    if (hash !== old?.hash || !existsSync(www + file)) jobs.push({ svg, file: www + file, record });
  };
  for (const id of Object.keys(pictures)) add(id, fileOf(id));
  for (const [file, id] of Object.entries(PAGE)) if (isDrawn(id)) add(id, file);
  for (const file of readdirSync(`${www}images`)) if (!after[`images/${file}`]) rmSync(`${www}images/${file}`);

  const total = jobs.length;
  const hand = async () => {
    for (let job = jobs.pop(); job; job = jobs.pop()) await write(job);
  };
  await Promise.all(Array.from({ length: availableParallelism() }, hand));
  writeFileSync(memory, JSON.stringify(after));
  const solids = Object.keys(pictures).flatMap(id => {
    const rows = after[fileOf(id)]?.solid;
    return rows ? [[id, rows]] : [];
  });
  const outlines = JSON.stringify(Object.fromEntries(solids), null, 0);
  const table = `${root}src/library/solid.json`;
  if (!existsSync(table) || readFileSync(table, 'utf8') !== outlines) writeFileSync(table, outlines);
  return total;
}

/** Some pictures side by side, on the colour of a room. */
async function sheet(ids: string[], options: Record<string, string | undefined>) {
  const scale = Number(options.scale ?? 2);
  const cells = await Promise.all(
    ids.map(id => {
      let svg = source(id);
      if (options.view) {
        const [x, y, w, h] = options.view.split(',');
        svg = svg.replace(/(<svg[^>]*?) viewBox="[^"]*"/, `$1 viewBox="${x} ${y} ${w} ${h}"`);
        svg = svg.replace(/(<svg[^>]*?) width="[^"]*" height="[^"]*"/, `$1 width="${w}" height="${h}"`);
      }
      return draw(svg, scale);
    }),
  );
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
  const file = `${root}out/${options.out ?? 'pictures'}.png`;
  const canvas = { width, height: y + row + gap, channels: 4 as const, background: options.bg ?? '#e9dccb' };
  await sharp({ create: canvas }).composite(placed).png().toFile(file);
  console.log(file);
}

if (process.argv[1]?.endsWith('tools/pictures.ts')) {
  const args = process.argv.slice(2);
  const ids = args.filter(arg => !arg.startsWith('--'));
  const options = Object.fromEntries(args.filter(arg => arg.startsWith('--')).map(arg => arg.slice(2).split('=')));
  if (ids.length) await sheet(ids, options);
  else console.log(`${await buildPictures()} pictures drawn`);
}
