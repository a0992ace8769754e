/** What a child who can't read makes of a scene: where things are, and which of them she sees. */
import type { Clip } from '../../src/runtime/clip.ts';
import { apply, type Point } from '../../src/runtime/geometry.ts';

/** A thing by its path, touched at its own zero, where most have their middle, or at another point of its own. */
type Spot = string | readonly [path: string, x: number, y: number];

/** What she knows of a level. */
export interface Knows {
  /** What a wish in the bubble means: what to take, and where it goes. */
  wishes: Readonly<Record<string, readonly [take: Spot, put?: Spot]>>;
  /** They shine, and lead on. */
  arrows?: readonly Spot[];
  /** Where the wish alone doesn't tell: what she taps now, or along which points she strokes. */
  looks?: (eyes: Eyes) => Point | readonly Point[] | undefined;
}

/** Of the pointing hand. */
const FINGERTIP = { x: 39.1, y: -1.6 };

export class Eyes {
  constructor(
    readonly scene: Clip,
    /** The name of the proxy that she carries. */
    readonly holds?: string,
  ) {}

  at(spot: Spot): Point | undefined {
    const [path, x, y] = typeof spot === 'string' ? [spot, 0, 0] : spot;
    const thing = this.scene.find(path);
    return thing && apply(thing.stageMatrix, { x, y });
  }

  /** It is shown, with all that it is in. */
  sees(path: string): boolean {
    const found = this.scene.find(path);
    for (let thing = found ?? null; thing && thing !== this.scene; thing = thing.parent) {
      if (!thing.visible || !thing.onStage) return false;
    }
    return !!found;
  }

  /** In which state an actor is, or which picture stands on the bubble. */
  state(path: string): string | undefined {
    return (this.scene.find(path) as Clip | undefined)?.currentLabel;
  }

  /** The first of these that is shown where she can touch it. */
  first(spots: readonly Spot[]): Point | undefined {
    return spots
      .filter(spot => this.sees(typeof spot === 'string' ? spot : spot[0]))
      .map(spot => this.at(spot))
      .find(inView);
  }

  /** Where a pointing hand points. */
  pointed(hand = 'hand'): Point | undefined {
    const finger = (this.scene.find(hand) as Clip | undefined)?.children.find(({ onStage }) => onStage);
    const tip = finger && this.sees(hand) ? apply(finger.stageMatrix, FINGERTIP) : undefined;
    return inView(tip) ? tip : undefined;
  }
}

const inView = (point?: Point) => !!point && point.x > 0 && point.x < 800 && point.y > 0 && point.y < 480;
