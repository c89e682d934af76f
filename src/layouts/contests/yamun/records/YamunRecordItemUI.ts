import { Box, Image, Label } from '../../../../kit/index.ts';
import { orange, rowGround } from '../parts.ts';

/** The common part of the rows in the yamen's records: the opponent, and the time. */
export class YamunRecordItemUI extends Box {
  readonly bg = this.add(Image, rowGround);
  readonly indexLab = this.add(Label, { left: 10, width: 66, top: 28, fontSize: 34, color: '#fff4af', align: 'right' });
  readonly titleLab = this.add(Label, { left: 86, top: 28, fontSize: 34, color: orange });
  readonly timeLab = this.add(Label, { bottom: 28, fontSize: 28, color: '#c8c8c8' });

  constructor() {
    super();
    this.set({ width: 896, height: 200 });
  }
}
