import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { button, moveIn } from './moveIn.ts';

interface TraceEvent {
  readonly name: string;
  /** Microseconds. */
  readonly ts: number;
}

/**
 * Drags the scene to and fro and returns the milliseconds between the frames that reach the screen. They come from the browser's trace,
 * because the browser scrolls by itself and the page doesn't see these frames.
 */
async function drag(browser: Browser, page: Page): Promise<number[]> {
  const { width, height } = page.viewportSize()!;
  const pad = await page.context().newCDPSession(page);
  const swipe = (way: number) =>
    pad.send('Input.synthesizeScrollGesture', {
      x: width * (0.5 - way * 0.25),
      y: height * 0.36,
      xDistance: width * way * 0.5,
      speed: Math.round(width / 3),
      // A headless browser can't play a finger's gesture. A touchpad's, which it calls "mouse", scrolls in the same way.
      gestureSourceType: 'mouse',
    });
  const scrolled = () => page.locator('.scroll:visible').evaluate((panel) => panel.scrollLeft);
  const from = await scrolled();
  await swipe(-1);
  if ((await scrolled()) === from) throw new Error('The scene has not moved');
  await browser.startTracing(page, { categories: ['viz'] });
  for (const way of [1, -1, 1, -1]) await swipe(way);
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] };
  const drawn = traceEvents.filter(({ name }) => name === 'Display::DrawAndSwap').map(({ ts }) => ts / 1000);
  if (!drawn.length) throw new Error('This browser has traced no frames');
  return drawn.slice(1).map((time, i) => time - drawn[i]!);
}

/** Frame times while the mansion and the map are scrolled, with everything in them moving. */
export async function homeFrames(browser: Browser, address: string, device: BrowserContextOptions) {
  const context = await browser.newContext(device);
  const page = await context.newPage();
  await moveIn(page, address);
  const mansion = await drag(browser, page);
  await button(page, '出府').click();
  const map = await drag(browser, page);
  await context.close();
  return { mansion, map };
}
