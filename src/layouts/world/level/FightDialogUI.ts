import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, Dialog, HBox, Image, Label } from '../../../kit/index.ts';
import { blueFrame } from '../../dialog/frames.ts';

const plate = { left: 0, right: 0, height: 200, color: 'rgb(24 16 15 / .55)' } as const;
const name = { left: 220, fontSize: 36, bold: true, color: '#ffde9a' } as const;
const info = { left: 480, fontSize: 32, color: '#f3ead6' } as const;
const right = { right: 30, fontSize: 32, color: '#f3ead6' } as const;
const bar = { left: 220, right: 30, height: 46 } as const;
const count = { centerX: 0, centerY: -1, fontSize: 28, stroke: 3, color: '#ffffff', strokeColor: '#2a1512' } as const;

/** Two armies before a fight: the enemy above, the player below, their soldiers between them. */
export class FightDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvShowTitle: false });
  readonly titleLab = this.add(Label, { left: 45, top: 37, fontSize: 38, bold: true, color: '#ffde9a' });
  readonly pbG = this.add(HBox, { right: 110, top: 35, height: 46, space: 8 });

  readonly contentBg = this.add(Image, { left: 20, top: 105, width: 966, height: 1100, skin: 'bg_fight_level_0_png' });
  readonly contentG = this.contentBg.add(Box, { centerX: 0, centerY: 55, width: 916, height: 438 });

  readonly topG = this.contentBg.add(Box, { ...plate, top: 0 });
  readonly topIconImg = this.topG.add(Image, { left: 12, bottom: 0, width: 190, height: 200 });
  readonly topTitleLab = this.topG.add(Label, { ...name, top: 36 });
  readonly topInfoLab = this.topG.add(Label, { ...info, top: 39 });
  readonly topRightLab = this.topG.add(Label, { ...right, top: 39 });
  readonly topPb = this.topG.add(TweenProgressBar, { ...bar, top: 110, skin: 'bg_level_hp_png', sizeGrid: '0,30,0,30' });
  readonly topPbLab = this.topPb.add(Label, count);
  readonly topTextG = this.contentBg.add(Box, { left: 60, top: 196, width: 440, height: 140, alpha: 0, mouseEnabled: false });
  // Its tail points up to the speaker.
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

  readonly bottomG = this.contentBg.add(Box, { ...plate, bottom: 0 });
  readonly avatarBox = this.bottomG.add(Box, { left: 33, bottom: 0, width: 147, height: 200, clip: true });
  readonly bottomTitleLab = this.bottomG.add(Label, { ...name, top: 36 });
  readonly bottomInfoLab = this.bottomG.add(Label, { ...info, top: 39 });
  readonly bottomRightLab = this.bottomG.add(Label, { ...right, top: 39 });
  readonly bottomPb = this.bottomG.add(TweenProgressBar, {
    ...bar,
    top: 110,
    skin: 'bg_level_pb_blue_png',
    sizeGrid: '0,30,0,30',
  });
  readonly bottomPbLab = this.bottomPb.add(Label, count);

  readonly btn = this.contentBg.add(ScaleButton, { centerX: 0, centerY: 0, width: 440, height: 200, ariaLabel: '出战' });
  readonly btnImg = this.btn.add(Image, { centerX: 0, centerY: 0, anchorX: 0.5, anchorY: 0.5, skin: 'btn_level_fight_png' });
  readonly skipBtn = this.contentBg.add(ScaleButton, {
    right: 20,
    bottom: 220,
    visible: false,
    skin: 'zhs/assets/story/text_story_jump.png',
    ariaLabel: '跳过',
  });

  constructor() {
    super();
    this.set({ width: 1006, height: 1240 });
  }
}
