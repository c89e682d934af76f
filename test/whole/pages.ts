import { AppContainer } from '../../src/app/AppContainer.ts';
import { type PageEntry, type PageKey, pages } from '../../src/app/pages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { type Notice, sendNotification } from '../../src/mvc/index.ts';
import { later, view } from '../screen.ts';

/** Pages that open with something to show. */
const bodies: { readonly [Key in PageKey]?: unknown } = {
  WELFARE: 0,
  STORE_ACTIVITY: 1,
  HERO_ACTIVITY: 1,
  SCHOOL_SELECT_DIALOG: { seatID: 1 },
  TIME_LIMIT_REWARD_ITEM_DIALOG: 1,
  TIME_LIMIT_RANK_DIALOG: 1,
  HOUSE: { id: 1 },
};

/** What tells of a moment, asks a question, speaks by chance, or opens only from a choice made on another page. */
const isPassing =
  /SERVER|CREATE_ROLE|LOADING|STORY|GUIDE|SHARE|SELECT|CHOSE|CHOICE|EXILE|ALLIANCE_FIGHT|RESULT|SUCCESS|UNLOCK|BORN|CROSS_RANKING|EMOTICON|INPUT_TEXT|MIRACLE|GAME_TIP|TIPS|CONFIRM|TEST_DIALOG|WXMINI|ZOZUZ|NAME|ITEM|AWARD|SUPPRESS|ALLIANCE_INFO|ARREST|PRISONER|OTHER|PROPOSE_RE|CHONGXING|ONE_KEY|SET_JOB|WORSHIP|FIGHT_DIALOG|YAMUN_(FIGHT|MANAGE|ONEKEY|STORE)|^INFO_DIALOG|START_TYPE/;

/** Pages that open by themselves; `PAGES=STORE,TRADE` takes only some. */
export const openable = (Object.keys(pages) as PageKey[]).filter(
  (key) => process.env['PAGES']?.split(',').includes(key) ?? !isPassing.test(key),
);

const notices = SceneCommand as unknown as Readonly<Record<string, Notice<unknown>>>;

export const isOpen = (key: PageKey): boolean => !!view(AppContainer).view(pages[key] as PageEntry)?.parent;

export async function open(key: PageKey): Promise<boolean> {
  sendNotification(notices[`SHOW_${key}`]!, bodies[key]);
  await later(1500);
  return isOpen(key);
}

export async function close(key: PageKey): Promise<void> {
  sendNotification(notices[`CLOSE_${key}`]!, undefined);
  await later(500);
}

/** Home with new pages, as after a new start. */
export async function startAnew(): Promise<void> {
  sendNotification(SceneCommand.CLEAR_ALL_PAGE);
  sendNotification(SceneCommand.SHOW_HOME);
  await later(500);
}
