/** Fills www/: the web root that a phone app or any static server serves. */
import { cpSync, existsSync, mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { build } from 'esbuild';
import { sounds } from '../src/library/sounds.ts';
import { buildPictures, fileOf, isPage, pictureIds } from './pictures.ts';
import { root } from './svg.ts';

const www = `${root}www/`;

/** Every picture and sound that the game loads, by its id. */
function writeManifest(): void {
  const manifest = [
    ...pictureIds.filter(id => !isPage(id)).map(id => ({ src: fileOf(id), id })),
    ...Object.entries(sounds).map(([id, file]) => ({ src: `sounds/${file}.mp3`, id })),
  ];
  writeFileSync(`${www}manifest.json`, JSON.stringify({ manifest }));
}

function copySounds(): void {
  mkdirSync(`${www}sounds`, { recursive: true });
  const files = Object.values(sounds).map(file => `${file}.mp3`);
  for (const file of readdirSync(`${www}sounds`)) if (!files.includes(file)) rmSync(`${www}sounds/${file}`);
  for (const file of files)
    if (existsSync(`${root}sounds/${file}`)) cpSync(`${root}sounds/${file}`, `${www}sounds/${file}`);
}

/** With a map, a browser's tools show the sources. */
export async function buildGame(map = false): Promise<void> {
  mkdirSync(www, { recursive: true });
  const drawn = await buildPictures(www);
  const bundle = await build({
    entryPoints: [`${root}src/page/main.ts`],
    outfile: `${www}game.js`,
    bundle: true,
    minify: true,
    sourcemap: map && 'inline',
    write: false,
    format: 'iife',
    // Tablets of 2013 still run these.
    target: ['chrome80', 'safari12'],
    supported: { destructuring: true },
    logLevel: 'warning',
  });
  const [script] = bundle.outputFiles;
  if (script) writeFileSync(script.path, script.contents);
  for (const file of ['index.html', 'page.css']) cpSync(`${root}src/page/${file}`, www + file);
  cpSync(`${root}fonts`, `${www}fonts`, { recursive: true });
  copySounds();
  writeManifest();
  const size = Math.round(gzipSync(script?.contents ?? '').length / 1000);
  const weight = map ? '' : `, the script has ${size} KB compressed`;
  console.log(`www/ is ready: ${drawn} pictures drawn anew${weight}`);
  console.log(await stillToCome());
}

/** One line: what is not made yet. */
async function stillToCome(): Promise<string> {
  const missing = Object.values(sounds).filter(file => !existsSync(`${root}sounds/${file}.mp3`)).length;
  return `Still to come: ${await missingSymbols()} symbols, ${missing} sounds`;
}

async function missingSymbols(): Promise<number> {
  await import('../src/library/catalogue.ts');
  await import('../src/art/index.ts');
  const { animated, still, holders } = await import('../src/library/names.ts');
  const { isDefined } = await import('../src/runtime/clip.ts');
  return [...animated, ...still, ...holders].filter(name => !isDefined(name)).length;
}

if (process.argv[1]?.endsWith('tools/build.ts')) await buildGame(process.argv.includes('--map'));
