/** How a clip plays: where it stops, how often it repeats, and when it says that it has ended. */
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
  /** Here, too, it stops and says so. */
  ends?: readonly number[];
  /** On these frames it says that a moment has come: `moments: { 9: 'puts' }`. */
  moments?: Readonly<Record<number, Moment>>;
  /**
   * It plays this often before it ends, by this counter. Each time but the last it begins anew in place of its last frame,
   * or with 'plays on' after it. Clips that play at the same time need different counters.
   */
  times?: readonly [number, CounterName] | readonly [number, CounterName, 'plays on'];
  talk?: Talk;
  /** Loops that its scripts start and stop: they end with it when it is cut short. */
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
  const last = frames - 1;
  const scripts: Record<number, Script[]> = {};
  const addScript = (frame: number, does: Script) => {
    scripts[frame] = [...(scripts[frame] ?? []), does];
  };
  for (const frame of how.stops ?? []) addScript(frame, clip => clip.stop());
  const counters: CounterName[] = [];

  if (how.talk) {
    const { sound, from, to, times, counter = 'talkCount' } = how.talk;
    counters.push(counter);
    if (sound !== undefined) addScript(sound, () => loop('talkSound', 'TalkSND'));
    addScript(from, () => void game[counter]++);
    addScript(to, clip => {
      if (game[counter] < times) return clip.playFrom(from);
      game[counter] = 0;
      if (sound !== undefined) stop('TalkSND');
    });
  }
  for (const [frame, does] of Object.entries(how.scripts ?? {})) addScript(Number(frame), does);

  const { end, ends = [], moments = {}, times } = how;
  const endScript =
    (does?: Script): Script =>
    clip => {
      clip.stop();
      does?.(clip);
      tell(clip);
    };
  const endsClip = end && endScript(end === true ? undefined : end);
  for (const frame of ends) addScript(frame, endScript());
  for (const [frame, moment] of Object.entries(moments)) addScript(Number(frame), clip => tell(clip, moment));
  if (times) {
    const [plays, counter, on] = times;
    counters.push(counter);
    scripts[0] = [() => void game[counter]++, ...(scripts[0] ?? [])];
    addScript(last, clip => {
      if (game[counter] < plays) return on ? undefined : clip.playFrom(0);
      game[counter] = 0;
      endsClip?.(clip);
    });
  } else if (endsClip) addScript(last, endsClip);

  const hushes = [...(how.hushes ?? []), ...(how.talk?.sound === undefined ? [] : (['TalkSND'] as const))];
  const onLeave: Script = clip => {
    for (const counter of counters) game[counter] = 0;
    stop(...hushes);
    how.onLeave?.(clip);
  };
  return {
    frames,
    ...(how.labels && { labels: new Map(Object.entries(how.labels)) }),
    ...(Object.keys(scripts).length && { scripts: Object.fromEntries(Object.entries(scripts).map(runInTurn)) }),
    ...((counters.length || hushes.length || how.onLeave) && { onLeave }),
  };
}

/** Scripts of one frame run in turn; when one sends the clip elsewhere, the rest is past. */
function runInTurn([frame, scripts]: [string, Script[]]): [string, Script] {
  const [only] = scripts;
  if (only && scripts.length === 1) return [frame, only];
  const run: Script = clip => {
    for (const script of scripts) {
      script(clip);
      if (clip.currentFrame !== Number(frame)) return;
    }
  };
  return [frame, run];
}
