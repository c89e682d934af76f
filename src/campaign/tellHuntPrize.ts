import { SceneCommand } from '../app/SceneCommand.ts';
import { qvConcatText } from '../app/text.ts';
import { retrieveProxy, sendNotification } from '../mvc/index.ts';
import { CopyCommand, CopyResultType } from './CopyCommand.ts';
import { CopyProxy } from './CopyProxy.ts';
import { kingName } from './dungeon/foes.ts';

/** Tells what the hunt for the king has brought the player, if he hasn't heard of it yet. */
export function tellHuntPrize(): boolean {
  const copy = retrieveProxy(CopyProxy);
  const data = copy.data?.warlord?.result;
  // The king has no name before the dungeon was opened, which tells the prize itself.
  if (!data?.win || !data.reward || !kingName() || copy.checkHaveShowResult()) return false;
  sendNotification(CopyCommand.STORAGE_HAVE_SHOW_RESULT);
  const title = qvConcatText('恭喜大人在【围剿_any_】活动中获得第_any_名', {
    data_1: kingName(),
    data_2: data.reward.rank ?? 0,
  });
  sendNotification(SceneCommand.SHOW_COPY_RESULT, { type: CopyResultType.RankReward, title, data });
  return true;
}
