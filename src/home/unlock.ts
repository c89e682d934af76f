import { academyConf } from '../../content/config/academy.ts';
import { allianceRank, crusadeChapter, prisonChapter, visitRank, yamenHeroes } from '../../content/config/doors.ts';
import { tradeRank } from '../../content/config/expeditions.ts';
import { tables } from '../app/tables.ts';
import { qvConcatText } from '../app/text.ts';

/** The buildings of the world map. */
export const MapUnlockType = {
  Restaurant: 0,
  Academy: 1,
  Crusade: 2,
  Yamun: 3,
  Alliance: 4,
  Search: 5,
  Cell: 6,
  Business: 7,
  Exile: 8,
  Copy: 9,
  Level: 10,
  Palace: 11,
  Ranking: 12,
  School: 13,
  Home: 14,
} as const;
export type MapUnlockType = (typeof MapUnlockType)[keyof typeof MapUnlockType];

/**
 * What the rules need to know of other features. src/features.ts hands these functions in: importing the features' proxies here
 * would make a cycle, because they import this feature's.
 */
interface UnlockReaders {
  readonly chapter: () => number | null | undefined;
  readonly heroes: () => number | undefined;
  readonly restaurantRank: () => number | null | undefined;
}
let read: UnlockReaders;
export const setUnlockReaders = (readers: UnlockReaders): void => void (read = readers);

interface Rule {
  readonly isOpen: (rank: number) => boolean;
  /** What the player has to reach. */
  readonly condition: () => string;
  /** The building's name in the statistics, which count when it opens. */
  readonly counted?: string;
}

const rank = (needed: () => number, counted: string): Rule => ({
  isOpen: (held) => held >= needed(),
  condition: () => qvConcatText('官品达到_any_', tables.lvConfig[needed()]?.title ?? ''),
  counted,
});
const chapter = (needed: number, counted: string): Rule => ({
  isOpen: () => (read.chapter() ?? 0) > needed,
  condition: () => qvConcatText('通关_any_', `${needed}.${tables.chaptersConfig[needed]?.title ?? ''}`),
  counted,
});
const heroes = (needed: number, counted: string): Rule => ({
  isOpen: () => (read.heroes() ?? 0) >= needed,
  condition: () => qvConcatText('解锁_any_个门客', needed),
  counted,
});

/** Buildings without a rule are always open. */
export const unlockRules: { readonly [Type in MapUnlockType]?: Rule } = {
  [MapUnlockType.Restaurant]: rank(() => read.restaurantRank() ?? 0, '酒楼'),
  [MapUnlockType.Academy]: rank(() => academyConf.unlockCareerLevel, '翰林'),
  [MapUnlockType.Crusade]: chapter(crusadeChapter, '讨伐'),
  [MapUnlockType.Yamun]: heroes(yamenHeroes, '衙门'),
  [MapUnlockType.Alliance]: rank(() => allianceRank, '联盟'),
  [MapUnlockType.Search]: rank(() => visitRank, '寻访'),
  [MapUnlockType.Cell]: chapter(prisonChapter, '牢房'),
  [MapUnlockType.Business]: rank(() => tradeRank, '通商'),
  [MapUnlockType.Exile]: { isOpen: () => false, condition: () => '' },
};
