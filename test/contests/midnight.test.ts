import { expect, test } from 'vitest';
import { heroes } from '../../content/config/hero.ts';
import { items } from '../../content/config/items/all.ts';
import { Region } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { AggressCommand } from '../../src/contests/AggressCommand.ts';
import { RankCommand } from '../../src/contests/RankCommand.ts';
import { TradeCommand } from '../../src/contests/TradeCommand.ts';
import { type Notice, sendNotification } from '../../src/mvc/index.ts';
import { did } from '../../world/deeds.ts';
import { endOfDay } from '../../world/facts.ts';
import { alliancesOf } from '../../world/features/alliance/alliances.ts';
import { admit } from '../../world/features/alliance/membership.ts';
import { crusade } from '../../world/features/contests/crusade.ts';
import { route } from '../../world/features/contests/trade.ts';
import { today } from '../../world/features/contests/yamen/facts.ts';
import { addHero, heroes as ownHeroes } from '../../world/features/heroes/heroes.ts';
import { receive } from '../../world/features/items/purse.ts';
import { paid } from '../../world/features/items/recharge.ts';
import type { Player } from '../../world/Player.ts';
import { untilDay } from '../activities/records.ts';
import { played } from '../played.ts';
import { later, texts } from '../screen.ts';
import { grow } from './expeditions.ts';

type Page = { [Name in keyof typeof SceneCommand]: Name extends `SHOW_${infer Key}` ? Key : never }[keyof typeof SceneCommand];

/** The pages, each with the world's day on whose evening it is opened, and the body of its notice. */
const evenings: readonly (readonly [day: number, page: Page, body?: number])[] = [
  [0, 'TRADE'],
  [0, 'TRADE_BUILD_INFO_DIALOG'],
  [0, 'TRADE_ONE_KEY_DIALOG'],
  [0, 'AGGRESS'],
  [0, 'AGGRESS_ONE_KEY_DIALOG'],
  [0, 'YAMUN'],
  [0, 'YAMUN_CHALLENGE_DIALOG'],
  [0, 'LOCAL_RANKING'],
  [20, 'TIME_LIMIT_REWARD'],
  [20, 'TIME_LIMIT_REWARD_ITEM_DIALOG', 11],
  [30, 'RANK_ACTIVITIES'],
  [33, 'HERO_ACTIVITY', 1],
  [57, 'STORE_ACTIVITY', 2],
  [57, 'STORE_ACTIVITY_STORE_DIALOG', 2],
  [58, 'STORE_ACTIVITY', 2],
  [58, 'STORE_ACTIVITY_RANK_AWARDS', 2],
  [65, 'CHARGE_ACTIVITY_DIALOG'],
];

function enrich(player: Player): void {
  grow(player);
  for (const id of Object.keys(heroes).slice(0, 18)) addHero(player, Number(id));
  for (const hero of Object.values(ownHeroes(player))) hero.level = 70;
  admit(alliancesOf(player)[0]!, player);
  receive(player, ...Object.values(items).map(([id]) => ({ id, count: 5 })));
  paid(player, 6);
}

/** Uses up what is limited by the day, so that the pages change at midnight. */
function useUpDay(player: Player): void {
  route(player).place = crusade(player).wave = 60;
  today(player).challengers = [1000];
  did(player, 'crusadeWin', 50);
  did(player, 'business', 50);
}

test('a page that was open over midnight shows what it would show if it were opened now', async () => {
  const game = await played(enrich);
  const send = (way: 'SHOW' | 'CLOSE', page: Page, body?: number): void =>
    sendNotification((SceneCommand as unknown as Record<string, Notice<unknown>>)[`${way}_${page}`]!, body);
  const read = (): string =>
    texts()
      .toSorted()
      .join(' | ')
      .replaceAll(/\d\d:\d\d:\d\d/g, '');
  for (const [day, page, body] of evenings) {
    game.wait(Math.max(0, untilDay(game.world, day, 20)));
    game.happen(useUpDay);
    sendNotification(RankCommand.WORSHIP_REQ, { region: Region.LOCAL, rankID: 'power' });
    sendNotification(TradeCommand.TRADE_ONE_KEY_GET_DATA_REQ);
    sendNotification(AggressCommand.AGGRESS_ONE_KEY_GET_DATA_REQ);
    await later(1000);
    const before = read();
    send('SHOW', page, body);
    await later(1500);
    const evening = read();
    expect(evening, page).not.toBe(before);
    game.wait(endOfDay(game.world.now) - game.world.now + 5);
    await later(6000);
    const morning = read();
    send('CLOSE', page);
    await later(1000);
    // Dialogs with an offer that is no longer valid have closed by themselves.
    const hasClosed = read() === morning;
    send('SHOW', page, body);
    await later(6000);
    if (!hasClosed) expect(morning, page).toBe(read());
    send('CLOSE', page);
    await later(1000);
  }
});
