/** Fills www/: the web root that a phone app or any static server serves. */
import { createHash } from 'node:crypto';
import { cpSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { build } from 'esbuild';
import { sounds } from '../src/library/sounds.ts';
import { commandLine } from './command-line.ts';
import { buildPictures, fileOf, isLoaded, pictureIds } from './pictures.ts';
import { root } from './svg.ts';

const www = `${root}www/`;

/**
 * Writes one of the page's own texts. Each file that it names gets an address that changes with its content, so
 * that after an update no browser takes an old one for it. The files that it names must be there before.
 */
function write(name: string, text: string): void {
  const addressed = text.replace(/(?<=["'`(])[\w/-]+\.\w+(?=["'`)])/g, file => {
    if (!existsSync(www + file)) return file;
    return `${file}?${createHash('sha1')
      .update(readFileSync(www + file))
      .digest('hex')
      .slice(0, 8)}`;
  });
  writeFileSync(www + name, addressed);
}

/** Every picture and sound that the game loads, with its id. */
function writeManifest(): void {
  const manifest = [
    ...pictureIds.filter(isLoaded).map(id => ({ src: fileOf(id), id })),
    ...Object.entries(sounds).map(([id, file]) => ({ src: `sounds/${file}.mp3`, id })),
  ];
  write('manifest.json', JSON.stringify({ manifest }));
}

function copySounds(): void {
  mkdirSync(`${www}sounds`, { recursive: true });
  const files = ['license.txt', ...Object.values(sounds).map(file => `${file}.mp3`)];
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
    bundle: true,
    minify: true,
    sourcemap: map && 'inline',
    write: false,
    format: 'iife',
    // Tablets of 2013 run these, and those of 2018 whose web view was never updated.
    target: ['chrome61', 'safari12'],
    supported: { destructuring: true },
    logLevel: 'warning',
  });
  const script = bundle.outputFiles[0]?.text ?? '';
  cpSync(`${root}fonts`, `${www}fonts`, { recursive: true });
  copySounds();
  // Else GitHub Pages leaves out all pictures that begin with "_".
  writeFileSync(`${www}.nojekyll`, '');
  writeManifest();
  write('game.js', script);
  for (const file of ['page.css', 'ask-again.js', 'index.html'])
    write(file, readFileSync(`${root}src/page/${file}`, 'utf8'));
  const size = Math.round(gzipSync(script).length / 1000);
  const weight = map ? '' : `, the script has ${size} KB compressed`;
  console.log(`www/ is ready: ${drawn} pictures drawn anew${weight}`);
}

if (process.argv[1] === import.meta.filename) await buildGame(commandLine({ map: false }).options.map);
