import type { VIPLevel } from '../../../content/config/vip.ts';
import { rankTitle, tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';

type Line = (value: number, needCharge: number) => readonly string[];

const times =
  (key: string): Line =>
  (value) => [caption(key, qvConcatText('_any_次', value))];

/** The lines for each column of a VIP level. */
const lines: Readonly<Record<keyof VIPLevel, Line>> = {
  charge: (_, needCharge) => [qvConcatText('累计充值_any_元即可享受该级特权', needCharge)],
  birth_probability: (share) => [`${qvConcatText('红颜生娃概率')}\u00a0\u00a0+${Math.round(100 * share)}%`],
  visit_limit: times('寻访体力上限'),
  random_happy_limit: times('随机传唤精力上限'),
  free_change_of_luck_times: times('免费转运次数'),
  train_children_energy_limit: times('子嗣培养活力上限'),
  jump_level_career_level: (rank) => (rank > 0 ? [`${rankTitle(rank)}${qvConcatText('解锁关卡跳过功能')}`] : []),
  miracle_times: (count) =>
    Object.values(tables.miracleConfig).map(({ name }) =>
      caption(`${qvConcatText('神迹')}【${qvConcatText(name)}】${qvConcatText('每日次数')}`, qvConcatText('_any_次', count)),
    ),
};

/** What a VIP level grants. `needCharge` is what the server asks for it; the table's own number isn't shown. */
export const privilegesOf = (level: VIPLevel, needCharge: number): string[] =>
  (Object.keys(lines) as (keyof VIPLevel)[]).flatMap((column) => lines[column](level[column], needCharge));
