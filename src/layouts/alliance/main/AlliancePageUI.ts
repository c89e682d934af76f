import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, Image, Label, List, VBox } from '../../../kit/index.ts';
import { bed } from '../../shared/frames.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { ChatLineUI } from '../../ui/common/ChatLineUI.ts';
import { SceneryUI } from '../../shared/SceneryUI.ts';
import { AllianceBtnListItemUI } from '../AllianceBtnListItemUI.ts';
import { AllianceGuideUI } from '../AllianceGuideUI.ts';
import { picture, value, word, wordPicture } from '../members/parts.ts';

const board = { left: 0, right: 0, skin: picture('bg_alliance_board.png'), sizeGrid: '60,0,60,0' } as const;
const figure = { fontSize: 32, color: '#f0e9de' } as const;

/** The alliance's page: its level and members at the top, the usher in the middle, and below him the announcement or the buttons. */
export class AlliancePageUI extends Box {
  readonly bg = this.add(SceneryUI, { skin: picture('bg_alliance.jpg') });

  readonly headBox = this.add(Image, { centerX: 0, top: 24, skin: picture('bg_alliance_head.png') });
  readonly levelBtn = this.headBox.add(ScaleButton, {
    left: 22,
    centerY: 0,
    skin: wordPicture('btn_alliance_level.png'),
    ariaLabel: '联盟等级',
  });
  readonly levelLabel = this.levelBtn.add(Label, {
    centerX: 0,
    centerY: -24,
    fontSize: 76,
    bold: true,
    color: '#fff0b8',
    stroke: 6,
    strokeColor: '#4d1013',
  });
  readonly nameLabel = this.headBox.add(Label, { left: 240, top: 28, fontSize: 48, bold: true, color: '#ffe9a8' });
  readonly memberNumLab = this.headBox.add(Label, { ...figure, right: 140, top: 42 });
  readonly expPB = this.headBox.add(TweenProgressBar, {
    left: 236,
    right: 136,
    top: 108,
    height: 51,
    skin: 'def/assets/basic/pb_green.png',
    sizeGrid: '0,30,0,30',
  });
  readonly expPBValue = this.expPB.add(Label, { centerX: 0, centerY: -1, fontSize: 30, stroke: 5, strokeColor: '#2a1512' });
  readonly fortuneLab = this.headBox.add(Label, { ...figure, left: 240, top: 184 });
  readonly idLab = this.headBox.add(Label, { ...figure, right: 140, top: 184 });

  readonly rechargeBtn = this.add(ScaleButton, {
    right: 20,
    top: 320,
    skin: wordPicture('icon_alliance_recharge.png'),
    ariaLabel: '联盟累充',
  });
  readonly rechargeTipImg = this.rechargeBtn.add(Image, { right: 18, top: 8, skin: 'gd_icon_empty_png' });

  readonly guideBox = this.add(new AllianceGuideUI('大人有何吩咐？可点击小人进行操作！'), { x: 0 });

  readonly contentVBox = this.add(VBox, { left: 0, right: 0, bottom: 122 });
  readonly chatG = this.contentVBox.add(ChatLineUI, { left: 0, right: 0, height: 80 });
  readonly infoBox = this.contentVBox.add(Image, { ...board, height: 330 });
  readonly announceImg = this.infoBox.add(Image, { centerX: 0, top: 22, skin: wordPicture('text_alliance_announce.png') });
  readonly announceLabel = this.infoBox.add(Label, {
    ...word,
    left: 70,
    right: 70,
    top: 108,
    height: 120,
    leading: 10,
    align: 'center',
    valign: 'middle',
    wordWrap: true,
  });
  readonly myJobLabel = this.infoBox.add(Label, { ...value, left: 60, bottom: 40 });
  readonly myContributionLabel = this.infoBox.add(Label, { ...value, right: 60, bottom: 40 });
  readonly funBox = this.contentVBox.add(Image, { ...board, height: 240, visible: false });
  readonly btnList = this.funBox.add(new List(AllianceBtnListItemUI), { centerX: 0, centerY: 6, height: 160, spaceX: 14 });

  readonly closeBtn = this.add(CloseBtnUI, { top: 30 });

  constructor() {
    super();
    // Aligned to the top, so that on low screens too the usher's speech doesn't cover the hall's name in the picture.
    this.bg.el.style.backgroundPosition = 'center top';
    bed(this.expPBValue);
  }
}
