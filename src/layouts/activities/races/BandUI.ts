import { Box, Image, Label } from '../../../kit/index.ts';

/** A group of ranks with the same rewards, under its title. */
export class BandUI extends Box {
  readonly bgImg = this.add(Image, {
    left: 0,
    right: 0,
    top: 20,
    bottom: 0,
    skin: 'bg_list_activity_item_png',
    sizeGrid: '60,60,60,60',
  });
  readonly titleImg = this.add(Image, { centerX: 0, top: 0, skin: 'bg_list_activity_item_title_png' });
  readonly titleLab = this.titleImg.add(Label, {
    centerX: 0,
    centerY: -6,
    fontSize: 40,
    bold: true,
    color: '#fff4de',
    stroke: 2,
    strokeColor: '#9e4300',
  });

  constructor() {
    super();
    this.set({ width: 1000, height: 345 });
  }
}
