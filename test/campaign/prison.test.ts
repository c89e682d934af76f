import { beforeEach, expect, test, vi } from 'vitest';
import { Action, type Jail, Response } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { JailCommand } from '../../src/campaign/JailCommand.ts';
import { JailProxy } from '../../src/campaign/JailProxy.ts';
import { CellUI } from '../../src/campaign/prison/CellUI.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { defeat, prison } from '../../world/features/campaign/prison.ts';
import { type Played, played } from '../played.ts';
import { pushLate, sendStatus } from '../net/court.ts';
import { sent } from '../net/Line.ts';
import { button, later, press, shows, view } from '../screen.ts';

let game: Played;
/** Fills the prison with the bosses of some chapters. */
const fill = (...chapters: readonly number[]): void => {
  for (const chapter of chapters) game.world.happen(() => void defeat(game.player, chapter));
};

beforeEach(async () => {
  localStorage.clear();
  game = await played();
});
async function open(): Promise<void> {
  sendNotification(SceneCommand.SHOW_CELL);
  await later();
}

test('an empty prison has nobody to question', async () => {
  await open();
  expect([shows('0/0'), shows('血量: 100%'), sent(Action.PUNISH_PRISONER)]).toEqual([true, false, 0]);
});

test('a prisoner is announced once a day, and questioned once at a time for as long as there is fame', async () => {
  fill(2);
  await open();
  expect(shows('犯人详情')).toBe(true);
  await later(3000);
  sendNotification(SceneCommand.CLOSE_CELL);
  await open();
  expect(shows('犯人详情')).toBe(false);

  game.way.isSlow = true;
  press('问话');
  press('问话');
  sendNotification(SceneCommand.CLOSE_CELL);
  await open();
  press('问话');
  expect(sent(Action.PUNISH_PRISONER)).toBe(1);
  game.way.arrive();
  game.way.isSlow = false;
  await later(0);
  expect(shows('血量: 95%')).toBe(true);

  game.world.happen(() => void (prison(game.player).fame = 0));
  press('问话');
  expect([sent(Action.PUNISH_PRISONER), shows('名望不足')]).toEqual([1, true]);
});

test('with one key the page waits for its rewards, and a refusal shows the setting as it is', async () => {
  fill(2, 6, 12, 18, 26);
  await open();
  await later(3000);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  game.way.isSlow = true;
  const freed = game.happen((player) => prison(player).prisoners.pop()!);
  press('一键惩罚');
  expect(button('一键惩罚').el.ariaChecked).toBe('true');
  game.way.arrive();
  game.way.isSlow = false;
  await later(400);
  expect(button('一键惩罚').el.ariaChecked).toBe('false');
  game.happen((player) => void prison(player).prisoners.push(freed));
  press('一键惩罚');
  await later(400);
  expect(button('一键惩罚').el.ariaChecked).toBe('true');

  // Some servers answer before they push the prisoner's health.
  pushLate(Response.JAIL);
  press('问话');
  press('问话');
  await later(30);
  expect([sent(Action.PUNISH_PRISONER), shows('犯人: 钱通'), shows('0/5')]).toEqual([1, true, true]);
  expect(shows('血量: 0%')).toBe(true);
  await later(3000);
  // All fame was spent on the first prisoner. He has told everything, so the next one shows.
  expect([shows('犯人: 孙算盘'), shows('1/5')]).toEqual([true, true]);

  // A status without a push is enough to change the setting, even if the page has closed before.
  game.way.isDeaf = true;
  press('一键惩罚');
  sendNotification(SceneCommand.CLOSE_CELL);
  sendStatus(Action.SET_ONE_KEY_PUNISH);
  await open();
  await later();
  expect(button('一键惩罚').el.ariaChecked).toBe('false');
});

test('the row follows whoever is next, and the closed prison announces him too', async () => {
  fill(...Array.from({ length: 90 }, (_, i) => i + 1));
  await open();
  await later(3000);
  const { panel } = view(CellUI);
  const finish = (count: number): void => {
    const pushed = retrieveProxy(JailProxy)
      .data!.prisoners.slice(0, count)
      .map((prisoner) => ({ ...prisoner, hpPercent: 0 }));
    sendNotification(JailCommand.JAIL_DATA_RESP, { prisoners: pushed } as Jail);
  };
  finish(7);
  expect(panel.scroll).toBe(735);
  await later(3000);
  sendNotification(SceneCommand.CLOSE_CELL);
  finish(8);
  await later();
  expect(shows('犯人详情')).toBe(true);
});
