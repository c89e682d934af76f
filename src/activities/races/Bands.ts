import type { ActivityRankReward, ActivityUnionRankReward } from '../../../content/proto/messages.ts';
import { qvConcatText } from '../../app/text.ts';
import { VBox } from '../../kit/index.ts';
import type { BandUI } from '../../layouts/activities/races/BandUI.ts';
import { RankActivityItemUI } from '../../layouts/activities/races/RankActivityItemUI.ts';
import type { UnionRankActivityItemUI } from '../../layouts/activities/races/UnionRankActivityItemUI.ts';

interface Band {
  readonly startRank: number | null;
  readonly endRank: number | null;
}

const numerals = ['一', '二', '三'];

function titleOf({ startRank, endRank }: Band): string {
  const single = qvConcatText(numerals[(startRank ?? 0) - 1] ?? String(startRank));
  return qvConcatText('第_any_名', startRank === endRank ? single : `${startRank}~${endRank}`);
}

/** The rewards of a race: one row for each band of ranks, such as 4 to 10. The rows are kept for the page's next opening. */
class Bands<Row extends BandUI, Of extends Band> extends VBox {
  readonly #row: new () => Row;
  readonly #fill: (row: Row, band: Of) => void;

  constructor(row: new () => Row, fill: (row: Row, band: Of) => void) {
    super();
    this.#row = row;
    this.#fill = fill;
    this.space = 20;
  }

  /** Without bands the rows are hidden and their animations stop, since these cost as much as visible ones. */
  show(bands: readonly Of[] | undefined): void {
    this.visible = !!bands;
    if (!bands) return this.stopAll();
    for (const surplus of this.children.slice(bands.length)) surplus.dispose();
    for (const [index, band] of bands.entries()) {
      const row = (this.children[index] as Row | undefined) ?? this.add(this.#row);
      row.titleLab.text = titleOf(band);
      this.#fill(row, band);
    }
  }
}

export const playerBands = () =>
  new Bands(RankActivityItemUI, (row, { items }: ActivityRankReward) => {
    row.list.show(items);
    row.height = row.list.height + 180;
  });

/** `frame` is the height that the president's box, and the members', has in addition to the rewards in it. */
export const allianceBands = (row: new () => UnionRankActivityItemUI, frame: number) =>
  new Bands(row, (each, { presidentRewards, memberRewards }: ActivityUnionRankReward) => {
    each.presidentList.show(presidentRewards);
    each.memberList.show(memberRewards);
    each.presidentBox.height = each.presidentList.height + frame;
    each.memberBox.height = each.memberList.height + frame;
    each.height = each.sides.height + 220;
  });
