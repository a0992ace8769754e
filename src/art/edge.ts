/** A thin edge of shadow, as of a sticker: `shadow: edge(1)`. */
export const edge = (offset: number) => ({ colour: 'rgba(0,0,0,0.3)', x: offset, y: offset, blur: 0 });
