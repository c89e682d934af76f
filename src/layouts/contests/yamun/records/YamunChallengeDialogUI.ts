import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../../app/widgets/DialogBox.ts';
import { Dialog, HBox, Image, Label, List } from '../../../../kit/index.ts';
import { blueFrame, inlay } from '../../../shared/frames.ts';
import { addEmptyText } from '../../../shared/rowParts.ts';
import { fill, green, plain } from '../parts.ts';
import { YamunChallengeItemUI } from './YamunChallengeItemUI.ts';

/** The choice of the hero who is sent against an opponent. */
export class YamunChallengeDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '门客选择' });
  readonly content = this.add(DialogContent);
  readonly #condition = this.content.add(HBox, { left: 20, top: 16 });
  readonly leftLab = this.#condition.add(ConvertLabel, { fontSize: 32, color: plain, qvRightKey: '：' });
  readonly infoLab = this.#condition.add(Label, { fontSize: 32, color: green });
  readonly rightLab = this.content.add(Label, { right: 20, top: 16, fontSize: 32, color: '#fff4af' });
  readonly listBox = this.content.add(Image, { ...inlay, ...fill, left: 10, right: 10, top: 72, bottom: 10 });
  readonly list = this.listBox.add(new List(YamunChallengeItemUI), { centerX: 0, width: 896, top: 12, bottom: 12, spaceY: 10 });
  readonly nullLab = addEmptyText(this.listBox, '', 'bg_yamun_drum_png');

  constructor() {
    super();
    // Large enough to cover the records dialog completely, from which it may have been opened.
    this.set({ width: 1000, height: 1320 });
  }
}
