import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DigitRow } from '../../../app/widgets/DigitRow.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { bed, caption } from '../../shared/frames.ts';

/** A level of the academy's great book: reached, next, or still out of reach. */
export class AcademyBooksListItemUI extends Box {
  readonly bgImg = this.add(Image);
  readonly levelBox = this.add(HBox, { left: 44, top: 40, space: 8, scale: 1.2 });
  readonly levelImg = this.levelBox.add(Image, { width: 90, height: 38, skin: 'text_academy_level_png' });
  readonly level = this.levelBox.add(DigitRow, { series: 'num_academy_', digitHeight: 38, digitWidth: 26 });
  readonly band = this.add(Image, { centerX: 0, top: 104, skin: 'bg_academy_book_effect_png' });
  readonly effectLab = this.band.add(Label, { centerX: 0, centerY: 0, fontSize: 36, color: '#fff2c7' });
  readonly needLab = this.add(Label, { centerX: -20, top: 206, fontSize: 32 });
  readonly btn = this.add(ScaleButton, { right: 36, bottom: 36, width: 200, height: 78, skin: 'btn_yellow_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, fontSize: 36, qvKey: '升级' });
  readonly stampImg = this.add(Image, {
    x: 764,
    y: 220,
    width: 220,
    height: 150,
    anchorX: 0.5,
    anchorY: 0.5,
    skin: 'icon_academy_upgraded_png',
  });
  readonly cover = this.add(Image, { left: 0, top: 0, skin: 'bg_academy_book_cover_png' });
  readonly lockedImg = this.cover.add(Image, { right: 36, bottom: 46, skin: 'text_academy_locked_png' });

  constructor() {
    super();
    bed(this.needLab);
    this.set({ width: 900, height: 300 });
  }
}
