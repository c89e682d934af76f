import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { bed } from '../../shared/frames.ts';
import { AirUI } from '../AirUI.ts';
import { ArenaUI } from '../../shared/ArenaUI.ts';
import { BossUI, bossWords } from '../../shared/BossUI.ts';

const gold = { fontSize: 30, color: '#ffde00' } as const;
const shade = { bold: true, stroke: 7, strokeColor: '#3a1512' } as const;

/** The fight against a chapter's boss: the boss at the top of the page, the player's hero at the bottom. */
export class FightBossPageUI extends ArenaUI {
  readonly bossBox = this.content.add(new BossUI(400, this.shadowImg, { scale: 1.5, feet: 125 }), { top: 250 });
  readonly titleBox = this.content.add(Image, { centerX: 0, top: 30, skin: 'bg_level_boss_title_png' });
  readonly titleLab = this.titleBox.add(Label, { ...gold, centerX: 0, centerY: -2 });

  readonly textG = this.content.add(Image, {
    // The speech bubble stands beside his head. Its anchor is at its tail, from where it grows.
    centerX: 250,
    y: 360,
    anchorX: 0.2,
    anchorY: 1,
    visible: false,
    mouseEnabled: false,
    skin: 'bg_level_boss_text_png',
  });
  readonly textLab = this.textG.add(Label, bossWords);

  readonly standImg = this.content.add(Image, { centerX: 0, bottom: 400, skin: 'bg_level_boss_select_png' });
  readonly guestImg = this.content.add(Image, { centerX: 0, bottom: 400, height: 540, mouseEnabled: false });
  readonly selectBox = this.content.add(Box, { centerX: 0, bottom: 400, width: 324, height: 517, ariaLabel: '选择门客' });
  // The hero's attack stands below his feet, so that it doesn't cover him.
  readonly infoG = this.selectBox.add(Box, { centerX: 0, bottom: -60, width: 500, height: 80, mouseEnabled: true });
  readonly attackLab = this.infoG.add(Label, { ...gold, ...shade, centerX: 0, centerY: 0 });
  readonly selectTip = this.selectBox.add(Image, { centerX: 0, bottom: -125, mouseEnabled: true, skin: 'text_select_guide_png' });
  readonly startBtn = this.content.add(ScaleButton, {
    centerX: 0,
    centerY: -155,
    skin: 'btn_level_fight_png',
    ariaLabel: '出战',
  });
  readonly closetBtn = this.content.add(ScaleButton, { right: 20, top: 20, skin: 'btn_exit_png', ariaLabel: '退出' });

  /** Half transparent, because mist in full brightness doesn't fit the evening light of the picture. */
  readonly airUI = this.add(AirUI, { left: 0, right: 0, top: 0, bottom: 0, alpha: 0.5 });

  readonly hpPb = this.add(TweenProgressBar, { centerX: 0, top: 110, width: 949, height: 51, skin: 'bg_level_hp_png' });
  readonly hpPbLab = this.hpPb.add(Label, {
    centerX: 0,
    centerY: 0,
    fontSize: 28,
    bold: true,
    stroke: 6,
    strokeColor: '#3a0a0a',
  });

  constructor() {
    super();
    bed(this.hpPbLab);
    // The boss's bar isn't scaled with the page like everything else, so its place must be.
    this.onResize(() => (this.hpPb.top = 110 * this.content.scale));
  }
}
