/** In the studio's page: loads pictures, draws a stage, and lays the drawings out on one sheet. */
import { Clip, type Stage } from '../src/runtime/clip.ts';
import { useImages } from '../src/runtime/paint.ts';
import { Renderer } from '../src/runtime/renderer.ts';
import { Picture, type Thing } from '../src/runtime/thing.ts';
import type { Order } from './studio.ts';

export type View = [x: number, y: number, width: number, height: number];

/**
 * The renderer's side gets this object once, still empty. Pictures loaded later are added to the
 * same object.
 */
const images: Record<string, HTMLImageElement> = {};
useImages(images);

function pictures(thing: Thing, found = new Set<string>()): Set<string> {
  if (thing instanceof Picture) found.add(thing.id);
  if (thing instanceof Clip) for (const child of thing.children) pictures(child, found);
  return found;
}

/** All pictures that a clip can ever show. */
export async function load(clip: Thing, files: Order['files']): Promise<void> {
  await Promise.all(
    [...pictures(clip)].map(async id => {
      // The entry is made before decoding ends, so a second call meanwhile neither fetches the
      // picture again nor waits for it.
      if (images[id] || !files[id]) return;
      const image = new Image();
      image.src = `/${files[id]}`;
      images[id] = image;
      // One broken picture must not reject the whole load. Its entry stays, so it is not tried
      // again.
      await image.decode().catch(() => undefined);
    }),
  );
}

function context(width: number, height: number): CanvasRenderingContext2D {
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [Math.ceil(width), Math.ceil(height)];
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('No canvas');
  return context;
}

export function draw(stage: Stage, [x, y, width, height]: View, scaleX: number, scaleY = scaleX): HTMLCanvasElement {
  const on = context(width * scaleX, height * scaleY);
  // Moves the view's top left corner to the canvas's origin. Afterwards the stage goes back to 0,
  // 0, so that it can be drawn again with another view, as happens after measuring.
  [stage.x, stage.y] = [-x, -y];
  new Renderer(on).draw(stage, scaleX, scaleY);
  [stage.x, stage.y] = [0, 0];
  return on.canvas;
}

/** Where anything is drawn. */
export function extent(stages: Stage[]): View {
  // A square of 2400 units around the origin, drawn as 600 by 600 pixels. Whatever lies more than
  // 1200 units out is not measured.
  const [size, scale] = [2400, 0.25];
  // The edges start inside out, so the first pixel found sets all four, and right stays below left
  // if nothing was drawn.
  let [left, top, right, bottom] = [size, size, -size, -size];
  for (const stage of stages) {
    const canvas = draw(stage, [-size / 2, -size / 2, size, size], scale);
    const data = canvas.getContext('2d')?.getImageData(0, 0, canvas.width, canvas.height).data ?? [];
    // Steps through the alpha bytes. For i = 2403 the pixel is number 600, the first of the second
    // row: x = -1200, y = 1 / 0.25 - 1200 = -1196.
    for (let i = 3; i < data.length; i += 4) {
      if (!data[i]) continue;
      const x = (((i - 3) / 4) % canvas.width) / scale - size / 2;
      const y = Math.floor((i - 3) / 4 / canvas.width) / scale - size / 2;
      [left, top, right, bottom] = [Math.min(left, x), Math.min(top, y), Math.max(right, x), Math.max(bottom, y)];
    }
  }
  if (right < left) return [-50, -50, 100, 100];
  // Each measured pixel covers 4 units and is known by its top left corner, so 20 is the margin of
  // 8 on both sides and that last pixel.
  return [left - 8, top - 8, right - left + 20, bottom - top + 20];
}

/** One drawing, and what stands under it. */
export type Cell = [drawing: HTMLCanvasElement, caption: string];

/** Fills the page with the drawings, in rows. */
export function layOut(cells: Cell[], background: string): void {
  // The first drawing sets the size of all cells, so the drawings should be equally large. The 24
  // leaves room for the caption.
  const [width, height] = [(cells[0]?.[0].width ?? 0) + 8, (cells[0]?.[0].height ?? 0) + 24];
  // Drawings 300 wide make cells of 308, five to a row. One wider than the sheet still gets a
  // column.
  const columns = Math.max(1, Math.min(cells.length, Math.floor(1640 / width)));
  const sheet = context(columns * width, Math.ceil(cells.length / columns) * height);
  sheet.fillStyle = background;
  sheet.fillRect(0, 0, sheet.canvas.width, sheet.canvas.height);
  sheet.font = '13px sans-serif';
  sheet.fillStyle = '#7a4a3a';
  cells.forEach(([drawing, caption], i) => {
    const [x, y] = [(i % columns) * width, Math.floor(i / columns) * height];
    sheet.drawImage(drawing, x + 4, y + 4);
    sheet.fillText(caption, x + 8, y + height - 6, width - 12);
  });
  document.body.replaceChildren(sheet.canvas);
}
