import {
  armyHours,
  blowPoints,
  creditGoods,
  huntHours,
  lastWave,
  waveLoot,
  wavePoints,
} from '../../../content/config/dungeonRules.ts';
import { itemConfig } from '../../../content/config/item.ts';
import { Action, Code, type Draft, Dungeon, Response } from '../../../content/proto/messages.ts';
import { type Bought, buy, leftOf, less } from '../../exchange.ts';
import { keptToday } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { Person } from '../../people/Person.ts';
import type { Player } from '../../Player.ts';
import { rankingList, type Score } from '../../ranking.ts';
import { Moment, travelling } from '../../records.ts';
import { refuse } from '../../Refusal.ts';
import { canStrike, hasStruck } from '../../weary.ts';
import { heroAttack } from '../heroes/heroes.ts';
import { huntReport } from '../home/letters.ts';
import { send } from '../home/mail.ts';
import { receive } from '../items/purse.ts';
import {
  earn,
  earnings,
  huntReward,
  killersOf,
  kingLeft,
  missed,
  type Raid,
  raidOf,
  spanOf,
  strikeArmy,
  strikeKing,
  waveLeft,
} from './raid.ts';

const { MONGOLIAN_ARMY, WARLORD } = Dungeon.ID;

const SCORE_PER_DAY = 320;

const bought = keptToday('dungeonStore', (): Bought => ({}));

/** The present stage of the dungeon, or the next. The hunt stays until midnight, so that everybody can read how it has ended. */
function stageOf(raid: Raid, now: number): { currentDungeon?: Dungeon.ID; nextDungeon?: Dungeon.ID; nextRemainTime?: Moment } {
  const [army, hunt] = [spanOf(armyHours, raid), spanOf(huntHours, raid)];
  if (now < army.from) return { nextDungeon: MONGOLIAN_ARMY, nextRemainTime: new Moment(army.from) };
  if (now < army.until && raid.wave <= lastWave) return { currentDungeon: MONGOLIAN_ARMY };
  return now < hunt.from ? { nextDungeon: WARLORD, nextRemainTime: new Moment(hunt.from) } : { currentDungeon: WARLORD };
}

const isHuntOver = (raid: Raid, now: number): boolean => !!raid.killer || now >= spanOf(huntHours, raid).until;

/** The stage in which heroes can strike now, or undefined. */
export function openStage(player: Player): Dungeon.ID | undefined {
  const raid = raidOf(player);
  return isHuntOver(raid, player.now) ? undefined : stageOf(raid, player.now).currentDungeon;
}

const armyRecord = (raid: Raid) => ({
  isOver: false,
  batch: raid.wave,
  hp: waveLeft(raid),
  hpMax: raid.waveHP * raid.wave,
  // The ids are the places in the list, so that clients keep the latest report first.
  recentReports: raid.reports.map((report, index) => ({ id: index + 1, ...report })),
});

function kingRecord(player: Player, raid: Raid) {
  const { killer, damage } = raid;
  const damageRank = rankingList(player, ({ num }) => damage[num] ?? 0);
  const reward = killer && huntReward(damageRank.myRank);
  const result = {
    win: !!killer,
    attendNum: Object.keys(damage).length,
    ...(killer && { killerID: killer.userID, killerName: killer.userName }),
    ...(reward && { reward: { rank: damageRank.myRank, score: reward.points, credit: reward.points, item: reward.item } }),
  };
  return { hp: kingLeft(raid), hpMax: raid.kingHP, damageRank, ...(isHuntOver(raid, player.now) && { result }) };
}

function dungeonRecord(player: Player) {
  const raid = raidOf(player);
  const stage = stageOf(raid, player.now);
  return {
    // Each stage has another id, so that clients don't merge it with the one before.
    id: `${raid.midnight} ${stage.currentDungeon} ${stage.nextDungeon}`,
    ...stage,
    ...(stage.currentDungeon === MONGOLIAN_ARMY && { mongolianArmy: armyRecord(raid) }),
    ...(stage.currentDungeon === WARLORD && { warlord: kingRecord(player, raid) }),
    timeInfos: [
      { id: MONGOLIAN_ARMY, ...armyHours },
      { id: WARLORD, ...huntHours },
    ],
    creditStore: {
      credits: earnings(player).credits,
      goods: creditGoods.map((good) => {
        return { id: good.id, item: good.items[0]!, needCredit: good.price, remainBuyTimes: leftOf(good, bought(player)) };
      }),
    },
  };
}

function fightArmy(player: Player, raid: Raid, attack: number): void {
  const wave = strikeArmy(raid, player, attack);
  const [points, rewards] = wave ? [wavePoints(wave), [{ id: waveLoot(wave), count: 1 }]] : [blowPoints, []];
  earn(player, points);
  receive(player, ...rewards);
  player.tell(Response.FIGHT_MONGOLIAN_ARMY_RESULT, { win: !!wave, rewards, score: points, credit: points });
}

function fightKing(player: Player, raid: Raid, attack: number): void {
  strikeKing(raid, player, attack, player.now);
  earn(player, blowPoints);
  player.tell(Response.FIGHT_WARLORD_RESULT, { damage: attack, score: blowPoints, credit: blowPoints });
}

/** Until midnight the record shows the result of the hunt. A player who logs in later gets a letter about it. */
function tellOfHunt(player: Player): void {
  const { midnight } = raidOf(player);
  const hunt = missed(player);
  const prize = hunt.midnight !== midnight && huntReward(hunt.rank)?.item;
  if (prize) send(player, huntReport(hunt.rank, `${itemConfig[prize.id]!.name}×${prize.count}`));
  hunt.rank = 0;
}

const scoreOf: Score = (one) => (one instanceof Person ? Math.floor(SCORE_PER_DAY * one.effort('dungeon')) : earnings(one).score);

export const dungeonFeature: Feature = {
  records: { dungeon: dungeonRecord },
  eachLogin: tellOfHunt,
  // The raid goes on, and gives rewards, even while the players are offline.
  eachSecond: (world) => world.players.forEach(raidOf),
  requests: {
    [Action.GET_DUNGEON]: (player) =>
      player.tell(Response.DUNGEON, travelling(dungeonRecord(player), player.now) as Draft<Dungeon>),
    [Action.DUNGEON_FIGHT]: (player, { id, heroID }) => {
      const stage = openStage(player);
      if (!stage || id !== stage) return refuse(Code.END);
      const attack = heroAttack(player, heroID ?? 0) ?? refuse(Code.INVALID_HERO_ID);
      if (!canStrike(player, 'dungeon', heroID!)) refuse(Code.VIGOR_NO_ENOUGH);
      hasStruck(player, 'dungeon', heroID!);
      (stage === WARLORD ? fightKing : fightArmy)(player, raidOf(player), attack);
    },
    [Action.GET_DUNGEON_RANK]: (player) =>
      player.tell(Response.DUNGEON_RANKING_LISTS, {
        scoreList: rankingList(player, scoreOf),
        killerList: killersOf(player).map((killer, index) => ({ id: index + 1, ...killer })),
      }),
    [Action.BUY_DUNGEON_CREDIT_GOOD]: (player, { id }) => {
      const own = earnings(player);
      const good = creditGoods.find((offer) => offer.id === id);
      return buy(player, good, { bought: bought(player), charge: (price) => (own.credits = less(own.credits, price)) });
    },
  },
};
