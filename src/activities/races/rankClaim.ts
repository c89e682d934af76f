import { Code, type Status } from '../../../content/proto/messages.ts';
import { succeeded, toast } from '../../app/answers.ts';
import type { RankRewardsUI } from '../../layouts/activities/races/RankRewardsUI.ts';
import { rewardsOf, stampClaim } from '../../ui/common/rewards.ts';

const refusals: Readonly<Record<number, string>> = {
  [Code.PRESIDENT_REWARD_GOTTEN]: '盟主奖励已被领取',
  [Code.UNION_REWARD_TIME_ERR]: '活动结束之后加入的联盟成员无法领取奖励',
  [Code.ALREADY_GOTTEN]: '已领取',
};

/** Shows how the claim of a rank's reward has ended. */
export function showRankClaim(page: RankRewardsUI, status: Status, failure: string): void {
  if (!succeeded(status)) return toast(refusals[status.code ?? 0] ?? failure, page);
  void stampClaim(page.getBtn, page.gettedImg, rewardsOf(status), { x: page.width / 2, y: 0.75 * page.height, root: page });
}
