import type { Yamen } from '../../../content/proto/messages.ts';
import { updateAFromB } from '../../app/merge.ts';

/**
 * Merges a push into the yamen's record. Unlike in other records, news come first, and whatever makes way for another of its kind
 * goes whole: the opponent, the lottery's cards, a hero who is named.
 */
export function mergeYamen(held: Yamen, pushed: Yamen): void {
  const { newsBoard, opponent, lotteryData, hero, hasChallengedHeroes, clearChallengedHeroes } = pushed;
  const news = held.newsBoard?.news;
  if (news && newsBoard) news.unshift(...newsBoard.news.filter(({ id }) => !news.some((old) => old.id === id)));
  updateAFromB(held, pushed);
  if (opponent) held.opponent = opponent;
  if (lotteryData?.rewards.length) held.lotteryData!.rewards = lotteryData.rewards;
  held.hasChallengedHeroes = clearChallengedHeroes ? [] : [...held.hasChallengedHeroes, ...hasChallengedHeroes];
  if (hero?.heroID) held.hero = hero;
}
