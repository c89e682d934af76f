import { chapterBosses } from '../../../content/config/chapterBosses.ts';
import { itemID } from '../../../content/config/items/all.ts';
import { limitless } from '../../../content/config/prisoner.ts';
import { Action, Code } from '../../../content/proto/messages.ts';
import { oneOf } from '../../chance.ts';
import { did } from '../../deeds.ts';
import { dayOf, kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { receive, resources, type Stack } from '../items/purse.ts';

const ONE_KEY_PRISONERS = 5;
const [bossFame, bossProduce] = [20, 2];

export const prison = kept('prison', ({ now }: Player) => ({
  fame: 0,
  daily: 10,
  /** The last day for which the player has got his daily fame. */
  paidFor: dayOf(now) - 1,
  isOneKey: false,
  /** The prisoners in the order of their arrest, and how often each was questioned. */
  prisoners: [] as { id: number; times: number }[],
}));

const fameLimit = (player: Player): number => 100 + 10 * prison(player).daily;
/** Adds fame up to the limit, and returns how much was added. */
function addFame(player: Player, gain: number): number {
  const added = Math.min(gain, fameLimit(player) - prison(player).fame);
  prison(player).fame += added;
  return added;
}

/** A prisoner's place in the list of all, from 1. Those with higher ones tell more, and questions to them cost more fame. */
const rankOf = (id: number): number => id - 2999;
const limitOf = (id: number): number => (id === limitless ? -1 : 10 + 10 * rankOf(id));
const priceOf = (id: number): number => 4 + rankOf(id);
const isLeft = ({ id, times }: { id: number; times: number }): boolean => id === limitless || times < limitOf(id);

const confessions = (id: number): readonly Stack[] => [
  { id: resources.coin, count: 300 * rankOf(id) },
  { id: resources.soldier, count: 120 * rankOf(id) },
  { id: resources.grain, count: 200 * rankOf(id) },
  { id: itemID('政绩'), count: 5 * rankOf(id) },
];

/** What a beaten boss brings besides his spoils: fame, and some become prisoners. A first victory also raises the daily fame. */
export function defeat(player: Player, chapter: number, isFirst = true) {
  const produce = isFirst ? bossProduce : 0;
  const { prisoners } = prison(player);
  const led = chapterBosses[chapter - 1]?.prisoner;
  if (led && !prisoners.some(({ id }) => id === led.id)) prisoners.push({ id: led.id, times: 0 });
  prison(player).daily += produce;
  return { fameIncr: addFame(player, bossFame), dailyProduceFameIncr: produce };
}

/** Gives the daily fame, also for days on which the player was away. */
function collectFame(player: Player): void {
  const [{ daily, paidFor }, today] = [prison(player), dayOf(player.now)];
  addFame(player, daily * Math.max(0, today - paidFor));
  prison(player).paidFor = today;
}

export const prisonFeature: Feature = {
  eachDay: collectFame,
  records: {
    jail: (player) => {
      const { fame, daily, isOneKey, prisoners } = prison(player);
      return {
        prisoners: prisoners.map(({ id, times }) => ({
          id,
          hpPercent: id === limitless ? 1 : 1 - times / limitOf(id),
          punishNeedFame: priceOf(id),
          punishLimit: limitOf(id),
          rewards: confessions(id),
        })),
        fame: { remain: fame, limit: fameLimit(player), dailyProduce: daily },
        oneKeyPunishNeedPrisoners: ONE_KEY_PRISONERS,
        oneKeyPunishOn: isOneKey,
      };
    },
  },
  requests: {
    /** Questions a prisoner once; with the one-key option, as often as the player's fame allows. */
    [Action.PUNISH_PRISONER]: (player) => {
      const facts = prison(player);
      const prisoner = facts.prisoners.find(isLeft) ?? refuse(Code.NO_PRISONER);
      const price = priceOf(prisoner.id);
      const affordable = Math.floor(facts.fame / price) || refuse(Code.FAME_NO_ENOUGH);
      const left = prisoner.id === limitless ? Infinity : limitOf(prisoner.id) - prisoner.times;
      const times = facts.isOneKey ? Math.min(affordable, left) : 1;
      facts.fame -= times * price;
      prisoner.times += times;
      did(player, 'punish', times);
      const all = confessions(prisoner.id);
      const told = oneOf(all);
      return receive(player, { id: told.id, count: told.count * times });
    },
    [Action.SET_ONE_KEY_PUNISH]: (player, { on }) => {
      if (prison(player).prisoners.length < ONE_KEY_PRISONERS) refuse(Code.NO_PRISONER);
      prison(player).isOneKey = !!on;
    },
  },
};
