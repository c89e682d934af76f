import type { Gift } from '../../../content/proto/messages.ts';
import { GuestProxy } from '../../heroes/GuestProxy.ts';
import { GiftProxy } from '../../items/GiftProxy.ts';
import { WelfareProxy } from '../../items/WelfareProxy.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ShareProxy } from '../../net/ShareProxy.ts';
import { AchieveProxy } from '../AchieveProxy.ts';
import type { HomeUI } from '../HomeUI.ts';
import { MailProxy } from '../MailProxy.ts';
import { MissionProxy } from '../MissionProxy.ts';

const isDue = (gift: Gift | undefined): boolean => !!gift?.canGet && !gift.gotten;

/** The red dots of the bottom menu and of the mailbox. */
export function showMenuTips({ missionBtn, achieveBtn, guestBtn, welfareBtn, map }: HomeUI): void {
  missionBtn.tipImg.visible = retrieveProxy(MissionProxy).hasTip;
  achieveBtn.tipImg.visible = retrieveProxy(AchieveProxy).hasTip;
  guestBtn.tipImg.visible = retrieveProxy(GuestProxy).hasTip;
  map.mailsBtn.tipImg.visible = retrieveProxy(MailProxy).hasTip;

  const share = retrieveProxy(ShareProxy);
  const tips = [
    retrieveProxy(WelfareProxy).hasTip,
    retrieveProxy(GiftProxy).hasFirstRechargeGiftTip,
    isDue(share.secondLoginGift),
    isDue(share.sevenLoginGift),
  ];
  welfareBtn.tipImg.visible = tips.includes(true);
  // The channel is asked, and may take its time.
  if (!welfareBtn.tipImg.visible && share.hasFollow) {
    share.checkFollow((follows) => {
      if (follows && !share.wxGiftData?.gotten) welfareBtn.tipImg.visible = true;
    });
  }
}
