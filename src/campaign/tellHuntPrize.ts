import { SceneCommand } from '../app/SceneCommand.ts';
import { qvConcatText } from '../app/text.ts';
import { retrieveProxy, sendNotification } from '../mvc/index.ts';
import { CopyCommand, CopyResultType } from './CopyCommand.ts';
import { CopyProxy } from './CopyProxy.ts';
import { kingName } from './dungeon/foes.ts';

/** Shows the player's reward for the hunt for the king, if he hasn't seen it yet. Returns whether it did. */
export function tellHuntPrize(): boolean {
  const copy = retrieveProxy(CopyProxy);
  const data = copy.data?.warlord?.result;
  // The king's name loads with the dungeon's page. Until then nothing is shown here: that page shows the reward when it opens.
  if (!data?.win || !data.reward || !kingName() || copy.checkHaveShowResult()) return false;
  sendNotification(CopyCommand.STORAGE_HAVE_SHOW_RESULT);
  const title = qvConcatText('恭喜大人在【围剿_any_】活动中获得第_any_名', {
    data_1: kingName(),
    data_2: data.reward.rank ?? 0,
  });
  sendNotification(SceneCommand.SHOW_COPY_RESULT, { type: CopyResultType.RankReward, title, data });
  return true;
}
