/** The one star of the counter: the cutter, the hole in a fruit, and the piece that comes out of it. */

/** From its left arm over the top to the right one, and back under it. */
export const over =
  'Q-60.8 -11.2 -48.9 -13.3L-27.4 -17.1Q-21 -18.2 -17.7 -22.5L-6.3 -37Q0 -45 6.3 -37L17.7 -22.5Q21 -18.2 27.4 -17.1L48.9 -13.3Q60.8 -11.2 52.8 -4.1';
export const under =
  'L38.3 8.7Q34 12.5 34.6 17.5L36.5 34.3Q37.6 43.6 26.3 40L6 33.4Q0 31.4 -6 33.4L-26.3 40Q-37.6 43.6 -36.5 34.3L-34.6 17.5Q-34 12.5 -38.3 8.7L-52.8 -4.1';
export const star = `M-52.8 -4.1${over}${under}Z`;

/** Its size in a fruit, and where it is in the clips that cut the fruit. */
export const size = [0.377, 0.359] as const;
export const hole = { x: -1.2, y: -8.9 };
