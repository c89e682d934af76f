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
  /** The last day whose fame has come in. */
  paidFor: dayOf(now) - 1,
  isOneKey: false,
  /** Those led away, in their order, and how often each was questioned. */
  prisoners: [] as { id: number; times: number }[],
}));

const fameLimit = (player: Player): number => 100 + 10 * prison(player).daily;
/** Tells how much there was room for. */
function addFame(player: Player, gain: number): number {
  const added = Math.min(gain, fameLimit(player) - prison(player).fame);
  prison(player).fame += added;
  return added;
}

/** The later somebody was caught, the more he has to tell and the dearer it is. */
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

/** What a beaten boss brings beside his spoils. Some are led away in chains. Only a first victory is talked of every day. */
export function defeat(player: Player, chapter: number, isFirst = true) {
  const produce = isFirst ? bossProduce : 0;
  const { prisoners } = prison(player);
  const led = chapterBosses[chapter - 1]?.prisoner;
  if (led && !prisoners.some(({ id }) => id === led.id)) prisoners.push({ id: led.id, times: 0 });
  prison(player).daily += produce;
  return { fameIncr: addFame(player, bossFame), dailyProduceFameIncr: produce };
}

/** It comes for the days of an absence, too. */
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
    /** With one key the player spends all the fame he has. */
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
