import { AppContainer } from '../../src/app/AppContainer.ts';
import { type BodyOf, type PageEntry, type PageKey, pages } from '../../src/app/pages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { type Notice, sendNotification } from '../../src/mvc/index.ts';
import { later, view } from '../screen.ts';

/** Bodies for the notices of pages that need one to open. */
const bodies: { readonly [Key in PageKey]?: BodyOf<Key> } = {
  WELFARE: 0,
  SCHOOL_SELECT_DIALOG: { seatID: 1 },
  TIME_LIMIT_REWARD_ITEM_DIALOG: 1,
  HOUSE: { id: 1 },
};

/** Pages that only open at certain times or after certain actions. */
const closed: readonly PageKey[] = [
  'CREATE_ROLE_PAGE',
  'WXMINI_SHARE',
  'STORY',
  'GUIDE_PAGE',
  'CHILD_TAKE_EXAM',
  'MARRIAGE_SUCCESS',
  'NO_ALLIANCE',
  'ACADEMY_SITE_DETAIL',
  'HERO_ACTIVITY',
  'STORE_ACTIVITY',
  'CHARGE_ACTIVITY_DIALOG',
];
/** Dialogs without a resource group. They open over another page, but need no choice that is made there. */
const above: readonly PageKey[] = [
  'MAINLINE_TASK',
  'ADD_LAVEL',
  'COPY_RANK_DIALOG',
  'COPY_EXCHANGE_DIALOG',
  'MARRIAGE_RECORD_DIALOG',
  'ADD_LUCK',
  'YAMUN_RANK_DIALOG',
  'LOCAL_RANKING',
  'TRADE_RANK_DIALOG',
  'AGGRESS_RANK_DIALOG',
  'CHAT',
  'ALLIANCE_BUILD_DIALOG',
  'ALLIANCE_MEMBERS_DIALOG',
  'ALLIANCE_COPY_DIALOG',
  'ALLIANCE_EXCHANGE_DIALOG',
  'ALLIANCE_MANAGE_DIALOG',
  'ALLIANCE_MANAGE_INFO_DIALOG',
  'ALLIANCE_MANAGE_ACCESSION_DIALOG',
  'ALLIANCE_MANAGE_ATTORN_DIALOG',
  'ACADEMY_BOOKS_DIALOG',
  'ACADEMY_CREATE_TEAM_DIALOG',
  'RESTAURANT_EXCHANGE_DIALOG',
  'RESTAURANT_HOLD_DIALOG',
  'RESTAURANT_RANK_DIALOG',
];
const isOpenable = (key: PageKey): boolean =>
  key in bodies || above.includes(key) || (!!pages[key].group && !closed.includes(key));

/** Pages that open without a choice made on another page; `PAGES=STORE,TRADE` takes only some. */
export const openable = (Object.keys(pages) as PageKey[]).filter(
  process.env['PAGES'] ? (key) => process.env['PAGES']!.split(',').includes(key) : isOpenable,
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

/** Shows the mansion, after all pages were removed as at a new start. */
export async function startAnew(): Promise<void> {
  sendNotification(SceneCommand.CLEAR_ALL_PAGE);
  sendNotification(SceneCommand.SHOW_HOME);
  await later(500);
}
