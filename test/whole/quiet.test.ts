import { expect, test, vi } from 'vitest';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { HomeUI } from '../../src/home/HomeUI.ts';
import { FestivalLantern } from '../../src/home/screen/FestivalLantern.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { untilDay } from '../activities/records.ts';
import { pushLate } from '../net/court.ts';
import { line } from '../net/Line.ts';
import { played } from '../played.ts';
import { enter, later, view } from '../screen.ts';
import { enrich, leadAlliance } from './grandee.ts';
import { close, open, openable, startAnew } from './pages.ts';

/** Counts how often the client asks for a timer or a frame in one second in which the player does nothing. */
async function unrest(): Promise<number> {
  // By then all opening and closing effects have ended.
  await later(10_000);
  const asked = [vi.spyOn(globalThis, 'requestAnimationFrame'), vi.spyOn(globalThis, 'setTimeout')];
  await later(1000);
  const turns = asked.reduce((sum, { mock }) => sum + mock.calls.length, 0);
  for (const spy of asked) spy.mockRestore();
  return turns;
}
/** The allowed number. The count-downs of the records tick once a second each, on every page. */
const most = 10;

test('nothing runs on a page that nobody touches, nor after it has closed', { timeout: 600_000 }, async () => {
  const game = await played(enrich);
  game.happen(leadAlliance);
  game.wait(2 * 86_400);
  expect(await unrest()).toBeLessThan(most);
  // All pushes come after their status. A page would ask without end for one that isn't among the `answers` of routes.ts.
  pushLate();
  const restless: string[] = [];
  for (const key of openable) {
    await startAnew();
    if (!(await open(key))) continue;
    const before = line().sent.length;
    const turns = [await unrest()];
    const asked = new Set(line().sent.slice(before));
    await close(key);
    turns.push(await unrest());
    if (Math.max(...turns) > most)
      restless.push(`${key} runs ${turns.join(' times a second, and closed ')}; it asks for ${[...asked].join() || 'nothing'}`);
  }
  expect(restless).toEqual([]);
});

test('nor do the lanterns of a festival keep it busy', async () => {
  const game = await played();
  game.wait(untilDay(game.world, 6));
  await enter(SceneCommand.SHOW_MAP);
  await later(20_000);
  expect(view(HomeUI).map.mapBgBox.children.filter((child) => child instanceof FestivalLantern).length).toBeGreaterThan(5);
  // Each second one lantern is lit and one flies away, which needs some more timers.
  expect(await unrest()).toBeLessThan(2 * most);
});

test('petals fall for as long as their page shows', async () => {
  await played();
  await enter(SceneCommand.SHOW_WIVES_UNLOCK, 2018);
  expect(await unrest()).toBeGreaterThan(50);
  sendNotification(SceneCommand.CLOSE_WIVES_UNLOCK);
  expect(await unrest()).toBeLessThan(most);
});
