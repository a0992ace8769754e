/** The picture at the head of the README, readme.jpg: the title, and a moment of each level. */
import sharp from 'sharp';
import { commandLine } from './command-line.ts';
import type { Film } from './film-page.ts';
import { LOOK, picture } from './studio.ts';
import { root } from './svg.ts';

/**
 * A moment is an actor, the state to wait for and the ticks to let pass after it; with '+30' alone
 * they count from the beginning.
 */
const MOMENTS: readonly [level: number, moment: string][] = [
  [0, '+30'],
  [1, 'ninu2 singsong+30'],
  [2, 'frontninu laugh+24'],
  [3, 'ninu1 drop_corn+30'],
  [4, 'ninu1 cutwatermelon+36'],
  [5, 'mom2 tasty+40'],
];
/**
 * The cells keep the stage's shape: 480 / 800 = 0.6, and 0.6 * 480 = 288.
 */
const [WIDTH, HEIGHT, GAP, COLUMNS] = [480, 288, 8, 3];

commandLine({});
for (const [level, moment] of MOMENTS) {
  // With `ticks` at 0 the film is a single picture.
  const film: Film = { level, moment, ticks: 0, every: 1, before: 0, idle: true, seed: 1 };
  await picture<Film>('film-page.ts', `cover-${level}`, { ...LOOK, scale: WIDTH / 800 }, film);
}
const cells = await Promise.all(
  MOMENTS.map(async ([level], i) => ({
    // Without the film's edge and caption.
    input: await sharp(`${root}out/cover-${level}.png`)
      .extract({ left: 4, top: 4, width: WIDTH, height: HEIGHT })
      .toBuffer(),
    left: (i % COLUMNS) * (WIDTH + GAP),
    top: Math.floor(i / COLUMNS) * (HEIGHT + GAP),
  })),
);
/**
 * Six moments make two rows; no gap follows the last cell, so the picture is 3 * 488 - 8 = 1456 by
 * 2 * 296 - 8 = 584.
 */
const rows = Math.ceil(MOMENTS.length / COLUMNS);
const size = { width: COLUMNS * (WIDTH + GAP) - GAP, height: rows * (HEIGHT + GAP) - GAP };
await sharp({ create: { ...size, channels: 3, background: '#ffffff' } })
  .composite(cells)
  .jpeg({ quality: 80, mozjpeg: true })
  .toFile(`${root}readme.jpg`);
console.log('readme.jpg');
