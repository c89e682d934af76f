import type { Page } from 'playwright-core';

export interface Spot {
  readonly x: number;
  readonly y: number;
}

/** Fingers on the glass. Unlike Playwright's own taps they can rest, flick and come two at a time. */
export async function fingersOn(page: Page) {
  const device = await page.context().newCDPSession(page);
  const began = Date.now() / 1000;
  const down = new Map<Spot, number>();
  let count = 0;
  const touch = (
    type: 'touchStart' | 'touchMove' | 'touchEnd',
    fingers: Iterable<[Spot, number]>,
    ms?: number,
  ): Promise<unknown> =>
    device.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: Array.from(fingers, ([spot, id]) => ({ ...spot, id })),
      ...(ms !== undefined && { timestamp: began + ms / 1000 }),
    });

  return {
    press: (spot: Spot) => touch('touchStart', down.set(spot, ++count)),
    async lift(spot: Spot): Promise<void> {
      await touch('touchEnd', [[spot, down.get(spot)!]]);
      down.delete(spot);
    },
    /** Upwards, and by its own clock, so that a busy machine doesn't slow it down. */
    async flick({ x, y }: Spot, way = 300): Promise<void> {
      const at = (ms: number): [Spot, number][] => [[{ x, y: y - (way * ms) / 60 }, 0]];
      const moves = [10, 20, 30, 40, 50, 60].map((ms) => () => touch('touchMove', at(ms), ms));
      await Promise.all([() => touch('touchStart', at(0), 0), ...moves, () => touch('touchEnd', [], 65)].map((step) => step()));
    },
  };
}
