import { beforeEach, expect, test } from 'vitest';
import { titles } from '../../content/config/title.ts';
import { Response } from '../../content/proto/messages.ts';
import { Action, Code } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { PalaceProxy } from '../../src/home/PalaceProxy.ts';
import { stage } from '../../src/kit/index.ts';
import { PropCommand } from '../../src/items/PropCommand.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { count, receive, resources } from '../../world/features/items/purse.ts';
import { characters } from '../../world/people/people.ts';
import { type Played, played } from '../played.ts';
import { line, sent } from '../net/Line.ts';
import { later, press, shows, tap } from '../screen.ts';

let game: Played;
/** The title whose plate is lit. */
const chosen = () => Array.from(stage.el.querySelectorAll('button')).find((el) => el.ariaPressed === 'true')?.ariaLabel;
/** The robe of the last title. */
const robe = titles[19]!.item_id;
const [first, second] = characters.map(({ name }) => name) as [string, string];

beforeEach(async () => {
  game = await played();
  sendNotification(SceneCommand.SHOW_PALACE);
  await later(400);
});

test('the arrows lead from holder to holder and round the end; who holds nothing yet is awaited', async () => {
  expect([shows(first), chosen()]).toEqual([true, titles[1]!.name]);
  press('下一位');
  // This tap is ignored, because the next holder is still coming in.
  press('下一位');
  await later(400);
  expect([shows(first), shows(second)]).toEqual([false, true]);
  for (const _ of [1, 2]) {
    press('上一位');
    await later(400);
  }
  expect([shows('虚位以待'), chosen()]).toEqual([true, titles[19]!.name]);
});

test('whoever takes a vacant title stands there until it is laid down, and the player stays before the place', async () => {
  press('上一位');
  await later(400);
  game.world.happen(() => receive(game.player, { id: robe, count: 1 }));
  for (const wear of [true, false]) {
    sendNotification(PropCommand.PROP_HANDLE_CLOTH_REQ, { itemID: robe, wear });
    await later(400);
    expect([chosen(), shows('新来'), shows('虚位以待')]).toEqual([titles[19]!.name, wear, !wear]);
  }
});

test('of two with one title the player stays before the one he has gone to see when the other lays it down', async () => {
  const { id, owners } = retrieveProxy(PalaceProxy).data!.titles[1]!;
  const tell = (owner: object) => line().push(Response.PALACE, 'Palace', { titles: [{ id, owners: [owner] }] });
  tell({ id: '新', info: { name: '新王' } });
  for (const _ of [1, 2]) {
    press('下一位');
    await later(400);
  }
  tell({ id: owners[0]!.id, clear: true });
  await later(0);
  expect([shows('新王'), chosen()]).toEqual([true, titles[2]!.name]);
});

test('whoever stands there says what the server tells of him now', async () => {
  const { id, owners } = retrieveProxy(PalaceProxy).data!.titles[0]!;
  line().push(Response.PALACE, 'Palace', { titles: [{ id, owners: [{ id: owners[0]!.id, slogon: '改了主意' }] }] });
  await later(0);
  expect([shows(first), shows('改了主意')]).toEqual([true, true]);
});

test('the palace opens with what the login has told, however long the server takes', async () => {
  tap('请安');
  sendNotification(SceneCommand.CLEAR_ALL_PAGE);
  game.way.isSlow = true;
  sendNotification(SceneCommand.SHOW_PALACE);
  await later(400);
  expect([first, '俸禄: 10元宝', '请安'].map(shows)).toEqual([true, true, false]);
});

test('a refused greeting can be made again, and brings the salary once, however often the button is pressed', async () => {
  const before = count(game.player, resources.gold);
  game.way.isDeaf = true;
  tap('请安');
  line().push(Response.STATUS, 'Status', { action: Action.GREET, code: Code.ALREADY_GOTTEN });
  await later(350);
  expect(shows('请安失败')).toBe(true);
  Object.assign(game.way, { isDeaf: false, isSlow: true });
  tap('请安');
  tap('请安');
  expect(sent(Action.GREET)).toBe(2);
  game.way.arrive();
  await later(1000);
  expect([shows('请安'), shows('+10'), count(game.player, resources.gold)]).toEqual([false, true, before + 10]);
});
