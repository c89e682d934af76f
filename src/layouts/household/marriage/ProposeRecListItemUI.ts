/*
 * Lays out an open proposal as a portrait, four lines of text and one button to marry. The box
 * sets the lines one under another, so the labels carry no positions of their own.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, VBox } from '../../../kit/index.ts';
import { heading, label, written, yellowButton } from './looks.ts';
import { NicheUI } from './NicheUI.ts';

/** A proposal to the whole server. */
export class ProposeRecListItemUI extends Box {
  readonly bg = this.add(Image, { skin: 'bg_marriage_proposal_png' });
  readonly avatarBox = this.add(NicheUI, { left: 22, centerY: -3 });
  /**
   * It has the same vertical offset as the portrait, so both stay on one axis even when the height
   * of the texts changes.
   */
  readonly lines = this.add(VBox, { left: 292, centerY: -3, space: 26 });
  readonly consumeLab = this.lines.add(Label, heading);
  readonly fatherLab = this.lines.add(Label, written);
  readonly positionLab = this.lines.add(Label, written);
  readonly propertyLab = this.lines.add(Label, written);
  readonly funBtn = this.add(ScaleButton, { ...yellowButton, right: 34, bottom: 44 });
  readonly funLab = this.funBtn.add(ConvertLabel, { ...label, qvKey: '联姻' });

  constructor() {
    super();
    this.set({ width: 880, height: 376 });
  }
}
