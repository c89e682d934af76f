import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, RichText } from '../../../kit/index.ts';

const text = { centerY: 0, fontSize: 28, color: '#ffffff' } as const;

/** A player or an alliance in the ranking of the activity's fight. */
export class StoreActivityFightTipListItemUI extends Box {
  readonly titleLab = this.add(ConvertLabel, { ...text, left: 50 });
  readonly jobLab = this.add(ConvertLabel, { ...text, left: 300 });
  readonly infoLab = this.add(RichText, { x: 500, width: 580, height: 40 });

  constructor() {
    super();
    this.set({ width: 1080, height: 40 });
  }
}
