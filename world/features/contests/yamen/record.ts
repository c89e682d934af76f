import type { Player } from '../../../Player.ts';
import { changedPart, freshPart, Moment } from '../../../records.ts';
import { ROWS_TOLD } from './aftermath.ts';
import { FOES_ON_OFFER } from './battles.ts';
import { offers } from './boosts.ts';
import type { Debater } from './debate.ts';
import { type Battle, courtOf, debaterIDs, FREE_DISPATCHES, isUnlocked, office, ORDERED_DISPATCHES, today } from './facts.ts';
import { lotteryRecord } from './lottery.ts';

export const ONE_KEY_VIP = 3;

const heroRecord = ({ heroID, level, status, talent, hp, hpMax, attackAugment, skillAugment }: Debater, id: number) => ({
  id,
  heroID,
  level,
  status,
  talent,
  hp,
  hpMax,
  attackAugment,
  skillAugment,
});

function battleRecord(battle: Battle) {
  const { id, type, hero, opponent, foes, winNum } = battle;
  return {
    hero: heroRecord(hero, id),
    opponent: {
      type,
      name: opponent.name,
      score: opponent.score,
      totalHeroNum: winNum + foes.length,
      remainHeroNum: foes.length,
      currentHeroes: foes.slice(0, FOES_ON_OFFER).map(heroRecord),
    },
    store: { items: offers(battle) },
  };
}

export function yamenRecord(player: Player) {
  const { score, orbs, battle, restsUntil, defenseRecords, enemies, unreadNum, lastChallengeID } = office(player);
  const { free, ordered, challengers } = today(player);
  return {
    isUnlocked: isUnlocked(player),
    hasStarted: !!battle?.hasStarted,
    score,
    orbs,
    battleTimesInfo: {
      battleRemainTimes: FREE_DISPATCHES - free,
      cooldownTime: restsUntil > player.now ? new Moment(restsUntil) : 0,
      hasHero: debaterIDs(player).length > 0,
      battleCommandTimesLimit: ORDERED_DISPATCHES,
      battleCommandRemainTimes: ORDERED_DISPATCHES - ordered,
    },
    ...(battle && battleRecord(battle)),
    lotteryData: lotteryRecord(player),
    history: { defenseRecords, enemies, unreadNum },
    newsBoard: { news: courtOf(player).news.slice(0, ROWS_TOLD), lastChallengeID },
    hasChallengedHeroes: challengers,
    conf: { OneKeyBattleVIP: ONE_KEY_VIP },
  };
}
type YamenRecord = ReturnType<typeof yamenRecord>;

/** Makes a push of only what is new: clients add all its rows to their lists, and take a hero's number for a new dispatch. */
export function yamenPush(before: YamenRecord, after: YamenRecord): object {
  const changed: Partial<YamenRecord> = changedPart(before, after);
  const { hero, history, newsBoard } = changed;
  const [wereOut, areOut] = [before.hasChallengedHeroes, after.hasChallengedHeroes];
  return {
    ...changed,
    hero: hero && freshPart(before.hero ?? {}, hero),
    history: history && freshPart(before.history, history),
    newsBoard: newsBoard && freshPart(before.newsBoard, newsBoard),
    hasChallengedHeroes: areOut.filter((id) => !wereOut.includes(id)),
    clearChallengedHeroes: wereOut.some((id) => !areOut.includes(id)),
  };
}
