import { type ActivityInfo, ActivityRankingList, type ActivityTarget } from '../../content/proto/messages.ts';

interface Timed {
  readonly info: ActivityInfo | null;
}

/** An activity that has ended is still shown, for its rewards, until the server calls it dead. */
export const isAlive = ({ info }: Timed): boolean => !info?.isDead;
export const timeLeft = ({ info }: Timed): number => info?.remainTime ?? 0;
export const isRunning = (activity: Timed): boolean => timeLeft(activity) > 0;

export const isClaimable = ({ canGet, gotten }: ActivityTarget): boolean => !!canGet && !gotten;
/** Whether the player has reached a target whose reward he hasn't taken. */
export const isDue = ({ targets }: { readonly targets: readonly ActivityTarget[] }): boolean => targets.some(isClaimable);

/** The player's rank in a list of players, or his alliance's in a list of alliances; 0 without a rank. */
export function ownRank(list: ActivityRankingList | undefined): number {
  const { USER, UNION } = ActivityRankingList.Type;
  return (list?.type === USER ? list.userRank?.myRank : list?.type === UNION ? list.unionRank?.myRank : 0) ?? 0;
}

/** Whether the player, or his alliance, has a rank that wins a reward. */
export function winsReward(list: ActivityRankingList | undefined, bands: readonly { endRank: number | null }[] = []): boolean {
  const rank = ownRank(list);
  return rank > 0 && rank <= (bands.at(-1)?.endRank ?? 0);
}
