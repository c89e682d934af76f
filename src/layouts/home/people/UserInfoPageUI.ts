import { Ornament } from '../../../app/widgets/AtlasLoop.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, List, VBox } from '../../../kit/index.ts';
import { field } from '../../shared/frames.ts';
import { FullBlueDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { FieldSceneryUI } from '../../shared/SceneryUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const grid = { centerX: 0, width: 976, repeatX: 2, spaceX: 16, spaceY: 16 } as const;
const ground = { ...fill, skin: 'def/assets/basic/bg_content_blue.png', sizeGrid: '24,24,24,24' } as const;
const heading = { centerX: 0, top: 14, width: 700, height: 72, skin: 'def/assets/basic/bg_text_yellow.png' } as const;
const cell = { width: 480, height: 76 } as const;
const value = { centerY: 0, fontSize: 32, color: '#fff3cf' } as const;

export class AttributeCellUI extends Box {
  readonly bgImg = this.add(Image, { ...fill, ...field });
  readonly AttributeItemLab = this.add(Label, { ...value, left: 36 });

  constructor() {
    super();
    this.set(cell);
  }
}

/** One of the player's resources: its picture, and the amount below it. */
export class ResourceCellUI extends Box {
  readonly bgImg = this.add(Image, { ...fill, ...field });
  readonly sceneImg = this.add(FieldSceneryUI, { corners: 8 });
  readonly plate = this.add(Box, { left: 6, right: 6, bottom: 6, height: 76, color: 'rgb(29 15 11 / .82)', corners: '0,0,8,8' });
  readonly iconImg = this.add(Image, { left: 30, bottom: 8, width: 96, height: 96 });
  readonly ResourceItemLab = this.plate.add(Label, { ...value, left: 134, fontSize: 36 });

  constructor() {
    super();
    this.set(cell);
  }
}

/** The player himself in his study, with his attributes and resources. */
export class UserInfoPageUI extends Box {
  readonly dialog = this.add(FullBlueDialogUI);

  readonly topBox = this.add(Box, { centerX: 0, top: 208, width: 1027, height: 763 });
  readonly bgImg = this.topBox.add(Image, { ...fill, skin: 'def/assets/user/bg_user_info.png' });
  readonly bodyPanel = this.topBox.add(Box, { left: 8, right: 8, top: 8, bottom: 8, clip: true });
  readonly iconBox = this.bodyPanel.add(Box, { right: 130, bottom: -242, width: 510, height: 770 });
  readonly infoBox = this.topBox.add(Box, {
    left: 34,
    bottom: 34,
    width: 440,
    height: 340,
    color: 'rgb(29 15 11 / .88)',
    corners: 10,
  });
  readonly vipImg = this.infoBox.add(Image, { left: 16, top: 18, skin: 'def/assets/basic/bg_vip.png' });
  readonly vipLab = this.vipImg.add(Label, { centerX: 0, centerY: 0, fontSize: 34, font: 'vip_font' });
  readonly nameLab = this.infoBox.add(Label, { left: 26, top: 92, fontSize: 46, color: '#fff3cf', stroke: 4 });
  readonly labBox = this.infoBox.add(VBox, { left: 26, top: 164, space: 6 });
  readonly levelNameLab = this.labBox.add(Label, { fontSize: 36, bold: true });
  readonly serverNameLab = this.labBox.add(Label, { fontSize: 36, bold: true });
  readonly numLab = this.labBox.add(Label, { fontSize: 36, bold: true });
  readonly upBtn = this.topBox.add(Box, { right: 16, bottom: 16, width: 255, height: 221 });
  readonly upgradeBtn = this.upBtn.add(ScaleButton, { ...fill, skin: 'zhs/assets/home/btn_upgrade.png', ariaLabel: '升官' });
  /** The light around the button while the player can be promoted. */
  readonly upgradeLight = this.upgradeBtn.add(Ornament, {
    centerX: 0,
    centerY: 0,
    scale: 3,
    alpha: 0.4,
    visible: false,
    mouseEnabled: false,
    key: 'upgrade_level_atlas',
  });

  readonly centerBox = this.add(Box, { centerX: 0, top: 1008, width: 998, height: 312 });
  readonly centerImg = this.centerBox.add(Image, ground);
  readonly powerImg = this.centerBox.add(Image, heading);
  readonly powerLab = this.powerImg.add(Label, { centerX: 0, centerY: 0, fontSize: 38, bold: true, color: '#ffdc39' });
  readonly AttributeList = this.centerBox.add(new List(AttributeCellUI), { ...grid, top: 110, height: 170 });

  readonly bottomBox = this.add(Box, { centerX: 0, top: 1350, bottom: 50, width: 998 });
  readonly bottomImg = this.bottomBox.add(Image, ground);
  readonly resourceImg = this.bottomBox.add(Image, heading);
  readonly resourceLab = this.resourceImg.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 38,
    bold: true,
    color: '#ffdc39',
    qvKey: '我的资源',
  });
  readonly ResourceList = this.bottomBox.add(new List(ResourceCellUI), { ...grid, top: 100, bottom: 16 });

  readonly closeBtn = this.add(CloseBtnUI);
}
