import { type ItemName, itemID } from '../../../content/config/items/all.ts';
import { unionDailyConstruction } from '../../../content/config/unionDailyConstruction.ts';
import { Action, Code, UnionConstruction, UnionNews } from '../../../content/proto/messages.ts';
import { HOUR, isWithin, type Span } from '../../calendar.ts';
import { did } from '../../deeds.ts';
import { type Bought, buy, leftOf, less } from '../../exchange.ts';
import { dayOf, keptToday, momentOf } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { Person } from '../../people/Person.ts';
import { nameOf, type Somebody } from '../../people/somebody.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { sum } from '../../sum.ts';
import { pay } from '../items/purse.ts';
import { type Alliance, builtToday, fellowship, levelOf, report, seatOf } from './alliances.ts';
import { ownAlliance } from './rights.ts';

const { LOW, MIDDLE, HIGH, ITEM } = UnionConstruction.ID;

export const constructions = Object.entries(unionDailyConstruction).map(([id, { cost_item_id, cost_item_num, effect }]) => ({
  id: Number(id) as UnionConstruction.ID,
  needItem: { id: cost_item_id, count: cost_item_num },
  unionExp: effect.union_exp,
  unionFortune: effect.union_wealth,
  contribution: effect.contribution,
}));
const construction = (id: number | null) => constructions.find((each) => each.id === id) ?? refuse(Code.INVALID_ID);

export function contribute(alliance: Alliance, one: Somebody, amount: number): void {
  if (one instanceof Person) return void (seatOf(alliance, one.num)!.given += amount);
  fellowship(one).contributions += amount;
  fellowship(one).totalContributions += amount;
}

export function build(alliance: Alliance, one: Somebody, id: UnionConstruction.ID, time: number): void {
  const { unionExp, unionFortune, contribution } = construction(id);
  alliance.exp += unionExp;
  alliance.fortune += unionFortune;
  contribute(alliance, one, contribution);
  report(alliance, time, { type: UnionNews.Type.CONSTRUCT, actor: nameOf(one), construct: { id } });
}

/** What a simulated member builds on a day, and how many seconds after midnight. Active members give more. */
export function buildingOf(person: Person, day: number): { id: UnionConstruction.ID; at: number } {
  const chance = person.chance('build', day);
  const choice = person.zeal > 0.5 ? [MIDDLE, HIGH, ITEM] : [LOW, MIDDLE, MIDDLE, HIGH];
  return { id: chance.pick(choice), at: chance.between(6, 22) * HOUR };
}

/** What a simulated member has contributed by building in a span. It agrees with the alliance's news about each building. */
export function builtIn(person: Person, { from, until }: Span): number {
  const days = Array.from({ length: dayOf(until) - dayOf(from) + 1 }, (_, i) => dayOf(from) + i);
  return sum(
    days.map((day) => {
      const { id, at } = buildingOf(person, day);
      return isWithin({ from, until }, momentOf(day) + at) ? construction(id).contribution : 0;
    }),
  );
}

/** The alliance's shop. New goods belong at the end, because the day's purchases are counted by place. */
const shelves: readonly (readonly [item: ItemName, contribution: number, perDay: number, level: number])[] = [
  ['银票', 50, 5, 1],
  ['粮票', 50, 5, 1],
  ['兵符', 50, 5, 1],
  ['出战令', 60, 2, 1],
  ['属性散', 80, 3, 1],
  ['体力丹', 50, 2, 1],
  ['书籍经验包', 120, 2, 2],
  ['技能经验包', 120, 2, 2],
  ['挑战书', 100, 2, 3],
  ['卷轴匣', 150, 2, 3],
  ['属性丸', 240, 2, 4],
  ['男爵册封匣', 600, 1, 4],
  ['翰林令牌', 400, 1, 5],
  ['子爵册封匣', 1200, 1, 6],
  ['属性丹', 800, 1, 7],
  ['伯爵册封匣', 2400, 1, 8],
  ['高级强盟令', 2000, 1, 9],
  ['侯爵册封匣', 4800, 1, 10],
];
export const goods = shelves.map(([item, price, limit, level], index) => ({
  id: index + 1,
  price,
  limit,
  level,
  items: [{ id: itemID(item), count: 1 }],
}));

const bought = keptToday('allianceBought', (): Bought => ({}));

/** The shop's part of the record. A player's purchases count on in another alliance. Without an alliance all goods are locked. */
export const storeRecord = (player: Player, alliance: Alliance | undefined) => ({
  goods: goods.map((good) => ({
    id: good.id,
    isUnlocked: !!alliance && good.level <= levelOf(alliance),
    itemID: good.items[0]!.id,
    needContributions: good.price,
    remainBuyTimes: leftOf(good, bought(player)),
    unlockLevel: good.level,
  })),
});

/** Requests to build, once a day, and to spend the contribution that it brings. */
export const worksRequests: Feature['requests'] = {
  [Action.CONSTRUCT_UNION]: (player, request) => {
    const alliance = ownAlliance(player);
    const { id, needItem } = construction(request.id);
    if (builtToday(player).id) refuse(Code.UNION_CONSTRUCT_LIMIT);
    pay(player, needItem);
    builtToday(player).id = id;
    build(alliance, player, id, player.now);
    did(player, 'allianceBuild');
  },
  [Action.BUY_UNION_STORE_GOOD]: (player, { goodID }) => {
    const level = levelOf(ownAlliance(player));
    const good = goods.find(({ id }) => id === goodID);
    if (good && good.level > level) refuse(Code.LEVEL_NO_ENOUGH);
    const own = fellowship(player);
    buy(player, good, { bought: bought(player), charge: (price) => (own.contributions = less(own.contributions, price)) });
    did(player, 'allianceExchange');
  },
};
