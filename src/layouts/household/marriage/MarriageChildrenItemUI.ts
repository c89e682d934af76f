/*
 * Makes a whole row into one button, with three texts in fixed columns, a tip and a mark for the
 * selected row.
 */
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Image, Label } from '../../../kit/index.ts';
import { chosen, light } from './looks.ts';

const text = { ...light, centerY: -3, stroke: 4, strokeColor: '#2b1b17' } as const;

/** A child who isn't married yet. */
export class MarriageChildrenItemUI extends ScaleButton {
  readonly nameLab = this.add(Label, { ...text, left: 44 });
  readonly identityLab = this.add(Label, { ...text, left: 330 });
  readonly attributeLab = this.add(Label, { ...text, left: 580 });
  readonly tipImg = this.add(Image, { right: 16, centerY: -3, width: 156, height: 53, visible: false });
  readonly selectedImg = this.add(Image, chosen);

  constructor() {
    super();
    // `MarriagePageUI` counts on this height: with its gap of 6 it gives the `rowStep` of 111. A
    // left of 4 centres the row in the list's 1012.
    this.set({ left: 4, width: 1004, height: 105 });
    this.stateNum = 2;
    this.qvClickScale = 1;
  }
}
