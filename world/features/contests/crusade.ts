import { minions } from '../../../content/config/enemy.ts';
import { crusadeChapter } from '../../../content/config/doors.ts';
import { crusadeEnemy, oneKeyWins } from '../../../content/config/expeditions.ts';
import { itemID, stacks } from '../../../content/config/items/all.ts';
import { soldiersLost } from '../../../content/config/pace.ts';
import { limitless, prisoners } from '../../../content/config/prisoner.ts';
import { Action, Aggress, Code, Response } from '../../../content/proto/messages.ts';
import { chanceOf } from '../../chance.ts';
import { did } from '../../deeds.ts';
import { dayOf, kept, keptToday } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { measure } from '../../measures.ts';
import { Player } from '../../Player.ts';
import { openRanking, type Score } from '../../ranking.ts';
import { refuse } from '../../Refusal.ts';
import { campaign } from '../campaign/campaign.ts';
import { attributes, heroes } from '../heroes/heroes.ts';
import { wives } from '../household/wives.ts';
import { count, receive, resources } from '../items/purse.ts';
import { drawPrizes, offerRun, payRun, type Prize, type Run, stake } from './expedition.ts';

const { MINION, PRISONER } = Aggress.Enemy.Type;
const grades = [1, 2, 3];
const LONGEST_SWEEP = 200;

export const crusade = keptToday('crusade', () => ({ wave: 1 }));
const glory = kept('crusadeGlory', () => ({ score: 0 }));

const runaways = Object.keys(prisoners)
  .map(Number)
  .filter((id) => id !== limitless);

/** Rewards for a hero and a wife. They are the same two all day, so that the list of a sweep's rewards stays short. */
function lessons(player: Player, grade: number): Prize[] {
  const chance = chanceOf('crusade lessons', player.id, dayOf(player.now), grade);
  const [hero, wife] = [chance.pick(Object.keys(heroes(player))), chance.pick(Object.keys(wives(player)))];
  return [
    { id: itemID(chance.pick(['书籍经验', '技能经验'] as const)), count: 5 * grade, values: [hero] },
    ...(wife ? [{ id: itemID(chance.pick(['红颜亲密', '红颜魅力'] as const)), count: 1, values: [wife] }] : []),
  ];
}

/** A wave's three enemies; the strongest is a runaway prisoner. Each wave has new ids, so a repeated request fights only once. */
function enemiesOf(player: Player, wave: number) {
  const chance = chanceOf('crusade', player.id, dayOf(player.now), wave);
  const first = chance.pick(minions);
  const faces = [
    { type: MINION, typeID: first },
    { type: MINION, typeID: chance.pick(minions.filter((id) => id !== first)) },
    { type: PRISONER, typeID: chance.pick(runaways) },
  ];
  return grades.map((grade, i) => {
    const { goods, ...strength } = crusadeEnemy(wave, grade);
    const rewards = [...stacks(goods), ...lessons(player, grade)];
    return { id: (wave - 1) * grades.length + grade, ...faces[i], score: grade, ...strength, rewards };
  });
}
type Enemy = ReturnType<typeof enemiesOf>[number];

const hasOneKey = (player: Player): boolean => measure(player, 'crusadeWin') >= oneKeyWins;

/** The score of the ranking. For simulated players each victory counts 2, the average of the three enemies. */
const scoreOf: Score = (one) => (one instanceof Player ? glory(one).score : 2 * measure(one, 'crusadeWin'));

function nextWave(player: Player): number {
  if (campaign(player).chapter <= crusadeChapter) refuse(Code.NO_DONE);
  return crusade(player).wave;
}

/** A sweep through several waves, in which only the weakest enemy of each is fought. */
function sweepOf(player: Player): Run {
  if (!hasOneKey(player)) refuse(Code.NO_DONE);
  const [from, { force }] = [nextWave(player), attributes(player)];
  const costOf = (wave: number): number => soldiersLost(crusadeEnemy(wave, 1).soldiers, crusadeEnemy(wave, 1).force, force);
  return { id: resources.soldier, from, last: from + LONGEST_SWEEP - 1, costOf };
}

function marchOn(player: Player, beaten: readonly Enemy[]) {
  const total = (of: 'score' | 'exp'): number => beaten.reduce((sum, enemy) => sum + enemy[of], 0);
  crusade(player).wave += beaten.length;
  glory(player).score += total('score');
  receive(player, { id: itemID('政绩'), count: total('exp') });
  did(player, 'crusadeWin', beaten.length);
  const prizes = beaten.flatMap(({ rewards }) => rewards);
  return { score: total('score'), exp: total('exp'), rewards: drawPrizes(player, prizes) };
}

export const crusadeFeature: Feature = {
  records: {
    aggressData: (player) => ({
      conf: { unlockChapterID: crusadeChapter, unlockOneKeyWinNum: oneKeyWins },
      batch: crusade(player).wave,
      enemies: enemiesOf(player, crusade(player).wave),
      oneKeyUnlocked: hasOneKey(player),
    }),
  },
  requests: {
    [Action.AGGRESS]: (player, { enemyID }) => {
      const enemy = enemiesOf(player, nextWave(player)).find(({ id }) => id === enemyID) ?? refuse(Code.INVALID_ID);
      if (count(player, resources.soldier) < 1) refuse(Code.SOLDIER_NO_ENOUGH);
      const cost = soldiersLost(enemy.soldiers, enemy.force, attributes(player).force);
      const { win, spent, share } = stake(player, resources.soldier, cost);
      const losses = { consumeSoldiers: spent, enemyConsumeSoldiers: Math.floor(enemy.soldiers * share) };
      player.tell(Response.AGGRESS_RESULT, { win, ...losses, ...(win && marchOn(player, [enemy])) });
    },
    [Action.AGGRESS_GET_RANK]: (player) => player.tell(Response.AGGRESS_RANK, { userRank: openRanking(player, scoreOf) }),
    [Action.AGGRESS_ONE_KEY_GET_DATA]: (player) =>
      player.tell(Response.AGGRESS_ONE_KEY_DATA, { consumeSoldiers: offerRun(player, sweepOf(player)) }),
    [Action.AGGRESS_ONE_KEY]: (player, { batch }) => {
      const sweep = sweepOf(player);
      const { steps } = payRun(player, sweep, batch, Code.SOLDIER_NO_ENOUGH);
      const beaten = Array.from({ length: steps }, (_, i) => enemiesOf(player, sweep.from + i)[0]!);
      player.tell(Response.AGGRESS_ONE_KEY_RESULT, { winNum: steps, ...marchOn(player, beaten) });
    },
  },
};
