import { type Notice, notice, registerCommand, sendNotification } from '../mvc/index.ts';
import { JailCommand } from '../campaign/JailCommand.ts';
import { GameCommand } from '../net/GameCommand.ts';
import type { AppContainer } from './AppContainer.ts';
import { type PageEntry, type PageKey, type PageNotices, pages } from './pages.ts';
import type { NormalToast, SpecialToast } from './toast.ts';

/** The texts of notices that aren't just the notice's name in lower case. */
const ownNames: { readonly [Name in keyof PageNotices]?: string } = {
  CLOSE_WELFARE: 'close_show_welfare',
  SHOW_MAILS_INFO_DAILOG: 'show_mails_info_dialog',
  CLOSE_MAILS_INFO_DAILOG: 'close_mails_info_dialog',
  SHOW_YAMUN_LOTTERY_AWARD: 'show_yamun_award_dialog',
  CLOSE_YAMUN_LOTTERY_AWARD: 'close_yamun_award_dialog',
  CLOSE_RANKING: 'close_rinking',
  CLOSE_LOCAL_RANKING: 'close_local_rinking',
  CLOSE_CROSS_RANKING: 'close_cross_rinking',
  SHOW_RESTAURANT_HOLD_MSG_DIALOG: 'show_restaurant_hold_msg_result',
  CLOSE_RESTAURANT_HOLD_MSG_DIALOG: 'close_restaurant_hold_msg_result',
  SHOW_WXMINI_SHARE: 'show_weixinmini_share',
  CLOSE_WXMINI_SHARE: 'close_weixinmini_share',
  SHOW_CHARGE_ACTIVITY_DIALOG: 'show_charge_avtivity_dialog',
  CLOSE_CHARGE_ACTIVITY_DIALOG: 'close_charge_avtivity_dialog',
};

const named = (name: keyof PageNotices) => [name, notice(ownNames[name] ?? name.toLowerCase())] as const;
const keys = Object.keys(pages) as PageKey[];

/** An icon that flies from a point of the screen into the bag on the home screen, which shows it. */
export interface AwardFlight {
  readonly id: number;
  readonly x: number;
  readonly y: number;
  readonly fun?: () => void;
}

/** The one way to open and close screens: `sendNotification(SceneCommand.SHOW_GUEST)`. */
export const SceneCommand = {
  ...(Object.fromEntries(keys.flatMap((key) => [named(`SHOW_${key}`), named(`CLOSE_${key}`)])) as unknown as PageNotices),
  /** Closes all pages for good, because the account changes. */
  CLEAR_ALL_PAGE: notice('clear_all_page'),
  /** Something that pages were waiting for has ended, so they may be renewed now. */
  FOLLOW_RECORD: notice('follow_record'),
  /** The busy overlay, counted: each showing needs its closing. */
  SHOW_LOADING_PRO: notice('show_loading_pro'),
  CLOSE_LOADING_PRO: notice('close_loading_pro'),
  PROGRESS_LOADING: notice<{ readonly current: number; readonly total: number }>('progress_loading'),
  SHOW_NORMAL_TOAST: notice<NormalToast>('show_normal_toast'),
  SHOW_SPECIAL_TOAST: notice<SpecialToast>('show_special_toast'),
  SHOW_AWARD_ITEM_TWEEN: notice<AwardFlight>('show_award_item_tween'),
  CLOSE_RANKING_LIST: notice('close_ranking_list'),
} as const;

const notices = SceneCommand as unknown as Readonly<Record<string, Notice<never>>>;

export const closeNotice = (entry: PageEntry): Notice =>
  notices[`CLOSE_${keys.find((key) => pages[key] === entry)}`] as unknown as Notice;

type Way = (body: never) => void;

/** Pages that are opened or closed in a way of their own. */
function ownWays(container: AppContainer): { readonly [Name in keyof PageNotices]?: Way } {
  const home = (show: boolean) => () => container.enter(pages.HOME as PageEntry<unknown>, { show });
  return {
    SHOW_HOME: home(true),
    SHOW_MAP: home(false),
    SHOW_ZOZUZ_GIFT_DIALOG: (gift) => void container.openAbove(pages.ZOZUZ_GIFT_DIALOG, gift),
    // The icon that was tapped may be in the dialog of the login gift, which is above all others.
    SHOW_ITEM_INFO_DIALOG: (item) =>
      container.view(pages.ZOZUZ_GIFT_DIALOG)?.parent
        ? void container.openAbove(pages.ITEM_INFO_DIALOG, item)
        : container.enter(pages.ITEM_INFO_DIALOG as PageEntry<unknown>, item),
    // This notice may hold the only way back to the server, so no page may open over it.
    SHOW_CONFIRM_INFO_DIALOG: (news) => void container.openAbove(pages.CONFIRM_INFO_DIALOG, news),
    CLOSE_CREATE_ROLE_PAGE: () => container.discard(pages.CREATE_ROLE_PAGE),
    SHOW_CELL: () => {
      sendNotification(JailCommand.CELL_SHOW_FLAG, true);
      container.enter(pages.CELL as PageEntry<unknown>);
    },
    CLOSE_CELL: () => {
      container.close(pages.CELL);
      sendNotification(JailCommand.CELL_SHOW_FLAG, false);
    },
    // The news board slides out first and leaves the display by itself.
    CLOSE_YAMUN_MORE_INFO: () => container.view(pages.YAMUN_MORE_INFO)?.onDismiss?.(),
  };
}

export function registerSceneCommand(container: AppContainer): void {
  const own = ownWays(container);
  for (const key of keys) {
    const entry = pages[key] as PageEntry<unknown>;
    const show: Way = own[`SHOW_${key}`] ?? ((body: unknown) => container.enter(entry, body));
    const close: Way = own[`CLOSE_${key}`] ?? (() => container.close(entry));
    registerCommand(notices[`SHOW_${key}`]!, show);
    registerCommand(notices[`CLOSE_${key}`]!, close);
  }
  registerCommand(GameCommand.RECORD_MOVED, () => container.renew());
  registerCommand(SceneCommand.FOLLOW_RECORD, () => container.followRecord());
  registerCommand(SceneCommand.CLEAR_ALL_PAGE, () => container.clearAllPage());
  registerCommand(SceneCommand.SHOW_LOADING_PRO, () => container.enterLoadingPro());
  registerCommand(SceneCommand.CLOSE_LOADING_PRO, () => container.closeLoadingPro());
  registerCommand(SceneCommand.SHOW_NORMAL_TOAST, (toast) => container.toast.normalShow(toast));
  registerCommand(SceneCommand.SHOW_SPECIAL_TOAST, (toast) => container.toast.specialShow(toast));
}
