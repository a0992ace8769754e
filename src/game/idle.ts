/**
 * What happens when the child waits: Ninu looks about, frets once she has asked for something, then
 * sobs and frets in turn. One ladder for all levels, and more steps for what she holds.
 */
import type { cast, LabelOf } from '../library/cast/index.ts';
import { loop, play, stop } from '../library/sounding.ts';
import { game } from '../state.ts';
import { runningLevel } from './running.ts';
import { pointer } from './stage.ts';

type State = LabelOf<keyof typeof cast>;

export interface WaitStep {
  from: State;
  to: State;
  /** Only when she has asked for something. */
  asked?: true;
  sound?: 'watch' | 'tense' | 'sob';
  /** The further condition. */
  when?: () => boolean;
  does?: () => void;
}

const SOUNDS = {
  watch: () => play('watchSound', 'watchSND'),
  // She frets, and sobs no more.
  tense: () => {
    stop('sobbingSND');
    play('tensedSound', 'tensedSND');
  },
  sob: () => loop('sobSound', 'sobbingSND'),
};

/** Every level's steps begin with these. */
export const ladder: readonly WaitStep[] = [
  { from: 'normal', to: 'watch', sound: 'watch' },
  { from: 'watch', to: 'tense', asked: true, sound: 'tense' },
  { from: 'watch', to: 'normal' },
  { from: 'tense', to: 'sobbing', asked: true, sound: 'sob' },
  { from: 'sobbing', to: 'tense', sound: 'tense' },
];

/** From looking elsewhere she frets at once. */
export const looksAway = (from: State): WaitStep => ({ from, to: 'tense', asked: true, sound: 'tense' });

type Held = State extends infer One ? (One extends `Expnormal${infer What}` ? What : never) : never;

/** Normal, tense and sobbing with something in her hands, or in the car. */
export const holding = (what: Held): readonly WaitStep[] => {
  const [normal, tense, sobbing] = [`Expnormal${what}`, `Exptense${what}`, `Expsobbing${what}`] as State[] as [
    State,
    State,
    State,
  ];
  return [
    { from: normal, to: tense, asked: true, sound: 'tense' },
    { from: tense, to: sobbing, sound: 'sob' },
    { from: sobbing, to: tense, sound: 'tense' },
  ];
};

const PATIENCE = 80;
const patience = () => runningLevel().patience ?? PATIENCE;

/** Whoever draws something, has just taken it, or has got a tool back, has twice the time to put it down, and isn't sobbed at. */
export function giveTime(): void {
  game.responseTime = -patience();
  const baby = game.currentBaby;
  const sobs = runningLevel().waits.find(({ to, sound }) => sound === 'sob' && to === baby?.currentLabel);
  if (!sobs) return;
  baby?.goTo(sobs.from);
  stop('sobbingSND');
}

export function babyReaction(): void {
  if (pointer.drags && game.dragObject) return giveTime();
  const baby = game.currentBaby;
  if (!baby) return;
  if (game.responseTime >= patience()) {
    const step = runningLevel().waits.find(
      ({ from, asked, when }) => from === baby.currentLabel && (!asked || game.ninuHintCalled) && (!when || when()),
    );
    if (step) {
      baby.goTo(step.to);
      step.does?.();
      if (step.sound) SOUNDS[step.sound]();
    }
    game.responseTime = 0;
  }
  game.responseTime++;
}

export function stopBabySound(): void {
  stop('tensedSND', 'sobbingSND', 'watchSND');
}
