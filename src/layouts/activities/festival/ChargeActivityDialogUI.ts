import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, Image, Label, ProgressBar, Tab, ViewStack } from '../../../kit/index.ts';
import { bed, button, caption } from '../../shared/frames.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';
import { takenStamp } from '../../shared/takenStamp.ts';
import { bigButton, bigCaption } from '../parts.ts';

const ink = { fontSize: 28, color: '#391e16' } as const;
const shaded = { color: '#ffffff', stroke: 5, strokeColor: '#2b1b17' } as const;
const tab = { width: 330, height: 92 } as const;
const arrow = { top: 835, width: 100, height: 100, skin: 'btn_charge_arrow_png', anchorX: 0.5 } as const;

/** The two series of recharge targets of a festival. It shows one target at a time. */
export class ChargeActivityDialogUI extends Dialog {
  readonly bgImg = this.add(Image, { skin: 'bg_charge_gq_png' });
  readonly titleImg = this.add(Image, { centerX: 0, top: 60, skin: 'text_charge_gq_title_png' });
  readonly tab = this.add(Tab, { centerX: 0, top: 294, space: 24 });
  readonly pointsTab = this.tab.add(TabButtonUI, { ...tab, skin: 'btn_charge_tab_points_png', ariaLabel: '累计充值' });
  readonly daysTab = this.tab.add(TabButtonUI, { ...tab, skin: 'btn_charge_tab_days_png', ariaLabel: '累天充值' });

  readonly topBox = this.add(Image, { centerX: 0, top: 380, skin: 'bg_charge_gq_top_png' });
  readonly helpBtn = this.topBox.add(ScaleButton, { left: 26, top: 22, skin: 'btn_charge_help_png', ariaLabel: '规则' });
  readonly descLab = this.topBox.add(Label, { ...ink, left: 92, top: 32 });
  readonly progressBar = this.topBox.add(ProgressBar, {
    left: 34,
    top: 98,
    width: 530,
    height: 35,
    skin: 'def/assets/basic/bg_level_pb_blue.png',
    sizeGrid: '0,40,0,40',
  });
  readonly progressLab = this.progressBar.add(Label, { ...shaded, centerX: 0, centerY: 0, fontSize: 28, strokeColor: '#894400' });
  readonly needLab = this.topBox.add(Label, { ...ink, left: 40, top: 150 });
  readonly rechargeBtn = this.topBox.add(ScaleButton, { ...button, right: 26, top: 92, skin: 'btn_yellow_png' });
  readonly rechargeLab = this.rechargeBtn.add(ConvertLabel, { ...caption, qvKey: '充值' });

  readonly viewStack = this.add(ViewStack, { centerX: 0, top: 610, width: 617, height: 550, clip: true });
  readonly leftBtn = this.add(ScaleButton, { ...arrow, centerX: -372, scaleX: -1, ariaLabel: '上一档' });
  readonly rightBtn = this.add(ScaleButton, { ...arrow, centerX: 372, ariaLabel: '下一档' });

  readonly getBtnBox = this.add(ScaleButton, { ...bigButton, centerX: 0, top: 1180, skin: 'btn_charge_get_png' });
  readonly getLab = this.getBtnBox.add(ConvertLabel, { ...bigCaption, qvKey: '领取' });
  readonly gottenImg = this.add(Image, { ...takenStamp, centerX: 0, top: 1155 });
  readonly tipsLab = this.add(ConvertLabel, {
    ...shaded,
    right: 50,
    bottom: 44,
    fontSize: 28,
    qvLeftKey: '（',
    qvKey: '每充值1元宝=1积分',
    qvRightKey: '）',
  });
  readonly remainTimeLab = this.add(Label, { ...shaded, centerX: 0, bottom: -50, fontSize: 30 });
  readonly closeBox = this.add(Box, { right: -18, top: -18, width: 104, height: 104 });
  readonly closeBtn = this.closeBox.add(ScaleButton, { width: 104, height: 104, skin: 'btn_close_png', ariaLabel: '关闭' });

  constructor() {
    super();
    for (const label of [this.progressLab, this.remainTimeLab]) bed(label);
    this.set({ width: 920, height: 1390 });
  }
}
