import { Box, Image } from '../../../kit/index.ts';

/** The background picture of a list: a pond, which always stays at the bottom. */
export class PondUI extends Box {
  readonly bg = this.add(Image, { centerX: 0, bottom: 0, skin: 'def/assets/marriage/bg_marriage_list.jpg' });

  constructor() {
    super();
    this.set({ clip: true, corners: '14,14,14,14', color: '#fffaf0' });
  }
}
