import { expect, test } from 'vitest';
import { items } from '../../content/config/items/all.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { AggressItem } from '../../src/contests/crusade/AggressItem.ts';
import { type Notice, sendNotification } from '../../src/mvc/index.ts';
import { did } from '../../world/deeds.ts';
import { alliancesOf } from '../../world/features/alliance/alliances.ts';
import { admit } from '../../world/features/alliance/membership.ts';
import { dispatchIfDue } from '../../world/features/contests/yamen/battles.ts';
import { receive } from '../../world/features/items/purse.ts';
import { untilDay } from '../activities/records.ts';
import { played } from '../played.ts';
import { enter, later, press, tap, texts, views } from '../screen.ts';
import { grow } from './expeditions.ts';
import { fillHouse, UNBEATABLE } from './yamen/house.ts';

type Step = () => unknown;
const go =
  <Body>(notice: Notice<Body>, body?: Body): Step =>
  () =>
    enter(notice as Notice<unknown>, body);

const mine = /^CLOSE_(TRADE|AGGRESS|YAMUN|LOCAL|TIME|STORE_ACTIVITY)/;

/** The page that opens, and the taps that send a request whose answer comes late. */
const haste: readonly { readonly name: string; readonly open: Step; readonly taps: readonly Step[] }[] = [
  { name: 'a fight', open: go(SceneCommand.SHOW_AGGRESS), taps: [() => views(AggressItem)[0]!.btn.touch(), () => later(400)] },
  { name: 'a dispatch', open: go(SceneCommand.SHOW_YAMUN), taps: [() => press('出使门客'), () => tap('准奏')] },
  { name: 'a reward', open: go(SceneCommand.SHOW_TIME_LIMIT_REWARD_ITEM_DIALOG, 8), taps: [() => tap('领取')] },
  { name: 'a boss', open: go(SceneCommand.SHOW_STORE_ACTIVITY, 2), taps: [() => press('进入活动')] },
  { name: 'a tool', open: go(SceneCommand.SHOW_STORE_ACTIVITY_STORE_DIALOG, 2), taps: [() => tap('购买')] },
];

test.each(haste)('$name whose answer comes late opens and says nothing where the player has gone', async ({ open, taps }) => {
  const game = await played((player) => {
    grow(player);
    did(player, 'crusadeWin', 50);
    fillHouse(player, UNBEATABLE);
    dispatchIfDue(player);
    admit(alliancesOf(player)[0]!, player);
    receive(player, ...Object.values(items).map(([id]) => ({ id, count: 5 })));
  });
  game.wait(untilDay(game.world, 1, 12));
  game.happen((player) => did(player, 'business', 50));
  await later(1000);
  const read = (): string =>
    texts()
      .join(' | ')
      .replaceAll(/[\d.:亿兆]+/g, '');
  const home = read();
  await open();
  game.way.isSlow = true;
  for (const each of taps) await each();
  await later(100);
  expect(read()).not.toBe(home);
  for (const [name, notice] of Object.entries(SceneCommand)) {
    if (mine.test(name)) sendNotification(notice as Notice<unknown>, undefined);
  }
  await later(3000);
  game.way.isSlow = false;
  game.way.arrive();
  await later(500);
  expect(read()).toBe(home);
});
