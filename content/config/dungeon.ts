import { numbered } from './numbered.ts';

/** The daily raid: a named army that comes in waves, then its king. */
interface DungeonTable {
  warlord: { name: string };
  mongo: { name: string } & Record<number, { name: string }>;
}

const camps: readonly (readonly [name: string, waves: number])[] = [
  ['蒙古先锋营', 3],
  ['蒙古步兵营', 3],
  ['蒙古弯刀营', 3],
  ['蒙古骑兵营', 3],
  ['蒙古神射营', 4],
  ['蒙古铁骑营', 4],
];

const waves = camps.flatMap(([name, count]) => Array.from({ length: count }, () => ({ name })));

export const dungeon: DungeonTable = {
  warlord: { name: '突厥王' },
  mongo: { name: '蒙古军', ...numbered(waves) },
};
