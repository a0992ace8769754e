/** Takes the outlines of our lettering over from its font: `npx tsx tools/letters.ts`, after a change of the font. */
import { readFileSync, writeFileSync } from 'node:fs';
import opentype from 'opentype.js';
import { FONT, root } from './svg.ts';

const CHARACTERS = " !$'()+,-.:?0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyzé–…";

const file = readFileSync(FONT);
/**
 * Node may hand out a Buffer that is only a window into a larger block of memory, so exactly the
 * file's own bytes are cut out before parsing.
 */
const font = opentype.parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.byteLength));
const lines = [...CHARACTERS].map(character => {
  const glyph = font.charToGlyph(character);
  // In thousandths of the font's em: an advance of 512 in a font of 1024 units becomes 500.
  const width = Math.round(((glyph.advanceWidth ?? 0) / font.unitsPerEm) * 1000);
  const outline = glyph.getPath(0, 0, 1000).commands.map(command => {
    // A move or a line has only x and y, a closing Z has no numbers. The missing ones are filtered
    // out, so the results read "M10 20" and "Z".
    const { type, x1, y1, x, y } = { x1: undefined, y1: undefined, x: undefined, y: undefined, ...command };
    const numbers = [x1, y1, x, y].filter(number => number !== undefined);
    return type + numbers.map(number => Math.round(number)).join(' ');
  });
  return `  ${JSON.stringify(character)}: [${width}, '${outline.join('')}'],`;
});
writeFileSync(
  `${root}src/library/letters.ts`,
  `/** Made by tools/letters.ts: of each character its width and its outline, a thousand units high. */
// biome-ignore format: as it is made
export const letters: Readonly<Record<string, readonly [width: number, outline: string]>> = {
${lines.join('\n')}
};
`,
);
