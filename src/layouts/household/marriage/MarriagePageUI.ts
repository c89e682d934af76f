/*
 * Lays out the marriage page: a hall with figures at the top and, below it, two tabs with lists of
 * unmarried and married children. The hall holds three layers in one place, for a single child, a
 * couple and the empty state, of which the first is visible at the start. The heights aren't fixed
 * by the constructor: `stretchTo` sets the hall's height and derives the lower part, the figures
 * and the bubbles from it. It has to run once the page has its own height, because it reads
 * `this.height`.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, List, Tab, VBox, ViewStack } from '../../../kit/index.ts';
import { FullRedDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';
import { ChatBubbleUI } from '../ChatBubbleUI.ts';
import { fill, label, light, yellowButton } from './looks.ts';
import { MarriageChildrenItemUI } from './MarriageChildrenItemUI.ts';
import { MarriedItemUI } from './MarriedItemUI.ts';
import { PondUI } from './PondUI.ts';

const told = { fontSize: 32, color: '#ffdc39' } as const;
const list = { centerX: 0, top: 14, bottom: 0, width: 1012 } as const;
/**
 * The figures are anchored at the feet, so scaling them leaves them standing 10 above the hall's
 * floor.
 */
const standing = { bottom: 10, anchorX: 0.5, anchorY: 1 } as const;
const [hallTop, hallHeight, pictureHeight] = [256, 760, 900];
/** The height of everything around the list of unmarried children, and the distance between its rows. */
const [belowHall, rowStep] = [331, 111];

export class MarriagePageUI extends Box {
  readonly dialog = this.add(FullRedDialogUI);
  readonly topBox = this.add(HBox, { centerX: -40, top: 202, space: 24 });
  readonly motherNameLab = this.topBox.add(Label, told);
  readonly honeyValueLab = this.topBox.add(Label, told);
  readonly timeLab = this.topBox.add(ConvertLabel, { ...told, color: '#f0e9de', qvKey: '(亲密度影响孩子升级属性)' });

  /**
   * Has no height until `stretchTo` is called, and cuts off what reaches beyond its edges.
   */
  readonly hall = this.add(Box, { left: 25, right: 25, top: hallTop, clip: true, corners: '14,14,14,14' });
  readonly bg = this.hall.add(Image, {
    centerX: 0,
    bottom: 0,
    anchorX: 0.5,
    anchorY: 1,
    skin: 'def/assets/marriage/bg_marriage.jpg',
  });

  readonly childrenBox = this.hall.add(Box, fill);
  readonly iconImg = this.childrenBox.add(Image, { ...standing, centerX: -220 });
  readonly tipsImg = this.childrenBox.add(ChatBubbleUI, { left: 20, width: 440, visible: false });
  readonly chTipsLabel = this.tipsImg.chatLab;

  /**
   * Belongs to the hall and not to `childrenBox`, so hiding that layer leaves this panel visible;
   * it has to be hidden as well.
   */
  readonly childInfoBox = this.hall.add(Image, { right: 20, bottom: 24, skin: 'def/assets/marriage/bg_marriage_panel.png' });
  readonly chNameLabel = this.childInfoBox.add(Label, { ...light, centerX: 0, top: 30, fontSize: 44, underline: true });
  readonly lines = this.childInfoBox.add(VBox, { left: 76, top: 106, space: 10 });
  readonly chLevelLabel = this.lines.add(Label, { ...light, color: '#ffdc39' });
  readonly chPropertyLabel = this.lines.add(Label, { ...light, color: '#ffdc39' });
  readonly chForceLabel = this.lines.add(Label, light);
  readonly chIntelligenceLabel = this.lines.add(Label, light);
  readonly chPoliticLabel = this.lines.add(Label, light);
  readonly chCharmLabel = this.lines.add(Label, light);
  /**
   * Sits just above the button, whose top edge is at 30 + 92 = 122 from the panel's bottom.
   */
  readonly countDownLabel = this.childInfoBox.add(Label, { centerX: 0, bottom: 128, fontSize: 32, visible: false });
  readonly proposeBtn = this.childInfoBox.add(Box, { centerX: 0, bottom: 30, width: 250, height: 92 });
  readonly proposeBtnImg = this.proposeBtn.add(ScaleButton, { ...yellowButton, width: 250, height: 92 });
  readonly proposeBtnLab = this.proposeBtnImg.add(ConvertLabel, { ...label, qvKey: '提亲' });

  /**
   * Drawn over the child's layer and the panel, since it is added later.
   */
  readonly marriedBox = this.hall.add(Box, { ...fill, visible: false });
  readonly leftIconImg = this.marriedBox.add(Image, { ...standing, centerX: -200 });
  readonly rightIconImg = this.marriedBox.add(Image, { ...standing, centerX: 200 });
  readonly marriedTipImg = this.marriedBox.add(ChatBubbleUI, { centerX: -20, width: 560 });

  /** The matchmaker, who shows while there is no child to show. */
  readonly emptyBox = this.hall.add(Box, { ...fill, visible: false });
  readonly meipoImg = this.emptyBox.add(Image, { ...standing, centerX: 220, width: 356, height: 607, skin: 'gd_full_10003_png' });
  readonly emptyTip = this.emptyBox.add(ChatBubbleUI, { centerX: -10, width: 520 });

  /**
   * Its top is set by `stretchTo`, so its height is what remains between the hall and 25 above the
   * page's bottom.
   */
  readonly lower = this.add(Box, { left: 25, right: 25, bottom: 25 });
  /**
   * The tabs are added in the same order as the lists in `viewStack`, so one index fits both. Keep
   * the two orders alike.
   */
  readonly btnTab = this.lower.add(Tab, { left: 10, top: 0, space: 10 });
  readonly singleTab = this.btnTab.add(TabButtonUI);
  readonly marriedTab = this.btnTab.add(TabButtonUI);
  /**
   * Runs down to the bottom of `lower`, behind the lists and the button.
   */
  readonly pond = this.lower.add(PondUI, { ...fill, top: 86 });
  /**
   * Ends 206 above the bottom, which keeps the rows clear of the button below, whose top edge is
   * at 4 + 200 = 204.
   */
  readonly viewStack = this.lower.add(ViewStack, { ...fill, top: 86, bottom: 206 });
  /**
   * `rowStep` is this list's row height of 105 plus the `spaceY` of 6, and `belowHall` contains
   * its top of 14. A change here has to be made there too.
   */
  readonly childrenList = this.viewStack.add(new List(MarriageChildrenItemUI), { ...list, spaceY: 6 });
  readonly marriedList = this.viewStack.add(new List(MarriedItemUI), { ...list, spaceY: 20 });

  readonly btn = this.lower.add(Box, { left: 16, bottom: 4, width: 190, height: 200 });
  readonly btnImg = this.btn.add(ScaleButton, fill);
  /**
   * Added after `btnImg`, so the number lies over the button's upper right corner.
   */
  readonly numBox = this.btn.add(Image, { right: 0, top: 6, width: 68, height: 68, skin: 'gd_icon_empty_png' });
  readonly numLab = this.numBox.add(Label, {
    centerX: 0,
    centerY: -1,
    fontSize: 36,
    color: '#ffffff',
    stroke: 4,
    strokeColor: '#4d1013',
  });

  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.singleTab.lab.qvKey = '未婚子嗣';
    this.marriedTab.lab.qvKey = '已婚子嗣';
    this.marriedTipImg.chatLab.qvKey = '孩儿夫妇前来向父亲大人请安！';
  }

  /** Scales the hall and the people in it to the stage's height. */
  protected stretchTo(scale: number): void {
    // A scale of 1 gives a hall of 760 and a scale of 1.25 one of 950.
    const height = hallHeight * scale;
    this.hall.height = height;
    // The picture is enlarged only when the hall is higher than it: 760 / 900 is below 1 and gives
    // 1, while 950 / 900 gives about 1.06. Without this a strip at the top of a high hall would
    // stay bare.
    this.bg.scale = Math.max(1, height / pictureHeight);
    // Must come before the list is measured, which reads this top. At a scale of 1 it is 256 + 760
    // + 14 = 1030.
    this.lower.top = hallTop + height + 14;
    // If only a thin line of a further row could be seen at the bottom, the list ends above it.
    const sliver = (this.height - this.lower.top - belowHall) % rowStep;
    // For a page of 1920 at a scale of 1, 1920 - 1030 - 331 = 559 holds five steps of 111 and a
    // rest of 4, so the list ends 4 higher. A rest of 24 or more stays visible as part of the next
    // row. Without the 0, the value from an earlier call would remain.
    this.childrenList.bottom = sliver < 24 ? sliver : 0;
    for (const figure of [this.iconImg, this.leftIconImg, this.rightIconImg, this.meipoImg]) figure.scale = scale;
    // The bubbles' distance from the hall's top grows with the scale, but their size doesn't.
    for (const bubble of [this.tipsImg, this.marriedTipImg, this.emptyTip]) bubble.top = 12 * scale;
  }
}
