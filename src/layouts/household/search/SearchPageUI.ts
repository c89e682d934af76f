import { caption } from '../../../app/text.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, CheckBox, HBox, Image, Panel } from '../../../kit/index.ts';
import { FullBlueDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { LuckStarsUI } from './LuckStarsUI.ts';

/** The places by their ids: position and size of the building on the map, and position of its sign. */
const places: Readonly<
  Record<number, readonly [x: number, y: number, width: number, height: number, signX: number, signY: number]>
> = {
  1: [2455, 567, 323, 243, 2595, 540],
  2: [2353, 965, 364, 409, 2620, 1025],
  3: [1168, 530, 387, 299, 1400, 540],
  4: [256, 497, 317, 333, 455, 540],
  5: [1793, 1024, 428, 327, 2090, 1025],
  6: [2911, 969, 453, 419, 3265, 1025],
  7: [2895, 503, 368, 341, 3115, 540],
  8: [1782, 506, 414, 333, 1950, 540],
  9: [652, 970, 424, 379, 940, 1025],
  10: [1143, 974, 442, 406, 1465, 1025],
  11: [175, 916, 355, 432, 400, 1025],
  12: [651, 496, 505, 330, 970, 540],
};
const text = { fontSize: 36, color: '#fff3cf' } as const;
const button = { centerX: 0, bottom: 40, width: 219, height: 86 } as const;
const buttonText = { centerX: 0, centerY: -3, fontSize: 38, font: 'button_font' } as const;

/** The map with the places to visit, and the player's stamina and luck. */
export class SearchPageUI extends Box {
  readonly dialog = this.add(FullBlueDialogUI);
  /** Fills the corners between the map's lower edge and the bar below, which has round corners. */
  readonly meadow = this.add(Box, { left: 0, right: 0, bottom: 260, height: 50, color: '#9a8e71' });
  readonly panel = this.add(Panel, { left: 0, right: 0, top: 170, bottom: 289, direction: 'x', isScene: true });
  /** It has the size of the scaled map in `contentBox`, so that the panel scrolls as far as the map reaches. */
  readonly mapBox = this.panel.add(Box, { width: 3634, height: 1456 });
  readonly contentBox = this.mapBox.add(Box, { width: 3634, height: 1456 });
  readonly contentBgBox = this.contentBox.add(Box);
  readonly btnBox = this.contentBox.add(Box);
  readonly titleBox = this.contentBox.add(Box, { mouseEnabled: false });

  readonly infoG = this.add(Image, {
    left: 0,
    right: 0,
    top: 170,
    height: 244,
    skin: 'def/assets/basic/bg_navigation_bar_info.png',
  });

  readonly bottomG = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: 289,
    skin: 'def/assets/basic/bg_dialog_content_blue.png',
    sizeGrid: '20,20,20,20',
  });
  readonly luckBox = this.bottomG.add(HBox, { centerX: 0, top: 40, space: 12, align: 'middle' });
  readonly luckLab = this.luckBox.add(ConvertLabel, { ...text, text: caption('运势', '') });
  readonly starsList = this.luckBox.add(LuckStarsUI);
  readonly addBtn = this.luckBox.add(ScaleButton, {
    anchorX: 0.5,
    anchorY: 0.5,
    skin: 'def/assets/world/search/btn_search_add.png',
    ariaLabel: '赈灾',
  });

  readonly stateLab = this.bottomG.add(ConvertLabel, { ...text, left: 50, bottom: 62 });
  readonly tipLab = this.bottomG.add(ConvertLabel, {
    right: 30,
    bottom: 66,
    fontSize: 30,
    color: '#ffdc39',
    visible: false,
    qvKey: '*VIP2解锁一键寻访',
  });
  readonly oneKeySearchBox = this.bottomG.add(HBox, { right: 50, bottom: 58, space: 14, align: 'middle' });
  readonly oneKeyLab = this.oneKeySearchBox.add(ConvertLabel, { ...text, qvKey: '一键寻访' });
  readonly oneKeyBtn = this.oneKeySearchBox.add(CheckBox, {
    skin: 'def/assets/world/setting/cb_setting.png',
    ariaLabel: '一键寻访',
  });
  readonly searchBtn = this.bottomG.add(Box, button);
  readonly searchBtnImg = this.searchBtn.add(ScaleButton, { skin: 'def/assets/preload/btn_yellow.png' });
  readonly searchBtnLabel = this.searchBtnImg.add(ConvertLabel, { ...buttonText, qvKey: '随机寻访' });
  readonly recoverBtn = this.bottomG.add(Box, { ...button, visible: false });
  readonly recoverBtnImg = this.recoverBtn.add(ScaleButton, { skin: 'def/assets/preload/btn_red.png' });
  readonly recoverBtnLabel = this.recoverBtnImg.add(ConvertLabel, { ...buttonText, qvKey: '恢复体力' });

  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.dialog.title.qvKey = '寻访';
    this.oneKeyBtn.answerFor(this.oneKeySearchBox);
    // The rules button is moved, because the official's hat covers its usual place.
    this.dialog.ruleBtn.set({ left: 195, visible: true });
    for (const [index, x] of [0, 1080, 2160, 3240].entries()) {
      // The parts of the map overlap by two pixels, because scaled pictures that only touch show a seam.
      const width = Math.min(1082, this.contentBox.width - x);
      this.contentBgBox.add(Image, { x, width, height: 1456, skin: `def/assets/world/search/bg_search_${index + 1}.jpg` });
    }
    for (const [name, [x, y, width, height, signX, signY]] of Object.entries(places)) {
      const skin = `def/assets/world/search/btn_search_${name}.png`;
      const place = this.btnBox.add(Box, { name, x, y, width, height });
      place.add(ScaleButton, { centerX: 0, centerY: 0, skin, qvClickScale: 1, qvOpenFilter: true });
      this.titleBox.add(Image, { name, x: signX, y: signY, skin: `icon_search_title_${name}_png` });
    }
  }
}
