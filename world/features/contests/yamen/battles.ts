import { itemID } from '../../../../content/config/items/all.ts';
import { Code, type UseItem, Yamen, type YamenChallenge } from '../../../../content/proto/messages.ts';
import { HOUR, soonest } from '../../../calendar.ts';
import { below, chanceOf, oneOf, shuffled } from '../../../chance.ts';
import { did } from '../../../deeds.ts';
import { measure } from '../../../measures.ts';
import { heroesOf, nameOf, somebody, type Somebody } from '../../../people/somebody.ts';
import type { Player } from '../../../Player.ts';
import { refuse } from '../../../Refusal.ts';
import { improveHero } from '../../heroes/heroes.ts';
import { pay, type Stack } from '../../items/purse.ts';
import { announce, isNews, settle } from './aftermath.ts';
import { debate, debater } from './debate.ts';
// prettier-ignore
import { type Battle, changeScore, court, courtOf, debaterIDs, FREE_DISPATCHES, isUnlocked, office, ORDERED_DISPATCHES, scoreOf, today } from './facts.ts';
import { dealLottery, lotteryRecord, turnAnyCard, WINS_FOR_LOTTERY } from './lottery.ts';

const { NORMAL, CHALLENGE, REVENGE, HUNT } = Yamen.BattleType;

export const FOES_ON_OFFER = 3;
const REST = HOUR;
export const won = { score: 2, bookExp: 2, orbs: 1 } as const;
const lost = { score: -1, bookExp: 0, orbs: 0 } as const;
/** A hero fights all of an opponent's. So opponents are chosen among the few with about this share of the player's power. */
const MATCH = { share: 0.55, among: 8 } as const;

/** The people whose power is closest to a given one. */
export const closestTo = <One extends Somebody>(power: number, all: readonly One[]): One[] =>
  all
    .map((one) => ({ one, gap: Math.abs(Math.log(measure(one, 'power') / power)) }))
    .toSorted((a, b) => a.gap - b.gap)
    .slice(0, MATCH.among)
    .map(({ one }) => one);

function drawOpponent(player: Player): Somebody | undefined {
  const others = court(player).filter(({ num }) => num !== player.num);
  return oneOf(closestTo(MATCH.share * measure(player, 'power'), others));
}

/** Prepares a battle. It replaces one that waits for the player's approval, which has cost nothing and will be offered again. */
function prepare(player: Player, type: Yamen.BattleType, heroID: number, opponent: Somebody): Battle {
  const own = office(player);
  if (own.battle?.hasStarted) refuse(Code.REACH_LIMIT);
  if (!isUnlocked(player)) refuse(Code.LEVEL_NO_ENOUGH);
  if (opponent.num === player.num) refuse(Code.INVALID_ID);
  if (!debaterIDs(player).includes(heroID)) refuse(Code.INVALID_HERO_ID);
  return (own.battle = {
    id: ++own.serial,
    type,
    hasStarted: false,
    hero: debater(heroesOf(player).find(({ id }) => id === heroID)!),
    opponent: { num: opponent.num, name: nameOf(opponent), score: scoreOf(opponent) },
    foes: shuffled(heroesOf(opponent)).map(debater),
    winNum: 0,
    luck: below(1_000_000),
  });
}

function begin(player: Player, battle: Battle): void {
  battle.hasStarted = true;
  did(player, 'yamenBattle');
}

/** The opponent of a prepared battle, or undefined if he was removed from the world's file since. */
const opponentIn = (player: Player, { opponent }: Battle): Somebody | undefined => somebody(player, opponent.num);

/** Offers the player a battle when it is time. */
export function dispatchIfDue(player: Player): void {
  const own = office(player);
  own.restsUntil = soonest(own.restsUntil, REST, player.now);
  const { battle, restsUntil } = own;
  const fit = debaterIDs(player);
  if (battle || restsUntil > player.now || today(player).free >= FREE_DISPATCHES || !fit.length) return;
  const opponent = drawOpponent(player);
  if (opponent) prepare(player, NORMAL, oneOf(fit), opponent);
}

/**
 * Starts the battle that is waiting. It is prepared again, so that both sides fight with their present strength. If it has
 * started already, the client has only missed the first answer.
 */
export function approve(player: Player): void {
  const battle = office(player).battle ?? refuse(Code.NO_CHANCE);
  if (battle.hasStarted) return;
  const opponent = opponentIn(player, battle);
  begin(player, opponent ? prepare(player, NORMAL, battle.hero.heroID, opponent) : battle);
  office(player).restsUntil = ++today(player).free < FREE_DISPATCHES ? player.now + REST : 0;
}

/** Uses a dispatch order, which is possible only when the day's free dispatches are used up. */
export function orderDispatch(player: Player): void {
  if (today(player).free < FREE_DISPATCHES) refuse(Code.INVALID_ITEM_USE);
  if (today(player).ordered++ >= ORDERED_DISPATCHES) refuse(Code.REACH_LIMIT);
  begin(player, prepare(player, NORMAL, oneOf(debaterIDs(player)), drawOpponent(player) ?? refuse(Code.USER_NOT_FOUND)));
}

/** Starts a battle with a hero and an opponent whom the player has chosen. Each hero can be chosen once a day. */
function sendOut(player: Player, type: Yamen.BattleType, heroID: number | null, num: string | undefined): void {
  const { challengers } = today(player);
  if (challengers.includes(heroID ?? 0)) refuse(Code.INVALID_HERO_ID);
  const opponent = court(player).find((one) => one.num === num) ?? refuse(Code.USER_NOT_FOUND);
  begin(player, prepare(player, type, heroID ?? 0, opponent));
  challengers.push(heroID!);
}

/** Uses an arrest warrant. */
export const hunt = (player: Player, { targetID, params: [num] }: UseItem): void => sendOut(player, HUNT, targetID, num);

export function challenge(player: Player, { type, heroID, newsID, enemyID }: YamenChallenge): void {
  const own = office(player);
  const [rows, id] = type === CHALLENGE ? [courtOf(player).news, newsID] : [type === REVENGE ? own.enemies : [], enemyID];
  const row = rows.find((each) => each.id === id) ?? refuse(Code.INVALID_ID);
  pay(player, { id: itemID('挑战书'), count: 1 });
  sendOut(player, type, heroID, row.num);
  did(player, 'challengeLetter');
  if (type === CHALLENGE) own.lastChallengeID = row.id;
  else own.enemies = own.enemies.filter((enemy) => enemy !== row);
}

export function running(player: Player): Battle {
  const { battle } = office(player);
  return battle?.hasStarted ? battle : refuse(Code.NO_CHANCE);
}

function end(player: Player, battle: Battle): void {
  const { type, hero, foes, winNum } = battle;
  const defender = opponentIn(player, battle);
  office(player).battle = undefined;
  if (!defender) return;
  const deed = { type, heroID: hero.heroID, winNum, killAll: !foes.length, time: Math.floor(player.now) };
  const outcome = { ...deed, attacker: player, defender };
  settle(outcome);
  if (isNews(outcome)) announce(outcome);
}

/** One debate, against one of the foes on offer. */
export function fight(player: Player, index: number) {
  const battle = running(player);
  const { hero, foes } = battle;
  const foe = foes.slice(0, FOES_ON_OFFER)[index] ?? refuse(Code.INVALID_ID);
  const course = debate(hero, foe, chanceOf(Math.random()));
  const { score, bookExp, orbs } = course.win ? won : lost;
  improveHero(player, hero.heroID, '书籍经验', bookExp);
  office(player).orbs += orbs;
  const gains = { score: changeScore(player, score), bookExp, orbs };
  if (course.win) {
    // A new foe takes the beaten one's place, so that the other two on offer keep theirs.
    foes.splice(index, 1, ...foes.splice(FOES_ON_OFFER, 1));
    battle.winNum++;
  }
  const { winNum } = battle;
  const isLotteryDue = course.win && winNum % WINS_FOR_LOTTERY === 0;
  if (isLotteryDue) dealLottery(player, hero.heroID);
  if (!course.win || !foes.length) end(player, battle);
  return {
    ...course,
    ...gains,
    winNum,
    killAll: !foes.length,
    lotteryRemainNum: isLotteryDue ? 0 : WINS_FOR_LOTTERY - (winNum % WINS_FOR_LOTTERY),
    ...(isLotteryDue && { lotteryData: lotteryRecord(player) }),
  };
}

/** All debates that are left, each against the first on offer. */
export function fightAll(player: Player) {
  const sum = { winNum: 0, score: 0, bookExp: 0, orbs: 0, lotteryRewards: [] as Stack[] };
  do {
    const { win, score, bookExp, orbs } = fight(player, 0);
    sum.winNum += Number(win);
    sum.score += score;
    sum.bookExp += bookExp;
    sum.orbs += orbs;
    sum.lotteryRewards.push(...turnAnyCard(player));
  } while (office(player).battle);
  return sum;
}
