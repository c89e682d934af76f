import { tellHuntPrize } from '../campaign/tellHuntPrize.ts';
import { tellPromotion } from '../heroes/tellPromotion.ts';
import { tellExam } from '../household/children/tellExam.ts';
import { ChildrenProxy } from '../household/ChildrenProxy.ts';
import { MatchmakerProxy } from '../household/MatchmakerProxy.ts';
import { type Notice, retrieveProxy } from '../mvc/index.ts';
import { GameProxy } from '../net/GameProxy.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { HomeProxy } from './HomeProxy.ts';

/**
 * `tell` shows something that the player hasn't seen yet, and returns false if there is nothing. `heard` is sent when he closes
 * it.
 */
type News = readonly [tell: () => boolean, heard: Notice];

/** News that is told in the mansion as well as on the world map, in this order. */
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
 * Tells the next thing that the player has missed, because an answer got lost or came after he had left the page that waited for
 * it. News of the family is told only in the mansion.
 */
export function tellNews(isInMansion: boolean): void {
  [...career, ...(isInMansion ? family : [])].some(([tell]) => tell());
}

/** The notices that close a piece of news. After each of them the next piece can be told. */
export const heard = [...career, ...family].map(([, closing]) => closing);
