import { Veil } from '../../../../app/widgets/Veil.ts';
import { YamunAwardItem } from '../../../../contests/yamun/battle/YamunAwardItem.ts';
import { Box, Image, Label, List } from '../../../../kit/index.ts';
import { fill } from '../parts.ts';

/** The cards that a series of victories brings. */
export class YamunAwardPageUI extends Box {
  readonly bgSprite = this.add(Veil, { ...fill, alpha: 0.6 });
  readonly contentBox = this.add(Box, { left: 0, right: 0, centerY: 0, height: 1060 });
  readonly lightImg = this.contentBox.add(Image, {
    centerX: 0,
    centerY: 0,
    width: 1080,
    height: 1080,
    skin: 'gd_guest_unlock_light_png',
  });
  readonly titleImg = this.contentBox.add(Image, { centerX: 0, top: 0, skin: 'text_yamun_lottery_win_png' });
  readonly list = this.contentBox.add(new List(YamunAwardItem), {
    centerX: 0,
    top: 210,
    width: 923,
    height: 628,
    repeatX: 3,
    spaceX: 40,
    spaceY: 40,
  });
  readonly tipsBox = this.contentBox.add(Image, { centerX: 0, bottom: 0, skin: 'bg_toast_png' });
  readonly getLab = this.tipsBox.add(Label, { centerX: 0, centerY: 0, fontSize: 50, color: '#fff2a9' });
}
