/*
 * Draws one place in exile: a framed picture between two upright bars, a name plate over the lower
 * edge and a field for the remaining time below. The initial texts and the picture stand for an
 * empty place until the owner of the list item replaces them.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';
import { field, inlay } from '../../shared/frames.ts';

/**
 * Corners of 9 are half the width of 18, which makes the ends round. The bars reach 10 above and
 * 10 below the frame.
 */
const bar = { top: 0, width: 18, height: 420, color: '#4f2d1b', corners: 9 } as const;
const words = { centerX: 0, centerY: -2, fontSize: 30, color: '#fff3cf' } as const;

/** A place in exile. */
export class ExileItemUI extends Box {
  readonly frameImg = this.add(Image, { ...inlay, left: 10, right: 10, top: 10, height: 400 });
  readonly leftBar = this.add(Box, { ...bar, left: 0 });
  readonly rightBar = this.add(Box, { ...bar, right: 0 });
  readonly guestImg = this.add(Image, { centerX: 0, top: 24, width: 196, height: 340, skin: 'gd_full_0_png' });
  /**
   * Reaches from 370 to 430 and so covers the lower ends of the frame, at 410, and of the bars, at
   * 420.
   */
  readonly nameBox = this.add(Image, { centerX: 0, top: 370, width: 260, height: 60, skin: 'bg_level_boss_title_png' });
  readonly nameLab = this.nameBox.add(ConvertLabel, { ...words, qvKey: '未流放' });
  readonly timeBox = this.add(Image, { ...field, left: 20, right: 20, bottom: 0, height: 56 });
  readonly timeLab = this.timeBox.add(ConvertLabel, { ...words, qvKey: '倒计时：99天24时' });

  constructor() {
    super();
    this.set({ width: 400, height: 496 });
  }
}
