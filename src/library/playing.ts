/** How a clip plays: where it stops, how often it repeats, and when it says that it has ended. */
import type { Clip } from '../runtime/clip.ts';
import type { Definition, Script } from '../runtime/timeline.ts';
import { type CounterName, game, type HandleName } from '../state.ts';
import type { Moment } from './cast/index.ts';
import { loop, stop } from './sounding.ts';
import { tell } from './telling.ts';

export interface Playing {
  /** If left out: up to the last frame that anything is told for. */
  frames?: number;
  labels?: Readonly<Record<string, number>>;
  stops?: readonly number[];
  scripts?: Readonly<Record<number, Script>>;
  /** Stops on the last frame and says that it has ended; before that, it ends its own sounds: `end: () => stop('eatSND')`. */
  end?: true | Script;
  /** On these frames, too, it stops and says that it has ended. */
  ends?: readonly number[];
  /** On these frames it says that a moment has come: `moments: { 9: 'puts' }`. */
  moments?: Readonly<Record<number, Moment>>;
  /**
   * It plays this often before it ends, by this counter. Each time but the last it begins anew in place of its last frame,
   * or with 'plays on' after it. Clips that play at the same time need different counters.
   */
  times?: readonly [plays: number, counter: CounterName, playsOn?: 'plays on'];
  talk?: Talk;
  /** Sounds that its scripts start: they end with it when it is cut short. */
  hushes?: readonly HandleName[];
  /** When it goes, also when it is cut short. */
  onLeave?: Script;
}

/** Lips and voice: `sound` starts on its frame, the frames `from` to `to` play `times` times, then it ends. */
interface Talk {
  sound?: number;
  from: number;
  to: number;
  times: number;
  /** If left out: `talkCount`. Where somebody else talks at the same time, it needs another. */
  counter?: CounterName;
}

export function playing(how: Playing, frames: number): Pick<Definition, 'frames' | 'labels' | 'scripts' | 'onLeave'> {
  const { labels = {}, stops = [], talk, ends = [], moments = {}, end, hushes = [] } = how;
  const [plays = 1, counter, playsOn] = how.times ?? [];
  const scripts: Record<number, Script[]> = {};
  const addScript = (frame: number, does: Script) => void (scripts[frame] ??= []).push(does);

  // The scripts of one frame run in this order.
  if (counter) addScript(0, () => void game[counter]++);
  for (const frame of stops) addScript(frame, clip => clip.stop());
  if (talk) {
    const { sound, from, to } = talk;
    if (sound !== undefined) addScript(sound, () => loop('talkSound', 'TalkSND'));
    addScript(from, () => void game[counterOf(talk)]++);
    addScript(to, clip => (game[counterOf(talk)] < talk.times ? clip.playFrom(from) : endTalk(talk)));
  }
  for (const [frame, does] of Object.entries(how.scripts ?? {})) addScript(Number(frame), does);
  for (const frame of ends) addScript(frame, endClip);
  for (const [frame, moment] of Object.entries(moments)) addScript(Number(frame), clip => tell(clip, moment));
  if (end) {
    addScript(frames - 1, clip => {
      if (counter) {
        if (game[counter] < plays) return playsOn ? undefined : clip.playFrom(0);
        game[counter] = 0;
      }
      if (end !== true) end(clip);
      endClip(clip);
    });
  }

  return {
    frames,
    labels: new Map(Object.entries(labels)),
    scripts: Object.fromEntries(Object.entries(scripts).map(([frame, all]) => [frame, inTurn(Number(frame), all)])),
    onLeave(clip) {
      if (counter) game[counter] = 0;
      if (talk) endTalk(talk);
      stop(...hushes);
      how.onLeave?.(clip);
    },
  };
}

const counterOf = ({ counter = 'talkCount' }: Talk) => counter;

function endTalk(talk: Talk): void {
  game[counterOf(talk)] = 0;
  if (talk.sound !== undefined) stop('TalkSND');
}

function endClip(clip: Clip): void {
  clip.stop();
  tell(clip);
}

/** Several scripts of one frame. When one sends the clip elsewhere, the rest is past. */
const inTurn =
  (frame: number, scripts: readonly Script[]): Script =>
  clip => {
    for (const script of scripts) {
      script(clip);
      if (clip.currentFrame !== frame) return;
    }
  };
