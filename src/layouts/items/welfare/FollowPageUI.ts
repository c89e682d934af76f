import { Label } from '../../../kit/index.ts';
import { GiftSceneUI } from './GiftSceneUI.ts';

/** The gift for coming back on another day. */
export class FollowPageUI extends GiftSceneUI {
  readonly psLab = this.contentBox.add(Label, {
    centerX: 0,
    top: 70,
    fontSize: 40,
    color: '#ffffff',
    stroke: 4,
    strokeColor: '#351e15',
  });

  constructor() {
    super();
    this.leftBox.set({ left: 63, bottom: 450 });
    this.rightBox.bottom = 450;
  }
}
