/*
 * Builds a hint that fills its parent: a dark shape at the back, a band with heading, two texts
 * and a button over it, and a separate place for toasts. The band is placed from the middle of the
 * page, so it keeps its distance to the toasts on any height of screen.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';
import { BlackShapeUI } from '../../shared/BlackShapeUI.ts';

const text = { centerX: 0, fontSize: 40, leading: 25, color: '#ffffff', align: 'center' } as const;

/** A hint across the screen, with a button that leads on. */
export class GameTipUI extends Box {
  readonly shape = this.add(BlackShapeUI);
  /**
   * The upper edge is 103 - 275 = -172 from the middle, and the heading stands out 45 more, to
   * -217. The toasts end at -340 + 100 = -240, which is 23 above it.
   */
  readonly tipBox = this.add(Image, { left: -3, right: 0, centerY: 103, height: 550, skin: 'def/assets/basic/bg_game_tip.png' });
  readonly titleBox = this.tipBox.add(Image, {
    centerX: 0,
    top: -45,
    width: 363,
    height: 90,
    skin: 'def/assets/basic/bg_game_tip_title.png',
  });
  readonly titleImg = this.titleBox.add(Image, { centerX: 0, centerY: 0, skin: 'zhs/assets/basic/text_game_tip.png' });
  readonly tipLab1 = this.tipBox.add(ConvertLabel, { ...text, top: 150, qvKey: '银两不足' });
  /**
   * The button starts at 550 - 50 - 100 = 400, so the text has 400 - 220 = 180 before it would run
   * into the button.
   */
  readonly textBox = this.tipBox.add(Box, { left: 0, right: 0, top: 220 });
  readonly tipLab = this.textBox.add(ConvertLabel, text);
  readonly tipBtn = this.tipBox.add(Box, { centerX: 0, bottom: 50, width: 300, height: 100 });
  readonly goBtn = this.tipBtn.add(ScaleButton, {
    width: 300,
    height: 100,
    skin: 'btn_yellow_big_png',
    qvDefaultScale: -1,
    qvClickScale: -1,
  });
  readonly goLab = this.goBtn.add(ConvertLabel, {
    centerX: 0,
    centerY: -8,
    fontSize: 36,
    font: 'button_font',
    scale: 0.9,
    qvKey: '前往经营',
  });
  /** The place for toasts, above the hint: in the middle of the page they would cover its heading. */
  readonly toastBox = this.add(Box, { left: 0, right: 0, centerY: -340, height: 200 });

  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0 });
  }
}
