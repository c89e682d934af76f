/*
 * Puts a black ground, a pale light, a title with a hint, and a list in two columns on top of each
 * other in the order in which they are added.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, List } from '../../../kit/index.ts';
import { WivesOneKeyPlayItemUI } from './WivesOneKeyPlayItemUI.ts';

/** Everybody who was summoned at once. */
export class WivesOneKeyPlayPageUI extends Box {
  readonly shape = this.add(Box, { left: 0, right: 0, height: 2400, color: '#000000' });
  readonly lightImg = this.add(Image, {
    centerX: 0,
    top: -545,
    width: 1400,
    height: 1400,
    alpha: 0.45,
    skin: 'def/assets/basic/gd_bg_wives_light.png',
  });
  readonly titleImg = this.add(Image, { centerX: 0, top: 60, skin: 'zhs/assets/basic/gd_bg_wives_onekey_title.png' });
  readonly tipLab = this.add(ConvertLabel, {
    centerX: 0,
    top: 270,
    fontSize: 36,
    color: '#fff3cf',
    qvKey: '一键传唤不触发生子',
  });
  /**
   * The width less the gap leaves (826 - 150) / 2 = 338 for each column, so a wider item needs a
   * wider list or a smaller `spaceX`.
   */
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
