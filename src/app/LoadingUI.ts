import { Box, Image } from '../kit/index.ts';
import { GameSize } from './constants.ts';
import { LoadingUIMediator } from './LoadingUIMediator.ts';
import { TweenProgressBar } from './widgets/TweenProgressBar.ts';

/** A black page with a bar that follows the loading of the start. */
export class LoadingUI extends Box {
  readonly bg = this.add(Image, { centerX: 0, top: 0, bottom: 0 });
  readonly pb = this.add(TweenProgressBar, { centerX: 0, bottom: 100, width: 900, height: 60, skin: 'bg_level_pb_blue_png' });

  constructor() {
    super();
    this.color = '#000000';
    this.onResize(() => (this.bg.width = (this.height * GameSize.width_design) / GameSize.height_design));
    new LoadingUIMediator(this);
  }

  setProgress({ current, total }: { readonly current: number; readonly total: number }): void {
    this.pb.qvValue = current / total;
  }
}
