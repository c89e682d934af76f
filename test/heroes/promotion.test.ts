import { beforeEach, expect, test } from 'vitest';
import { promotionItems } from '../../content/config/heroStatus.ts';
import { Action, Code } from '../../content/proto/messages.ts';
import { loadGroup } from '../../src/app/resources.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { GuestCommand } from '../../src/heroes/GuestCommand.ts';
import { GuestProxy } from '../../src/heroes/GuestProxy.ts';
import { GuestPromoteResultDialog } from '../../src/heroes/promotion/GuestPromoteResultDialog.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { addHero, heroes } from '../../world/features/heroes/heroes.ts';
import { receive } from '../../world/features/items/purse.ts';
import { type Played, played } from '../played.ts';
import { sent } from '../net/Line.ts';
import { enter, later, press, shows, tap, view, views } from '../screen.ts';

let game: Played;
const heroID = 1000;
const become = (change: object): void => void game.world.happen(() => Object.assign(heroes(game.player)[heroID]!, change));
const give = (...items: readonly number[]): void =>
  void game.world.happen(() => receive(game.player, ...items.map((id) => ({ id, count: 1 }))));

beforeEach(async () => {
  game = await played((player) => addHero(player, 1001));
  await loadGroup('guest');
  sendNotification(GuestCommand.SELECTED_INFO, heroID);
  become({ level: 100 });
});
async function open(): Promise<void> {
  sendNotification(SceneCommand.SHOW_GUEST_PROMOTE_DIALOG);
  await later();
}

test('a hero is promoted for three items, and the gain is told once the dialog has gone', async () => {
  const [seal, crown, deed] = promotionItems[1]!;
  give(seal!, seal!, crown!);
  // A server may leave out the rank of a hero who has none.
  retrieveProxy(GuestProxy).getGuestByID(heroID)!.status = null;
  await open();
  expect(['当前身份: 无', '提拔身份: 男爵', '等级上限: 150', '2/1', '0/1'].map(shows)).toEqual([true, true, true, true, true]);
  tap('提拔');
  expect([sent(Action.PROMOTE_HERO), shows('道具不足')]).toEqual([0, true]);

  give(deed!);
  tap('提拔');
  await later(100);
  expect(shows('无→男爵')).toBe(false);
  await later();
  expect(['无→男爵', '100级→150级', '50级→100级', '书籍经验+200'].map(shows)).toEqual([true, true, true, true]);
});

test('a refusal is said, and a promotion that is answered too late is told once, at home, and of whom it was', async () => {
  give(...promotionItems[1]!);
  await open();
  become({ level: 99 });
  tap('提拔');
  await later(400);
  expect(shows(`提拔失败 code = ${Code.LEVEL_NO_ENOUGH}`)).toBe(true);
  become({ level: 100 });
  game.way.isSlow = true;
  tap('提拔');
  press('关闭');
  await later();
  sendNotification(GuestCommand.SELECTED_INFO, 1001);
  game.way.isSlow = false;
  game.way.arrive();
  await later();
  const told = view(GuestPromoteResultDialog);
  expect([told.nameLab.text, told.statusLab.text]).toEqual(['康来', '无→男爵']);
  await enter(SceneCommand.CLOSE_GUEST_PROMOTE_RESULT_DIALOG);
  await enter(SceneCommand.SHOW_GUEST_INFO);
  expect(views(GuestPromoteResultDialog)).toEqual([]);
});

test('a promotion is asked for once, and told all the same when its answer got lost', async () => {
  give(...promotionItems[1]!);
  await open();
  game.way.isSlow = true;
  tap('提拔');
  tap('提拔');
  expect(sent(Action.PROMOTE_HERO)).toBe(1);
  await game.lose();
  await later(600);
  expect(['当前身份: 无', '无→男爵'].map(shows)).toEqual([false, true]);
});
