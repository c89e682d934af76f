import type { Image, Label } from '../../kit/index.ts';

interface RankRow {
  readonly rankLab: Label;
  /** The medal over the rank. */
  readonly rankImg: Image;
}

const medalColors = ['#ff0000', '#fff600', '#24ff00'];
const plainColor = '#c8c8c8';

/** Shows a rank in a row of any ranking: the first three have a medal, and a colour of their own for what else stands there. */
export function showRank({ rankLab, rankImg }: RankRow, rank: number | null, ...coloured: readonly Label[]): void {
  const color = medalColors[(rank ?? 0) - 1];
  rankLab.text = rank ?? '';
  rankImg.visible = !!color;
  rankImg.skin = color ? `icon_rank_${rank}_png` : '';
  for (const label of coloured) {
    label.color = color ?? plainColor;
    label.el.classList.toggle('leaf', rank === 1);
  }
}
