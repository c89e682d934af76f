/*
 * Plays the school, a hero's page and the children against the server from `strange.ts`, which
 * doesn't send values that are zero. In each scene the client has to show a number or a button
 * that depends on such a missing value.
 */
import { expect, test, vi } from 'vitest';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { GuestCommand } from '../../src/heroes/GuestCommand.ts';
import { SchoolUI } from '../../src/heroes/school/SchoolUI.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { heroes } from '../../world/features/heroes/heroes.ts';
import { maybeBear } from '../../world/features/household/children.ts';
import { addWife } from '../../world/features/household/wives.ts';
import { played } from '../played.ts';
import { enter, later, shows, tap, view } from '../screen.ts';

test('what a server leaves out counts as zero: a first seat, a hero without a rank, a newborn', async () => {
  vi.stubEnv('SERVER', 'strange');
  const hero = 1000;
  const game = await played((player) => {
    heroes(player)[hero]!.level = 100;
    addWife(player, 2018);
    maybeBear(player, 2018, 1);
  });

  await enter(SceneCommand.SHOW_SCHOOL);
  tap('请点击派遣门客学习');
  await later();
  tap('派遣');
  await later();
  expect(shows('当前席位: 1/1')).toBe(true);
  // Three hours pass in the world, after which a touch on the hero in the first seat ends his
  // studies: the seat is free again, 0/1, and the experience is shown.
  game.wait(10_800);
  await later(1000);
  view(SchoolUI).list.getCell(0)!.heroImg.touch();
  await later(1000);
  expect([shows('当前席位: 0/1'), shows('书籍经验+20')]).toEqual([true, true]);

  sendNotification(GuestCommand.SELECTED_INFO, hero);
  await enter(SceneCommand.SHOW_GUEST_INFO);
  expect(shows('提拔')).toBe(true);

  await enter(SceneCommand.SHOW_CHILDREN);
  // The newborn's count has to read as 0, although the server doesn't send it.
  expect(shows('0/12')).toBe(true);
});
