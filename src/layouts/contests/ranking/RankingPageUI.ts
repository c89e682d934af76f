import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';

const gate = { centerX: 0, width: 940, height: 430 } as const;

/** The choice between the rankings of this server and those across all servers. */
export class RankingPageUI extends Box {
  readonly bgBox = this.add(Box, { left: 0, right: 0, top: 0, bottom: 0, clip: true });
  readonly bgImg = this.bgBox.add(Image, { centerX: 0, top: 0 });
  readonly localBtn = this.add(ScaleButton, {
    ...gate,
    bottom: 720,
    skin: 'zhs/assets/world/rank/icon_rank_local.png',
    ariaLabel: '本服排行',
  });
  readonly crossBtn = this.add(ScaleButton, {
    ...gate,
    bottom: 220,
    skin: 'zhs/assets/world/rank/icon_rank_cross.png',
    ariaLabel: '跨服排行',
  });
  readonly closeBtn = this.add(ScaleButton, { right: 30, top: 70, skin: 'btn_exit_png', ariaLabel: '退出' });
}
