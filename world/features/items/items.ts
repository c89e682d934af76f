import { countsOf, itemID, type ItemName, items as known } from '../../../content/config/items/all.ts';
import { type Amount, type Gain, outcome, type Use, uses } from '../../../content/config/itemUse.ts';
import { recipes } from '../../../content/config/recipe.ts';
import { Action, Code, type UseItem } from '../../../content/proto/messages.ts';
import { FORTNIGHT, turnOf } from '../../calendar.ts';
import { below, oneOf } from '../../chance.ts';
import { did } from '../../deeds.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { Moment } from '../../records.ts';
import { refuse } from '../../Refusal.ts';
import { canStrike, duels, restHeroes } from '../../weary.ts';
import { openStage } from '../campaign/dungeon.ts';
import { visits as banquetVisits } from '../gatherings/hosts.ts';
import { hunt, orderDispatch } from '../contests/yamen/battles.ts';
import { addAffairs } from '../home/affairs.ts';
import { addRuns } from '../home/assets.ts';
import { restoreVigour } from '../household/children.ts';
import { heroes, improve } from '../heroes/heroes.ts';
import { bag, pay, receive, useUp } from './purse.ts';
import { rename } from '../home/user.ts';
import { restoreVisits } from '../household/visits.ts';
import { clothItems } from './wardrobe.ts';
import { restoreSummons } from '../household/evenings.ts';
import { wives } from '../household/wives.ts';

const MOST_AT_ONCE = 1_000_000;

const names = new Map(Object.entries(known).map(([name, [id]]) => [id as number, name as ItemName]));

type Uses = {
  readonly [Does in Use['does']]: (player: Player, use: Extract<Use, { does: Does }>, request: UseItem) => Gain[] | void;
};
type Restored = Extract<Use, { does: 'restore' }>['what'];

/** How many pieces can be used at once. If the first fills something up or changes it, only one, as a second would be wasted. */
function mostAtOnce(use: Use): number {
  const addsUp = use.does === 'restore' ? addingUp.includes(use.what) : use.does === 'give' || use.does === 'improve';
  return addsUp ? MOST_AT_ONCE : 1;
}
const addingUp: readonly Restored[] = ['affair', 'assetRun', 'banquetVisit'];

const restores: { readonly [What in Restored]: (player: Player, times: number, request: UseItem) => void } = {
  affair: (player, times) => addAffairs(player, times),
  assetRun: (player, times, { targetID }) => addRuns(player, targetID ?? 0, times),
  heroFight(player, _, { targetID, params }) {
    const duel = duels.find((each) => each === params[0]) ?? refuse(Code.INVALID_ITEM_USE);
    if (!targetID || canStrike(player, duel, targetID)) refuse(Code.INVALID_HERO_ID);
    if (duel === 'dungeon' && !openStage(player)) refuse(Code.END);
    restHeroes(player, duel, targetID!);
  },
  childVigour: (player, _, { targetID }) => restoreVigour(player, targetID),
  summonEnergy: restoreSummons,
  visitStamina: restoreVisits,
  banquetVisit: (player, times) => void (banquetVisits(player).left += times),
  yamenDispatch: orderDispatch,
};

const draw = (amount: Amount): number => (typeof amount === 'number' ? amount : amount[0] + below(amount[1] - amount[0] + 1));

function drawLoot(one: Extract<Use, { does: 'give' }>['one']) {
  let left = Math.random() * one.reduce((sum, [weight]) => sum + weight, 0);
  return (one.find(([weight]) => (left -= weight) < 0) ?? one[0]!)[1];
}

/** Adds up the gains of several uses, so that each kind of gain is listed once. */
class Gains {
  readonly #all = new Map<string, Gain>();

  add(gain: Gain): void {
    const key = `${gain.item} ${gain.hero} ${gain.wife}`;
    const before = this.#all.get(key);
    if (before) before.amount += gain.amount;
    else this.#all.set(key, gain);
  }

  get list(): Gain[] {
    return [...this.#all.values()];
  }
}

/** The hero or wife who gets an item's effect: the one whom the player has chosen, or one chosen by chance. */
function personFor(who: Extract<Use, { does: 'improve' }>['who'], player: Player, targetID: number | null): number {
  const isHero = who === 'hero' || who === 'anyHero';
  const all = Object.keys(isHero ? heroes(player) : wives(player)).map(Number);
  if (!all.length) refuse(Code.NO_GIRL);
  if (who === 'anyHero' || who === 'anyWife') return oneOf(all);
  return all.find((id) => id === targetID) ?? refuse(isHero ? Code.INVALID_HERO_ID : Code.INVALID_GIRL_ID);
}

const ways: Uses = {
  give(player, { one }, { count }) {
    const gains = new Gains();
    for (let piece = 0; piece < count!; piece++) {
      for (const [item, amount] of countsOf(drawLoot(one))) gains.add({ item, amount: draw(amount) });
    }
    receive(player, ...gains.list.map(({ item, amount }) => ({ id: itemID(item), count: amount })));
    return gains.list;
  },
  improve(player, { who, one, amount }, { count, targetID }) {
    const gains = new Gains();
    for (let piece = 0; piece < count!; piece++) {
      const person = personFor(who, player, targetID);
      const gain = { item: oneOf(one), amount: draw(amount) };
      improve(player, person, gain.item, gain.amount);
      gains.add({ ...gain, ...(who === 'anyHero' && { hero: person }), ...(who === 'anyWife' && { wife: person }) });
    }
    if (who === 'wife') did(player, 'wifeGift', count!);
    return gains.list;
  },
  restore(player, { what }, request) {
    restores[what](player, request.count!, request);
  },
  hunt: (player, _, request) => hunt(player, request),
  rename(player, _, { params: [name = ''] }) {
    rename(player, name);
  },
};

const merged = kept('merged', (): Record<number, number> => ({}));
const endOf = ({ world }: Player, days: number | undefined): number =>
  days ? (turnOf(world, { first: 0, days, every: FORTNIGHT })?.until ?? 0) : Infinity;

export const itemsFeature: Feature = {
  records: {
    itemData: (player) => ({
      items: bag(player),
      compoundItems: recipes
        .filter(({ days }) => endOf(player, days) > player.now)
        .map(({ id, needItems, limit = 0, days }) => ({
          id,
          needItems,
          remainTime: days ? new Moment(endOf(player, days)) : 0,
          compositeLimit: limit,
          compositeRemain: limit && limit - (merged(player)[id] ?? 0),
        })),
      clothItems: clothItems(player),
    }),
  },
  requests: {
    [Action.USE_ITEM]: (player, request) => {
      const { itemID: id, count } = request;
      const name = names.get(id ?? 0);
      const use = name && uses[name];
      if (!use || !count || count > mostAtOnce(use)) return refuse(Code.INVALID_ITEM_USE);
      useUp(player, { id: id!, count });
      const gains = ways[use.does](player, use as never, request);
      return gains ? outcome(name, gains) : '';
    },
    [Action.COMPOSITE_ITEM]: (player, { itemID: id, num }) => {
      const { needItems, limit = Infinity, days } = recipes.find((recipe) => recipe.id === id) ?? refuse(Code.INVALID_ID);
      const times = num || refuse(Code.INVALID_ITEM_USE);
      if (endOf(player, days) <= player.now) refuse(Code.ITEM_TIMEOUT);
      const all = (merged(player)[id!] ?? 0) + times;
      if (all > limit) refuse(Code.REACH_LIMIT);
      merged(player)[id!] = all;
      pay(player, ...needItems.map((need) => ({ id: need.id, count: need.count * times })));
      return receive(player, { id: id!, count: times });
    },
  },
};
