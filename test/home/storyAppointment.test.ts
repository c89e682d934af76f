import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { Home } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { registerSceneCommand, SceneCommand } from '../../src/app/SceneCommand.ts';
import { installTexts } from '../../src/app/text.ts';
import { installViews } from '../../src/app/views.ts';
import { AddLevelSuccessUI } from '../../src/home/career/AddLevelSuccessUI.ts';
import { HomeProxy } from '../../src/home/HomeProxy.ts';
import { stage } from '../../src/kit/index.ts';
import { registerProxy, sendNotification } from '../../src/mvc/index.ts';
import { later, shows } from '../screen.ts';
import { serve } from '../ui/serve.ts';

const home = new HomeProxy();
const hold = (level: number, unlockHeroID: number): void => {
  const limits = { businessLimit: 5, agricultureLimit: 6, militaryLimit: 7, affairLimit: 3, dailySalary: 20 };
  home.data = { user: { avatarID: 5 }, career: { currentLevel: { level, unlockHeroID, ...limits } } } as unknown as Home;
};
let container: AppContainer;
const isOpen = (): boolean => container.mBottom.children.length > 0;
/** Taps the page three times, as an impatient player does. */
const tap = (): void => {
  const page = container.mBottom.children[0]!;
  for (let i = 0; i < 3; i++) page.children.at(-1)!.touch();
};

beforeAll(async () => {
  await serve({ hero_json: { 1003: { name: '鲍一衡' } } });
  installTexts({ '即日起，您每天将获得': { text: '从九品...' } });
  installViews({ AddLevelSuccessUI });
});
beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  container = stage.add(AppContainer);
  registerSceneCommand(container);
  registerProxy(home);
});

test('a new rank tells what it grants, and closes when its patent lies open', async () => {
  hold(2, 1003);
  sendNotification(SceneCommand.SHOW_ADD_LAVEL_SUCCESS);
  await later(1600);
  tap();
  expect(isOpen()).toBe(true);
  expect(stage.el.textContent).toContain('1、解锁门客 - 鲍一衡\n2、经营商产累积上限提升至5\n');
  // Another promotion while this one is celebrated.
  hold(3, 0);
  sendNotification(SceneCommand.SHOW_ADD_LAVEL_SUCCESS);
  await later(1700);
  expect(stage.el.textContent).toContain('1、经营商产累积上限提升至5\n');
  tap();
  expect(isOpen()).toBe(false);
});

test('a new official reads his welcome first, and goes on once', async () => {
  hold(1, 0);
  const goOn = vi.fn();
  sendNotification(SceneCommand.SHOW_ADD_LAVEL_SUCCESS, { callback: goOn });
  await later(1800);
  tap();
  await later(400);
  expect(shows('点击任意处前往...')).toBe(true);
  tap();
  await later(500);
  expect([goOn.mock.calls.length, isOpen()]).toEqual([1, false]);
});
