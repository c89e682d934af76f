import { ActivityRankingList, type RankUnion } from '../../../content/proto/messages.ts';
import { convertTime, convertTimeObj } from '../../app/format.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import type { Label } from '../../kit/index.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import type { RankLine } from '../../ui/common/RankTable.ts';
import { ActivityRankID, ActivityType, ActivityUnionRankID, type RankingKey } from '../ActivityCommand.ts';
import { ActivityProxy, type Race } from '../ActivityProxy.ts';
import { isRunning, timeLeft } from '../records.ts';

const { USER, UNION } = ActivityRankingList.Type;

export const isOfAlliances = ({ type }: Race): boolean => type === ActivityType.UnionRank;

/** Names the ranking by which a race is decided. */
export const rankingKeyOf = (race: Race): RankingKey => ({
  activityType: race.type,
  activityID: race.id,
  type: isOfAlliances(race) ? UNION : USER,
});

/** The race's last ranking of this type, or `undefined` if another type has come since. */
export function cachedRanking(race: Race, type = rankingKeyOf(race).type): ActivityRankingList | undefined {
  const list = retrieveProxy(ActivityProxy).getRankListData(race.type, race.id);
  return list?.type === type ? list : undefined;
}

export const allianceLine = ({ rank, union, score }: RankUnion): RankLine => ({ rank, name: union?.info?.name, score });

export const rowOf = (race: Race) => tables.activityConfig[isOfAlliances(race) ? 'union_rank' : 'rank'][race.id ?? 0];

export const periodOf = ({ info }: Race): string =>
  caption('活动时间', `${convertTimeObj(info?.startTime ?? 0)} - ${convertTimeObj(info?.endTime ?? 0)}`);

/** Shows how long a race still runs, or that it is over. The latter is red, which is legible only on a golden background. */
export function showState(label: Label, race: Race, running: string): void {
  const runs = isRunning(race);
  label.text = runs ? caption(running, convertTime(timeLeft(race))) : qvConcatText('活动已结束');
  label.color = runs ? '#00ff1d' : '#db0d0a';
  label.bold = true;
  label.el.classList.toggle('leaf', !runs);
}

/** How the names of a race's pictures end, by the race's id. */
const playerArt: Readonly<Record<number, string>> = {
  [ActivityRankID.xhyl]: '2',
  [ActivityRankID.gq]: '1',
  [ActivityRankID.qmdzf]: '_qmd',
  [ActivityRankID.slzf]: '3',
  [ActivityRankID.ymfszf]: '_ym',
  [ActivityRankID.xhsb]: '_sbxh',
  [ActivityRankID.xhls]: '_lsxh',
  [ActivityRankID.yhfszf]: '_yhcb',
};
const allianceArt = Object.fromEntries(Object.entries(ActivityUnionRankID).map(([name, id]) => [id, `_${name}`]));

export function pictureOf(race: Race, kind: 'activities_item' | 'activity_title'): string {
  const art = (isOfAlliances(race) ? allianceArt : playerArt)[race.id ?? 0];
  return art ? `bg_list_${kind}${art}_png` : '';
}
