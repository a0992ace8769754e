/** The screens around the levels: title, how to play, credits, level page, the panel after a level, the end. */
import type { screens, Told } from '../library/cast/index.ts';
import { loop, play, stop } from '../library/sounding.ts';
import { Clip, create } from '../runtime/clip.ts';
import type { Thing } from '../runtime/thing.ts';
import { tween } from '../runtime/tweens.ts';
import { game } from '../state.ts';
import { closing, title } from './actors.ts';
import { type Handlers, setStory } from './after.ts';
import { call } from './calls.ts';
import { hideHand } from './carry.ts';
import { changeScreen, createStep, LAST_LEVEL } from './engine.ts';
import { flow } from './flow.ts';
import { hopFigure, hopLoose } from './hop.ts';
import { exportRoot } from './stage.ts';
import { updateVolume } from './volume.ts';

type ScreenName = 'welcome' | 'instruction' | 'creditScreen' | 'levelInstruction' | 'levelUp' | 'youWin';

const SYMBOLS: Readonly<Record<ScreenName, string>> = {
  welcome: 'Welcome',
  instruction: 'Instruction',
  creditScreen: 'CreditScreen',
  levelInstruction: 'Tutorial',
  levelUp: 'Levelup',
  youWin: 'YouWin',
};

/** Puts a screen up; its buttons answer to their names. */
function open(name: ScreenName, buttons: string, tapped: (button: string, thing: Thing) => void): Clip | undefined {
  const screen = create(SYMBOLS[name]);
  if (!(screen instanceof Clip)) return undefined;
  const answer = (target: Thing) => {
    if (!flow.isDeaf) tapped(target.name, target);
  };
  if (name === 'levelUp') {
    // The panel lies over its level, and answers when it is pressed.
    exportRoot.add(screen);
    screen.on('mousedown', answer);
  } else {
    // Any other takes the place of the screen before, and answers when the finger is lifted.
    changeScreen(screen);
    screen.on('click', answer);
    giveWay(screen);
  }
  screen.on('mousedown', hopFigure);
  screen.on('mousedown', hopLoose);
  game[name] = screen;
  for (const path of buttons.split(' ')) {
    const button = screen.find(path);
    if (button) button.name = path.replace('mc.', '');
  }
  return screen;
}

const DOWN = { to: { grown: 0.9 }, time: 100 } as const;
const UP = { to: { grown: 1 }, time: 100, ease: 'back-out' } as const;

/** A button gives way until the finger is lifted. */
function giveWay(screen: Clip): void {
  let button: Thing | undefined;
  const push = (next?: Thing) => {
    if (button) tween(button, [UP]);
    button = next;
    if (button) tween(button, [DOWN]);
  };
  screen.on('mousedown', target => push(target.name && !flow.isDeaf ? target : undefined));
  // The click's own `press` lets it up again.
  screen.on('click', () => {
    button = undefined;
  });
  screen.on('letgo', () => push());
}

/** The button gives way under the finger; its action follows when it is back. */
function press(button: Thing, action?: () => void): void {
  tween(button, [DOWN, UP], action);
}

/** A press that leads to another screen: no button takes another. */
function leave(button: Thing, action: () => void): void {
  flow.isDeaf = true;
  press(button, action);
}

// Sound

const LEVEL_MUSIC = { 1: 'ingame1MSC', 2: 'ingame1MSC', 3: 'ingame2MSC', 4: 'ingame3MSC', 5: 'ingame4MSC' } as const;

const stopOtherMusic = () => stop('welcomeMSC', 'winMSC', ...Object.values(LEVEL_MUSIC));

function decideMusic(): void {
  stopOtherMusic();
  const tune = LEVEL_MUSIC[game.currentLevel as 1];
  loop(tune, tune).volume = 0.3;
}

export function playTitleMusic(): void {
  stopOtherMusic();
  loop('welcomeSound', 'welcomeMSC').volume = 0.2;
}

function setSound(): void {
  for (const [face, on] of [
    ['s1', true],
    ['s2', false],
  ] as const) {
    const picture = game.welcome?.find(`BtnSound.${face}`);
    if (picture) picture.visible = game.isSound === on;
  }
  updateVolume();
}

function toggleSound(): void {
  game.isSound = !game.isSound;
  setSound();
}

// Title

export function createWelcome(): void {
  game.currentLevel = 1;
  const screen = open('welcome', 'BtnPlay BtnInstruction BtnCredit BtnSetting BtnSound', onDownWelcome);
  const button = screen?.find('BtnPlay');
  if (button) {
    const pulse = { time: 700, ease: 'quad-in-out' } as const;
    tween(
      button,
      [
        { to: { scaleX: 0.9, scaleY: 0.9 }, ...pulse },
        { to: { scaleX: 1, scaleY: 1 }, ...pulse },
      ],
      undefined,
      true,
    );
  }
  setSound();
}

/** She has whisked, and looks up. */
setStory('Welcome', {
  'animbaby page move'() {
    loop('LaughSound', 'laughSND');
    title.send('animbaby', 'laugh');
  },
} satisfies Handlers<Told<typeof screens.Welcome.inside>>);

function onDownWelcome(name: string, button: Thing): void {
  if (name === 'BtnSound') return press(button, toggleSound);
  if (name === 'BtnSetting') {
    play('ClickSound');
    setMenu(!game.setting_open);
    return press(button);
  }
  const action = { BtnPlay: createLevelInstruction, BtnInstruction: createInstruction, BtnCredit: createCreditScreen }[
    name
  ];
  if (!action) return game.setting_open ? setMenu(false) : undefined;
  play('ClickSound');
  leave(button, action);
}

/** How far the buttons stand above the settings button. */
const MENU = { BtnCredit: 75, BtnInstruction: 156, BtnSound: 240 };

function setMenu(on: boolean): void {
  game.setting_open = on;
  const settings = game.welcome?.find('BtnSetting');
  for (const [name, above] of Object.entries(MENU)) {
    const button = game.welcome?.find(name);
    if (!settings || !button) continue;
    if (on) button.visible = true;
    const y = settings.y - (on ? above : 0);
    // A press in the middle of a movement takes over.
    const closed = () => {
      if (!game.setting_open) button.visible = false;
    };
    tween(button, [{ to: { y }, time: 300, ease: on ? 'sine-out' : 'back-in' }], on ? undefined : closed);
  }
}

// How to play, and credits

function createInstruction(): void {
  open('instruction', 'BtnBack', goBack);
}

function createCreditScreen(): void {
  open('creditScreen', 'BtnBack orroURL', goBack);
}

function goBack(name: string, button: Thing): void {
  if (name !== 'BtnBack') return;
  play('ClickSound');
  leave(button, createWelcome);
}

// Before a level

function createLevelInstruction(): void {
  const page = open('levelInstruction', 'BtnStart', (name, button) => {
    if (name !== 'BtnStart') return;
    play('ClickSound');
    leave(button, startGame);
  });
  page?.goTo(game.currentLevel - 1);
  decideMusic();
}

export function startGame(): void {
  createStep();
  setTimeout(() => call.loadAd('reward'), 10_000);
}

// After a level

export function ShowLevelUp(): void {
  game.showHand = false;
  hideHand();
  stop('laughSND', 'carSND');
  const panel = open('levelUp', 'mc.BtnNext mc.BtnReplay mc.BtnHome', onDownLevelUp);
  const [board, patch, lock] = ['mc', 'alphaPatch', 'mc.lockMC'].map(path => panel?.find(path));
  // A tap on the lock means the button under it.
  if (lock) lock.name = 'BtnNext';
  // A child who taps on for joy would hit a button that glides by, and lose the level: the panel listens once it stands.
  const tapsForJoy = flow.isDeaf;
  const stands = () => {
    if (tapsForJoy) flow.isDeaf = false;
  };
  if (board) tween(board, [{ to: { y: 0 }, time: 1000, ease: 'back-out' }], stands);
  if (patch) tween(patch, [{ to: { alpha: 0.5 }, time: 500, ease: 'back-out' }]);
}

function onDownLevelUp(name: string, button: Thing): void {
  if (name === 'BtnNext') {
    const lock = game.levelUp?.find('mc.lockMC');
    if (lock instanceof Clip && lock.currentLabel === 'lock') {
      // At once: it never depends on the ad.
      lock.goTo('unlock');
      return call.showAd('reward');
    }
    play('ClickSound');
    setTimeout(() => call.loadAd('interstitial'), 5_000);
    leave(button, gameOver);
  }
  if (name === 'BtnReplay') {
    play('ClickSound');
    leave(button, replay);
  }
  if (name === 'BtnHome') {
    play('clickSound');
    leave(button, goHome);
  }
}

function replay(): void {
  // Nursery and shop are replayed together.
  if (game.currentLevel === 2) game.currentLevel = 1;
  decideMusic();
  startGame();
}

function goHome(): void {
  playTitleMusic();
  createWelcome();
}

/** On to the next level, or to the end. */
function gameOver(): void {
  game.currentLevel++;
  if (game.currentLevel <= LAST_LEVEL) createLevelInstruction();
  else createWinScreen();
}

function createWinScreen(): void {
  stopOtherMusic();
  loop('WinSound', 'winMSC');
  open('youWin', 'BtnPlayAgain', (name, button) => {
    if (name !== 'BtnPlayAgain') return;
    // Not at once: a second quick tap would hit the title's settings, which lie there.
    leave(button, () => {
      goHome();
      call.showAd('interstitial');
    });
  });
}

setStory('YouWin', {
  'animmom eat': () => closing.send('animmom', 'tasty'),
  'animmom tasty'() {
    closing.send('animbaby', 'thanks');
    closing.send('animmom', 'lookninu');
  },
  'animbaby thanks'() {
    loop('LaughSound', 'laughSND');
    closing.send('animmom', 'laugh');
    closing.send('animbaby', 'laugh');
  },
} satisfies Handlers<Told<typeof screens.YouWin.inside>>);
