import { type PageKey, pages } from '../app/pages.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { sendNotification } from '../mvc/index.ts';

/** What closes, in this order, when the player gets into an alliance. */
export const outsiderScreens = [
  'ITEM_USE_DIALOG',
  'ALLIANCE_CREATE_DIALOG',
  'ALLIANCE_SEARCH_DIALOG',
  // This dialog may be open in front of the ranking, and would stay open without it.
  'ALLIANCE_INFO_DIALOG',
  'ALLIANCE_RANK_DIALOG',
  'NO_ALLIANCE',
] as const;

/** What closes when the player isn't one of his alliance's leaders any more. */
export const leaderScreens = [
  'ALLIANCE_MANAGE_ACCESSION_DIALOG',
  'ALLIANCE_MANAGE_INFO_DIALOG',
  'ALLIANCE_MANAGE_DIALOG',
  'ALLIANCE_SET_JOB_DIALOG',
] as const;

/** What stays open when the player leaves his alliance, as he may found or find another. The last two close by themselves. */
const openToAll: readonly PageKey[] = [
  'ALLIANCE_CREATE_DIALOG',
  'ALLIANCE_SEARCH_DIALOG',
  'ALLIANCE_RECHARGE_REWARD',
  'ALLIANCE_RECHARGE_GET_REWARDS_RECORD_DIALOG',
];

/** What closes when the player leaves his alliance: all its pages but those above. */
export const memberScreens: readonly PageKey[] = [
  // These common dialogs may be asking something about the alliance.
  'TIPS_DIALOG',
  'CHANGE_NAME_DIALOG',
  'ITEM_USE_DIALOG',
  ...(Object.keys(pages) as PageKey[]).filter((key) => key.startsWith('ALLIANCE') && !openToAll.includes(key)),
];

export function closeScreens(screens: readonly PageKey[]): void {
  for (const key of screens) sendNotification(SceneCommand[`CLOSE_${key}`]);
}
