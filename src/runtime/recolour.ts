/** Pictures in other colours, made once for each size. */
import type { Look } from './timeline.ts';

type Colour = NonNullable<Look['colour']>;
const made = new Map<string, CanvasImageSource>();
export const forgetRecoloured = () => made.clear();

type Rgb = [number, number, number];
/** Red, green and blue of the result, each from red, green and blue. */
type Mix = [Rgb, Rgb, Rgb];

const LIGHT = [0.213, 0.715, 0.072] as const;

/** 1 keeps the colours as they are, 0 makes them grey. */
const colourfulness = ({ saturation = 0 }: Colour) => 1 + (saturation > 0 ? 3 * saturation : saturation) / 100;

function mixes(colour: Colour): Mix[] {
  const colourful = colourfulness(colour);
  const turn = ((colour.hue ?? 0) * Math.PI) / 180;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  const [r, g, b] = LIGHT;
  return [
    [0, 1, 2].map(to => LIGHT.map((light, from) => light * (1 - colourful) + (to === from ? colourful : 0))) as Mix,
    [
      [r + cos * (1 - r) - sin * r, g - cos * g - sin * g, b - cos * b + sin * (1 - b)],
      [r - cos * r + sin * 0.143, g + cos * (1 - g) + sin * 0.14, b - cos * b - sin * 0.283],
      [r - cos * r - sin * (1 - r), g - cos * g + sin * g, b + cos * (1 - b) + sin * b],
    ],
  ];
}

/** Changes all colours in place. */
export function recolour(data: Uint8ClampedArray, colour: Colour): void {
  const { brightness = 0 } = colour;
  const steps = mixes(colour);
  // The steps only mix colours: pure red, green and blue show what becomes of every pixel.
  const light = (rgb: Rgb) =>
    steps.reduce((mixed, mix) => mix.map(([r, g, b]) => r * mixed[0] + g * mixed[1] + b * mixed[2]) as Rgb, rgb);
  const [rr, rg, rb] = light([1, 0, 0]);
  const [gr, gg, gb] = light([0, 1, 0]);
  const [br, bg, bb] = light([0, 0, 1]);
  for (let i = 0; i < data.length; i += 4) {
    const r = data[i] as number;
    const g = data[i + 1] as number;
    const b = data[i + 2] as number;
    data[i] = rr * r + gr * g + br * b + brightness;
    data[i + 1] = rg * r + gg * g + bg * b + brightness;
    data[i + 2] = rb * r + gb * g + bb * b + brightness;
  }
}

/** The same as a canvas filter. Each step cuts off strong colours: so the first one halves the contrast. */
function filterOf(colour: Colour): string {
  const { brightness = 0, hue = 0 } = colour;
  // Both together double the contrast, and add the brightness.
  const contrast = 2 - brightness / 127.5;
  const back = `brightness(${2 / contrast}) contrast(${contrast})`;
  return `contrast(0.5) saturate(${colourfulness(colour)}) hue-rotate(${hue}deg) ${back}`;
}

/** Whether pixels can be read: not on a page opened from disk, nor where a browser returns noise against tracking. */
let readable: boolean | undefined;
function canRead(image: CanvasImageSource): boolean {
  const context = document.createElement('canvas').getContext('2d');
  try {
    if (!context) return false;
    context.fillStyle = 'rgb(50, 100, 150)';
    context.fillRect(0, 0, 1, 1);
    context.drawImage(image, 1, 0);
    const [red = 0, green = 0, blue = 0] = context.getImageData(0, 0, 1, 1).data;
    return Math.hypot(red - 50, green - 100, blue - 150) < 9;
  } catch {
    return false;
  }
}

/**
 * `scale`: how large it is shown, compared with its own size. Browsers shrink a canvas roughly, leaving specks: so it is
 * made in half its size, a quarter and so on, whichever needs the least shrinking.
 */
export function recoloured(id: string, image: CanvasImageSource, colour: Colour, scale: number): CanvasImageSource {
  const { width, height } = image as HTMLImageElement;
  const share = 0.5 ** Math.max(0, Math.floor(-Math.log2(scale)));
  const size = [Math.ceil(width * share), Math.ceil(height * share)] as const;
  const key = `${id} ${size} ${JSON.stringify(colour)}`;
  const known = made.get(key);
  if (known) return known;
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = size;
  const context = canvas.getContext('2d');
  if (!context) return image;
  context.imageSmoothingQuality = 'high';
  readable ??= canRead(image);
  if (!readable) context.filter = filterOf(colour);
  context.drawImage(image, 0, 0, ...size);
  if (readable) {
    const pixels = context.getImageData(0, 0, ...size);
    recolour(pixels.data, colour);
    context.putImageData(pixels, 0, 0);
  }
  made.set(key, canvas);
  return canvas;
}
