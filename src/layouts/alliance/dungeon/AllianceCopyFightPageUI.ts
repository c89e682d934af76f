import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { bed } from '../../shared/frames.ts';
import { addButton } from '../../shared/rowParts.ts';
import { ArenaUI } from '../../shared/ArenaUI.ts';
import { BossUI } from '../../shared/BossUI.ts';
import { fill } from '../members/parts.ts';

const shade = { bold: true, stroke: 7, strokeColor: '#3a1512' } as const;

/** The fight of a member's hero against the alliance's boss. */
export class AllianceCopyFightPageUI extends ArenaUI {
  /** Everything that shows only while the boss is alive. */
  readonly fightBox = this.content.add(Box, fill);
  readonly bossBox = this.fightBox.add(new BossUI(608, this.shadowImg, { scale: 1.3, feet: 20 }), { top: 600 });
  readonly bossNameBox = this.fightBox.add(Image, { centerX: 0, top: 22, height: 78, skin: 'bg_level_boss_title_png' });
  readonly bossNameLab = this.bossNameBox.add(Label, { centerX: 0, centerY: -3, fontSize: 40, color: '#f7ff49' });
  readonly healthNumberBar = this.fightBox.add(TweenProgressBar, {
    centerX: 0,
    top: 116,
    width: 800,
    height: 40,
    qvTwSpeed: 0.001,
    skin: 'gd_pb_rect_red_png',
    sizeGrid: '0,30,0,30',
  });
  readonly healthNumberLabel = this.healthNumberBar.add(Label, { ...shade, centerX: 0, centerY: -1, fontSize: 32 });
  readonly guestImg = this.fightBox.add(Image, { centerX: -230, bottom: 280, height: 540, anchorX: 0.5 });
  readonly selectBox = this.fightBox.add(Box, { centerX: -230, bottom: 160, width: 360, height: 640, ariaLabel: '选择门客' });
  readonly attackLab = this.selectBox.add(Label, { ...shade, centerX: 0, bottom: 74, fontSize: 30, color: '#ffde00' });
  readonly selectTip = this.selectBox.add(Image, { centerX: 0, bottom: 0, skin: 'text_select_guide_png' });
  readonly startBtn = this.fightBox.add(ScaleButton, {
    centerX: 200,
    bottom: 330,
    skin: 'btn_copy_fight_png',
    ariaLabel: '出战',
  });

  readonly killBox = this.content.add(Image, {
    left: 0,
    right: 0,
    centerY: -60,
    height: 360,
    skin: 'gd_bg_story_tips_png',
    sizeGrid: '60,0,60,0',
  });
  readonly killLab = this.killBox.add(ConvertLabel, {
    centerX: 0,
    top: 84,
    fontSize: 44,
    color: '#ffe9a8',
  });
  readonly rankBtn = addButton(this.killBox, '查看', {
    centerX: 0,
    bottom: 70,
    width: 303,
    height: 100,
    skin: 'btn_yellow_big_png',
  });
  readonly closeBtn = this.content.add(ScaleButton, { right: 16, top: 20, scale: 0.85, skin: 'btn_exit_png', ariaLabel: '退出' });

  constructor() {
    super('bg_alliance_copy_fight_jpg');
    // The boss's shadow shows within the round gate behind him.
    this.skyBox.set({ left: 262, top: 240, width: 556, height: 760, corners: '278,278,0,0' });
    this.skyBox.mask('');
    this.shadowImg.top = -200;
    bed(this.healthNumberLabel);
  }
}
