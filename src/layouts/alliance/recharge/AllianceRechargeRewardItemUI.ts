/*
 * Adapts the general recharge reward row: it adds a button and a caption, widens the row and moves
 * the inherited progress bar.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { addButton } from '../../shared/rowParts.ts';
import { RechargeRewardItem2UI } from '../../items/recharge/RechargeRewardItem2UI.ts';
import { qvConcatText } from '../../../app/text.ts';

/** A target: how many members must recharge, and what every member can claim then. */
export class AllianceRechargeRewardItemUI extends RechargeRewardItem2UI {
  readonly getRecordBtn = addButton(this, '领取记录', { right: 24, top: 18, width: 240, scale: 0.9 });
  readonly tipLab = this.add(ConvertLabel, {
    left: 50,
    bottom: 88,
    fontSize: 32,
    color: '#f0e9de',
    qvKey: '联盟充值人数达到',
    qvRightKey: '：',
  });

  constructor() {
    super();
    this.width = 1020;
    // The bar's upper edge is now 32 + 46 = 78 above the bottom of the row, 10 below `tipLab`.
    // Change both together.
    this.proBar.set({ bottom: 32, height: 46 });
    this.proBarValue.stroke = 6;
    this.titleLab.text = qvConcatText('充值人数奖励');
  }
}
