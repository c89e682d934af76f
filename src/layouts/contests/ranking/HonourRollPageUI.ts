import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Tab } from '../../../kit/index.ts';
import { rowWidth } from './columns.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
export const table = { centerX: 0, top: 320, bottom: 248, width: rowWidth } as const;
const heads = { left: 0, right: 0, top: 0, height: 63 } as const;
export const plate = { ...heads, skin: 'def/assets/world/rank/bg_rank_title.png', sizeGrid: '0,60,0,60' } as const;
export const head = { centerY: -1, fontSize: 30, color: '#ffe9a8', align: 'center' } as const;
export const rows = { left: 0, right: 0, top: 75, bottom: 0, repeatX: 1, spaceY: 10 } as const;

/** A page of rankings: the tabs, the place for the table, and below it the button to worship. */
export class HonourRollPageUI extends Box {
  readonly bg = this.add(Image, { ...fill, skin: 'zhs/assets/world/rank/bg_rank_local.jpg', sizeGrid: '190,20,20,20' });

  readonly btnTab = this.add(Tab, { centerX: 0, top: 212, height: 88, space: 20 });

  readonly foot = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: 260,
    skin: 'def/assets/world/rank/bg_rank_bottom.png',
  });
  readonly ruleLab = this.foot.add(ConvertLabel, {
    left: 50,
    top: 44,
    fontSize: 32,
    color: '#ffe9a8',
  });
  readonly worshipBtn = this.foot.add(ScaleButton, { right: 50, top: 100, width: 219, height: 86, skin: 'btn_yellow_png' });
  readonly worshipLab = this.worshipBtn.add(ConvertLabel, {
    centerX: 0,
    centerY: -3,
    fontSize: 40,
    font: 'button_font',
    qvKey: '膜拜',
  });
  readonly stateImg = this.foot.add(Image, {
    right: 50,
    top: 80,
    skin: 'zhs/assets/world/rank/bg_rank_state.png',
    visible: false,
  });

  readonly closeBtn = this.add(ScaleButton, { right: 30, top: 45, skin: 'btn_exit_png', ariaLabel: '退出' });
}
