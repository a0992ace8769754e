/**
 * What is seen while a sound plays, and how many frames after its start (24 a second) the game stops it, or that is
 * over. By then it is silent. One that is played in several places may have several ends.
 */
import type { SoundName } from '../../src/library/sounds.ts';

type Place = readonly [seen: string, ...ends: number[]];

const named: Place = ['she lifts it up and names it', 35];

export const places: Readonly<Partial<Record<SoundName, Place>>> = {
  // Ninu
  yesSound: ['a nod, her hand on her chest', 25],
  noSound: ['she wags her finger', 31],
  wrong: ['both arms out', 24],
  focus: ['both fingers up', 33],
  nice: ['her hand turns twice', 36],
  thanksSound: ['her hand on her chest', 36],
  byeSound: ['she waves twice', 44],
  ninuHi: ['she waves to her mother', 42],
  ninuOh: ['her oven gloves at her cheeks', 23],
  ninuOk: ['she answers her grandmother', 39],
  callGranny: ['she calls, and calls again', 21],
  hurraySound: ['both arms up', 27],
  yummySound: ['she nods three times', 54],
  appleSound: named,
  breadSound: named,
  butterSound: named,
  carrotSound: named,
  cheddarSound: named,
  chilliSound: named,
  cornSound: named,
  eggSound: ['an egg breaks over the bowl; in the shop she names it', 20],
  hamSound: named,
  kiwiSound: named,
  panSound: named,
  rockmelonSound: named,
  watermelonSound: named,
  whiskSound: named,
  watchSound: ['she looks round', 80],
  tensedSound: ['she waits for help', 80],
  sobSound: ['she cries, until she has waited long enough', 80, 90],
  LaughSound: ['three or four laughs, or until the level is over', 30, 31, 37, 41, 43, 59],
  talkSound: ['ten talks under a speech bubble', 47, 62, 69, 74, 75, 81, 85, 109, 115, 137],
  clapSound: ['her hands meet every 10 or 11 frames, first on 5 or 6', 30],
  eatSound: ['she chews on frames 0, 10 and 20, and swallows on 23; a skewer takes longer', 98],

  // The others
  momHi: ['mother says hello', 54],
  momTasty: ['mother has tried the food', 57],
  grannyOk: ['grandmother nods', 49],
  grandpaOk: ['grandfather lifts a hand', 34],
  birdYesSound: ['the parrot is hungry', 17],
  birdsing: ['the parrot sings on her hand', 96],
  birdEat: ['the parrot chews', 30],
  flySound: ['the parrot flies', 42],
  bunnyNo: ['the rabbit shakes its head', 24],
  bunnyEat: ['the rabbit chews', 36],
  jumpSound: ['up and down again', 8],
  fruitThrow: ['the fruit flies off', 11],

  // Things
  carArrive: ['the car rolls in, stands from frame 35 and rocks', 52],
  carClose: ['the door falls shut on frame 4'],
  carSound: ['it pulls back for 5 frames, then drives off', 19],
  clockComplete: ['the bell rings, while the oven calls'],
  cardSound: ['the card is drawn through; the till answers on frame 8'],
  clockSound: ['the hand goes round once', 144],
  mixSound: ['the whisk goes round once, and meets the bowl on frames 3, 11 and 16', 18],
  moneySound: ['coins land on frames 7, 8, 11, 18 and 21', 33],
  pageFlip: ['the page turns on frames 5 to 17', 24],
  pourSound: ['the glass fills', 39],
  swishSound: ['the keypad grows', 8],
};

/** Those that the game repeats until they are stopped. */
export const loops: readonly SoundName[] = [
  'birdsing',
  'clapSound',
  'clockSound',
  'eatSound',
  'highlightSound',
  'ingame1MSC',
  'ingame2MSC',
  'ingame3MSC',
  'ingame4MSC',
  'LaughSound',
  'pourSound',
  'sobSound',
  'talkSound',
  'welcomeSound',
  'WinSound',
];
