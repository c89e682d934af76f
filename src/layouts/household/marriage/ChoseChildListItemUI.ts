/*
 * Builds one card with a child's niche, a line of text and a button to choose the child.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { label, written, yellowButton } from './looks.ts';
import { NicheUI } from './NicheUI.ts';

/** A child who could take a proposal. */
export class ChoseChildListItemUI extends Box {
  readonly bg = this.add(Image, { skin: 'bg_marriage_child_png' });
  readonly niche = this.add(NicheUI, { centerX: 0, top: 26 });
  readonly propertyLab = this.add(Label, { ...written, centerX: 0, top: 372 });
  readonly choseMarriageTypeBtn = this.add(ScaleButton, { ...yellowButton, centerX: 0, bottom: 32 });
  readonly choseLab = this.choseMarriageTypeBtn.add(ConvertLabel, { ...label, qvKey: '联姻' });

  constructor() {
    super();
    // Two cards and the gap of 8 in `MarriageChoseChildDialogUI` fill the list's width exactly,
    // 436 + 8 + 436 = 880, so this width can't grow alone.
    this.set({ width: 436, height: 546 });
  }
}
