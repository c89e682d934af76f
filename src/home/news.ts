import { tellHuntPrize } from '../campaign/tellHuntPrize.ts';
import { tellPromotion } from '../heroes/tellPromotion.ts';
import { tellExam } from '../household/children/tellExam.ts';
import { ChildrenProxy } from '../household/ChildrenProxy.ts';
import { MatchmakerProxy } from '../household/MatchmakerProxy.ts';
import { type Notice, retrieveProxy } from '../mvc/index.ts';
import { GameProxy } from '../net/GameProxy.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { HomeProxy } from './HomeProxy.ts';

/** Tells of something that the player hasn't heard of yet, false if there is nothing; and what closes when he has heard of it. */
type News = readonly [tell: () => boolean, heard: Notice];

/** What happens once in a player's life, in the order in which he hears of it. */
const career: readonly News[] = [
  [() => retrieveProxy(HomeProxy).celebratePromotion(), SceneCommand.CLOSE_ADD_LAVEL_SUCCESS],
  [() => retrieveProxy(GameProxy).unlockGuest(), SceneCommand.CLOSE_GUEST_UNLOCK],
  [tellPromotion, SceneCommand.CLOSE_GUEST_PROMOTE_RESULT_DIALOG],
  [tellHuntPrize, SceneCommand.CLOSE_COPY_RESULT],
];
const family: readonly News[] = [
  [() => retrieveProxy(GameProxy).unlockWives(), SceneCommand.CLOSE_WIVES_UNLOCK],
  [() => retrieveProxy(ChildrenProxy).showChildrenBorn(), SceneCommand.CLOSE_CHILDREN_BORN],
  [tellExam, SceneCommand.CLOSE_CHILD_TAKE_EXAM],
  [() => retrieveProxy(MatchmakerProxy).tellWedding(), SceneCommand.CLOSE_MARRIAGE_SUCCESS],
];

/**
 * Tells the next thing that the player has missed: the answer to his deed got lost, or came when he had left the page that waited
 * for it. What concerns the family he hears in the mansion.
 */
export function tellNews(isInMansion: boolean): void {
  [...career, ...(isInMansion ? family : [])].some(([tell]) => tell());
}

/** When one of these closes, the next thing has its turn. */
export const heard = [...career, ...family].map(([, closing]) => closing);
