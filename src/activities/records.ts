import { type ActivityInfo, ActivityRankingList, type ActivityTarget } from '../../content/proto/messages.ts';

interface Timed {
  readonly info: ActivityInfo | null;
}

/** An activity that has ended is still shown, for its rewards, until the server calls it dead. */
export const isAlive = ({ info }: Timed): boolean => !info?.isDead;
export const timeLeft = ({ info }: Timed): number => info?.remainTime ?? 0;
export const isRunning = (activity: Timed): boolean => timeLeft(activity) > 0;

export const isClaimable = ({ canGet, gotten }: ActivityTarget): boolean => !!canGet && !gotten;
/** A target is reached whose reward isn't taken. */
export const isDue = ({ targets }: { readonly targets: readonly ActivityTarget[] }): boolean => targets.some(isClaimable);

/** The player's rank in a list of players, his alliance's in one of alliances; 0 for none. */
export function ownRank(list: ActivityRankingList | undefined): number {
  const { USER, UNION } = ActivityRankingList.Type;
  return (list?.type === USER ? list.userRank?.myRank : list?.type === UNION ? list.unionRank?.myRank : 0) ?? 0;
}

/** The own rank lies within the bands that win something. */
export function winsReward(list: ActivityRankingList | undefined, bands: readonly { endRank: number | null }[] = []): boolean {
  const rank = ownRank(list);
  return rank > 0 && rank <= (bands.at(-1)?.endRank ?? 0);
}
