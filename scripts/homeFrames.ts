import type { Browser, BrowserContextOptions, Locator, Page } from 'playwright-core';

interface TraceEvent {
  readonly name: string;
  /** Microseconds. */
  readonly ts: number;
}

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

export const toolsAt =
  (address: string) =>
  (name: string, body = {}) =>
    fetch(`${address}/tools/${name}`, { method: 'POST', body: JSON.stringify(body) });

const PATIENCE_MS = 180_000;

/** Logs in until what waits behind it shows: a busy machine may need several tries. Between them `pass` leads on. */
export async function logIn(page: Page, goal: Locator, pass = () => page.waitForTimeout(300)): Promise<void> {
  const door = page.getByRole('button', { name: /^(进入丹墀|确定|重试)$/ }).last();
  for (const end = Date.now() + PATIENCE_MS; !(await goal.isVisible());) {
    if (Date.now() > end) throw new Error(`Nobody gets into the game. It shows: ${await page.locator('body').innerText()}`);
    if (await door.isVisible()) await door.click({ timeout: 1000 }).catch(() => {});
    await pass();
  }
}

/** Makes a new official with a wife and no tutorial, and leaves him in his mansion, his rise long celebrated. */
export async function moveIn(page: Page, address: string, rank = 6): Promise<void> {
  const tool = toolsAt(address);
  const name = page.getByRole('textbox', { name: '昵称' });
  await page.goto(address);
  await logIn(page, name, () => page.mouse.click(200, 300));
  await button(page, '创建角色').click();
  await name.waitFor({ state: 'detached' });
  await tool('learn');
  await tool('rank', { rank });
  await page.reload();
  await logIn(page, button(page, '出府'));
  // The notices lie over it.
  await button(page, '关闭').click();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
}

/** Drags the scene to and fro: the milliseconds between the frames that reach the screen, which the page itself can't see. */
async function drag(browser: Browser, page: Page): Promise<number[]> {
  const { width, height } = page.viewportSize()!;
  const pad = await page.context().newCDPSession(page);
  const swipe = (way: number) =>
    pad.send('Input.synthesizeScrollGesture', {
      x: width * (0.5 - way * 0.25),
      y: height * 0.36,
      xDistance: width * way * 0.5,
      speed: Math.round(width / 3),
      // Browsers without a window play no gestures of fingers. They scroll for a touchpad in the same way.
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
