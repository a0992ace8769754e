/** The oven's keypad: small beside its door, and large while the child sets one, six, zero. */
import { type At, at, box, clip, downwards, drawing, picker } from '../../library/clips.ts';
import { words } from '../../library/words.ts';

// Builds the oven's keypad out of pickers, which show one frame of several: buttons, dial and
// readout. `timer` lays them out on the panel with the ten keys, and `TIMER_ZOOM` carries the
// whole `timer` from small and transparent to large by frame 9, and back by frame 16.
picker(
  'bttnn',
  2,
  { 0: at('dfgf', -6.6, -3.8, { scale: 0.094 }), 1: at('juu', -6.4, -3.9, { scale: 0.079 }) },
  { labels: { pressed: 1 }, stops: [0] },
);
// Stops on both frames, so that on and off each hold; `bttnn` stops on 0 only.
picker(
  'Onbutton',
  2,
  { 0: at('_285', -15, -8, { scale: 0.535 }), 1: at('_286', -15, -8, { scale: 0.553 }) },
  { labels: { off: 0, on: 1 }, stops: [0, 1] },
);
// Both frames show the same picture: a press can be told by the frame, not by the eye.
picker('Offbutton1', 2, { '0-1': at('_287', -15, -8, { scale: 0.647 }) }, { labels: { pressed: 1 }, stops: [0, 1] });

/** The dial, with its notch above or to the right. */
const dial = at('_290', -12, -11, { scale: 0.599 });
picker(
  'btnnn',
  2,
  {
    0: [at('_291', -1, -8, { scale: 0.599 }), dial],
    1: [at('_291', 6, -3, { scale: [0.599, 0.728], turn: 90 }), dial],
  },
  { stops: [0] },
);

const window = drawing(
  0,
  0,
  { path: box(-14.6, -5.2, 29.2, 10.4), fill: '#173943' },
  {
    path: box(-13.6, -4.2, 27.2, 8.4),
    fill: downwards(-4.2, 4.2, '#1f4f5c', '#2c7a72'),
  },
  { path: box(-13.6, -4.2, 27.2, 3), fill: 'rgba(190,240,235,0.16)' },
);
picker('disply', 2, { 0: window });
const reads = (text: string) => words(text, 0, 0, { size: 8.5, ink: '#c9ffe9' });
// Labels are the text shown, not the frame: `16` is frame 2 and `160` is frame 3.
picker(
  'Text',
  4,
  { 0: reads('000'), 1: reads('1'), 2: reads('16'), 3: reads('160') },
  { labels: { '000': 0, 1: 1, 16: 2, 160: 3 }, stops: [0] },
);

/** Two columns, five rows. The three that the oven is set with have names. */
const NAMED: Readonly<Record<string, string>> = { 1: 'one', 6: 'six', 0: 'zero' };
/**
 * Even places go left, odd ones right: `6` has i = 5, so it stands at x 7.4 in the third row, y
 * 10.46. Each digit precedes its key to lie on top of it. The words in the names matter too: bare
 * numbers as object keys would be sorted ahead of the rest. Keys without a name in `NAMED` are
 * held on frame 0.
 */
const keys = [...'1234567890'].flatMap((digit, i): [string, At][] => {
  const [x, y] = [i % 2 ? 7.4 : -7.5, -7 + 8.73 * Math.floor(i / 2)];
  const name = NAMED[digit];
  return [
    [`digit ${digit}`, words(digit, x, y - 0.4, { size: 6.6, ink: '#173943' })],
    [name ?? `key ${digit}`, at('bttnn', x, y, name ? {} : { show: 0 })],
  ];
});
clip('timer', {
  ...Object.fromEntries(keys),
  tempTxt: at('Text', 0.1, -36.4),
  display: at('disply', 0, -36.4, { show: 0 }),
  dial: at('btnnn', 0.4, -19.9, { scale: [1, 0.959] }),
  btnOff: at('Offbutton1', 8.5, 37.7, { scale: 0.506 }),
  btnOn: at('Onbutton', -8.1, 37.7, { scale: 0.506 }),
  panel: at('_292', -18, -45, { scale: 0.941 }),
});

/** It grows out of the oven, and shrinks back. */
clip(
  'TIMER_ZOOM',
  {
    hand: at('Step2handcopy', -319.8, 30.2, { scale: 1.5 }),
    intimer: at('timer', 0, 0, { alpha: 0, move: { 9: { x: -48, y: -1.6, scale: 2.86, alpha: 1 }, 16: {} } }),
  },
  {
    labels: { end: 9, goback: 10 },
    stops: [0],
    ends: [9],
    end: true,
  },
);
