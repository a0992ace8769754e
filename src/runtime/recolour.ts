/** Pictures in other colours, each made once. */
import type { Look } from './timeline.ts';

type Colour = NonNullable<Look['colour']>;
const made = new Map<string, CanvasImageSource>();

/** Red, green and blue of the result, each from red, green, blue and one. */
type Mix = [number, number, number, number][];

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

export function recoloured(id: string, image: CanvasImageSource, colour: Colour): CanvasImageSource {
  const key = `${id} ${JSON.stringify(colour)}`;
  const known = made.get(key);
  if (known) return known;
  const { width, height } = image as HTMLImageElement;
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [width, height];
  const context = canvas.getContext('2d');
  if (!context) return image;
  context.drawImage(image, 0, 0);
  try {
    const pixels = context.getImageData(0, 0, width, height);
    const { data } = pixels;
    const steps = mixes(colour);
    for (let i = 0; i < data.length; i += 4) {
      let rgb = [data[i] ?? 0, data[i + 1] ?? 0, data[i + 2] ?? 0];
      for (const mix of steps) {
        rgb = mix.map(([r, g, b, one]) => r * (rgb[0] ?? 0) + g * (rgb[1] ?? 0) + b * (rgb[2] ?? 0) + one);
      }
      [data[i], data[i + 1], data[i + 2]] = rgb as [number, number, number];
    }
    context.putImageData(pixels, 0, 0);
  } catch {
    // A page opened from disk may not read pixels: the picture keeps its own colours.
  }
  made.set(key, canvas);
  return canvas;
}
