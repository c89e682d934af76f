import { Box, Image, VBox } from '../../../kit/index.ts';
import { RewardGrid } from '../../../ui/common/RewardGrid.ts';
import { BandUI } from '../races/BandUI.ts';

const side = { width: 880, skin: 'bg_store_activity_union_rewards_list_item_png', sizeGrid: '50,50,50,50' } as const;
const head = { left: 14, centerY: 3 } as const;
const grid = { left: 136, centerY: 0 } as const;

/** The rewards of a store event for alliances of some ranks: the president's and the members'. */
export class StoreActivityRankAwardsByUnionListItemUI extends BandUI {
  readonly sides = this.add(VBox, { centerX: 0, top: 140, space: 40 });
  readonly presidentBox = this.sides.add(Box, side);
  readonly presidentImg = this.presidentBox.add(Image, { ...head, skin: 'bg_activity_tip_leader_png' });
  readonly presidentList = this.presidentBox.add(new RewardGrid(4), grid);
  readonly memberBox = this.sides.add(Box, side);
  readonly memberImg = this.memberBox.add(Image, { ...head, skin: 'bg_activitiy_tip_ordinaryMembers_png' });
  readonly memberList = this.memberBox.add(new RewardGrid(4), grid);
}
