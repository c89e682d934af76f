import { storeHours, storeLoot, storeTools } from '../../../content/config/activityPrizes.ts';
import { itemID } from '../../../content/config/items/all.ts';
import { type Hours, openingOn } from '../../calendar.ts';
import { dayOf } from '../../facts.ts';
import type { Person } from '../../people/Person.ts';
import { remembered } from '../../remembered.ts';
import type { Turn } from './turns.ts';

/** A tool that was thrown in a store event, as the event's page shows it. */
export interface Throw {
  readonly time: number;
  readonly userName: string;
  readonly itemID: number;
  readonly rewardItemID: number;
}

/** The tools of an event, the weakest first. */
export const toolsOf = remembered((event: number) => storeTools[event]!.map((tool) => ({ ...tool, id: itemID(tool.item) })));

export function hoursOf({ id }: Turn): Hours {
  const [opens, closes] = storeHours[id]!;
  return { startTime: { hour: opens, minute: 0 }, endTime: { hour: closes, minute: 0 } };
}

/** How many tools an active player throws in a day. */
const DAILY = 20;
/** Simulated players without a VIP level use only so many kinds of tools, the weakest. */
const PLAIN_TOOLS = 3;

/** What a simulated player has thrown so far, within the open hours. */
export function throwsOf(person: Person, turn: Turn): { readonly score: number; readonly last: Throw | undefined } {
  const [first, now] = [dayOf(turn.from), Math.min(person.world.now, turn.until)];
  const { from, until } = openingOn(dayOf(now), hoursOf(turn));
  const chance = person.chance('throws', turn.from);
  const interval = (until - from) / (DAILY * person.zeal * chance.between(0.8, 1.2));
  const played = (dayOf(now) - first) * (until - from) + Math.min(Math.max(0, now - from), until - from);
  const tools = toolsOf(turn.id).slice(0, person.vipLevel ? undefined : PLAIN_TOOLS);
  let [score, grade] = [0, -1];
  const count = Math.floor(played / interval);
  for (let i = 0; i < count; i++) {
    grade = Math.floor(tools.length * chance.next() ** 2);
    score += tools[grade]!.score;
  }
  if (grade < 0) return { score, last: undefined };
  const at = count * interval;
  const day = Math.floor(at / (until - from));
  const time = openingOn(first + day, hoursOf(turn)).from + (at % (until - from));
  const loot = itemID(chance.pick(storeLoot[turn.id]![grade]!));
  return { score, last: { time, userName: person.name, itemID: tools[grade]!.id, rewardItemID: loot } };
}
