// The tunes: one for the title and the end, four for the levels. Parents hear them for half an hour, so they are soft,
// leave room between the phrases, and no part comes twice with the same players.
import type { SoundName } from '../../src/library/sounds.ts';
import type { Tune } from './band.ts';

/** Ninu's own tune: the title is quiet, the end a party. */
const ninu: Tune['parts'] = {
  theme: {
    chords: 'C Em7 Dm7 G7 C Am7 Dm7,G7 C',
    melody: `e5 - g5 - c6 - b5 a5 | g5 - - - e5 - - . | f5 - a5 - d6 - c6 a5 | b5 - - - g5 - - .
             e5 - g5 - c6 - b5 a5 | g5 - c6 - e6 - - . | d6 - c6 a5 b5 - g5 - | c6 - - - . . . .`,
  },
  middle: {
    chords: 'F G Em7 Am7 F D7 G7 G7',
    melody: `a5 - - g5 a5 - c6 - | b5 - - a5 b5 - d6 - | b5 - g5 - e5 - - . | c6 - a5 - e5 - - .
             a5 - - g5 a5 - c6 - | d6 - - c6 a5 - f#5 - | g5 - b5 - d6 - f6 - | d6 - - - . . . .`,
  },
};

export const tunes: Readonly<Partial<Record<SoundName, Tune>>> = {
  welcomeSound: {
    bpm: 108,
    beats: 4,
    swing: 0.2,
    parts: ninu,
    form: [
      ['theme', { lead: { marimba: 0, glockenspiel: 0 }, strum: 'ukulele', brushes: -3 }],
      ['middle', { lead: { clarinet: -1 }, pick: 'guitar', hold: 'strings', brushes: -3 }],
      ['theme', { lead: { flute: 0, glockenspiel: 0 }, second: 'clarinet', strum: 'ukulele', brushes: 0 }],
    ],
  },
  // The nursery and the shop: a stroll
  ingame1MSC: {
    bpm: 96,
    beats: 4,
    parts: {
      stroll: {
        chords: 'Fmaj7 Dm7 Bbmaj7 C7 Fmaj7 Am7 Gm7,C7 F',
        melody: `a5 - - c6 - - a5 - | f5 - - - . . . . | d5 - - f5 - - a5 - | g5 - - - . . . .
                 a5 - - c6 - - a5 - | e6 - - c6 - - . . | d6 - c6 bb5 a5 - g5 - | f5 - - - . . . .`,
      },
      look: {
        chords: 'Bbmaj7 C7 Am7 Dm7 Gm7 C7 F F7',
        melody: `. . d6 - c6 - a5 - | bb5 - - - g5 - - . | . . c6 - a5 - g5 - | a5 - - - f5 - - .
                 . . bb5 - a5 - f5 - | g5 - - - e5 - - . | . . a5 - c6 - a5 - | a5 - - - - - . .`,
      },
      dream: {
        chords: 'Dm7 Dm7 Bbmaj7 F Gm7 Dm7 Bb,C C7',
        melody: `f5 - - - - - e5 - | d5 - - - a4 - - - | bb4 - - - - - c5 d5 | c5 - - - - - . .
                 bb4 - d5 - g5 - - - | f5 - - - - - e5 - | d5 - - - e5 - - - | g5 - - - - - . .`,
      },
    },
    form: [
      ['stroll', { lead: { kalimba: 0 }, pick: 'guitar' }],
      ['look', { lead: { clarinet: -1 }, strum: 'ukulele', hold: 'strings', brushes: -4 }],
      ['stroll', { lead: { kalimba: 0, flute: 0 }, strum: 'ukulele', brushes: -3 }],
      ['dream', { lead: { recorder: 0 }, second: 'clarinet', pick: 'guitar' }],
    ],
  },
  // The kitchen: a waltz for a whisk
  ingame2MSC: {
    bpm: 138,
    beats: 3,
    parts: {
      waltz: {
        chords: 'G G Am7 D7 Am7 D7 G G G G7 C Cm G D7 G D7',
        melody: `b5 - - - d6 - | b5 - - - g5 - | a5 - - - c6 - | a5 - - - - . | c6 - b5 - a5 - | f#5 - a5 - c6 - | b5 - - - - - | . . . . d5 -
                 b5 - - - d6 - | f6 - - - d6 - | e6 - - - c6 - | eb6 - - - c6 - | d6 - b5 - g5 - | a5 - c6 - f#5 - | g5 - - - - - | . . . . . .`,
      },
      whisk: {
        chords: 'Em Em Am Am D7 D7 G B7 Em Em Am Am A7 A7 D7 D7',
        melody: `e5 f#5 g5 a5 b5 - | b5 - g5 - e5 - | a5 b5 c6 b5 a5 - | e5 - - - . . | d5 e5 f#5 g5 a5 - | c6 - a5 - f#5 - | g5 a5 b5 a5 g5 - | d#5 - f#5 - b5 -
                 e5 f#5 g5 a5 b5 - | e6 - b5 - g5 - | a5 b5 c6 d6 e6 - | c6 - - - a5 - | c#6 - - - e6 - | g6 - e6 - c#6 - | d6 - - - c6 - | a5 - f#5 - d5 -`,
      },
    },
    form: [
      ['waltz', { lead: { accordion: 0 }, strum: 'guitar', brushes: -3 }],
      ['whisk', { lead: { marimba: 0, clarinet: -1 }, strum: 'pizzicato', brushes: 0 }],
      ['waltz', { lead: { flute: 0 }, second: 'accordion', strum: 'guitar', brushes: -1 }],
    ],
  },
  // The counter: a fruit market in the sun
  ingame3MSC: {
    bpm: 116,
    beats: 4,
    parts: {
      fruit: {
        chords: 'D Bm7 Em7 A7 D Bm7 Em7,A7 D',
        melody: `f#5 - - a5 - - d6 - | b5 - - a5 - - f#5 - | g5 - - b5 - - e6 - | c#6 - - - a5 - - .
                 f#5 - - a5 - - d6 - | f#6 - - d6 - - b5 - | e6 - d6 b5 c#6 - a5 - | d6 - - - . . . .`,
      },
      stars: {
        chords: 'G A F#m7 Bm7 G A D D7',
        melody: `. b5 . b5 d6 - b5 - | a5 - - - e5 - - . | . a5 . a5 c#6 - a5 - | f#5 - - - d5 - - .
                 . g5 . g5 b5 - d6 - | e6 - c#6 - a5 - - . | f#6 - e6 d6 a5 - f#5 - | a5 - - - c6 - - .`,
      },
      shade: {
        chords: 'Em7 A7 Dmaj7 Bm7 Em7 A7 D A7',
        melody: `g5 - - - - - f#5 e5 | e5 - a5 - c#6 - - - | d6 - - - - - c#6 b5 | a5 - - - f#5 - - .
                 g5 - - - - - a5 b5 | a5 - - - e5 - - . | f#5 - - e5 f#5 - a5 - | e5 - - - . . . .`,
      },
    },
    form: [
      ['fruit', { lead: { marimba: 0 }, pick: 'guitar', brushes: 0 }],
      ['stars', { lead: { marimba: 0, recorder: 0 }, strum: 'ukulele', brushes: 0 }],
      ['fruit', { lead: { flute: 0 }, second: 'marimba', strum: 'ukulele', brushes: 0 }],
      ['shade', { lead: { clarinet: -1 }, pick: 'guitar', hold: 'strings', brushes: -5 }],
    ],
  },
  // The table: evening
  ingame4MSC: {
    bpm: 92,
    beats: 4,
    swing: 0.25,
    parts: {
      evening: {
        chords: 'Gmaj7 Em7 Am7 D7 Bm7 Em7 Am7,D7 G',
        melody: `d5 - g5 - b5 - - a5 | g5 - - - e5 - - . | c6 - b5 - a5 - - g5 | f#5 - - - a5 - - .
                 b5 - d6 - f#6 - - e6 | d6 - - - b5 - - . | c6 - a5 - f#5 - a5 - | g5 - - - . . . .`,
      },
      candle: {
        chords: 'Cmaj7 Cm Bm7 E7 Am7 D7 G D7',
        melody: `e6 - - d6 b5 - g5 - | eb6 - - d6 c6 - g5 - | d6 - - b5 f#5 - a5 - | g#5 - - - b5 - - .
                 c6 - - b5 a5 - e5 - | f#5 - a5 - c6 - - . | b5 - - a5 g5 - d5 - | a5 - - - . . . .`,
      },
    },
    form: [
      ['evening', { lead: { vibraphone: 0 }, pick: 'guitar', brushes: -5 }],
      ['candle', { lead: { clarinet: -1 }, strum: 'ukulele', hold: 'strings', brushes: -3 }],
      ['evening', { lead: { celesta: 0 }, second: 'vibraphone', pick: 'guitar', hold: 'strings', brushes: -3 }],
    ],
  },
  WinSound: {
    bpm: 124,
    beats: 4,
    parts: ninu,
    form: [
      ['theme', { lead: { flute: 0, marimba: -1, glockenspiel: 0 }, strum: 'ukulele', hold: 'strings', brushes: 3 }],
      ['middle', { lead: { accordion: 0 }, second: 'clarinet', strum: 'ukulele', brushes: 2 }],
      [
        'theme',
        { lead: { clarinet: 0, musicbox: 0 }, second: 'flute', strum: 'pizzicato', hold: 'strings', brushes: 3 },
      ],
    ],
  },
};
