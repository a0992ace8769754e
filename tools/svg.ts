/** Drawings: an SVG source of `pictures/` with its includes filled in, and its pixels. */
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { renderAsync } from '@resvg/resvg-js';

export const root = fileURLToPath(new URL('..', import.meta.url));
const kit = `${root}pictures/kit/`;
export const FONT = `${kit}fredoka.ttf`;
const inside = (svg: string) => svg.replace(/^[\s\S]*?<svg[^>]*>|<\/svg>\s*$/g, '');

/** Gradients and classes of every material, from its four tones: light, base, shade, line. */
const style = (() => {
  const palette: Record<string, string[]> = JSON.parse(readFileSync(`${kit}palette.json`, 'utf8'));
  let defs = inside(readFileSync(`${kit}defs.svg`, 'utf8')).replace(/<\/?defs>/g, '');
  let css = 'path,ellipse,circle,rect{stroke-width:1.8;stroke-linejoin:round;stroke-linecap:round}\n';
  const stop = (at: number, tone?: string) => `<stop offset="${at}" stop-color="${tone}"/>`;
  for (const [name, [light, base, shade, line]] of Object.entries(palette)) {
    defs += `<linearGradient id="g-${name}" x1=".25" y1="0" x2=".6" y2="1">${stop(0, light)}${stop(0.45, base)}${stop(1, shade)}</linearGradient>
<linearGradient id="g-${name}-limb" x1="0" y1="0" x2="1" y2="0">${stop(0, base)}${stop(0.4, light)}${stop(0.75, base)}${stop(1, shade)}</linearGradient>`;
    css += `.${name}{fill:url(#g-${name});stroke:${line}} .${name}-limb{fill:url(#g-${name}-limb)}
.${name}-hi{fill:${light}} .${name}-flat{fill:${base}} .${name}-lo{fill:${shade}} .${name}-ink{fill:${line}}
.${name}-line{fill:none;stroke:${line}} .${name}-soft{fill:none;stroke:${shade}} .${name}-shine{fill:none;stroke:${light}}\n`;
  }
  css += `[class^=r-]{stroke-width:1.4} .no{stroke:none} .thin{stroke-width:1.2} .fat{stroke-width:3}
.soft{filter:url(#soft)} .softer{filter:url(#softer)} text{font-family:Fredoka;text-anchor:middle}`;
  return `<defs>${defs}</defs><style>${css}</style>`;
})();

/** The source with `<!--include style-->` and `<!--include some-parts.svg-->` filled in. */
export function fill(svg: string): string {
  return svg.replace(/<!--include (\S+?)-->/g, (_, name) =>
    name === 'style' ? style : fill(inside(readFileSync(kit + name, 'utf8'))),
  );
}

export function size(svg: string): [width: number, height: number] {
  const tag = svg.match(/<svg[^>]*>/)?.[0] ?? '';
  const read = (side: string) => Number(tag.match(new RegExp(`\\s${side}="([\\d.]+)"`))?.[1]);
  const [width, height] = [read('width'), read('height')];
  if (!width || !height) throw new Error('its <svg> needs width and height in plain numbers, such as width="120"');
  return [width, height];
}

/**
 * A picture that the game enlarges a lot says so itself: `<svg data-finer="2" …>`. `part`: no more than this width and
 * height, from the top left.
 */
export function draw(svg: string, scale: number, part?: readonly [width: number, height: number]) {
  const finer = Number(svg.match(/^<svg[^>]* data-finer="([\d.]+)"/)?.[1] ?? 1);
  const value = scale * finer;
  return renderAsync(svg, {
    fitTo: { mode: 'zoom', value },
    ...(part && { crop: { left: 0, top: 0, right: Math.ceil(part[0] * value), bottom: Math.ceil(part[1] * value) } }),
    font: { fontFiles: [FONT], loadSystemFonts: false, defaultFontFamily: 'Fredoka' },
  });
}
