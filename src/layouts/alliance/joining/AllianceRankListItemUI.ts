import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { button, caption } from '../../shared/frames.ts';
import { picture, value } from '../members/parts.ts';

const figure = { fontSize: 32, color: '#f0e9de' } as const;

/** An alliance in the ranking: its name leads to its card. */
export class AllianceRankListItemUI extends Box {
  readonly bg = this.add(Image, { skin: picture('bg_alliance_rank.png') });
  readonly #place = this.add(Box, { left: 16, top: 0, bottom: 6, width: 130 });
  readonly itemRankingLabel = this.#place.add(Label, { ...value, centerX: 0, centerY: 0, fontSize: 44 });
  readonly itemRankingTagImg = this.#place.add(Image, { centerX: 0, centerY: 0 });
  readonly nameBtn = this.add(ScaleButton, { left: 156, top: 16, height: 70, qvClickScale: 0.94 });
  readonly itemNameLabel = this.nameBtn.add(Label, { left: 0, centerY: 0, fontSize: 38, underline: true });
  readonly itemLoadNameLabel = this.add(Label, { ...figure, left: 156, top: 96 });
  readonly itemFightLabel = this.add(Label, { ...figure, left: 156, top: 148 });
  readonly itemCountLabel = this.add(Label, { ...figure, right: 48, top: 148 });
  readonly applyBtn = this.add(ScaleButton, { ...button, right: 30, top: 34, skin: 'btn_yellow_png' });
  readonly applyLab = this.applyBtn.add(ConvertLabel, { ...caption, fontSize: 36, qvKey: '申请加入' });

  constructor() {
    super();
    this.set({ width: 890, height: 220 });
  }
}
