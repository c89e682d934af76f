import type { Yamen } from '../../../content/proto/messages.ts';
import { updateAFromB } from '../../app/merge.ts';

/**
 * Merges a push into the yamen's record. Unlike in other records, new rows of the news come first. The opponent, the lottery's cards and
 * the hero are replaced as a whole, because a push with one of them brings a new one.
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
