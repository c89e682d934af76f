import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image } from '../../../kit/index.ts';
import { columns, rowText, rowWidth } from './columns.ts';

const field = { fontSize: 32, color: rowText.color } as const;

/** An alliance in the ranking across all servers. */
export class RankingUnionItemUI extends Box {
  readonly bg = this.add(Image, { skin: 'def/assets/world/rank/gd_bg_rank_cross_item.png' });
  readonly rankLab = this.add(ConvertLabel, { ...rowText, ...columns.rank, fontSize: 38 });
  readonly rankBox = this.add(Box, { ...columns.rank, top: 0, bottom: 0 });
  readonly rankImg = this.rankBox.add(Image, { centerX: 0, centerY: 0, visible: false });
  readonly userNameLab = this.add(ConvertLabel, { ...field, left: 190, top: 28, fontSize: 38, bold: true });
  readonly lab1 = this.#field('盟主', 190, 100);
  readonly lab2 = this.#field('总势力', 600, 100);
  readonly lab3 = this.#field('人数', 190, 158);
  readonly lab4 = this.#field('区服', 600, 158);

  constructor() {
    super();
    this.set({ width: rowWidth, height: 230 });
  }

  #field(key: string, left: number, top: number): ConvertLabel {
    const line = this.add(HBox, { left, top });
    line.add(ConvertLabel, { ...field, qvKey: key, qvRightKey: '：' });
    return line.add(ConvertLabel, field);
  }
}
