import { Box, Image } from '../../../kit/index.ts';

/** A star of the luck bar; `img` fills it. */
export class SearchItemUI extends Box {
  readonly img = this.add(Image, {
    centerX: 0,
    centerY: 0,
    skin: 'def/assets/world/search/icon_search_star.png',
    visible: false,
  });

  constructor() {
    super();
    this.set({ width: 63, height: 60, skin: 'def/assets/world/search/bg_search_star.png' });
  }
}
