import { numbered } from './numbered.ts';

/** What a VIP level grants. The recharge page writes one line for each field, in the order of the fields. */
export interface VIPLevel {
  /** Gold bought in all. */
  charge: number;
  /** Added chance of a birth, as a fraction. */
  birth_probability: number;
  visit_limit: number;
  random_happy_limit: number;
  free_change_of_luck_times: number;
  train_children_energy_limit: number;
  /** Official rank from which fights may be skipped; -1 never. */
  jump_level_career_level: number;
  /** How often each miracle may strike in a day. */
  miracle_times: number;
}

const rows: readonly (readonly [
  charge: number,
  birth: number,
  visits: number,
  summons: number,
  luck: number,
  training: number,
  skipping: number,
  miracles: number,
])[] = [
  [30, 0.1, 4, 4, 0, 2, -1, 1],
  [100, 0.1, 5, 5, 0, 2, -1, 2],
  [256, 0.2, 6, 6, 1, 3, 7, 2],
  [580, 0.2, 7, 7, 1, 3, 7, 3],
  [1000, 0.3, 8, 8, 2, 4, 7, 3],
  [4000, 0.3, 9, 9, 2, 4, 7, 3],
  [10000, 0.4, 10, 10, 3, 5, 7, 3],
  [30000, 0.4, 11, 11, 3, 5, 7, 3],
  [100000, 0.5, 12, 12, 4, 5, 7, 3],
  [200000, 0.5, 13, 13, 4, 5, 7, 3],
  [400000, 0.5, 14, 14, 4, 5, 7, 3],
];

export const vipLevels: Readonly<Record<number, VIPLevel>> = numbered(
  rows.map(([charge, birth, visits, summons, luck, training, skipping, miracles]) => ({
    charge,
    birth_probability: birth,
    visit_limit: visits,
    random_happy_limit: summons,
    free_change_of_luck_times: luck,
    train_children_energy_limit: training,
    jump_level_career_level: skipping,
    miracle_times: miracles,
  })),
);
