import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Veil } from '../../../../app/widgets/Veil.ts';
import { Box, Image, Label, VBox } from '../../../../kit/index.ts';
import { fill, ribbon, ribbonText } from '../parts.ts';

/** The hero reports the outcome of his battle, and the player answers. */
export class YamunFightCompletePageUI extends Box {
  readonly bgSprite = this.add(Veil, { ...fill, alpha: 0.6 });
  readonly column = this.add(VBox, { centerX: 0, centerY: 0, space: 65, align: 'center' });
  readonly topBox = this.column.add(Box, { width: 900, height: 890 });
  readonly topBgImg = this.topBox.add(Image, { centerX: 0, top: 0, skin: 'bg_yamun_result_png' });
  readonly guestPanel = this.topBox.add(Box, { centerX: 0, top: 14, width: 665, height: 665, clip: true });
  readonly guestImg = this.guestPanel.add(Image, { centerX: 0, bottom: 0 });
  readonly tipsBox = this.topBox.add(Box, { left: 0, right: 0, bottom: 0, height: 170 });
  readonly tipsImg = this.tipsBox.add(Image, { ...fill, skin: 'bg_yamun_complete_alapha_png', sizeGrid: '20,20,20,20' });
  readonly tipsLab = this.tipsBox.add(Label, {
    ...fill,
    left: 40,
    right: 40,
    fontSize: 36,
    leading: 8,
    color: '#ffffff',
    align: 'center',
    valign: 'middle',
    wordWrap: true,
  });
  readonly select1Btn = this.column.add(ScaleButton, ribbon);
  readonly select1Lab = this.select1Btn.add(Label, ribbonText);
}
