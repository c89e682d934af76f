import { Box, Image, Label, List } from '../../kit/index.ts';
import { WivesOneKeyPlayItemUI } from '../home/wives/WivesOneKeyPlayItemUI.ts';

/** Whom chance has chosen, and what each has got. */
export class AwardRandPageUI extends Box {
  readonly shape = this.add(Box, { left: 0, right: 0, height: 2400, color: '#000000' });
  readonly lightImg = this.add(Image, {
    centerX: 0,
    top: -545,
    width: 1400,
    height: 1400,
    alpha: 0.45,
    skin: 'def/assets/basic/gd_guest_unlock_light.png',
  });
  readonly titleImg = this.add(Image, { centerX: 0, top: 60, skin: 'zhs/assets/basic/gd_bg_wives_onekey_title.png' });
  readonly descLab = this.add(Label, { centerX: 0, top: 270, fontSize: 42, color: '#fff3cf' });
  readonly list = this.add(new List(WivesOneKeyPlayItemUI), {
    centerX: 0,
    top: 350,
    bottom: 50,
    width: 826,
    repeatX: 2,
    spaceX: 150,
    spaceY: 20,
  });
}
