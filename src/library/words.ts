/**
 * Lettering, drawn like everything else, so that it needs no font:
 *
 *   words('Mummy will love it!', 0, -40, { size: 24 })
 *   picker('texbnnu5', 32, { 6: says('No!', [-60.5, -46, 0.56, 0.66], 'mirrored') })
 */
import { reportMistake } from '../runtime/mistakes.ts';
import { register } from '../runtime/symbols.ts';
import { Shape } from '../runtime/thing.ts';
import { letters } from './letters.ts';
import { type At, at, type How } from './place.ts';

const INK = '#54301f';
/** In speech bubbles. */
export const SPOKEN = '#000000';
/** From line to line, in sizes of the letters. */
const LINE = 1.12;

const width = (line: string) => [...line].reduce((sum, letter) => sum + (letters[letter]?.[0] ?? 0), 0) / 1000;

/** One path for all letters, the middle of the text on (0, 0). */
export function lettered(text: string, size: number): string {
  const lines = text.split('\n');
  let path = '';
  lines.forEach((line, i) => {
    path += row(line, (-width(line) / 2) * size, (i - (lines.length - 1) / 2) * LINE * size + 0.35 * size, size);
  });
  return path;
}

/** One line from x on, standing on y; its spaces may be wider than the font's. */
function row(line: string, x: number, y: number, size: number, wider = 0): string {
  let path = '';
  for (const letter of line) {
    if (!letters[letter]) reportMistake(`The lettering has no ${letter}`);
    const [advance = 0, shape = ''] = letters[letter] ?? [];
    path += place(shape, x, y, size / 1000);
    x += (advance / 1000) * size + (letter === ' ' ? wider : 0);
  }
  return path;
}

/** Moves and scales a path of absolute M, L, Q, C and Z. */
function place(path: string, x: number, y: number, scale: number): string {
  let vertical = false;
  return path.replace(/([MLQCZ])|(-?\d+(?:\.\d+)?)/g, (_, letter: string | undefined, number: string) => {
    if (letter) {
      vertical = false;
      return letter;
    }
    const moved = (vertical ? y : x) + Number(number) * scale;
    vertical = !vertical;
    return `${moved.toFixed(1)} `;
  });
}

let texts = 0;

function drawn(draw: () => string, ink: string, x: number, y: number, how: How = {}): At {
  const name = `words ${++texts}`;
  let path: string | undefined;
  register(name, () => {
    path ??= draw();
    return new Shape([{ path, fill: ink }]);
  });
  return at(name as Parameters<typeof at>[0], x, y, { ...how, as: name });
}

/** Text around a point; a new line at each `\n`. */
export function words(text: string, x: number, y: number, how: How & { size: number; ink?: string }): At {
  const { size, ink = INK, ...stands } = how;
  return drawn(() => lettered(text, size), ink, x, y, stands);
}

/** Text as in a book: from `left` to `right`, only the last line shorter. The first line stands on `top`. */
export function column(text: string, how: Column): At {
  const { left, right, top, line, size, ink = INK } = how;
  const lines = text.split('\n');
  const set = (words: string, i: number) => {
    const room = right - left - width(words) * size;
    const spaces = words.split(' ').length - 1;
    return row(words, left, top + i * line, size, i < lines.length - 1 ? room / spaces : 0);
  };
  return drawn(() => lines.map(set).join(''), ink, 0, 0, { stretches: 'on tablets', axis: (left + right) / 2 });
}

interface Column {
  left: number;
  right: number;
  top: number;
  /** From line to line. */
  line: number;
  size: number;
  ink?: string;
}

/** The speech bubble's own picture: the middle of its oval, and how far words may go from there. */
const ROOM = { x: 2, y: -13, across: 142, up: 60 };

/**
 * A sentence in a speech bubble whose picture stands at x, y in a size. Where the clip that speaks mirrors
 * the bubble, the words are mirrored too, and so are read the right way round.
 */
export function says(
  text: string,
  [x, y, scaleX, scaleY]: readonly [number, number, number, number],
  turned?: 'mirrored',
): At[] {
  const lines = text.split('\n');
  // The corner of the line that comes nearest to the oval's edge.
  const corner = lines.map((line, i) =>
    Math.hypot(
      width(line) / 2 / (ROOM.across * scaleX),
      (Math.abs(i - (lines.length - 1) / 2) * LINE + 0.35) / (ROOM.up * scaleY),
    ),
  );
  const size = Math.min(1 / Math.max(...corner), 62 * scaleY);
  return [
    words(text, x - ROOM.x * scaleX, y + ROOM.y * scaleY, { size, ink: SPOKEN, ...(turned && { mirror: true }) }),
    at('textbox', x, y, { scale: [scaleX, scaleY], mirror: true }),
  ];
}
