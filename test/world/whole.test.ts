// @vitest-environment node
import { expect, test } from 'vitest';
import { academyConf } from '../../content/config/academy.ts';
import { achievementLadders } from '../../content/config/achievement.ts';
import * as activities from '../../content/config/activityPrizes.ts';
import { banquetGifts, banquetGoods, banquetTypes } from '../../content/config/banquet.ts';
import { dailyChests } from '../../content/config/dailyTask.ts';
import { creditGoods, huntRewards, lastWave, waveLoot } from '../../content/config/dungeonRules.ts';
import { crusadeEnemy, tradePartner } from '../../content/config/expeditions.ts';
import { gifts, loginGift, redeemCodes } from '../../content/config/gift.ts';
import { checkinDays } from '../../content/config/giftCheckin.ts';
import { haloRules } from '../../content/config/halo.ts';
import { promotionItems } from '../../content/config/heroStatus.ts';
import { itemConfig } from '../../content/config/item.ts';
import { type ItemName, itemID } from '../../content/config/items/all.ts';
import { uses } from '../../content/config/itemUse.ts';
import { mainDuties } from '../../content/config/mainTask.ts';
import { outfits } from '../../content/config/outfits.ts';
import { recipes } from '../../content/config/recipe.ts';
import { shopItems, shopPacks } from '../../content/config/shop.ts';
import { tradePlace } from '../../content/config/tradePlace.ts';
import { Action, Gift } from '../../content/proto/messages.ts';
import { requests } from '../../content/proto/numbers.ts';
import { congratulations, fromTheHouse, greetings, welcome } from '../../world/features/home/letters.ts';
import { features } from '../../world/features.ts';
import { runningTurns } from '../../world/features/activities/turns.ts';
import { allianceBands, playerBands } from '../../world/features/activities/races.ts';
import { trophies } from '../../world/features/alliance/bosses.ts';
import { constructions, goods as allianceGoods } from '../../world/features/alliance/works.ts';
import { attrScrolls, bookStarDatas } from '../../world/features/heroes/heroes.ts';
import { presents } from '../../world/features/household/marriage.ts';
import { DAY } from '../../world/calendar.ts';

test('every request that a client can send has its rule in one feature', () => {
  const beforeLogin = [0, Action.GET_RAND_USER_NAME, Action.CREATE_ROLE, Action.LOGIN].map(String);
  const ruled = features.flatMap((feature) => Object.keys(feature.requests ?? {}));
  expect([...beforeLogin, ...ruled].toSorted()).toEqual(Object.keys(requests).toSorted());
});

const ids = (stacks: readonly { readonly id: number }[]) => stacks.map(({ id }) => id);
const packed = (...packs: readonly (Partial<Record<ItemName, unknown>> | undefined)[]) =>
  packs.flatMap((pack: object = {}) => (Object.keys(pack) as ItemName[]).map(itemID));
const upTo = (last: number) => Array.from({ length: last }, (_, index) => index + 1);
const nameOf = (id: number) => itemConfig[id]!.name;

/** The real items. Resources and people's values also have item numbers, but only to be shown as rewards. */
const things = Object.keys(itemConfig)
  .map(Number)
  .filter((id) => id < itemID('元宝'));
const tools = Object.values(activities.storeTools).flat();

/** All races of a year, because each gives other robes. */
function races() {
  const world = { facts: {}, now: Date.now() / 1000 };
  return upTo(365)
    .flatMap(() => ((world.now += DAY), runningTurns(world)))
    .filter(({ type }) => type.endsWith('rank') || type === 'store');
}

/** The items that a player can get without ever paying. */
function given(): number[] {
  const letters = [welcome, congratulations, greetings, fromTheHouse].flatMap((all) => Object.values(all));
  const firstPayment = gifts[Gift.ID.FIRST_CHARGE];
  return [
    ids(Object.values(mainDuties).flatMap(({ rewards }) => rewards)),
    ids(Object.values(achievementLadders).flatMap(({ stages }) => stages.flatMap(({ rewards }) => rewards))),
    packed(...dailyChests.map(({ rewards }) => rewards), ...Object.values(redeemCodes), ...letters.map(({ gift }) => gift)),
    letters.flatMap(({ robe }) => robe ?? []),
    ids([
      ...loginGift,
      ...checkinDays.flat(),
      ...Object.values(gifts).flatMap((gift) => (gift === firstPayment ? [] : gift.items)),
    ]),
    shopItems.flatMap((offer) => (offer.vipLevel > 0 ? [] : offer.itemID)),
    ids(shopPacks.flatMap((pack) => (pack.vipLevel > 0 ? [] : pack.items))),
    [...upTo(lastWave).map(waveLoot), ...huntRewards.map(({ item }) => item.id)],
    ids([...creditGoods, ...allianceGoods].flatMap((good) => good.items)),
    [...trophies, ...banquetGoods.map(([item]) => item)].map(itemID),
    ids(banquetGifts.flatMap(({ thanks }) => thanks)),
    upTo(tradePlace.length).flatMap((step) => packed(tradePartner(step).goods, crusadeEnemy(step, 3).goods)),
    packed(...activities.timePrizes, ...Object.values(activities.lanternPrizes)),
    [
      ...activities.storeCreditGoods.map(({ item }) => item),
      ...Object.values(activities.storeLoot).flatMap((loot) => loot.slice(0, -1).flat()),
    ].map(itemID),
    tools.flatMap(({ item, sold }) => (sold === 'COIN' || sold === 'GOLD' ? itemID(item) : [])),
    races().flatMap((turn) => [
      ...(turn.type === 'union_rank' ? [] : ids(playerBands(turn).flatMap((band) => band.items))),
      ...(turn.type === 'rank'
        ? []
        : ids(allianceBands(turn).flatMap((band) => [...band.presidentRewards, ...band.memberRewards]))),
    ]),
  ].flat();
}

test('every item can be had without paying, but for the tools that thank for a payment', () => {
  const had = new Set([itemID('元宝'), ...given()]);
  for (let before = 0; before < had.size;) {
    before = had.size;
    const opened = Object.entries(uses).flatMap(([name, use]) =>
      use.does === 'give' && had.has(itemID(name as ItemName)) ? packed(...use.one.map(([, loot]) => loot)) : [],
    );
    const merged = recipes.filter(({ needItems }) => needItems.every(({ id }) => had.has(id)));
    for (const id of [...opened, ...ids(merged)]) had.add(id);
  }
  const thanks = tools.flatMap(({ item, sold }) => (sold === 'CHARGE' ? item : []));
  expect(things.filter((id) => !had.has(id)).map(nameOf)).toEqual(thanks);
});

test('every item is good for something', () => {
  const wanted = new Set([
    ...packed(uses),
    ...ids([outfits, recipes.flatMap(({ needItems }) => needItems), banquetTypes.flatMap(({ needItems }) => needItems)].flat()),
    ...ids([...banquetGifts.map(({ item }) => item), ...constructions.map(({ needItem }) => needItem)]),
    ...Object.values(promotionItems).flat(),
    ...bookStarDatas.map(({ upgradeBookID }) => upgradeBookID),
    ...attrScrolls.map(({ scrollID }) => scrollID),
    ...presents.map((present) => present.itemID),
    ...[...Object.values(haloRules), ...tools].flatMap(({ item }) => (item ? itemID(item) : [])),
    ...Object.values(activities.heroOffers).map(({ token }) => itemID(token)),
    academyConf.createGroupItem,
    academyConf.protectItemID,
    itemID('挑战书'),
  ]);
  expect(things.filter((id) => !wanted.has(id)).map(nameOf)).toEqual([]);
});
