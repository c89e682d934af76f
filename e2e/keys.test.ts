import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { items } from '../content/config/items/all.ts';
import { button, comeBack, playedWorld, sees, tap } from './game.ts';

const world = playedWorld();

interface Stop {
  readonly name: string;
  /** In its list, if it stands in one: lines from the top, then from the left. */
  readonly place: readonly number[] | undefined;
}
const findStop = async (): Promise<Stop> => {
  // A list builds further rows in the frame after it has scrolled, which no finger outruns.
  await new Promise((go) => requestAnimationFrame(() => requestAnimationFrame(go)));
  const el = document.activeElement!;
  const cell = el.closest<HTMLElement>('.scroll > .content > .box');
  return { name: el.ariaLabel || el.textContent, place: cell ? [cell.offsetTop, cell.offsetLeft] : undefined };
};

/** What the tab key comes to between two buttons, the last of them included. */
async function walk(page: Page, from: string, to: RegExp): Promise<Stop[]> {
  const stops: Stop[] = [];
  await button(page, from).last().focus();
  do {
    await page.keyboard.press('Tab');
    stops.push(await page.evaluate(findStop));
  } while (!to.test(stops.at(-1)!.name) && stops.length < 100);
  return stops;
}

test('keys open the task in the mansion, and find the things of the bag in the order in which they lie there', async () => {
  const page = await world.enroll();
  for (const [id] of Object.values(items).slice(0, 40)) await world.tool('give', { id, count: 5 });
  await comeBack(page);

  const task = /^\d+\./;
  expect((await walk(page, '管家', task)).at(-1)!.name).toMatch(task);
  await page.keyboard.press('Enter');
  await page.getByRole('dialog').waitFor();
  await tap(page, '关闭');

  await tap(page, '道具');
  await sees(page, /^《/);
  // Where the page has just opened, the walk may begin at its first button.
  const things = (await walk(page, '时装', /^使用$/)).filter(({ place }) => place);
  const places = things.map(({ place }) => place!);
  expect(things.length).toBeGreaterThan(30);
  expect(things.map(({ name }) => name)).not.toContain('空位');
  expect(places).toEqual(places.toSorted(([top, left], [otherTop, otherLeft]) => top! - otherTop! || left! - otherLeft!));
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await sees(page, `《${things.at(-1)!.name}》`);
});
