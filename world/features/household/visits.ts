import { wives as known } from '../../../content/config/girl.ts';
import { places } from '../../../content/config/place.ts';
import { vipLevels } from '../../../content/config/vip.ts';
import { Action, Code, type Draft, Response, VisitResult } from '../../../content/proto/messages.ts';
import { below, oneOf } from '../../chance.ts';
import { did } from '../../deeds.ts';
import { kept, keptToday } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { Refusal, refuse } from '../../Refusal.ts';
import { changeTries, nextTry, type Pace, restoreTries, triesNow } from '../../tries.ts';
import { career } from '../home/career.ts';
import { count, pay, receive, type Resource, resources } from '../items/purse.ts';
import { vipLevel } from '../items/recharge.ts';
import { addWife, improveWife, wives } from './wives.ts';

const LEAST_STAMINA = 3;
const ONE_KEY_VIP = 2;
const LUCK_SPENT = 2;
/** Silver and grain raise luck below this only. */
const RELIEF_LIMIT = 90;

interface Relief {
  readonly consumeType: Resource;
  readonly consumeValue: number;
  readonly addLuck: number;
}
const reliefs = {
  1: { consumeType: 'gold', consumeValue: 20, addLuck: 10 },
  2: { consumeType: 'coin', consumeValue: 1000, addLuck: 2 },
  3: { consumeType: 'grain', consumeValue: 1000, addLuck: 2 },
} as const satisfies Readonly<Record<number, Relief>>;
const GOLD_RELIEF = 1;

const visits = kept('visits', (player: Player) => ({
  stamina: { left: LEAST_STAMINA, since: player.now },
  luck: { left: 60, since: player.now },
  automatic: { luck: 60, useCoin: false, useGrain: false },
  /** The person whom the player has met last. Each has only one thing to say, so nobody is met twice in a row. */
  met: 0,
}));
const luckChanges = keptToday('luckChanges', () => ({ free: 0 }));

const staminaPace = (player: Player): Pace => ({
  limit: vipLevels[vipLevel(player)]?.visit_limit ?? LEAST_STAMINA,
  every: 1800,
});
const luckPace: Pace = { limit: 100, every: 600 };

const luckOf = (player: Player): number => triesNow(visits(player).luck, luckPace, player.now).left;
function changeLuck(player: Player, by: number): void {
  changeTries(visits(player).luck, luckPace, player.now, Math.min(by, luckPace.limit - luckOf(player)));
}

/** Restores all the stamina for visits. */
export const restoreVisits = (player: Player): void => restoreTries(visits(player).stamina, staminaPace(player), player.now);

// Relief

const hasFreeChange = (player: Player): boolean =>
  luckChanges(player).free < (vipLevels[vipLevel(player)]?.free_change_of_luck_times ?? 0);

/** Brings luck to where the player wants it, with silver if he has enough of it, else with grain. */
function relieve(player: Player): void {
  const { luck, useCoin, useGrain } = visits(player).automatic;
  const wanted = [useCoin && reliefs[2], useGrain && reliefs[3]].filter((relief) => !!relief);
  const times = Math.ceil((luck - luckOf(player)) / reliefs[2].addLuck);
  if (times <= 0 || !wanted.length) return;
  const costs = wanted.map(({ consumeType, consumeValue }) => ({ id: resources[consumeType], count: times * consumeValue }));
  pay(player, costs.find((cost) => count(player, cost.id) >= cost.count) ?? costs[0]!);
  changeLuck(player, times * reliefs[2].addLuck);
}

// Visits

type Met = Omit<Draft<VisitResult>, 'placeID'>;
const { EMPTY, RESOURCE_ADD, RESOURCE_SUB, GIRL_MEET, GIRL_ADD_INTIMACY, GIRL_UNLOCK } = VisitResult.Type;

const people = Object.entries(places).flatMap(([placeID, { npcs }]) =>
  Object.entries(npcs).map(([npcID, { girl_id }]) => ({ placeID: Number(placeID), npcID: Number(npcID), girlID: girl_id })),
);
/** Meets a woman in town. If she is one of the player's wives, intimacy grows. Some of the others may join him as wives. */
function meetWife(player: Player, girlID: number): Met {
  if (wives(player)[girlID]) {
    const addedIntimacy = 1 + below(3);
    improveWife(player, girlID, '红颜亲密', addedIntimacy);
    return { type: GIRL_ADD_INTIMACY, girlID, addedIntimacy };
  }
  if (known[girlID]!.unlock.type !== 'visit' || Math.random() >= 0.3) return { type: GIRL_MEET, girlID };
  addWife(player, girlID);
  return { type: GIRL_UNLOCK, girlID };
}

/** Meets a man in town. By luck the player gains a resource or loses it, but he loses nothing if he has too little. */
function meetTownsman(player: Player, luck: number): Met {
  const id = resources[oneOf(['coin', 'grain', 'soldier'] as const)];
  const amount = career(player).rank * (50 + below(101));
  const isLoss = Math.random() * 150 >= luck + 50 && count(player, id) >= amount;
  receive(player, { id, count: isLoss ? -amount : amount });
  return { type: isLoss ? RESOURCE_SUB : RESOURCE_ADD, resource: { id, count: amount } };
}

function visit(player: Player): Draft<VisitResult> {
  const pace = staminaPace(player);
  if (triesNow(visits(player).stamina, pace, player.now).left < 1) refuse(Code.STAMINA_NO_ENOUGH);
  relieve(player);
  const luck = luckOf(player);
  if (luck < LUCK_SPENT) refuse(Code.LUCK_NO_ENOUGH);
  changeTries(visits(player).stamina, pace, player.now, -1);
  changeLuck(player, -LUCK_SPENT);
  did(player, 'visit');

  if (Math.random() < 0.1) return { type: EMPTY, placeID: oneOf(people).placeID };
  const meetsWife = Math.random() * 100 < 20 + luck / 2;
  const others = people.filter(({ npcID }) => npcID !== visits(player).met);
  const { placeID, npcID, girlID } = oneOf(others.filter((person) => !!person.girlID === meetsWife));
  visits(player).met = npcID;
  return { placeID, npcID, ...(girlID ? meetWife(player, girlID) : meetTownsman(player, luck)) };
}

/** Makes one visit after another until one is refused. */
function visitAll(player: Player): Draft<VisitResult>[] {
  const results = [visit(player)];
  try {
    for (;;) results.push(visit(player));
  } catch (cause) {
    if (!(cause instanceof Refusal)) throw cause;
  }
  return results;
}

export const visitsFeature: Feature = {
  records: {
    visitData: (player) => {
      const pace = staminaPace(player);
      const stamina = triesNow(visits(player).stamina, pace, player.now);
      return {
        luck: luckOf(player),
        Stamina: { remain: stamina.left, limit: pace.limit, recoverTime: nextTry(stamina, pace) },
        autoDisasterRelief: visits(player).automatic,
        disasterReliefs: Object.entries(reliefs).map(([key, relief]) => {
          const id = Number(key);
          return { id, ...relief, ...(id === GOLD_RELIEF && hasFreeChange(player) && { consumeValue: 0 }) };
        }),
        oneKeyNeedVIPLevel: ONE_KEY_VIP,
      };
    },
  },
  requests: {
    [Action.VISIT]: (player) => player.tell(Response.VISIT_RESULT, visit(player)),
    [Action.ONE_KEY_VISIT]: (player) => {
      if (vipLevel(player) < ONE_KEY_VIP) refuse(Code.VIP_LEVEL_NO_ENOUGH);
      player.tell(Response.ONE_KEY_VISIT_RESULT, { visits: visitAll(player) });
    },
    [Action.MANUAL_DISASTER_RELIEF]: (player, { id }) => {
      const { consumeType, consumeValue, addLuck }: Relief = reliefs[id as keyof typeof reliefs] ?? refuse(Code.INVALID_ID);
      const limit = consumeType === 'gold' ? luckPace.limit : RELIEF_LIMIT;
      if (luckOf(player) >= limit) refuse(Code.DISASTER_RELIEF_LIMIT);
      if (id === GOLD_RELIEF && hasFreeChange(player)) luckChanges(player).free++;
      else pay(player, { id: resources[consumeType], count: consumeValue });
      changeLuck(player, addLuck);
    },
    [Action.AUTO_DISASTER_RELIEF]: (player, { luck, useCoin, useGrain }) => {
      if ((luck ?? 0) > RELIEF_LIMIT) refuse(Code.DISASTER_RELIEF_LIMIT);
      visits(player).automatic = { luck: luck ?? 0, useCoin: !!useCoin, useGrain: !!useGrain };
    },
  },
};
