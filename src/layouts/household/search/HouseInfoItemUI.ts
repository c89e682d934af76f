/*
 * Lays out one person as a portrait on the left and texts on the right: name and title on one
 * line, then the description, and the unlock condition at the bottom.
 */
import { Box, Image, Label } from '../../../kit/index.ts';

/**
 * Both edges are fixed, so in a row of 920 the text wraps at 550. The portrait box ends at 320, 20
 * before it.
 */
const line = { left: 340, right: 30, fontSize: 32, wordWrap: true } as const;

/** Somebody who can be met at a place. */
export class HouseInfoItemUI extends Box {
  readonly bg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/basic/bg_dialog_content_blue.png',
    sizeGrid: '20,20,20,20',
  });
  readonly iconBox = this.add(Image, {
    left: 20,
    centerY: 0,
    width: 300,
    height: 350,
    skin: 'def/assets/basic/gd_bg_yamun_search_info.png',
  });
  readonly iconImg = this.iconBox.add(Image, { centerX: 0, bottom: 0 });
  readonly nameLab = this.add(Label, { left: 340, top: 30, fontSize: 38, color: '#ffa300' });
  readonly titleLab = this.add(Label, { right: 30, top: 35, fontSize: 32, color: '#ffa300' });
  readonly descLab = this.add(Label, { ...line, top: 95, leading: 8, color: '#ffffff' });
  /**
   * It is fixed to the bottom, so further lines grow upwards, while the description grows down
   * from 95.
   */
  readonly unlockLab = this.add(Label, { ...line, bottom: 30, color: '#1eff00' });

  constructor() {
    super();
    this.set({ width: 920, height: 400 });
  }
}
