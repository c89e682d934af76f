import { Yamen } from '../../../../content/proto/messages.ts';
import { measure } from '../../../measures.ts';
import { nameOf, type Somebody } from '../../../people/somebody.ts';
import { Player } from '../../../Player.ts';
import { changeScore, courtOf, office, scoreOf } from './facts.ts';

const NEWSWORTHY_WINS = 20;
export const isNews = ({ winNum }: Outcome): boolean => winNum >= NEWSWORTHY_WINS;
/** So many news and so many defence records are sent at a login. */
export const ROWS_TOLD = 30;
/** Clients keep all news and offer a challenge for each, even after days, so many must be kept. There are about 40 a day. */
const NEWS_KEPT = 300;
/** What a defender gains if none of his heroes was beaten. */
const STEADFAST_SCORE = 1;

/** How a battle has ended. */
export interface Outcome {
  readonly attacker: Somebody;
  readonly defender: Somebody;
  readonly type: Yamen.BattleType;
  readonly heroID: number;
  readonly winNum: number;
  readonly killAll: boolean;
  readonly time: number;
}

/** Changes the defender's score, which falls with each beaten hero, and tells him who has attacked him. */
export function settle({ attacker, defender, type, heroID, winNum, time }: Outcome): void {
  const score = changeScore(defender, winNum ? -winNum * (type === Yamen.BattleType.HUNT ? 2 : 1) : STEADFAST_SCORE);
  if (!(defender instanceof Player)) return;
  const own = office(defender);
  const from = { userName: nameOf(attacker), userScore: scoreOf(attacker), time };
  own.defenseRecords = [...own.defenseRecords, { ...from, id: ++own.serial, heroID, winNum, score }].slice(-ROWS_TOLD);
  own.unreadNum = Math.min(own.unreadNum + 1, ROWS_TOLD);
  if (!winNum) return;
  const { num } = attacker;
  const enemy = { ...from, num, careerLevel: measure(attacker, 'careerLevel'), power: measure(attacker, 'power') };
  const known = own.enemies.find((each) => each.num === num);
  if (known) Object.assign(known, enemy);
  // Each enemy is in the list once, until the player has taken revenge, because clients offer that for everybody in the list.
  else own.enemies = [...own.enemies, { ...enemy, id: ++own.serial }];
}

/** Tells the whole server of a hero who has beaten many others. */
export function announce({ attacker, defender, ...deed }: Outcome): void {
  const court = courtOf(attacker);
  const { server, num } = attacker;
  const names = { num, attackerID: `${server}:${num}`, attacker: nameOf(attacker), defender: nameOf(defender) };
  court.news = [{ ...deed, ...names, id: (court.news[0]?.id ?? 0) + 1 }, ...court.news].slice(0, NEWS_KEPT);
}
