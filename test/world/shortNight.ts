import { Action, Response } from '../../content/proto/messages.ts';
import { receive, resources } from '../../world/features/items/purse.ts';
import { Client, newAccount, newcomer } from './newcomer.ts';

// A test runs this in another time zone. It prints what a player has before and after the night when the clocks go forward.
let now = new Date('2026-03-28T22:00').getTime();
const RealDate = Date;
globalThis.Date = class extends RealDate {
  constructor(...given: [number]) {
    super(...(given.length ? given : ([now] as const)));
  }
  static override now = () => now;
} as DateConstructor;

const one = newcomer('甲');
one.world.happen(() => receive(one.player, { id: resources.gold, count: 1000 }));
one.ask(Action.HANDLE_ASSET, { type: 'business' });
one.ask(Action.GET_STORE_GIFT, { id: 1, count: 1 });

function holdings() {
  const client = new Client(one.world);
  client.ask(Action.LOGIN, newAccount(one.world, '甲'));
  const { home, menu } = client.got(Response.GAME)!;
  return {
    targets: home!.activityData!.timeActivities.map(({ id, progress }) => [id, progress]),
    packsLeft: menu!.storeData!.storeGifts.map(({ buyCount }) => buyCount),
  };
}

const before = holdings();
now += 6 * 3_600_000;
one.world.tick();
console.log(JSON.stringify({ before, after: holdings() }));
