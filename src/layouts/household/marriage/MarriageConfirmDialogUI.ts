/*
 * Offers two large picture buttons, one above the other, in a frame without a title.
 */
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Dialog } from '../../../kit/index.ts';
import { redFrame } from '../../shared/frames.ts';

/**
 * At a height of 230 the buttons cover 84 to 314 and 338 to 568 of the dialog's 640, which leaves
 * 24 between them.
 */
const way = { centerX: 0, width: 760, height: 230, qvClickScale: 0.95 } as const;

/** The choice between proposing and looking at the proposals of others. */
export class MarriageConfirmDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...redFrame, qvShowTitle: false });
  /**
   * The button has no label of its own here, so `ariaLabel` gives it a name.
   */
  readonly btnProposeRec = this.add(ScaleButton, { ...way, top: 84, skin: 'btn_propose_marriage_rec_png', ariaLabel: '招亲' });
  readonly btnProposeReq = this.add(ScaleButton, { ...way, bottom: 72, skin: 'btn_propose_marriage_req_png', ariaLabel: '提亲' });

  constructor() {
    super();
    this.set({ width: 900, height: 640 });
  }
}
