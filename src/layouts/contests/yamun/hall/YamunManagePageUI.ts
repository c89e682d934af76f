import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Veil } from '../../../../app/widgets/Veil.ts';
import { Box, Image, Label, VBox } from '../../../../kit/index.ts';
import { fill, ribbon, ribbonText } from '../parts.ts';

/** The hero asks the player for permission to go. */
export class YamunManagePageUI extends Box {
  readonly bgSprite = this.add(Veil, { ...fill, alpha: 0.7 });
  readonly guestImg = this.add(Image, { centerX: -60, bottom: 330 });
  readonly chatBox = this.add(Image, { centerX: 130, skin: 'bg_yamun_question_png' });
  readonly textLab = this.chatBox.add(Label, {
    left: 50,
    right: 50,
    top: 10,
    height: 205,
    fontSize: 42,
    leading: 14,
    color: '#430a01',
    valign: 'middle',
    wordWrap: true,
  });
  readonly contentG = this.add(VBox, { centerX: 0, bottom: 70, space: 10 });
  readonly select1Btn = this.contentG.add(ScaleButton, ribbon);
  readonly select1Lab = this.select1Btn.add(ConvertLabel, { ...ribbonText, qvKey: '准奏' });
  readonly select2Btn = this.contentG.add(ScaleButton, { ...ribbon, skin: 'btn_yamun_refuse_png' });
  readonly select2Lab = this.select2Btn.add(ConvertLabel, { ...ribbonText, qvKey: '不了' });
}
