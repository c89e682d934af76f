/*
 * Makes a thin row of three texts, held at the left, near the middle and at the right, so that the
 * columns line up from row to row.
 */
import { Box, Label } from '../../../kit/index.ts';

const cell = { centerY: 0, fontSize: 32, color: '#f0e9de' } as const;

/** A member who has recharged. */
export class AllianceRechargeRecordItemUI extends Box {
  readonly userNameLab = this.add(Label, { ...cell, left: 30 });
  readonly positionLab = this.add(Label, { ...cell, centerX: -20, color: '#d3b98a' });
  readonly scoreLab = this.add(Label, { ...cell, right: 30, color: '#ffe9a8' });

  constructor() {
    super();
    this.set({ width: 1020, height: 50 });
  }
}
