import { HBox } from '../../../kit/index.ts';
import { FollowPageUI } from './FollowPageUI.ts';

/** The gift for following the game's official account. */
export class AddPageUI extends FollowPageUI {
  readonly itemBox = this.scene.add(HBox, { centerX: 0, top: 480, height: 150, space: 60 });

  constructor() {
    super();
    this.psLab.top = 50;
  }
}
