import { GuestProxy } from '../../heroes/GuestProxy.ts';
import { canTake, GiftProxy } from '../../items/GiftProxy.ts';
import { WelfareProxy } from '../../items/WelfareProxy.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ShareProxy } from '../../net/ShareProxy.ts';
import { AchieveProxy } from '../AchieveProxy.ts';
import type { HomeUI } from '../HomeUI.ts';
import { MailProxy } from '../MailProxy.ts';
import { MissionProxy } from '../MissionProxy.ts';

/** The red dots of the bottom menu and of the mailbox. */
export function showMenuTips({ missionTipImg, achieveTipImg, guestTipImg, welfareTipImg, map }: HomeUI): void {
  missionTipImg.visible = retrieveProxy(MissionProxy).hasTip;
  achieveTipImg.visible = retrieveProxy(AchieveProxy).hasTip;
  guestTipImg.visible = retrieveProxy(GuestProxy).hasTip;
  map.mailTipImg.visible = retrieveProxy(MailProxy).hasTip;

  const share = retrieveProxy(ShareProxy);
  const tips = [
    retrieveProxy(WelfareProxy).hasTip,
    retrieveProxy(GiftProxy).hasFirstRechargeGiftTip,
    canTake(share.secondLoginGift),
    canTake(share.sevenLoginGift),
  ];
  welfareTipImg.visible = tips.includes(true);
  // Only the channel knows whether the player follows the game, and its answer may take a while.
  if (!welfareTipImg.visible && share.hasFollow) {
    share.checkFollow((follows) => {
      if (follows && !share.wxGiftData?.gotten) welfareTipImg.visible = true;
    });
  }
}
