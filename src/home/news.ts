import { tellHuntPrize } from '../campaign/tellHuntPrize.ts';
import { tellPromotion } from '../heroes/tellPromotion.ts';
import { tellExam } from '../household/children/tellExam.ts';
import { ChildrenProxy } from '../household/ChildrenProxy.ts';
import { MatchmakerProxy } from '../household/MatchmakerProxy.ts';
import { retrieveProxy } from '../mvc/index.ts';
import { GameProxy } from '../net/GameProxy.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { HomeProxy } from './HomeProxy.ts';

/** Tells of something that the player hasn't heard of yet; false if there is nothing. */
type Teller = () => boolean;

/** What happens once in a player's life, in the order in which he hears of it. */
const career: readonly Teller[] = [
  () => retrieveProxy(HomeProxy).celebratePromotion(),
  () => retrieveProxy(GameProxy).unlockGuest(),
  tellPromotion,
  tellHuntPrize,
];
const family: readonly Teller[] = [
  () => retrieveProxy(GameProxy).unlockWives(),
  () => retrieveProxy(ChildrenProxy).showChildrenBorn(),
  tellExam,
  () => retrieveProxy(MatchmakerProxy).tellWedding(),
];

/**
 * Tells the next thing that the player has missed: the answer to his deed got lost, or came when he had left the page that waited
 * for it. What concerns the family he hears in the mansion.
 */
export function tellNews(isInMansion: boolean): void {
  [...career, ...(isInMansion ? family : [])].some((tell) => tell());
}

/** What closes when the player has heard of one thing, and the next has its turn. */
export const heard = [
  SceneCommand.CLOSE_GUEST_UNLOCK,
  SceneCommand.CLOSE_GUEST_PROMOTE_RESULT_DIALOG,
  SceneCommand.CLOSE_COPY_RESULT,
  SceneCommand.CLOSE_WIVES_UNLOCK,
  SceneCommand.CLOSE_CHILDREN_BORN,
  SceneCommand.CLOSE_CHILD_TAKE_EXAM,
  SceneCommand.CLOSE_MARRIAGE_SUCCESS,
];
