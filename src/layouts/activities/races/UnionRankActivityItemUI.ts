import { Box, Image, VBox } from '../../../kit/index.ts';
import { RewardGrid } from '../../../ui/common/RewardGrid.ts';
import { BandUI } from './BandUI.ts';

const side = { width: 940, skin: 'bg_store_activity_union_rewards_list_item_png', sizeGrid: '50,50,50,50' } as const;
const head = { centerX: 0, top: -8 } as const;
const grid = { centerX: 0, top: 72 } as const;

/** The rewards of a race for alliances of some ranks: the president's and the members'. */
export class UnionRankActivityItemUI extends BandUI {
  readonly sides = this.add(VBox, { centerX: 0, top: 140, space: 40 });
  readonly presidentBox = this.sides.add(Box, side);
  readonly presidentImg = this.presidentBox.add(Image, { ...head, skin: 'bg_list_activities_tip_president_png' });
  readonly presidentList = this.presidentBox.add(new RewardGrid(5), grid);
  readonly memberBox = this.sides.add(Box, side);
  readonly memberImg = this.memberBox.add(Image, { ...head, skin: 'bg_list_activities_tip_member_png' });
  readonly memberList = this.memberBox.add(new RewardGrid(5), grid);
}
