/**
 * Everything that the page, the controller and the clips share, under its one name everywhere.
 * It is also `window.game`, so that a console or a test can look into a running game.
 */
import type { Clip } from './runtime/clip.ts';
import type { SoundHandle } from './runtime/sound.ts';
import type { Thing } from './runtime/thing.ts';

/** What each screen and level begins with. */
const levelState = () => ({
  // On the stage
  /** The running level. */
  currentStep: null as Clip | null,
  currentScreen: null as Clip | null,
  welcome: null as Clip | null,
  instruction: null as Clip | null,
  creditScreen: null as Clip | null,
  levelInstruction: null as Clip | null,
  levelUp: null as Clip | null,
  youWin: null as Clip | null,
  /** Each level under its own name, for the browser's console: `game.step1.ninu2.currentLabel`. */
  step1: null as Clip | null,
  step2: null as Clip | null,
  step3: null as Clip | null,
  step4: null as Clip | null,
  step5: null as Clip | null,
  /** The figure that grows impatient while the child does nothing. */
  currentBaby: null as Clip | null,

  setting_open: false,
  /** The level is done, and soon the panel comes. */
  isHappy: false,
  happyCnt: 0,
  /** The first tick of a level still has to set it up. */
  canShow: true,

  // Hints and waiting
  /** A bubble is still to come: `hintCount` ticks ago it was asked for. */
  hintBubble: false,
  hintCount: 0,
  /** Ticks since the last progress, or the last sign of impatience. Below 0 while more time is given. */
  responseTime: 0,
  /** Ninu has asked for something: only then does she fret. */
  ninuHintCalled: false,
  /** Like `responseTime`, for Mummy, who waits for her plate. */
  charresponseTime: 0,

  // Carrying
  /** The big hand that follows the mouse, not the one that points the way. */
  showHand: true,
  canPick: true,
  dragObject: null as Thing | null,
  /** The thing that is hidden while its picture is carried. */
  targetObject: null as Thing | null,

  // How often a clip has played before it hands on
  talkCount: 0,
  thinkCount: 0,
  clapCount: 0,
  laughCount: 0,
  actionCount: 0,
  jumpCount: 0,
  niceCount: 0,
  yummyCount: 0,
  mixCount: 0,

  // The shop
  /** The car comes, `startCount` ticks after the level has begun. */
  startHint: false,
  startCount: 0,
  /** What Ninu has wished for in a random order: how many sections of the shop are done, or at the counter how many fruits. */
  totalToyCount: 0,
  dairyDone: false,
  foodDone: false,
  utensilDone: false,
  fruitDone: false,
  /** Ninu's next answer to a wrong drop: 0 no, 1 wrong, 2 focus. */
  expCount: 0,
  /** The good that Ninu names. */
  storeName: '',
  currentTrolly: null as Clip | null,
  /** At a shelf: she is free to answer a miss. */
  picked: false,
  orderArray: null as string[] | null,

  // The kitchen
  /** The farthest that the food has come, from the last to the first. */
  isReady: false,
  isMix: false,
  isBake: false,
  trayLabel: 'blank',
  /** The whisk waits to be stirred. */
  LineDraw: false,
  lineCounter: 0,
  panelCount: 0,
  actArray: [] as string[],
  eggCount: 0,
  askTable: 0,
  /** How many slices the brush or the spoon has done, and the one that it works on. */
  sliceCount: 0,
  tempBread: null as Clip | null,

  // The counter and the table
  /** How often it was opened. */
  openFridge: 0,
  cutCount: 0,
  /** How many quiches Ninu has been given. */
  askCount: 0,
  birdeatCount: 0,
  bunnyeatCount: 0,
});

/** What stays through the whole visit, until code sets it. */
const visitState = () => ({
  /** The player's sound switch. */
  isSound: true,
  Paused: false,
  /** In the foreground. */
  active: true,
  gameStarted: false,
  isAdPlaying: false,
  isMobile: false,
  /** A finger or a pen was used last, not the mouse. */
  byFinger: false,
  detectDevice: 'windows' as 'windows' | 'Android' | 'IOS',
  /** 1 while a phone or tablet is held upright. */
  lockGame: null as 1 | null,
  gameMode: undefined as 'portrait' | 'landscape' | undefined,

  currentLevel: 1,
});

/** Where playing sounds are kept that may have to be stopped. */
export const handleNames = [
  // Music
  'welcomeMSC',
  'ingame1MSC',
  'ingame2MSC',
  'ingame3MSC',
  'ingame4MSC',
  'winMSC',
  // Ninu
  'TalkSND',
  'nameSND',
  'SOUND_NO',
  'SOUND_OH',
  'worngSND',
  'focusSND',
  'yesSND',
  'niceSND',
  'thanksSND',
  'ninuHiSND',
  'callGrannySND',
  'hurraySND',
  'yummySND',
  'laughSND',
  'clapSND',
  'chutakiSND',
  'eatSND',
  'watchSND',
  'tensedSND',
  'sobbingSND',
  // All others
  'momHiSND',
  'momTastySND',
  'grandpaOkSND',
  'birdSingSND',
  'birdYesSND',
  'birdSobSND',
  'birdEatSND',
  'flySND',
  'bunnyEatSND',
  'jumpSND',
  // Things
  'carSND',
  'carArriveSND',
  'moneySND',
  'pageFlipSND',
  'clockSND',
  'clockCompleteSND',
  'mixSND',
  'eggSND',
  'pourSND',
  'fruitThrowSND',
  'highlightSND',
  'appearSND',
  'swishSND',
] as const;
export type HandleName = (typeof handleNames)[number];

type LevelState = ReturnType<typeof levelState>;
type Game = LevelState & ReturnType<typeof visitState> & Record<HandleName, SoundHandle | null>;

export const game = {
  ...levelState(),
  ...visitState(),
  ...Object.fromEntries(handleNames.map(name => [name, null])),
} as Game;

/** The level's numbers: some count how often a clip has played. */
export type CounterName = {
  [Name in keyof LevelState]: LevelState[Name] extends number ? Name : never;
}[keyof LevelState];

export function resetScore(): void {
  Object.assign(game, levelState());
}

export function resetVisit(): void {
  Object.assign(game, levelState(), visitState());
}
