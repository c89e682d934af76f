import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { BrowserContextOptions, Locator, Page } from 'playwright-core';
import { afterAll, beforeAll, vi } from 'vitest';
import { findWay, type Spot } from '../scripts/findWay.ts';
import { toolsAt } from '../scripts/moveIn.ts';
import { builtPages } from '../scripts/pages.ts';
import { HOUR } from '../world/calendar.ts';
import type { Handler } from '../world/host/http.ts';
import { startWorld } from '../world/host/start.ts';
import { openAt, phone } from './browser.ts';

export const button = (page: Page, name: string | RegExp): Locator => page.getByRole('button', { name, exact: true });

/** Waits until exactly this text is there. */
export const reads = (page: Page, text: string | RegExp): Promise<void> =>
  page.getByText(text, { exact: true }).first().waitFor();
/** Waits until a visible text contains these words. Hidden texts that contain them too are ignored. */
export const sees = (page: Page, words: string | RegExp): Promise<void> =>
  page.getByText(words).filter({ visible: true }).first().waitFor();

function anywhere(page: Page): Spot {
  const { width, height } = page.viewportSize()!;
  return { x: width / 2, y: height / 3 };
}
export const tapAnywhere = (page: Page): Promise<void> => tapAt(page, anywhere(page));

/** Taps a new player through the prologue to the creation of his role, and returns the field for his name. */
export async function readPrologue(page: Page): Promise<Locator> {
  const name = page.getByRole('textbox', { name: '昵称' });
  const { x, y } = anywhere(page);
  // The button to enter comes back if the login fails, as it may on a busy machine.
  while (!(await name.isVisible())) if (!(await tapIfFree(page, button(page, '进入丹墀')))) await page.mouse.click(x, y);
  return name;
}

/** The middles of those elements that can be tapped: nothing covers them, and they don't wait for an answer. */
export const findMiddles = (targets: Element[]): Spot[] =>
  targets.flatMap((target) => {
    // While a dialog unfolds its buttons move, so the finger would miss them.
    if (target.closest<HTMLElement>('[role=dialog]')?.style.transform || target.closest('.locked')) return [];
    const { x: left, y: top, width, height } = target.getBoundingClientRect();
    const [x, y] = [left + width / 2, top + height / 2];
    const hit = document.elementFromPoint(x, y);
    // The browser never hits a text, but the element under it.
    return width && hit && (target.contains(hit) || hit.contains(target)) ? [{ x, y }] : [];
  });

/** The last two taps on each page: where and when. */
const lastTaps = new WeakMap<Page, readonly (Spot & { readonly at: number })[]>();

/**
 * Taps as a player does who looks first. It waits while the spot is locked, as things are that have just appeared, and before it taps
 * near one of the last two spots again: the game ignores the second of two quick taps.
 */
export async function tapAt(page: Page, { x, y }: Spot): Promise<void> {
  await page.waitForFunction(([x, y]) => !document.elementFromPoint(x, y)?.closest('.locked'), [x, y] as const);
  const taps = lastTaps.get(page) ?? [];
  const last = taps.find((tap) => Math.hypot(x - tap.x, y - tap.y) < 35);
  const rest = last ? last.at + 400 - Date.now() : 0;
  if (rest > 0) await page.waitForTimeout(rest);
  await page.mouse.click(x, y);
  lastTaps.set(page, [{ x, y, at: Date.now() }, ...taps.slice(0, 1)]);
}

/** Taps something if it can be tapped at this moment. Returns where, or `undefined` if it can't. */
export async function tapIfFree(page: Page, target: Locator): Promise<Spot | undefined> {
  const [spot] = await target.evaluateAll(findMiddles);
  if (spot) await tapAt(page, spot);
  return spot;
}

type Target = string | RegExp | Locator;

/** Waits until a button can be tapped and returns its middle. It may be moving, as many always are. The topmost of a name counts. */
function whenFree(page: Page, target: Target): Promise<Spot> {
  const thing = typeof target === 'string' || target instanceof RegExp ? button(page, target).last() : target;
  return vi.waitFor(
    async () => {
      const [spot] = await thing.evaluateAll(findMiddles);
      if (!spot) throw new Error(`${String(target)} is missing or covered`);
      return spot;
    },
    { timeout: 60_000 },
  );
}

export async function tap(page: Page, target: Target): Promise<Spot> {
  const spot = await whenFree(page, target);
  await tapAt(page, spot);
  return spot;
}

/** Taps something twice at once. Both taps are made within the page, so that no answer can come between them. */
export async function tapTwice(page: Page, target: Target): Promise<void> {
  await page.evaluate(
    async ({ x, y }) => {
      for (const type of ['pointerdown', 'pointerup', 'pointerdown', 'pointerup']) {
        const finger = { bubbles: true, isPrimary: true, pointerType: 'touch', clientX: x, clientY: y };
        document.elementFromPoint(x, y)!.dispatchEvent(new PointerEvent(type, finger));
        // Lets the kit draw what the event has changed.
        await Promise.resolve();
      }
    },
    await whenFree(page, target),
  );
}

/** Scrolls to a building on the map and taps it. It may take several tries, because the map scrolls by itself when it opens. */
export async function enter(page: Page, building: string): Promise<void> {
  const door = button(page, building);
  await vi.waitFor(
    async () => {
      await door.evaluate((el) => el.scrollIntoView({ inline: 'center' }));
      if (!(await tapIfFree(page, door))) throw new Error(`The building ${building} is covered`);
    },
    { timeout: 60_000 },
  );
}

export async function goHome(page: Page, errors: readonly string[] = []): Promise<void> {
  // The limit is a time and no number of taps, because on a slow machine many taps meet a page that is still being built.
  for (const end = Date.now() + 180_000; Date.now() < end;) {
    const spot = await page.evaluate(findWay);
    if (!spot) return;
    await page.mouse.click(spot.x, spot.y);
    await page.waitForTimeout(250);
  }
  throw new Error(`Nothing leads home any more. ${errors.join('\n')}`);
}

/**
 * Starts a world that serves the built game, for the journeys of one test file. Each `visit` is the browser of another player. `line`
 * can wrap the handler that serves the game's files, for example to let some fail.
 */
export function playedWorld(line = (pages: Handler): Handler => pages) {
  let folder: string;
  let world: Awaited<ReturnType<typeof startWorld>>;
  const start = async (options: { port: number } | { skip: number }) =>
    startWorld({ ...options, file: join(folder, 'world.json'), pages: line(await builtPages('dist/client')) });
  beforeAll(async () => {
    folder = await mkdtemp(join(tmpdir(), 'court-'));
    // The world begins at eight in the morning, so that no journey crosses midnight.
    world = await start({ skip: (new Date().setHours(24 + 8, 0, 0, 0) - Date.now()) / 1000 });
  });
  afterAll(async () => {
    await world.stop();
    await rm(folder, { recursive: true, maxRetries: 5 });
  });

  const visit = (device: BrowserContextOptions = phone, prepare?: (page: Page) => Promise<unknown>): Promise<Page> =>
    openAt(world.address, device, prepare);
  const tool = (name: string, body?: object): Promise<unknown> => toolsAt(world.address)(name, body);
  /** Takes a new player from the first page into his mansion, with the whole tutorial marked as learnt. */
  async function enterOffice(page: Page): Promise<void> {
    await tap(page, '进入丹墀');
    const name = await readPrologue(page);
    await tap(page, '创建角色');
    await name.waitFor({ state: 'detached' });
    await tool('learn');
  }
  return {
    address: (): string => world.address,
    visit,
    tool,
    enterOffice,
    waitHours: (count: number) => tool('wait', { seconds: count * HOUR }),
    /** Opens the game for a new player and creates his role. After `comeBack` he stands in his mansion. */
    async enroll(device?: BrowserContextOptions): Promise<Page> {
      const page = await visit(device);
      await enterOffice(page);
      return page;
    },
    /** Stops the world, waits for `happened`, and starts the world again from its saved file, at the same address. */
    async stopUntil(happened: () => Promise<unknown>): Promise<void> {
      await world.stop();
      await happened();
      world = await start({ port: Number(new URL(world.address).port) });
    },
  };
}

export async function comeBack(page: Page): Promise<void> {
  await page.reload();
  const notices = page.waitForResponse(/\/notice(\?|$)/, { timeout: 0 });
  await tap(page, '进入丹墀');
  await goHome(page);
  // The day's notices may open a moment after the mansion and cover what is to be tapped next, so they are closed too.
  await (await notices).finished();
  await goHome(page);
}
