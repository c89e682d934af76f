import { stacks } from '../../../content/config/items/all.ts';
import { Action, Code } from '../../../content/proto/messages.ts';
import { deeds, did } from '../../deeds.ts';
import { kept, keptToday } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { receive } from '../items/purse.ts';

const daily = stacks({ 元宝: 20 });
const weekly = stacks({ 元宝: 50, 政务令: 1 });

const today = keptToday('sharing', () => ({ count: 0 }));

/** Each week of play brings a task to share the game. Clients show it in place of the main task until its reward was claimed. */
const task = kept('shareTask', () => ({ week: 0, isDone: false }));
const weeks = (player: Player): number => Math.floor((deeds(player).login ?? 0) / 7);
const hasTask = (player: Player): boolean => task(player).week < weeks(player);

export const sharingFeature: Feature = {
  records: {
    socialData: (player) => ({
      dailyShare: { count: today(player).count, limit: 1, cooldown: 0, reward: daily, canGetReward: !today(player).count },
      assetRecover: { count: 0, limit: 0 },
      ...(hasTask(player) && { shareTask: { target: 1, progress: Number(task(player).isDone), rewards: weekly } }),
    }),
  },
  requests: {
    [Action.GET_SHARE_REWARDS]: (player) => {
      if (today(player).count) refuse(Code.ALREADY_GOTTEN);
      today(player).count++;
      did(player, 'share');
      return receive(player, ...daily);
    },
    /** The client says that the player has shared the game, which can't be checked. */
    [Action.SHARE_SUCCESS]: (player) => {
      did(player, 'share');
      if (hasTask(player)) task(player).isDone = true;
    },
    [Action.GET_SHARE_TASK_REWARDS]: (player) => {
      if (!hasTask(player)) refuse(Code.ALREADY_GOTTEN);
      if (!task(player).isDone) refuse(Code.NO_DONE);
      Object.assign(task(player), { week: weeks(player), isDone: false });
      return receive(player, ...weekly);
    },
  },
};
