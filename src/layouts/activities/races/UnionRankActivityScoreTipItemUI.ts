import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box } from '../../../kit/index.ts';

const text = { centerY: 0, fontSize: 28, color: '#ffffff' } as const;

/** What a member has added to the alliance's score. */
export class UnionRankActivityScoreTipItemUI extends Box {
  readonly nameLab = this.add(ConvertLabel, { ...text, left: 50 });
  readonly scoreLab = this.add(ConvertLabel, { ...text, left: 500 });

  constructor() {
    super();
    this.set({ width: 900, height: 40 });
  }
}
