import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { ArmiesDialogUI } from '../../shared/ArmiesDialogUI.ts';
import { bed } from '../../shared/frames.ts';

/** A fight of the campaign, with the section's progress above it and the enemy's words. */
export class FightDialogUI extends ArmiesDialogUI {
  readonly titleLab = this.add(Label, { left: 45, top: 37, fontSize: 38, bold: true, color: '#ffde9a' });
  readonly pbG = this.add(HBox, { right: 110, top: 35, height: 46, space: 8 });

  readonly topTextG = this.contentBg.add(Box, { left: 60, top: 196, width: 440, height: 140, alpha: 0, mouseEnabled: false });
  // The bubble's tail points up to the speaker.
  readonly textBg = this.topTextG.add(Image, {
    left: 0,
    top: 0,
    width: 440,
    height: 140,
    anchorY: 0.5,
    scaleY: -1,
    skin: 'bg_level_boss_text_png',
    sizeGrid: '30,30,50,110',
  });
  readonly textLab = this.topTextG.add(Label, {
    left: 25,
    right: 25,
    top: 28,
    bottom: 12,
    fontSize: 32,
    align: 'center',
    valign: 'middle',
    wordWrap: true,
    color: '#4a2318',
  });

  // The drum stands between the two armies.
  readonly btn = this.contentBg.add(ScaleButton, { centerX: 17, centerY: 90, width: 220, height: 220, ariaLabel: '出战' });
  readonly btnImg = this.btn.add(Image, { centerX: 0, centerY: 0, anchorX: 0.5, anchorY: 0.5, skin: 'btn_level_drum_png' });
  readonly shortageLab = this.btn.add(ConvertLabel, {
    centerX: 0,
    bottom: -58,
    fontSize: 38,
    bold: true,
    color: '#ffa488',
    qvKey: '兵力不足',
  });
  readonly skipBtn = this.contentBg.add(ScaleButton, {
    right: 20,
    bottom: 220,
    visible: false,
    skin: 'zhs/assets/story/text_story_jump.png',
    ariaLabel: '跳过',
  });

  constructor() {
    super();
    this.height = 1240;
    this.dialog.qvShowTitle = false;
    bed(this.shortageLab);
  }
}
