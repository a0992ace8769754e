/** Pictures in other colours, each made once. */
import type { Look } from './timeline.ts';

type Colour = NonNullable<Look['colour']>;
const made = new Map<string, CanvasImageSource>();
export const forgetRecoloured = () => made.clear();

/** Red, green and blue of the result, each from red, green, blue and one. */
type Mix = [number, number, number, number][];
type Rgb = [number, number, number];

const LIGHT = [0.213, 0.715, 0.072] as const;

function mixes({ brightness = 0, contrast = 0, saturation = 0, hue = 0 }: Colour): Mix[] {
  const gain = 1 + contrast / 100;
  const colourful = 1 + (saturation > 0 ? 3 * saturation : saturation) / 100;
  const [cos, sin] = [Math.cos((hue * Math.PI) / 180), Math.sin((hue * Math.PI) / 180)];
  const [r, g, b] = LIGHT;
  return [
    [0, 1, 2].map(to =>
      [0, 1, 2, 3].map(from => (from === 3 ? brightness + 127 * (1 - gain) : to === from ? gain : 0)),
    ),
    [0, 1, 2].map(to =>
      [0, 1, 2, 3].map(from => (from === 3 ? 0 : (LIGHT[from] ?? 0) * (1 - colourful) + (to === from ? colourful : 0))),
    ),
    [
      [r + cos * (1 - r) - sin * r, g - cos * g - sin * g, b - cos * b + sin * (1 - b), 0],
      [r - cos * r + sin * 0.143, g + cos * (1 - g) + sin * 0.14, b - cos * b - sin * 0.283, 0],
      [r - cos * r - sin * (1 - r), g - cos * g + sin * g, b + cos * (1 - b) + sin * b, 0],
    ],
  ] as Mix[];
}

/** Changes all colours in place. */
export function recolour(data: Uint8ClampedArray, colour: Colour): void {
  const steps = mixes(colour);
  const through = (rgb: Rgb) =>
    steps.reduce(
      (mixed, mix) => mix.map(([r, g, b, one]) => r * mixed[0] + g * mixed[1] + b * mixed[2] + one) as Rgb,
      rgb,
    );
  // Where black and the three lights go tells where each colour goes: no pixel takes the steps itself.
  const black = through([0, 0, 0]);
  const light = (rgb: Rgb) => through(rgb).map((value, i) => value - (black[i] ?? 0)) as Rgb;
  const [rr, rg, rb] = light([1, 0, 0]);
  const [gr, gg, gb] = light([0, 1, 0]);
  const [br, bg, bb] = light([0, 0, 1]);
  const [kr, kg, kb] = black;
  for (let i = 0; i < data.length; i += 4) {
    const r = data[i] as number;
    const g = data[i + 1] as number;
    const b = data[i + 2] as number;
    data[i] = rr * r + gr * g + br * b + kr;
    data[i + 1] = rg * r + gg * g + bg * b + kg;
    data[i + 2] = rb * r + gb * g + bb * b + kb;
  }
}

/**
 * `scale`: how large it is shown, for its own size. Browsers shrink a canvas roughly, leaving specks: so it is made
 * in half its size, a quarter and so on, whichever needs the least shrinking.
 */
export function recoloured(id: string, image: CanvasImageSource, colour: Colour, scale: number): CanvasImageSource {
  const { width, height } = image as HTMLImageElement;
  const part = 0.5 ** Math.max(0, Math.floor(-Math.log2(scale)));
  const size = [Math.ceil(width * part), Math.ceil(height * part)] as const;
  const key = `${id} ${size} ${JSON.stringify(colour)}`;
  const known = made.get(key);
  if (known) return known;
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = size;
  const context = canvas.getContext('2d');
  if (!context) return image;
  context.imageSmoothingQuality = 'high';
  context.drawImage(image, 0, 0, ...size);
  try {
    const pixels = context.getImageData(0, 0, ...size);
    recolour(pixels.data, colour);
    context.putImageData(pixels, 0, 0);
  } catch {
    // A page opened from disk may not read pixels: the picture keeps its own colours.
  }
  made.set(key, canvas);
  return canvas;
}
