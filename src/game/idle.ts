/**
 * What happens when the child waits: Ninu looks about, frets once she has asked for something, then
 * sobs and frets in turn. One ladder for all levels, and more steps for what she holds.
 */
import { loop, play, stop } from '../library/sounding.ts';
import { Clip } from '../runtime/clip.ts';
import { game } from '../state.ts';
import { actor, send } from './actors.ts';
import { answer } from './calls.ts';
import { asks, hintId } from './hints.ts';

interface Step {
  from: string;
  to: string;
  /** Only when she has asked for something. */
  asked?: true;
  sound?: 'watch' | 'tense' | 'sob';
  /** The further condition. */
  when?: () => boolean;
  does?: () => void;
}

const LIMIT = 80;
const LIMIT_AT_TABLE = 90;

const SOUNDS = {
  watch: () => play('watchSound', 'watchSND'),
  // Whoever frets no longer sobs.
  tense: () => {
    stop('sobbingSND');
    play('tensedSound', 'tensedSND');
  },
  sob: () => loop('sobSound', 'sobbingSND'),
};

const LADDER: readonly Step[] = [
  { from: 'normal', to: 'watch', sound: 'watch' },
  { from: 'watch', to: 'tense', asked: true, sound: 'tense' },
  { from: 'watch', to: 'normal' },
  { from: 'tense', to: 'sobbing', asked: true, sound: 'sob' },
  { from: 'sobbing', to: 'tense', sound: 'tense' },
];

/** Normal, tense and sobbing with something in her hands, or in the car. */
const holding = (what: string): readonly Step[] => [
  { from: `Expnormal${what}`, to: `Exptense${what}`, asked: true, sound: 'tense' },
  { from: `Exptense${what}`, to: `Expsobbing${what}`, sound: 'sob' },
  { from: `Expsobbing${what}`, to: `Exptense${what}`, sound: 'tense' },
];

/** The baking tray in her hands: what lies on it depends on the step. */
const on =
  (...ids: string[]) =>
  () =>
    ids.includes(hintId() ?? '');
const baked = () => hintId() === 'h_asktable1' && game.trayLabel === 'bake';
const tray = (holder: string, label: string) => () => {
  const inner = game.currentBaby?.find(`${holder}.intray1`);
  if (inner instanceof Clip) inner.goTo(label);
};
const TRAY: readonly Step[] = [
  {
    from: 'Expnormalbakesheet',
    to: 'Exptensebakesheet',
    asked: true,
    sound: 'tense',
    when: on('h_askovenwithbakesheet', 'h_openoven1'),
    does: tray('inbaby2', 'withmix'),
  },
  {
    from: 'Expnormalbakesheet',
    to: 'Exptensebakesheet',
    asked: true,
    sound: 'tense',
    when: () => baked() || on('h_bakesheet')(),
  },
  {
    from: 'Expnormalbakesheet',
    to: 'Exptensebakesheetff',
    asked: true,
    sound: 'tense',
    when: on('h_bakefoodsheet'),
  },
  {
    from: 'Expnormalbakesheet',
    to: 'Exptensebakesheet',
    asked: true,
    sound: 'tense',
    when: on('h_asktable1'),
    does: tray('inbaby2', 'finalfood'),
  },
  { from: 'Exptensebakesheetff', to: 'Expsobbingbakesheetff', sound: 'sob', when: on('h_bakefoodsheet') },
  {
    from: 'Exptensebakesheet',
    to: 'Expsobbingbakesheet',
    sound: 'sob',
    when: () => baked() || on('h_askovenwithbakesheet', 'h_bakesheet')(),
  },
  {
    from: 'Exptensebakesheet',
    to: 'Expsobbingbakesheet',
    sound: 'sob',
    when: on('h_asktable1'),
    does: tray('inbaby3', 'finalfood'),
  },
  {
    from: 'Exptensebakesheet',
    to: 'Expsobbingbakesheet',
    sound: 'sob',
    when: on('h_openoven1'),
    does: tray('inbaby3', 'withmix'),
  },
  { from: 'Expsobbingbakesheetff', to: 'Exptensebakesheetff', sound: 'tense', when: on('h_bakefoodsheet') },
  {
    from: 'Expsobbingbakesheet',
    to: 'Exptensebakesheet',
    sound: 'tense',
    when: on('h_asktable1', 'h_askovenwithbakesheet', 'h_bakesheet', 'h_openoven1'),
  },
];

const looksAway = (from: string): Step => ({ from, to: 'tense', asked: true, sound: 'tense' });

const STEPS: Readonly<Record<number, readonly Step[]>> = {
  1: [
    ...LADDER,
    looksAway('lookdown'),
    { from: 'normalparrot', to: 'tenseparrot', sound: 'tense', does: () => play('birdSob', 'birdSobSND') },
  ],
  2: [...LADDER, looksAway('lookleft'), ...holding('bag'), ...holding('car')],
  3: [...LADDER, looksAway('lookleft'), ...TRAY, ...holding('sheet'), ...holding('gloves')],
  4: [...LADDER, looksAway('lookleft')],
  5: [...LADDER, looksAway('lookleft')],
};

/** In levels 4 and 5 the three moods of what she holds stand on three frames in a row. */
function nextHolding(label: string): void {
  const baby = game.currentBaby;
  if (!baby) return;
  const step = (by: number, sound: keyof typeof SOUNDS) => {
    baby.goTo(baby.currentFrame + by);
    SOUNDS[sound]();
  };
  if (label.includes('Expnormal') && game.ninuHintCalled) step(1, 'tense');
  else if (label.includes('Exptense')) step(1, 'sob');
  else if (label.includes('Expsobbing')) step(-1, 'tense');
}

export function babyReaction(): void {
  const baby = game.currentBaby;
  if (!baby) return;
  const level = game.currentLevel;
  if (game.responseTime >= (level === 5 ? LIMIT_AT_TABLE : LIMIT)) {
    const label = baby.currentLabel ?? '';
    const step = STEPS[level]?.find(
      ({ from, asked, when }) => from === label && (!asked || game.ninuHintCalled) && (!when || when()),
    );
    if (step) {
      baby.goTo(step.to);
      step.does?.();
      if (step.sound) SOUNDS[step.sound]();
    } else if (level >= 4) nextHolding(label);
    game.responseTime = 0;
  }
  game.responseTime++;
}

/** Her mother waits for her plate. */
export function momReaction(): void {
  if (!asks('h_mommini')) return;
  if (game.charresponseTime >= LIMIT) {
    if (actor('mom2')?.currentLabel === 'normal') send('mom2', 'tense');
    game.charresponseTime = 0;
  }
  game.charresponseTime++;
}

export function stopBabySound(): void {
  stop('tensedSND', 'sobbingSND', 'watchSND');
}

answer({ stopBabySound });
