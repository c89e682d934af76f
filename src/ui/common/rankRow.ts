import type { Image, Label } from '../../kit/index.ts';

interface RankRow {
  readonly rankLab: Label;
  /** The medal over the rank. */
  readonly rankImg: Image;
}

const medalColors = ['#ff0000', '#fff600', '#24ff00'];
const plainColor = '#c8c8c8';

/** Shows the rank in a row of a ranking. The first three have a medal, and their other labels get its colour. */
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
