import { itemID, type ItemName } from '../../../../content/config/items/all.ts';
import { Code } from '../../../../content/proto/messages.ts';
import { below, shuffled } from '../../../chance.ts';
import type { Player } from '../../../Player.ts';
import { refuse } from '../../../Refusal.ts';
import { improveHero } from '../../heroes/heroes.ts';
import { receive, type Stack } from '../../items/purse.ts';
import { office } from './facts.ts';

export const WINS_FOR_LOTTERY = 3;

const lessons = ['书籍经验', '技能经验'] as const;
const ORDER_CHANCE = 0.3;
const card = (name: ItemName, count: number): Stack => ({ id: itemID(name), count });

/** Six cards, of which the player may turn one. */
export function dealLottery(player: Player, heroID: number): void {
  // If the player hasn't turned a card of the last lottery, this does it for him.
  turnAnyCard(player);
  const best = Math.random() < ORDER_CHANCE ? card('出使令', 1) : card('技能经验', 30);
  const others = [card('书籍经验', 5), card('书籍经验', 10), card('书籍经验', 30), card('技能经验', 5), card('技能经验', 10)];
  office(player).lottery = { heroID, cards: shuffled([best, ...others]) };
}

/** Experience goes to the hero who has won the lottery. */
export function turnCard(player: Player, id: number | null): Stack {
  const { heroID, cards } = office(player).lottery ?? refuse(Code.REWARDS_EMPTY);
  const prize = cards[(id ?? 0) - 1] ?? refuse(Code.INVALID_ID);
  office(player).lottery = undefined;
  const lesson = lessons.find((name) => itemID(name) === prize.id);
  if (lesson) improveHero(player, heroID, lesson, prize.count);
  else receive(player, prize);
  return prize;
}

/** Turns a card by chance. The list is empty if there is no lottery. */
export function turnAnyCard(player: Player): Stack[] {
  const { lottery } = office(player);
  return lottery ? [turnCard(player, 1 + below(lottery.cards.length))] : [];
}

export function lotteryRecord(player: Player) {
  const { lottery } = office(player);
  return lottery && { heroID: lottery.heroID, rewards: lottery.cards.map((item, index) => ({ id: index + 1, item })) };
}
