import { itemID } from './items/all.ts';
import { affairPay } from './affair.ts';

/**
 * How fast an active player is meant to climb. The game server takes its numbers from here, and `npm run pace` plays the
 * whole game to see that all tables together keep to it.
 *
 * | day | chapter | rank | power |
 * | 1 | 5 | 4 | 8,000 |
 * | 7 | 22 | 7 | 70,000 |
 * | 30 | 64 | 12 | 340,000 |
 * | 85 | 140 | 17 | 1,000,000 |
 *
 * A weaker player needs more soldiers and more blows of his heroes, but nothing ever stops him:
 * he gets new soldiers with time, and an enemy's losses last.
 */
const day = (chapter: number) => (chapter / 5) ** (4 / 3);

/** The chapter that is reached after so many days. */
export const chapterOn = (days: number) => 5 * days ** (3 / 4);

/** Power of a player who arrives at a chapter on time; each of the four attributes is about a quarter of it. */
export const powerAt = (chapter: number) => 8000 * day(chapter) ** 1.1;

/** The rank of such a player. The fraction tells how far he has come towards the next one. */
export const rankAt = (chapter: number) => 1 + 3.5 * (chapter / 5) ** 0.46;

/** Merit that the promotion into a rank costs: 190 for the second, 164,000 for the eighteenth. */
export const meritFor = (rank: number) => Math.round(3 * rank ** 2.7 * (1 + (rank - 2) / 13)) * 10;

/** What one run of business, farming or recruiting brings. At first the player's rank counts most, later his heroes' attribute. */
export const income = (rank: number, attribute: number) => 200 * rank ** 2 + attribute;

/** The attribute points that a hero has from his aptitude at some level. */
export const fromAptitude = (aptitude: number, level: number) => aptitude * (level + 3);

/** Silver for a hero's next level. It rises faster than any income, so silver is always worth having. */
export const silverFor = (level: number) => 50 * level * Math.ceil((level / 30) ** 2);

/** Fights in every section. */
export const fightsPerSection = 8;

/** In later chapters an enemy has more soldiers by this factor, and his force is lower by the same factor. */
const crowd = (chapter: number) => 1 + chapter / 10;

/** In the first chapter enemies are weaker by this factor, so that a player can beat its first section right after the tutorial. */
const practice = (chapter: number, section: number) => (chapter > 1 ? 1 : section / 5);

/** The enemy of one fight. Chapters, sections and fights are counted from 1. */
export function stageEnemy(chapter: number, section: number, fight: number) {
  const rise = 0.8 + 0.05 * section + 0.02 * fight;
  return {
    soldiers: Math.round((35 * chapter ** 1.85 + 80 * (chapter - 1) * Math.min(chapter, 5)) * crowd(chapter) * rise),
    force: Math.round((powerAt(chapter) / 4 / crowd(chapter)) * practice(chapter, section)),
  };
}

/** The number of soldiers that a player loses to beat so many of an enemy's. With twice the force he loses half as many. */
export const soldiersLost = (enemySoldiers: number, enemyForce: number, force: number) =>
  Math.max(1, Math.ceil((enemySoldiers * enemyForce) / Math.max(1, force)));

/** The hit points of a chapter's boss. If each hero strikes once, their blows add up to about the player's power. */
export const bossHP = (chapter: number) => Math.round(0.5 * powerAt(chapter));

/** The goods that the self-serving answer to a case brings. They grow with the player's rank. */
export function bribe(affairID: number, rank: number) {
  const { item, count } = affairPay[affairID]!.bribe;
  return { id: itemID(item), count: Math.round(count * rank ** 2.5) };
}
