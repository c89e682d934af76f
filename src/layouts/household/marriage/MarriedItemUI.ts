/*
 * Lays out one row for a married couple: a head line with the other family and the time, and below
 * it two columns of name, level and property. Both columns use the same props and differ in the
 * side they are fixed to. The selection frame is there from the start but hidden.
 */
import { Box, Image, Label, VBox } from '../../../kit/index.ts';
import { chosen, fill, light } from './looks.ts';

/**
 * In a row of 1004 the columns span 20 to 440 and 564 to 984.
 */
const column = { top: 86, width: 420, space: 10, align: 'center' } as const;
const line = { fontSize: 34 } as const;
const name = { fontSize: 40 } as const;

/** A couple: the player's child on the left. */
export class MarriedItemUI extends Box {
  readonly bg = this.add(Image, { ...fill, skin: 'def/assets/marriage/bg_marriage_item.png' });
  readonly objFamilyName = this.add(Label, { ...light, left: 40, top: 17, fontSize: 34 });
  readonly timeLabel = this.add(Label, { ...light, right: 40, top: 18, fontSize: 32 });
  readonly ownBox = this.add(VBox, { ...column, left: 20 });
  readonly nameLab = this.ownBox.add(Label, name);
  readonly levelLab = this.ownBox.add(Label, line);
  readonly propertyLab = this.ownBox.add(Label, line);
  readonly objBox = this.add(VBox, { ...column, right: 20 });
  readonly objNameLab = this.objBox.add(Label, name);
  readonly objLevelLab = this.objBox.add(Label, line);
  readonly objPropertyLab = this.objBox.add(Label, line);
  readonly selectedImg = this.add(Image, chosen);

  constructor() {
    super();
    // The selection frame reaches 4 beyond the row on either side; starting at 4 keeps its left
    // edge at 0.
    this.set({ left: 4, width: 1004, height: 272 });
  }
}
