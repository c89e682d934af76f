import { Label } from '../../../kit/index.ts';
import { RechargeRewardItem2UI } from './RechargeRewardItem2UI.ts';

/** A target of the day's recharging, with the time that is left for it. */
export class RechargeRewardItem0UI extends RechargeRewardItem2UI {
  readonly timeLab = this.add(Label, { left: 44, bottom: 92, fontSize: 30, color: '#24ff00' });
}
