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

/** Waits for a text that is just this. */
export const reads = (page: Page, text: string | RegExp): Promise<void> =>
  page.getByText(text, { exact: true }).first().waitFor();
/** Waits for these words in any text that shows, whatever hidden ones have them too. */
export const sees = (page: Page, words: string | RegExp): Promise<void> =>
  page.getByText(words).filter({ visible: true }).first().waitFor();

function anywhere(page: Page): Spot {
  const { width, height } = page.viewportSize()!;
  return { x: width / 2, y: height / 3 };
}
export const tapAnywhere = (page: Page): Promise<void> => tapAt(page, anywhere(page));

/** Takes a new player to where he chooses who to be: gives the field for his name. */
export async function readPrologue(page: Page): Promise<Locator> {
  const name = page.getByRole('textbox', { name: '昵称' });
  const { x, y } = anywhere(page);
  // A login that has failed, as it may on a busy machine, is tried again.
  while (!(await name.isVisible())) if (!(await tapIfFree(page, button(page, '进入丹墀')))) await page.mouse.click(x, y);
  return name;
}

/** Where a finger would tap things; nowhere while another thing covers them, or while they wait for an answer. */
export const findMiddles = (targets: Element[]): Spot[] =>
  targets.flatMap((target) => {
    // A dialog that still unfolds would carry its buttons away before the finger comes down.
    if (target.closest<HTMLElement>('[role=dialog]')?.style.transform || target.closest('.locked')) return [];
    const { x: left, y: top, width, height } = target.getBoundingClientRect();
    const [x, y] = [left + width / 2, top + height / 2];
    const hit = document.elementFromPoint(x, y);
    // Texts take no taps: what they stand on does.
    return width && hit && (target.contains(hit) || hit.contains(target)) ? [{ x, y }] : [];
  });

/** Where each player's two thumbs have tapped last, and when. */
const lastTaps = new WeakMap<Page, readonly (Spot & { readonly at: number })[]>();

/** A player looks before he taps: what has just come rests for a moment, and a second quick tap on one spot would count for the first. */
export async function tapAt(page: Page, { x, y }: Spot): Promise<void> {
  await page.waitForFunction(([x, y]) => !document.elementFromPoint(x, y)?.closest('.locked'), [x, y] as const);
  const taps = lastTaps.get(page) ?? [];
  const last = taps.find((tap) => Math.hypot(x - tap.x, y - tap.y) < 35);
  const rest = last ? last.at + 400 - Date.now() : 0;
  if (rest > 0) await page.waitForTimeout(rest);
  await page.mouse.click(x, y);
  lastTaps.set(page, [{ x, y, at: Date.now() }, ...taps.slice(0, 1)]);
}

/** Taps something if it is there and lies free at this moment, and tells where. */
export async function tapIfFree(page: Page, target: Locator): Promise<Spot | undefined> {
  const [spot] = await target.evaluateAll(findMiddles);
  if (spot) await tapAt(page, spot);
  return spot;
}

type Target = string | RegExp | Locator;

/** Where a button is as soon as it lies free. It needn't stand still: many never do. Of several with one name the topmost counts. */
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

/** A finger that is never content with one tap. Both are made within the page, so that no answer can come between them. */
export async function tapTwice(page: Page, target: Target): Promise<void> {
  await page.evaluate(
    async ({ x, y }) => {
      for (const type of ['pointerdown', 'pointerup', 'pointerdown', 'pointerup']) {
        const finger = { bubbles: true, isPrimary: true, pointerType: 'touch', clientX: x, clientY: y };
        document.elementFromPoint(x, y)!.dispatchEvent(new PointerEvent(type, finger));
        // The kit draws what has changed.
        await Promise.resolve();
      }
    },
    await whenFree(page, target),
  );
}

/** Finds a building on the map and taps it. The map finds its own place when it shows, which may be after the first try. */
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
  // No number of taps: on a slow machine many of them meet a page that is still being built.
  for (const end = Date.now() + 180_000; Date.now() < end;) {
    const spot = await page.evaluate(findWay);
    if (!spot) return;
    await page.mouse.click(spot.x, spot.y);
    await page.waitForTimeout(250);
  }
  throw new Error(`Nothing leads home any more. ${errors.join('\n')}`);
}

/**
 * Opens a world of its own for the journeys of a file, with the built game in it. Each `visit` is another player's browser. `line` may
 * lose what the game's files bring.
 */
export function playedWorld(line = (pages: Handler): Handler => pages) {
  let folder: string;
  let world: Awaited<ReturnType<typeof startWorld>>;
  const start = async (options: { port: number } | { skip: number }) =>
    startWorld({ ...options, file: join(folder, 'world.json'), pages: line(await builtPages('dist/client')) });
  beforeAll(async () => {
    folder = await mkdtemp(join(tmpdir(), 'court-'));
    // Journeys begin in the morning: no midnight brings another day in the middle of one.
    world = await start({ skip: (new Date().setHours(24 + 8, 0, 0, 0) - Date.now()) / 1000 });
  });
  afterAll(async () => {
    await world.stop();
    await rm(folder, { recursive: true, maxRetries: 5 });
  });

  const visit = (device: BrowserContextOptions = phone, prepare?: (page: Page) => Promise<unknown>): Promise<Page> =>
    openAt(world.address, device, prepare);
  const tool = (name: string, body?: object): Promise<unknown> => toolsAt(world.address)(name, body);
  /** From the first page to an office in which nobody needs to lead him by the hand. */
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
    /** A new official: he may `comeBack` whenever he likes. */
    async enroll(device?: BrowserContextOptions): Promise<Page> {
      const page = await visit(device);
      await enterOffice(page);
      return page;
    },
    /** The world stops, and goes on from what it has saved when something has happened meanwhile. */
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
  // They may open a moment after the mansion, over whatever is to be tapped next.
  await (await notices).finished();
  await goHome(page);
}
