import { HBox, Label } from '../../../kit/index.ts';
import { GiftSceneUI } from './GiftSceneUI.ts';

/** The gift for the first recharge, or for a VIP level. */
export class RechargeGiftPageUI extends GiftSceneUI {
  readonly itemG = this.contentBox.add(HBox, { centerX: 0, top: 50, height: 150, space: 60 });
  readonly tipLab = this.contentBox.add(Label, { centerX: 0, bottom: 10, fontSize: 34, color: '#ffe9a8', visible: false });
}
