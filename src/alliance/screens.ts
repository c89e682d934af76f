import { type PageKey, pages } from '../app/pages.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { sendNotification } from '../mvc/index.ts';

/** What closes, in this order, when the player gets into an alliance. */
export const outsiderScreens = [
  'ITEM_USE_DIALOG',
  'ALLIANCE_CREATE_DIALOG',
  'ALLIANCE_SEARCH_DIALOG',
  // It may stand over the ranking, and would stay behind over the map.
  'ALLIANCE_INFO_DIALOG',
  'ALLIANCE_RANK_DIALOG',
  'NO_ALLIANCE',
] as const;

/** What closes when he leads it no more. */
export const leaderScreens = [
  'ALLIANCE_MANAGE_ACCESSION_DIALOG',
  'ALLIANCE_MANAGE_INFO_DIALOG',
  'ALLIANCE_MANAGE_DIALOG',
  'ALLIANCE_SET_JOB_DIALOG',
] as const;

/** These stay: whoever is in no alliance founds or finds one there, and what its members have recharged for is still his. */
const openToAll: readonly PageKey[] = [
  'ALLIANCE_CREATE_DIALOG',
  'ALLIANCE_SEARCH_DIALOG',
  'ALLIANCE_RECHARGE_REWARD',
  'ALLIANCE_RECHARGE_GET_REWARDS_RECORD_DIALOG',
];

/** What closes when he is out of it: every page of an alliance but those. */
export const memberScreens: readonly PageKey[] = [
  // A question about an alliance goes with it.
  'TIPS_DIALOG',
  'CHANGE_NAME_DIALOG',
  'ITEM_USE_DIALOG',
  ...(Object.keys(pages) as PageKey[]).filter((key) => key.startsWith('ALLIANCE') && !openToAll.includes(key)),
];

export function closeScreens(screens: readonly PageKey[]): void {
  for (const key of screens) sendNotification(SceneCommand[`CLOSE_${key}`]);
}
