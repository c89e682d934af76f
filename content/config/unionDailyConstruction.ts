import { numbered } from './numbered.ts';

/** One way to serve the alliance, once a day. */
interface AllianceConstruction {
  title: string;
  cost_item_id: number;
  cost_item_num: number;
  /** Shown to the member and applied by the game server. */
  effect: { union_exp: number; union_wealth: number; contribution: number };
}

const rows: readonly (readonly [title: string, itemID: number, count: number, effect: number])[] = [
  ['初级建设', 19900, 10, 10],
  ['中级建设', 19900, 50, 50],
  ['高级建设', 19900, 200, 200],
  ['道具建设', 10204, 1, 400],
  ['高级道具建设', 10207, 1, 1200],
];

export const unionDailyConstruction: Record<number, AllianceConstruction> = numbered(
  rows.map(([title, cost_item_id, cost_item_num, effect]) => ({
    title,
    cost_item_id,
    cost_item_num,
    effect: { union_exp: effect, union_wealth: effect, contribution: effect },
  })),
);
