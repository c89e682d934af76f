import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box } from '../../../kit/index.ts';

const text = { centerY: 0, fontSize: 36 } as const;

/** What has happened at a seat: who, what, when. */
export class AcademyDetailListItemUI extends Box {
  readonly nameLabel = this.add(ConvertLabel, { ...text, left: 20 });
  // Far enough to the right for the longest name with its number.
  readonly eventLabel = this.add(ConvertLabel, { ...text, left: 370 });
  readonly timeLabel = this.add(ConvertLabel, { ...text, right: 20 });

  constructor() {
    super();
    this.set({ width: 1040, height: 50 });
  }
}
