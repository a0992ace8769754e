/** What a child who can't read makes of a scene: where things are, and which of them she sees. */
import type { Clip } from '../../src/runtime/clip.ts';
import { apply, type Point } from '../../src/runtime/geometry.ts';

/** What a wish in the bubble means: what to take, and where it goes. */
export type Wishes = Readonly<Record<string, readonly [take: string, put?: string]>>;

/** What she knows of a level. */
export interface Knows {
  wishes: Wishes;
  /**
   * Where the wish alone doesn't tell: what she taps now, or along which points she strokes.
   * With nothing here she goes by the wish.
   */
  looks?: (eyes: Eyes) => Point | readonly Point[] | undefined;
}

export class Eyes {
  constructor(readonly scene: Clip) {}

  /** The place of a thing on the stage, or of a point in its own units. */
  at(path: string, x = 0, y = 0): Point | undefined {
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

  /** In which state an actor is. */
  state(path: string): string | undefined {
    return (this.scene.find(path) as Clip | undefined)?.currentLabel;
  }

  /** Which of its pictures a thing shows. */
  frame(path: string): number | undefined {
    return (this.scene.find(path) as Clip | undefined)?.currentFrame;
  }
}

export const inView = (point?: Point) => !!point && point.x > 0 && point.x < 800 && point.y > 0 && point.y < 480;
