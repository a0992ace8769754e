/**
 * Everything that a frame script says:
 *
 *   end: { 1() { stop('jumpSND'); level1.send('ninu2', 'askbunny'); level1.send('bunny', 'lookninu'); } }
 */
import type { LabelOf, levels, SymbolName } from '../library/cast.ts';
import { Clip } from '../runtime/clip.ts';
import { game } from '../state.ts';
import { call } from './calls.ts';

export { loop, play, playSound, stop, stopSound } from '../library/sounding.ts';
export { game } from '../state.ts';
export { call } from './calls.ts';
export { inView } from './views.ts';

export const showHint = (id: string) => call.showHint(id);
export const setHintPos = (x: number, y: number) => call.setHintPos(x, y);

/** The actors of a level, or of a screen, by their names. */
class Cast<Actors extends Readonly<Record<string, SymbolName>>> {
  constructor(readonly stage: () => Clip | null) {}

  find<Who extends keyof Actors & string>(who: Who): Clip | undefined {
    const found = this.stage()?.find(who);
    return found instanceof Clip ? found : undefined;
  }

  /** To a state, and stops there. */
  send<Who extends keyof Actors & string>(who: Who, label: LabelOf<Actors[Who]> | number): void {
    this.find(who)?.goTo(label);
  }

  /** To a frame, and plays on. */
  playFrom<Who extends keyof Actors & string>(who: Who, label: LabelOf<Actors[Who]> | number): void {
    this.find(who)?.playFrom(label);
  }
}

const level = () => game.currentStep;
export const level1 = new Cast<typeof levels.level1>(level);
export const level2 = new Cast<typeof levels.level2>(level);
export const level3 = new Cast<typeof levels.level3>(level);
export const level4 = new Cast<typeof levels.level4>(level);
export const level5 = new Cast<typeof levels.level5>(level);
/** The closing scene and the title. */
export const onScreen = new Cast<typeof levels.screens>(() => game.currentScreen);
/** The running level, for clips that serve several. */
export const here = new Cast<Record<string, SymbolName>>(level);
