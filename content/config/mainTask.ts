import type { MainTask } from '../proto/messages.ts';
import { countsOf, itemID, stacks, type Pack } from './items/all.ts';
import { firstDay } from './mainTask/firstDay.ts';
import { firstWeeks } from './mainTask/firstWeeks.ts';
import { highOffice } from './mainTask/highOffice.ts';
import { kinds, type TaskKind } from './mainTask/kinds.ts';
import { renown } from './mainTask/renown.ts';
import { numbered } from './numbered.ts';

/** A main task, with the texts of its dialog. */
interface Task {
  title: string;
  desc: string;
}

/** The same task for the game server. It counts what a player does from his first day on, so that nothing done early is lost. */
export interface TaskDuty {
  kind: TaskKind;
  type: MainTask.Type;
  target: number;
  /** The item to be used or the hero to be raised. */
  params: readonly number[];
  rewards: { id: number; count: number }[];
  /** The hero who joins with the reward, or 0. */
  unlockHeroID: number;
}

const rows = [...firstDay, ...firstWeeks, ...highOffice, ...renown];

const together = (...packs: readonly Pack[]): Pack => {
  const sum: Pack = {};
  for (const pack of packs) for (const [item, count] of countsOf(pack)) sum[item] = (sum[item] ?? 0) + count;
  return sum;
};

/** Last tasks of the five ages by which rewards grow. */
const ages = [30, 120, 220, 320, Infinity];

export const mainTask: Record<number, Task> = numbered(
  rows.map(([title, kind, target, detail = {}]) => ({ title, desc: kinds[kind].told(target, detail) })),
);

export const mainDuties: Record<number, TaskDuty> = numbered(
  rows.map(([, kind, target, { hero, item, joins = 0, brings = {} } = {}], index) => {
    const age = ages.findIndex((last) => index < last);
    return {
      kind,
      type: kinds[kind].type,
      target,
      params: item ? [itemID(item)] : hero ? [hero] : [],
      rewards: stacks(together({ 元宝: 10 + 5 * age }, kinds[kind].pays[age]!, brings)),
      unlockHeroID: joins,
    };
  }),
);
