import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, Image, Label, List, RichText } from '../../../kit/index.ts';
import { bed } from '../../shared/frames.ts';
import { addButton } from '../../shared/rowParts.ts';
import { ArenaUI } from '../../shared/ArenaUI.ts';
import { BossUI, bossWords } from '../../shared/BossUI.ts';
import { CopyFightTipListItemUI } from './CopyFightTipListItemUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const band = { left: 0, right: 0, skin: 'gd_bg_story_tips_png', sizeGrid: '60,0,60,0' } as const;
const exit = { right: 16, top: 20, scale: 0.85, skin: 'btn_exit_png', ariaLabel: '退出' } as const;
const wide = { width: 303, height: 100, skin: 'btn_yellow_big_png' } as const;
const gold = { color: '#ffde00', stroke: 6, strokeColor: '#3a1512' } as const;
const heading = { fontSize: 40, bold: true, color: '#ffde9a' } as const;
const hours = { fontSize: 30, color: '#f3ead6' } as const;
const column = 218;

/** The dungeon: the gate where the player waits, and the field of the fight. */
export class CopyPageUI extends ArenaUI {
  readonly enmyTagImg = this.content.add(Image, { left: 14, top: 330, scale: 0.8, skin: 'bg_copy_enemy_png' });
  readonly usTagImg = this.content.add(Image, { right: 14, top: 880, scale: 0.8, skin: 'bg_copy_us_png' });

  readonly readyBox = this.content.add(Box, fill);
  readonly foeBox = this.readyBox.add(new BossUI(980, this.shadowImg), { top: 230 });
  readonly imgTitle = this.readyBox.add(Image, { centerX: 0, top: 100 });
  readonly closeBtn = this.readyBox.add(ScaleButton, exit);
  readonly enterBtn = this.readyBox.add(ScaleButton, {
    centerX: 0,
    top: 1160,
    anchorX: 0.5,
    anchorY: 0.5,
    qvOpenFilter: true,
    skin: 'btn_copy_enter_png',
    ariaLabel: '进入副本',
  });
  /** Covers the lowest part of the picture, of which only some feet would show between the buttons. */
  readonly footBox = this.readyBox.add(Box, { left: 0, right: 0, bottom: 0, height: 180, color: '#1d110d' });
  readonly timeBox = this.readyBox.add(Image, { ...band, bottom: 170, height: 350 });
  readonly countDownLab = this.timeBox.add(RichText, { centerX: 0, centerY: -90, anchorX: 0.5, anchorY: 0.5, scale: 1.4 });
  readonly infoTitleLab1 = this.timeBox.add(ConvertLabel, { ...heading, centerX: -column, top: 170, qvKey: '蒙古军来袭' });
  readonly timeInfoLab1 = this.timeBox.add(Label, { ...hours, centerX: -column, top: 240 });
  readonly infoTitleLab2 = this.timeBox.add(ConvertLabel, { ...heading, centerX: column, top: 170, qvKey: '围剿突厥王' });
  readonly timeInfoLab2 = this.timeBox.add(Label, { ...hours, centerX: column, top: 240 });
  readonly rankBtn = addButton(this.readyBox, '排行榜', { ...wide, centerX: -column, bottom: 44 });
  readonly exchangeBtn = addButton(this.readyBox, '积分兑换', { ...wide, centerX: column, bottom: 44 });

  readonly fightBox = this.content.add(Box, { ...fill, visible: false });
  readonly contentBox = this.fightBox.add(Box, fill);
  readonly bossBox = this.contentBox.add(new BossUI(550, this.shadowImg, { scale: 1.4, feet: 20 }), { top: 590 });
  readonly bossImg = this.bossBox.bossImg;
  // The speech bubble stands beside the boss's head. Its anchor is at its tail, from where it grows.
  readonly speakBox = this.bossBox.add(Image, {
    centerX: 310,
    top: -170,
    anchorX: 0.2,
    anchorY: 1,
    skin: 'bg_level_boss_text_png',
  });
  readonly chatLab = this.speakBox.add(ConvertLabel, { ...bossWords, qvKey: '萤烛之火也敢与日月争辉！？' });
  readonly titleBox = this.contentBox.add(Image, { centerX: 0, top: 22, height: 78, skin: 'bg_level_boss_title_png' });
  readonly titleLab = this.titleBox.add(Label, { ...gold, centerX: 0, centerY: -2, fontSize: 34 });
  readonly fightProBar = this.contentBox.add(TweenProgressBar, {
    centerX: 0,
    top: 110,
    width: 800,
    height: 51,
    skin: 'bg_level_hp_png',
    sizeGrid: '0,30,0,30',
  });
  readonly fightBloodLeft = this.fightProBar.add(Label, {
    centerX: 0,
    centerY: 0,
    fontSize: 32,
    bold: true,
    stroke: 7,
    strokeColor: '#3a0a0a',
  });
  readonly guestImg = this.contentBox.add(Image, { centerX: -240, bottom: 450, height: 616, anchorX: 0.5 });
  readonly guestInfoBox = this.contentBox.add(Box, {
    centerX: -240,
    bottom: 330,
    width: 360,
    height: 700,
    ariaLabel: '选择门客',
  });
  readonly guestAttackLab = this.guestInfoBox.add(Label, { ...gold, centerX: 0, bottom: 74, fontSize: 34 });
  readonly selectTip = this.guestInfoBox.add(Image, { centerX: 0, bottom: 0, skin: 'text_select_guide_png' });
  readonly beginBtn = this.contentBox.add(ScaleButton, {
    centerX: 200,
    bottom: 420,
    skin: 'btn_copy_fight_png',
    ariaLabel: '出战',
  });

  readonly showResultBox = this.fightBox.add(Image, { ...band, centerY: 0, height: 475 });
  readonly resultImg = this.showResultBox.add(Image, { centerX: 0, top: -160 });
  readonly killLab = this.showResultBox.add(RichText, { centerX: 0, top: 130, fontSize: 44 });
  readonly joinCountLab = this.showResultBox.add(Label, { centerX: 0, top: 215, fontSize: 38, color: '#f3ead6' });
  readonly damageRankBtn = addButton(this.showResultBox, '伤害排行', { ...wide, centerX: 0, bottom: 70 });

  readonly reportsListBox = this.fightBox.add(Box, { left: 0, right: 0, bottom: 0, height: 310, color: 'rgb(20 12 10 / .78)' });
  readonly demageTagLab = this.reportsListBox.add(ConvertLabel, {
    ...heading,
    centerX: 0,
    top: 10,
    fontSize: 32,
    qvKey: '伤害排行',
    qvRightKey: '：',
  });
  readonly reportsList = this.reportsListBox.add(new List(CopyFightTipListItemUI), { left: 0, width: 1080, spaceY: 12 });
  readonly closeFightBtn = this.fightBox.add(ScaleButton, exit);

  constructor() {
    super('gd_bg_copy_jpg');
    this.roofsImg.skin = 'gd_bg_copy_roofs_png';
    bed(this.fightBloodLeft);
    // The rows have the design's width and are scaled to the width of the box.
    this.reportsListBox.onResize(() => {
      const scale = this.reportsListBox.width / 1080;
      this.reportsList.set({ scale, top: 60, height: 240 / (scale || 1) });
    });
  }
}
