/** The page in which `npm run film` plays and draws. */
import { exportRoot, pointer } from '../src/game/stage.ts';
import type { Clip } from '../src/runtime/clip.ts';
import type { Point } from '../src/runtime/geometry.ts';
import { onMistake } from '../src/runtime/mistakes.ts';
import { type SoundHandle, usePlayer } from '../src/runtime/sound.ts';
import { game } from '../src/state.ts';
import { play } from '../test/child.ts';
import { enter, start, step } from '../test/simulation.ts';
import { type Cell, draw, layOut, load, type View } from './sheet.ts';
import type { Order } from './studio.ts';

export interface Film {
  level: number;
  /** `h_bag`, `ninu2 clap`, either with `+12`; none: the beginning. */
  moment: string;
  ticks: number;
  every: number;
  /** Ticks before the moment. */
  before: number;
  /** From the wish or state on she only watches. */
  idle: boolean;
  /** For the game's random choices. */
  seed: number;
}

/** In ticks: nobody plays a level for longer. */
const PATIENCE = 24 * 60 * 15;

onMistake(mistake => console.log(`Mistake: ${mistake}`));

/** What happened since the last picture. */
let touches: (readonly Point[])[] = [];
let sounds: string[] = [];

function open({ level, seed }: Film): Generator<void, void, void> {
  usePlayer({
    volume: 1,
    play(id, loops) {
      sounds.push(id.replace('_PantryJoy2', ''));
      return { id, loops, volume: 1, stop: () => undefined } satisfies SoundHandle;
    },
  });
  start(seed);
  game.isMobile = true;
  if (level) enter(level);
  step();
  return play(game, pointer, path => touches.push(path));
}

/** The end belongs to the last level. */
const staysIn = (level: number) => (level ? game.currentLevel === level || !!game.youWin : !game.currentStep);

/** How many ticks she plays until the moment, and how many later the film begins. */
function find(film: Film): [moment: number, later: number] {
  const [, moment = '', later = 0] = film.moment.match(/^(.*?)(?:\+(\d+))?$/) ?? [];
  const [, who = 'hint.hint', state] = moment.match(/^(?:(\S+) )?(.*)$/) ?? [];
  const seen = new Set<string>();
  const child = open(film);
  for (let ticks = 0; ticks < PATIENCE && staysIn(film.level); ticks++) {
    const actor = game.currentScreen?.find(who) as Clip | undefined;
    const now = actor?.connected ? actor.currentLabel : undefined;
    if (!moment || now === state) return [ticks, Number(later)];
    if (now) seen.add(now);
    child.next();
    step();
  }
  const right = seen.size ? `only to ${[...seen].join(', ')}` : `where no ${who} is seen`;
  throw new Error(`She never comes to ${moment} in level ${film.level}, ${right}`);
}

/** A ring where she tapped, a line where she stroked. */
function mark(on: HTMLCanvasElement, [left, top]: View, scale: number, wide: number): void {
  const context = on.getContext('2d');
  if (!context) return;
  context.setTransform(scale * wide, 0, 0, scale, -left * scale * wide, -top * scale);
  for (const [colour, width] of [
    ['#fff', 7],
    ['#e0325c', 3.5],
  ] as const) {
    [context.strokeStyle, context.lineWidth] = [colour, width];
    for (const path of touches) {
      const [{ x, y } = { x: 0, y: 0 }] = path;
      context.beginPath();
      context.arc(x, y, 14, 0, 7);
      context.stroke();
      context.beginPath();
      for (const point of path) context.lineTo(point.x, point.y);
      context.stroke();
    }
  }
}

async function take(film: Order & Film) {
  const { ticks, every, before, idle, files, scale, wide, background, view } = film;
  const [moment, later] = find(film);
  const child = open(film);
  let played = 0;
  const goOn = () => {
    if (!idle || played++ < moment) child.next();
    step();
  };
  for (let i = 0; i < moment + later - before; i++) goOn();
  [touches, sounds] = [[], []];
  const seen: View = view ?? [0, 0, 800, 480];
  const cells: Cell[] = [];
  for (let i = 0; i <= ticks; i++) {
    if (i % every === 0) {
      await load(exportRoot, files);
      const drawing = draw(exportRoot, seen, scale * wide, scale);
      mark(drawing, seen, scale, wide);
      cells.push([drawing, [i - before, ...sounds].join('  ')]);
      [touches, sounds] = [[], []];
    }
    goOn();
  }
  layOut(cells, background);
}

Object.assign(window, { take });
