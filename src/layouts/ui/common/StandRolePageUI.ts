import { Box, Image } from '../../../kit/index.ts';

/** The parts of a player's standing figure. `StandRoleUI` knows how they fit together. */
export class StandRolePageUI extends Box {
  readonly content = this.add(Box, { left: 0, right: 0, top: 0, bottom: 0 });
  readonly bodyImg = this.content.add(Image, { centerX: 0, top: 0, anchorX: 0.5, anchorY: 0.5 });
  readonly titleImg = this.content.add(Image, { centerX: 0, top: 0 });
  readonly headImg = this.content.add(Image, { centerX: 0, top: 0 });
  readonly hatImg = this.content.add(Image, { centerX: 0, top: -26 });

  constructor() {
    super();
    this.set({ width: 510, height: 770 });
  }
}
