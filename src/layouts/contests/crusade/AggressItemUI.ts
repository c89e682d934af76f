import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, RichText } from '../../../kit/index.ts';

const words = { fontSize: 30, color: '#fff2a9' } as const;

/** An enemy of the wave, and the reward for beating him. */
export class AggressItemUI extends Box {
  readonly bgImg = this.add(Image, { skin: 'def/assets/world/aggress/bg_aggress_item.png' });
  readonly iconBox = this.add(Box, { left: 18, top: 18, width: 300, height: 365, clip: true });
  readonly iconImg = this.iconBox.add(Image, { centerX: 0, top: 4, anchorX: 0.5, scale: 0.5 });
  readonly npcNameLab = this.add(Label, { left: 345, top: 32, fontSize: 44, font: 'title_font' });
  readonly soliderG = this.add(HBox, { right: 36, top: 36, space: 4, align: 'middle' });
  readonly leftLabel = this.soliderG.add(ConvertLabel, { ...words, qvKey: '士兵', qvRightKey: '：' });
  readonly centerImg = this.soliderG.add(Image, { width: 48, height: 48, skin: 'item_19902_small_png' });
  readonly soliderLab = this.soliderG.add(Label, { fontSize: 30, color: '#ffffff' });
  readonly itemDescBox = this.add(RichText, { left: 345, top: 132, width: 460, wordWrap: true, leading: 8 });
  readonly listLab = this.add(ConvertLabel, { ...words, left: 345, top: 208, qvKey: '有概率获得以下道具', qvRightKey: '：' });
  readonly list = this.add(HBox, { left: 345, top: 265, height: 105, space: 14 });
  readonly btn = this.add(ScaleButton, { right: 30, top: 96, skin: 'btn_aggress_fight_png', ariaLabel: '讨伐' });

  constructor() {
    super();
    this.set({ width: 1010, height: 401 });
  }
}
