import type { PageView } from '../../app/AppContainer.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ShareProxy } from '../../net/ShareProxy.ts';
import { canTake, GiftProxy } from '../GiftProxy.ts';
import { WelfareUIType } from '../WelfareCommand.ts';
import { WelfareProxy } from '../WelfareProxy.ts';
import { AddUI } from './AddUI.ts';
import { CardGiftUI } from './CardGiftUI.ts';
import { FirstRechargeGiftUI } from './FirstRechargeGiftUI.ts';
import { FollowUI } from './FollowUI.ts';
import { MiracleUI } from './MiracleUI.ts';
import { RechargeGiftUI } from './RechargeGiftUI.ts';
import { SignInUI } from './SignInUI.ts';

/** A tab of the welfare page. */
export interface WelfareTab {
  /** The `WelfareUIType` with which the page opens at this tab. */
  readonly type: number;
  /** The button's name for screen readers, its picture, and the picture of the tab's heading. */
  readonly name: string;
  readonly res: string;
  readonly title: string;
  /** Makes the tab's content when the tab is first chosen: all at once would delay the page. */
  readonly make: () => PageView;
  /** Tells whether something waits to be claimed, at once or when the channel has answered. */
  readonly checkTip: (tell: (isDue: boolean) => void) => void;
}

const mostVipGifts = 8;

function tab(type: number, name: string, art: string, make: () => PageView, isDue = () => false): WelfareTab {
  const [res, title] = [`btn_welfare_${art}_png`, `tip_welfare_${art}_png`];
  return { type, name, res, title, make, checkTip: (tell) => tell(isDue()) };
}

function followTab(share: ShareProxy): WelfareTab {
  const checkTip: WelfareTab['checkTip'] = (tell) => share.checkFollow((follows) => tell(follows && !share.wxGiftData?.gotten));
  return { ...tab(WelfareUIType.AddWX, '关注', 'follow', () => new AddUI()), checkTip };
}

/** The rewards of the levels from VIP 2 on, in the server's order. */
function vipTabs(welfare: WelfareProxy): WelfareTab[] {
  return (welfare.vipData?.levelRewards ?? []).slice(0, mostVipGifts).map(({ id }, index) => {
    const isDue = (): boolean => {
      // A later login may not bring this reward any more.
      const reward = welfare.getVipLevelAwardById(id!);
      return !!reward && welfare.isDue(reward);
    };
    const level = index + 2;
    const own = tab(WelfareUIType.VIP2 + index, `VIP${level}`, `V${level}`, () => new RechargeGiftUI(id!), isDue);
    return { ...own, title: 'tip_welfare_VIP_png' };
  });
}

/** All tabs that a player has, in their order. */
export function makeTabs(): WelfareTab[] {
  const [welfare, gifts, share] = [retrieveProxy(WelfareProxy), retrieveProxy(GiftProxy), retrieveProxy(ShareProxy)];
  const { SignIn, MonthCardGift, YearCardGift, FirstRechargeGift, Miracle, SecondLogin, SevenLogin } = WelfareUIType;
  return [
    tab(
      SignIn,
      '签到',
      'signIn',
      () => new SignInUI(),
      () => welfare.hasSignInTip,
    ),
    tab(MonthCardGift, '月卡', 'monthCard', () => new CardGiftUI('monthCard')),
    tab(YearCardGift, '年卡', 'yearCard', () => new CardGiftUI('yearCard')),
    tab(
      FirstRechargeGift,
      '首充',
      'firsr_recharge',
      () => new FirstRechargeGiftUI(),
      () => gifts.hasFirstRechargeGiftTip,
    ),
    tab(Miracle, '神迹', 'miracle', () => new MiracleUI()),
    ...(share.hasFollow ? [followTab(share)] : []),
    tab(
      SecondLogin,
      '次日',
      'second_login',
      () => new FollowUI('secondLoginGift'),
      () => canTake(share.secondLoginGift),
    ),
    tab(
      SevenLogin,
      '七日',
      'seven_login',
      () => new FollowUI('sevenLoginGift'),
      () => canTake(share.sevenLoginGift),
    ),
    ...vipTabs(welfare),
  ];
}
