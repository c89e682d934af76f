import type { Box } from './box.ts';
import type { Point } from './placed.ts';
import { animate, quadInOut, tween } from './tween.ts';

/** The properties that can change during the flight. */
type Looks = Partial<Pick<Box, 'scale' | 'scaleX' | 'scaleY' | 'alpha' | 'rotation'>>;

/** The flight of a node from where it stands to a point, along a curve that bends towards `via`. */
export class BezierTween {
  readonly #item: Box;
  readonly #points: readonly [from: Point, via: Point, to: Point];

  constructor(item: Box, via: Point, to: Point) {
    this.#item = item;
    this.#points = [{ x: item.x, y: item.y }, via, to];
  }

  /** Puts the node on the curve: 0 is its beginning, 1 its end. */
  set factor(t: number) {
    const [from, via, to] = this.#points;
    const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t ** 2];
    this.#item.set({ x: a * from.x + b * via.x + c * to.x, y: a * from.y + b * via.y + c * to.y });
  }

  /** Starts the flight; the promise settles on arrival. It is a tween of the node, so `stopTweens` stops it too. */
  show(ms: number, looks?: Looks): Promise<void> {
    if (looks) void tween(this.#item, looks as Required<Looks>, ms);
    return animate(this.#item, ms, (share) => (this.factor = share), { ease: quadInOut });
  }
}
