import { RewardGrid } from '../../../ui/common/RewardGrid.ts';
import { BandUI } from './BandUI.ts';

/** What players of some ranks win, in a race or in a store event. */
export class RankActivityItemUI extends BandUI {
  readonly list = this.add(new RewardGrid(5), { centerX: 0, top: 120 });
}
