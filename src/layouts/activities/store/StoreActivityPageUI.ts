import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, VBox } from '../../../kit/index.ts';
import { SceneryUI } from '../../shared/SceneryUI.ts';
import { redDot } from '../parts.ts';

const line = { left: 60, fontSize: 34, color: '#24ff00' } as const;

/** The cover of a store event. */
export class StoreActivityPageUI extends Box {
  readonly bgImg = this.add(SceneryUI);
  readonly titleImg = this.add(Image, { centerX: 0, top: 50 });

  readonly doors = this.add(VBox, { left: 16, top: 150, space: 14 });
  readonly storeBtn = this.doors.add(ScaleButton, { skin: 'btn_store_activity_store_png', ariaLabel: '活动商店' });
  readonly exchangeBtn = this.doors.add(ScaleButton, { skin: 'btn_store_activity_exchange_png', ariaLabel: '积分兑换' });
  readonly rankBtn = this.doors.add(ScaleButton, { skin: 'btn_store_activity_rank_png', ariaLabel: '排行奖励' });
  readonly rankTipImg = this.rankBtn.add(Image, { ...redDot, right: 20, top: 10 });

  readonly enterBtn = this.add(ScaleButton, {
    centerX: 0,
    bottom: 530,
    skin: 'btn_store_activity_enter_png',
    ariaLabel: '进入活动',
  });
  readonly closedImg = this.add(Image, { centerX: 0, bottom: 530, skin: 'bg_store_activity_closed_png' });
  readonly endedImg = this.closedImg.add(Image, { centerX: 0, centerY: 0, skin: 'text_store_activity_end_png' });
  readonly countdownLab = this.closedImg.add(Label, { centerX: 0, centerY: 0, fontSize: 54, bold: true, color: '#ffdc39' });

  readonly infoImg = this.add(Image, { left: 0, right: 0, bottom: -8, height: 510, skin: 'bg_store_activity_info_png' });
  readonly nameLab = this.infoImg.add(Label, { centerX: 0, top: 56, fontSize: 50, bold: true, color: '#ffdc39' });
  readonly descLab = this.infoImg.add(Label, {
    left: 60,
    top: 142,
    width: 960,
    fontSize: 40,
    leading: 16,
    wordWrap: true,
    color: '#f0e9de',
  });
  readonly dateLab = this.infoImg.add(Label, { ...line, bottom: 112 });
  readonly timeLab = this.infoImg.add(Label, { ...line, bottom: 58 });
  readonly closeBtn = this.add(ScaleButton, { right: 20, top: 20, skin: 'btn_exit_png', ariaLabel: '退出' });

  constructor() {
    super();
    // The picture is aligned to the bottom, as the button is. On a low screen it is cut off at the top.
    this.bgImg.el.style.backgroundPosition = 'center bottom';
  }
}
