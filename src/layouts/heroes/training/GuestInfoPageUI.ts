/*
 * Builds the training page of one hero. The upper box holds the picture, the name, the level, the
 * attributes and the bar; below it, three tabs choose between the lists of books, skills and halos
 * in a view stack. Several parts get no vertical position here, so the code that uses the page has
 * to place them. It also fills in the data and connects the tabs to the stack.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, HBox, Image, Label, List, Tab, VBox, ViewStack } from '../../../kit/index.ts';
import { bed, button, caption, inlay } from '../../shared/frames.ts';
import { FullBlueDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { FieldSceneryUI } from '../../shared/SceneryUI.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';
import { GuestAptitudeItemUI } from './GuestAptitudeItemUI.ts';
import { GuestAuraItemUI } from './GuestAuraItemUI.ts';
import { GuestSkillItemUI } from './GuestSkillItemUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
/**
 * The later left and right replace those of fill, which leaves 18 free at the sides.
 */
const list = { ...fill, left: 18, right: 18, spaceY: 8 } as const;

/** An attribute of the hero, with its icon. */
class AttributeUI extends HBox {
  readonly iconImg = this.add(Image, { width: 56, height: 56 });
  readonly lab = this.add(Label, { fontSize: 36, color: '#ffffff' });

  constructor() {
    super();
    // As high as the icon, so that the middle alignment centres the text beside it.
    this.height = 56;
    this.space = 14;
    this.align = 'middle';
  }
}

/** A hero with his level and attributes, and below them the tabs for his training. */
export class GuestInfoPageUI extends Box {
  readonly dialog = this.add(FullBlueDialogUI);

  /**
   * Without a top: this box, the upper box, the tabs, the lower box's upper edge and the tips are
   * placed by the page's user, presumably to suit the height of the screen.
   */
  readonly coinBox = this.add(Image, {
    centerX: 0,
    width: 300,
    height: 47,
    skin: 'def/assets/basic/bg_resource.png',
    sizeGrid: '0,25,0,25',
  });
  /**
   * With 58 against 47 the icon is higher than its box and stands out above, below and to the
   * left.
   */
  readonly coinIcon = this.coinBox.add(Image, { x: -14, centerY: 0, width: 58, height: 58, skin: 'item_19901_small_png' });
  readonly coinLab = this.coinBox.add(Label, { centerX: 20, centerY: 0, fontSize: 32 });

  readonly topBox = this.add(Image, { ...inlay, left: 25, right: 25 });
  readonly scenery = this.topBox.add(FieldSceneryUI, { skin: 'def/assets/guest/bg_guest_info.jpg' });
  /** The hero's picture. The effects of a new level play in this box. */
  readonly iconBox = this.topBox.add(Box, { left: 16, top: 16, bottom: 72, width: 560 });
  /**
   * The anchor at the bottom middle keeps the hero's feet in place when the picture is scaled.
   */
  readonly iconImg = this.iconBox.add(Image, { centerX: 0, bottom: 0, anchorX: 0.5, anchorY: 1 });
  readonly nameBox = this.topBox.add(Image, { left: 20, top: 10, skin: 'def/assets/basic/gd_guest_name.png' });
  readonly nameLab = this.nameBox.add(Label, { centerX: 0, centerY: -2, fontSize: 38, align: 'center' });
  readonly statusImg = this.topBox.add(Image, { left: 410, top: 24, width: 150, height: 62 });

  readonly infoBox = this.topBox.add(Image, {
    right: 20,
    centerY: -32,
    width: 430,
    height: 630,
    skin: 'def/assets/guest/bg_guest_values.png',
    sizeGrid: '30,30,30,30',
  });
  /**
   * A box around the label with its anchor in the middle, so that it can be scaled about its
   * centre.
   */
  readonly levelBox = this.infoBox.add(Box, { left: 34, top: 26, anchorX: 0.5, anchorY: 0.5 });
  readonly levelLab = this.levelBox.add(Label, { fontSize: 42, color: '#ffdc39' });
  readonly infoBtn = this.infoBox.add(ScaleButton, {
    right: 20,
    top: 18,
    width: 64,
    height: 64,
    skin: 'def/assets/guest/btn_guest_info.png',
    ariaLabel: '属性详情',
  });
  readonly textBox = this.infoBox.add(VBox, { left: 34, top: 98, space: 14 });
  readonly advantageLab = this.textBox.add(Label, { fontSize: 32, color: '#f5d491' });
  readonly totalLab = this.textBox.add(Label, { fontSize: 32, color: '#f5d491' });
  /**
   * Four lines below the two texts. Their index is the order on the screen, and code that fills
   * them must use the same order of attributes.
   */
  readonly attrLabs = [0, 1, 2, 3].map(() => this.textBox.add(AttributeUI));
  readonly upgradeBtn = this.infoBox.add(ScaleButton, { ...button, centerX: 0, bottom: 30, skin: 'btn_yellow_png' });
  readonly upgradeLab = this.upgradeBtn.add(ConvertLabel, { ...caption, qvKey: '升级' });
  /**
   * Inside the button, so it disappears when the button is hidden.
   */
  readonly upgradeTipImg = this.upgradeBtn.add(Image, { right: 0, top: 0, skin: 'icon_red_point_png', visible: false });
  /**
   * Takes the button's place at the highest level; hide the button when showing it.
   */
  readonly maxLab = this.infoBox.add(ConvertLabel, {
    centerX: 0,
    bottom: 40,
    fontSize: 36,
    color: '#ff2300',
    qvKey: '等级已达上限',
    visible: false,
  });

  /**
   * Its upper edge is 14 + 50 = 64 from the bottom, which leaves 8 below the hero's box.
   */
  readonly pb = this.topBox.add(TweenProgressBar, {
    centerX: 0,
    bottom: 14,
    width: 998,
    height: 50,
    skin: 'bg_level_pb_blue_png',
    qvIsOnlyAdd: true,
  });
  readonly pbLab = this.pb.add(Label, { centerX: 0, centerY: 0, fontSize: 30, bold: true });

  readonly tab = this.add(Tab, { left: 34, space: 10 });
  /**
   * The tabs are in the same order as the lists in the view stack: books 0, skills 1, halos 2. A
   * new tab needs its list at the same position.
   */
  readonly bookTab = this.tab.add(TabButtonUI, { width: 220 });
  readonly skillTab = this.tab.add(TabButtonUI, { width: 220 });
  readonly auraTab = this.tab.add(TabButtonUI, { width: 220 });

  readonly bottomBox = this.add(Image, { ...inlay, left: 25, right: 25, bottom: 36 });
  readonly tipsBg = this.add(Image, { left: 25, right: 25, height: 60, skin: 'def/assets/basic/bg_text_yellow.png' });
  /**
   * A child of the page and not of the band behind it, so moving the band doesn't move the text.
   */
  readonly tipsLab = this.add(Label, { fontSize: 34, color: '#ffe9a8' });
  readonly viewStack = this.bottomBox.add(ViewStack, { ...fill, bottom: 12 });
  /**
   * Two books of 490 with a gap of 14 take 994. The skills and halos use the shared settings
   * without columns.
   */
  readonly bookList = this.viewStack.add(new List(GuestAptitudeItemUI), { ...list, repeatX: 2, spaceX: 14 });
  readonly skillList = this.viewStack.add(new List(GuestSkillItemUI), list);
  readonly auraList = this.viewStack.add(new List(GuestAuraItemUI), list);

  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.dialog.title.qvKey = '门客培养';
    // Runs in the constructor, when the bar and its label already exist.
    bed(this.pbLab);
    this.bookTab.lab.qvKey = '资质';
    this.skillTab.lab.qvKey = '技能';
    this.auraTab.lab.qvKey = '光环';
  }
}
