/*
 * Stacks four equal buttons in the middle of a dialog and tints the captions of the last two. The
 * buttons share one set of properties and the captions another, so a change to either constant
 * reaches all four. Nothing here hides a button by rank or opens another dialog; that is left to
 * the code that uses it.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { colorMatrix, Dialog, VBox } from '../../../kit/index.ts';
import { blueFrame, caption } from '../../shared/frames.ts';
import { picture } from '../members/parts.ts';

const entry = { width: 800, height: 120, skin: picture('btn_alliance_manage.png'), qvClickScale: 0.94 } as const;
const name = { ...caption, centerY: -5, fontSize: 50 } as const;

/** The buttons for the alliance's leaders. The last two are only for the president. */
export class AllianceManageDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '联盟管理' });
  /**
   * Four buttons of 120 and three gaps of 50 take 630 of the 900.
   */
  readonly #entries = this.add(VBox, { centerX: 0, centerY: 20, space: 50 });
  readonly infoBtn = this.#entries.add(ScaleButton, entry);
  readonly infoLab = this.infoBtn.add(ConvertLabel, { ...name, qvKey: '联盟信息' });
  readonly accessionBtn = this.#entries.add(ScaleButton, entry);
  readonly accessionLab = this.accessionBtn.add(ConvertLabel, { ...name, qvKey: '入盟申请' });
  /**
   * The order of the `add` calls sets the order on the screen, so `forthBox` stands above
   * `thirdBox`.
   */
  readonly forthBox = this.#entries.add(ScaleButton, entry);
  readonly forthLab = this.forthBox.add(ConvertLabel, { ...name, qvKey: '解散联盟' });
  readonly thirdBox = this.#entries.add(ScaleButton, entry);
  readonly thirdLab = this.thirdBox.add(ConvertLabel, { ...name, qvKey: '盟主转让' });

  constructor() {
    super();
    this.set({ width: 1000, height: 900 });
    // Each five numbers make one output channel: red stays, green is multiplied by 0.87, blue
    // becomes 0 and alpha stays. White (255, 255, 255) turns into about (255, 222, 0).
    const golden = colorMatrix([1, 0, 0, 0, 0, 0, 0.87, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0]);
    // The filter is on the labels, not on their buttons, so the button pictures keep their
    // colours.
    for (const label of [this.forthLab, this.thirdLab]) label.filter = golden;
  }
}
