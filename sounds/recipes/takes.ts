/** All that is recorded: each take is a FLAC file in `sounds/takes/`. */

/** How much each has of which voices. */
export type Speaker = Readonly<Record<string, number>>;

const ninu: Speaker = { af_heart: 0.4, jf_tebukuro: 0.6 };
const mother: Speaker = { af_heart: 1 };
const grandmother: Speaker = { af_heart: 0.67, am_santa: 0.33 };
const grandfather: Speaker = { am_onyx: 0.5, am_santa: 0.5 };

/**
 * What `tools/speak.ts` speaks: who, what, and how fast. The text is written in phonemes, the marks before a stressed
 * vowel; A, I and O are the vowels of "say", "my" and "no", and T is the soft t of "butter". A voice has a row for each
 * length of a text: with the row of a longer one, a short word often comes out livelier. A voice hums best after a
 * vowel, as in "umm": `cut` says how many seconds are then left out at the start.
 */
export type Take = readonly [who: Speaker, phonemes: string, speed: number, row?: number, cut?: number];

export const takes = {
  yes: [ninu, 'jˈɛs.', 0.92, 45],
  no: [ninu, 'nˈO.', 1.04, 45],
  'nice-1': [ninu, 'nˈIs.', 0.92],
  'nice-2': [ninu, 'nˈIs!', 1.04, 25],
  'thank-you': [ninu, 'θˈæŋk ju!', 0.95, 12],
  'bye-bye': [ninu, 'bˈI bˈI!', 0.8, 45],
  'hi-mummy': [ninu, 'hˈI, mˈʌmi.', 0.92, 12],
  okay: [ninu, 'OkˈA.', 0.92, 25],
  granny: [ninu, 'ɡɹˈæni.', 1.04, 25],
  hurray: [ninu, 'huɹˈA!', 1, 45],
  'yummy-1': [ninu, 'jˈʌːmi!', 1, 45],
  'yummy-2': [ninu, 'jˈʌmˌi!', 1, 25],
  'yummy-3': [ninu, 'jˈʌmiː!', 0.85],
  hungry: [ninu, 'ˌIm hˈʌŋɡɹi.', 1.04, 25],
  wrong: [ninu, 'ɹˈɔŋ.', 1.04, 45],
  'focus-1': [ninu, 'fˈOkəs!', 1.04, 12],
  'focus-2': [ninu, 'fˈOkəs!', 1.04],
  'oh-wow': [ninu, 'ˈO, wˈaʊ!', 0.85],
  huh: [ninu, 'hˈʌ?', 0.85, 25],
  mmm: [ninu, 'ˌmmm.', 0.7],
  'apples-1': [ninu, 'ˈæpᵊlz.', 1.04],
  'apples-2': [ninu, 'ˈæpᵊlz!', 1.04],
  'bread-slice': [ninu, 'bɹˈɛd slˈIs.', 1.04, 45],
  'butter-1': [ninu, 'bˈʌTəɹ!', 1.04, 25],
  'butter-2': [ninu, 'bˈʌTəɹ.', 1.04, 25],
  'carrots-1': [ninu, 'kˈæɹəts.', 1.04],
  'carrots-2': [ninu, 'kˈæɹəts!', 1.04],
  'grated-cheddar': [ninu, 'ɡɹˈAtɪd, ʧˈɛdəɹ!', 0.95, 25],
  chillies: [ninu, 'ʧˈɪlˌiːz!', 0.85, 35],
  'corn-kernels': [ninu, 'kˈɔɹn kˈɜɹnᵊlz.', 0.8],
  'eggs-1': [ninu, 'ˈɛːɡz!', 1],
  'eggs-2': [ninu, 'ˈɛɡz!', 1],
  'sliced-ham': [ninu, 'slˈIst hˈæm!', 0.95, 45],
  kiwi: [ninu, 'kˈiwi.', 0.92],
  'baking-sheet': [ninu, 'bˈAkɪŋ ʃˈit!', 0.85, 25],
  'rock-melon': [ninu, 'ɹˈɑk mˈɛlən.', 0.8, 12],
  watermelon: [ninu, 'wˈɔTəɹmˌɛlən!', 1.04, 45],
  'whisk-1': [ninu, 'wˈɪsk.', 0.92],
  'whisk-2': [ninu, 'wˈɪsk.', 1.04],
  'babble-1': [ninu, 'bˈɑbɑ dˈidɑ bˈu!', 1.15, 25],
  'babble-2': [ninu, 'nˈɑnɑ mˈimi dˈu!', 1.15, 25],
  'babble-3': [ninu, 'ɡˈuɡu?', 1.2, 25],
  'babble-4': [ninu, 'bˈɑ!', 1.7],
  'babble-5': [ninu, 'dˈu?', 1.9],
  sob: [ninu, 'hˈæ hˈæ hˈæ!', 0.8, 12],
  'hello-ninu': [mother, 'həlˈO nˈinu!', 0.9, 12],
  'so-tasty': [mother, 'ˈʌmm! ðɪs ɪz sˈO tˈAsti!', 0.82, 45, 0.27],
  'okay-my-dear': [grandmother, 'OkˈA, OkˈA, mI dˈɪɹ!', 0.95, 25],
  'grandfather-okay': [grandfather, 'OkˈA!', 0.95, 25],
  'parrot-yes': [ninu, 'jˈɛs!', 0.9],
  'no-no': [ninu, 'nˈO nˈO!', 0.85, 12],
} satisfies Readonly<Record<string, Take>>;

/** What things and animals sound like: `sounds/license.txt` names who recorded it. */
export const noises = [
  'bird',
  'clap',
  'clink',
  'coins',
  'cupboard',
  'cutlery',
  'door',
  'drive',
  'egg',
  'glug',
  'horn',
  'munch',
  'page',
  'sliding',
  'snap',
  'ticks',
  'till',
  'water',
] as const;

export type TakeName = keyof typeof takes | (typeof noises)[number];
