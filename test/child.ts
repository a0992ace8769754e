/**
 * A child of three plays: she can't read, but knows the picture in the bubble, the shining arrow and a
 * round button when she sees them. The same child plays in a test without a browser and in the browser.
 */
import type { Clip } from '../src/runtime/clip.ts';
import { apply, type Point } from '../src/runtime/geometry.ts';
import type { game } from '../src/state.ts';

/** What a wish in the bubble means: what to take, and where it goes. */
const WISHES: Readonly<Record<number, Readonly<Record<string, readonly [take: string, put?: string]>>>> = {
  1: {
    h_askfloor: ['ninu1', 'dropninu2'],
    h_toys: ['toys', 'droptoys'],
    h_asktofly: ['ninu2'],
    h_bag: ['bag', 'ninu2.ninuhit'],
    h_opendoor: ['hitdoor'],
    h_askcar: ['outninu', 'hitdoor'],
  },
};
/** With a place on it that she can hit. */
const BUTTONS: readonly (readonly [path: string, x?: number, y?: number])[] = [
  ['BtnPlay'],
  ['BtnStart'],
  ['hintArrow.hintArrow', 14, -163],
];

/** Where she taps now; nothing while there is nothing to do. Most things have their middle near their own zero. */
export function nextTap({ currentScreen, currentLevel }: typeof game): Point | undefined {
  if (!currentScreen) return undefined;
  const at = (path: string, x = 0, y = 0): Point | undefined => {
    const thing = currentScreen.find(path);
    return thing && apply(thing.stageMatrix, { x, y });
  };
  const seen = (path: string) => {
    for (let thing = currentScreen.find(path) ?? null; thing && thing !== currentScreen; thing = thing.parent) {
      if (!thing.visible || !thing.onStage) return false;
    }
    return !!currentScreen.find(path);
  };

  const button = BUTTONS.filter(([path]) => seen(path))
    .map(place => at(...place))
    .find(inView);
  if (button) return button;
  const bubble = currentScreen.find('hint') as Clip | undefined;
  const wish = WISHES[currentLevel]?.[(bubble?.find('hint') as Clip | undefined)?.currentLabel ?? ''];
  if (!wish) return undefined;
  const [take, put] = wish;
  const holds = ['Dbaby', 'Dtoys', 'Dbag'].some(name => seen(name) && inView(at(name)));
  if (holds && put) return at(put);
  return bubble?.visible && bubble.currentLabel === 'end' ? at(take) : undefined;
}

const inView = (point?: Point) => !!point && point.x > 0 && point.x < 800 && point.y > 0 && point.y < 480;
