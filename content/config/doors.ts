/** What opens the buildings of the map whose own tables don't tell it. */
export const [visitRank, allianceRank] = [3, 6];
/** The chapter that has to be won. */
export const [prisonChapter, crusadeChapter] = [2, 80];
export const yamenHeroes = 15;
