import type { Page } from 'playwright-core';
import type { Spot } from '../scripts/findWay.ts';

/** Touches a page with fingers that can stay down, flick, and come two at a time, which Playwright's own taps can't. */
export async function fingersOn(page: Page) {
  const device = await page.context().newCDPSession(page);
  const down = new Map<Spot, number>();
  let count = 0;
  const touch = (
    type: 'touchStart' | 'touchMove' | 'touchEnd',
    fingers: Iterable<readonly [Spot, number]>,
    timestamp = Date.now() / 1000,
  ): Promise<unknown> =>
    device.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: Array.from(fingers, ([spot, id]) => ({ ...spot, id })),
      timestamp,
    });

  return {
    press: (spot: Spot) => touch('touchStart', down.set(spot, ++count)),
    async lift(spot: Spot): Promise<void> {
      await touch('touchEnd', [[spot, down.get(spot)!]]);
      down.delete(spot);
    },
    /**
     * Flicks downwards, so fast that a list scrolls on for some seconds. The events carry times of their own, so that the flick is as fast
     * on a busy machine.
     */
    async flick({ x, y }: Spot): Promise<void> {
      const start = Date.now() / 1000;
      const step = (type: 'touchStart' | 'touchMove', ms: number) => touch(type, [[{ x, y: y + 10 * ms }, 0]], start + ms / 1000);
      const moves = [10, 20, 30, 40, 50, 60].map((ms) => () => step('touchMove', ms));
      const steps = [() => step('touchStart', 0), ...moves, () => touch('touchEnd', [], start + 0.065)];
      await Promise.all(steps.map((take) => take()));
    },
  };
}
