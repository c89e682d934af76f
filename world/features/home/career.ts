import { wives } from '../../../content/config/girl.ts';
import { heroArrivals } from '../../../content/config/hero.ts';
import { careerLevels } from '../../../content/config/level.ts';
import { meritFor } from '../../../content/config/pace.ts';
import { Action, Code } from '../../../content/proto/messages.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { addHero, attributes } from '../heroes/heroes.ts';
import { grantedTitles, wornTitle } from '../items/wardrobe.ts';
import { addWife } from '../household/wives.ts';
import { sum } from '../../sum.ts';

export const career = kept('career', (player: Player) => ({ rank: 1, merit: 0, promotedAt: player.now }));

export function addMerit(player: Player, merit: number): void {
  career(player).merit += merit;
}

export const power = (player: Player): number => sum(Object.values(attributes(player)));

/** What a rank asks for and grants. */
export const rankRecord = (rank: number) => ({
  level: rank,
  exp: rank > 1 ? meritFor(rank) : 0,
  unlockHeroID: heroArrivals.ranks[rank] ?? 0,
  businessLimit: 4 + rank,
  agricultureLimit: 4 + rank,
  militaryLimit: 4 + rank,
  affairLimit: 2 + rank,
  dailySalary: 10 * rank,
});
const nextRank = (player: Player) => (careerLevels[career(player).rank + 1] ? rankRecord(career(player).rank + 1) : null);

export function setRank(player: Player, rank: number): void {
  if (!careerLevels[rank]) throw new Error(`There is no rank ${rank}`);
  Object.assign(career(player), { rank, promotedAt: player.now });
  const hero = heroArrivals.ranks[rank];
  if (hero) addHero(player, hero);
  for (const [id, { unlock }] of Object.entries(wives)) {
    if (unlock.type === 'level' && unlock.value === rank) addWife(player, Number(id));
  }
}

export const careerFeature: Feature = {
  standings: { careerLevel: (player) => career(player).rank, power },
  records: {
    career: (player) => {
      const { rank, merit } = career(player);
      const house = attributes(player);
      return {
        exp: merit,
        power: sum(Object.values(house)),
        attrs: Object.entries(house).map(([id, value]) => ({ id, value })),
        currentLevel: rankRecord(rank),
        nextLevel: nextRank(player),
        titleID: wornTitle(player),
        gottenTitleIDs: grantedTitles(player),
      };
    },
  },
  requests: {
    [Action.UPGRADE_CAREER]: (player) => {
      const { level, exp } = nextRank(player) ?? refuse(Code.ALREADY_MAX_LEVEL);
      if (career(player).merit < exp) refuse(Code.EXP_NO_ENOUGH);
      addMerit(player, -exp);
      setRank(player, level);
    },
  },
};
