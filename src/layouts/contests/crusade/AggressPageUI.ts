import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, HBox, Image, Label, Panel, VBox } from '../../../kit/index.ts';
import { FullRedDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { CounterUI } from '../CounterUI.ts';

const [highestRow, rowsFromBottom] = [450, 1375];

/** The crusade: the player's soldiers and force, and the enemies of the wave in front of their stronghold. */
export class AggressPageUI extends Box {
  readonly bgImg = this.add(Image, { left: 0, right: 0, top: 0, bottom: 0, skin: 'def/assets/world/aggress/bg_aggress.jpg' });
  readonly dialog = this.add(FullRedDialogUI);

  readonly attackLab = this.add(CounterUI, { left: 35, top: 192, icon: 'icon_attack_png' }).lab;
  readonly soliderLab = this.add(CounterUI, { left: 345, top: 192, icon: 'item_19902_small_png' }).lab;
  readonly zhengjiG = this.add(HBox, { left: 35, top: 264, space: 6, align: 'middle' });
  readonly zhengjiImg = this.zhengjiG.add(Image, { width: 64, height: 64, skin: 'icon_zhengji_png' });
  readonly zhengjiPb = this.zhengjiG.add(TweenProgressBar, { width: 530, height: 51, skin: 'pb_green_png' });
  readonly zhengjiLab = this.zhengjiPb.add(Label, {
    centerX: 0,
    centerY: 0,
    fontSize: 30,
    color: '#ffffff',
    stroke: 6,
    strokeColor: '#0c3f00',
  });
  readonly rankBtn = this.add(ScaleButton, {
    right: 150,
    top: 180,
    width: 173,
    height: 165,
    skin: 'zhs/assets/basic/btn_restaurant_rank.png',
    ariaLabel: '排行榜',
  });

  readonly titleBg = this.add(Image, { centerX: 0, skin: 'def/assets/world/aggress/bg_aggress_wave.png' });
  readonly titleLab = this.titleBg.add(Label, { centerX: 0, centerY: -6, fontSize: 46, bold: true, color: '#ffe9a8' });
  readonly panel = this.add(Panel, { left: 35, right: 0, bottom: 140 });
  readonly listVBox = this.panel.add(VBox, { space: 16 });

  readonly bottomImg = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: 134,
    skin: 'def/assets/world/aggress/bg_aggress_bar.png',
    sizeGrid: '30,0,10,0',
  });
  readonly oneKeyBtn = this.add(ScaleButton, { centerX: 0, bottom: 8, skin: 'btn_yellow_big_png' });
  readonly oneKeyLab = this.oneKeyBtn.add(ConvertLabel, {
    centerX: 0,
    centerY: -3,
    fontSize: 40,
    font: 'button_font',
    qvKey: '一键讨伐',
  });
  readonly tipLab = this.add(ConvertLabel, {
    centerX: 0,
    bottom: 40,
    fontSize: 34,
    color: '#fff3cf',
    stroke: 5,
    qvKey: '*累计讨伐50波解锁一键讨伐',
  });
  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.dialog.title.qvKey = '讨伐';
    this.dialog.backdrop.visible = this.dialog.bgImg.visible = false;
    // On a tall screen the list begins lower, and more of the stronghold shows above it.
    this.onResize(() => {
      this.panel.top = Math.max(highestRow, this.height - rowsFromBottom);
      this.titleBg.top = this.panel.top - this.titleBg.height - 4;
    });
  }
}
