import { Box, Image } from '../../kit/index.ts';
import { ResultTitle } from '../../ui/common/ResultTitle.ts';
import { BlackShapeUI } from './BlackShapeUI.ts';

export const resultBand = { left: 0, right: 0, skin: 'def/assets/basic/gd_bg_story_tips.png', sizeGrid: '60,0,60,0' } as const;

/** The common part of result pages: a band across the darkened page, and on its upper edge the word for victory or defeat. */
export class ResultPageUI extends Box {
  readonly shape = this.add(BlackShapeUI, { name: 'result' });
  readonly resultBox = this.add(Box, { left: 0, right: 0, centerY: 0, height: 420 });
  readonly bgImg = this.resultBox.add(Image, { ...resultBand, top: 0, bottom: 0 });
  readonly title = this.resultBox.add(ResultTitle, { centerX: 0, top: -30 });
}
