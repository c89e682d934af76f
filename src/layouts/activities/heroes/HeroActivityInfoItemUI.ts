import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';

const text = { centerY: 0, fontSize: 32, color: '#fffdde' } as const;

/** A book that a hero knows, with its stars. */
export class HeroActivityInfoItemUI extends Box {
  readonly titleLab = this.add(ConvertLabel, { ...text, left: 10 });
  readonly starImg = this.add(Image, {
    right: 50,
    centerY: 0,
    skin: 'def/assets/home/heroActivities/icon_heroActivities_star.png',
  });
  readonly numLab = this.add(ConvertLabel, { ...text, right: 10 });

  constructor() {
    super();
    this.set({ width: 324, height: 57, skin: 'def/assets/home/heroActivities/bg_heroActivities_item_info.png' });
  }
}
