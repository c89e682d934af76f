import { alive } from '../../../../app/widgets/alive.ts';
import { DigitRow } from '../../../../app/widgets/DigitRow.ts';
import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, RichText, VBox } from '../../../../kit/index.ts';
import { addValue } from '../../../shared/rowParts.ts';
import { backdrop, covering, edged, exit } from '../parts.ts';
import { StrengthBarUI } from '../StrengthBarUI.ts';

const heading = { ...edged, fontSize: 40, color: '#fffdb8' } as const;
const [opponentBottom, ownHeight] = [650, 560];
/** The height that both sides and the emblem between them need. On a lower page everything gets smaller. */
const leastHeight = 1640;
/** The distance from the middle of the background up to the top of the judge's hat. */
const judgeRises = 214;

/** The two sides before a debate: the heroes whom the opponent offers, and the player's own. */
export class YamunFightStartPageUI extends Box {
  readonly bg = this.add(Image, { ...backdrop, skin: 'yamen_bg1_jpg' });
  readonly content = this.add(Box, { left: 0, top: 0 });

  readonly topBox = this.content.add(Image, {
    left: 0,
    right: 0,
    top: 140,
    height: opponentBottom - 140,
    skin: 'yamen_bg11_png',
  });
  readonly topLeftLab = this.topBox.add(Label, { ...heading, left: 30, top: 46 });
  readonly topRightBox = this.topBox.add(RichText, { right: 20, top: 49 });
  readonly iconG = this.topBox.add(HBox, { centerX: 0, top: 116, height: 360, space: 5 });
  readonly titleImg = this.content.add(Image, { centerX: 0, top: 32, skin: 'title78_png' });
  readonly closeBtn = this.content.add(ScaleButton, exit);

  readonly middleBox = this.content.add(Box, { left: 0, right: 0, top: opponentBottom, bottom: ownHeight });
  /** The emblem between the two sides. It stands on the carpet in the picture. */
  readonly vsImg = this.middleBox.add(Image, { centerX: 90, bottom: 6, anchorX: 0.5, anchorY: 0.5, skin: 'yamen_bg2_png' });

  readonly bottomBox = this.content.add(Image, { left: 0, right: 0, bottom: 0, height: ownHeight, skin: 'yamen_bg10_png' });
  readonly guestBox = this.bottomBox.add(Box, { left: -20, bottom: 0, width: 580, height: 1005 });
  /** Cuts the figure off at the band below it, so that its shoes don't show under the band. */
  readonly figureBox = this.guestBox.add(Box, { left: 0, right: 0, top: -20, bottom: 110, clip: true });
  readonly iconImg = alive(this.figureBox.add(Image, { left: 0, right: 0, top: 20, height: 1005 }), 'breathe');
  readonly winImg = this.guestBox.add(Image, { left: 0, bottom: 8, skin: 'bg_info_png' });
  readonly winBox = this.winImg.add(HBox, { centerX: 0, centerY: 0 });
  readonly timesImg = this.winBox.add(Image, { skin: 'ym_win_x_png' });
  readonly winNum = this.winBox.add(DigitRow, { series: 'ym_win_', digitWidth: 65 });
  readonly streakImg = this.winBox.add(Image, { skin: 'bg_yamun_win_png' });

  readonly infoBox = this.bottomBox.add(VBox, { right: 30, top: 56, width: 500, space: 30 });
  readonly bottomTopLab = this.infoBox.add(Label, heading);
  readonly bottomLab1 = this.infoBox.add(Label, heading);
  readonly bottomLab2 = addValue(this.infoBox, '综合资质', {}, 38);
  readonly bottomLab3 = addValue(this.infoBox, '攻击加成', {}, 38);
  readonly bottomLab4 = addValue(this.infoBox, '技能加成', {}, 38);
  readonly pb = this.bottomBox.add(StrengthBarUI, { right: 30, bottom: 56, width: 500 });

  readonly oneKeyBox = this.content.add(ScaleButton, {
    left: 16,
    top: opponentBottom + 20,
    skin: 'btn_yamun_one_key_png',
    ariaLabel: '一键缉捕',
  });
  readonly storeBtn = this.content.add(ScaleButton, {
    right: 20,
    bottom: ownHeight + 20,
    skin: 'btn_yamun_store_png',
    ariaLabel: '加成',
  });

  constructor() {
    super();
    this.onResize(() => {
      const scale = Math.min(1, this.height / leastHeight) || 1;
      this.content.set({ scale, width: this.width / scale, height: this.height / scale });
      this.bg.scale = covering(this);
      // On a low page the background is moved down, so that the opponents don't cover the judge's head.
      this.bg.centerY = Math.max(0, opponentBottom * scale + judgeRises - this.height / 2);
    });
  }
}
