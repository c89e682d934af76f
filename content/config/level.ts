import { numbered } from './numbered.ts';

/** The official ranks that the player climbs, from the lowest. */
export const careerLevels: Readonly<Record<number, { title: string }>> = numbered(
  [
    '从九品',
    '正九品',
    '从八品',
    '正八品',
    '从七品',
    '正七品',
    '从六品',
    '正六品',
    '从五品',
    '正五品',
    '从四品',
    '正四品',
    '从三品',
    '正三品',
    '从二品',
    '正二品',
    '从一品',
    '正一品',
  ].map((title) => ({ title })),
);
