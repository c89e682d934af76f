/** Conditions that open buildings of the map. The other buildings have theirs in tables of their own. */
export const [visitRank, allianceRank] = [3, 6];
/** The chapters that must be won. */
export const [prisonChapter, crusadeChapter] = [2, 80];
export const yamenHeroes = 15;
