/*
 * Lays out one present that can pay for a marriage: the item, its name and count, and a button to
 * confirm. The size and place of the list that shows these rows are kept here too, next to the row
 * they depend on.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { PropItemUI } from '../../ui/common/PropItemUI.ts';
import { heading, label, written, yellowButton } from './looks.ts';

/** One way to pay for a marriage. */
export class ProposeReqListItemUI extends Box {
  readonly bg = this.add(Image, { skin: 'bg_marriage_present_png' });
  readonly prop = this.add(PropItemUI, { left: 22, centerY: -3, mouseEnabled: false });
  readonly consumeLab = this.add(Label, { ...heading, left: 214, top: 46 });
  readonly countLabel = this.add(Label, { ...written, left: 214, top: 112, fontSize: 32 });
  readonly btn = this.add(ScaleButton, { ...yellowButton, right: 34, centerY: -3 });
  readonly btnLabel = this.btn.add(ConvertLabel, { ...label, qvKey: '确定' });

  constructor() {
    super();
    // `presentList` relies on this height: two rows of 204 and a space of 6 make its 414.
    this.set({ width: 900, height: 204 });
  }
}

/** The place of the list with both ways. */
export const presentList = { centerX: 0, bottom: 44, width: 900, height: 414, spaceY: 6 } as const;
