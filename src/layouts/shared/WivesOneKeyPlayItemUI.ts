/*
 * Lays out a card of fixed size: a figure clipped to the inside of the frame, and over its foot a
 * dark strip with two lines of text. The labels for numbers start empty, and the figure has no
 * picture until one is set.
 */
import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image, Label } from '../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const line = { fontSize: 30, color: '#fff3cf' } as const;

/** A hero or wife and what each has gained, with a line about a miracle if there was one. */
export class WivesOneKeyPlayItemUI extends Box {
  readonly bg = this.add(Image, { ...fill, skin: 'bg_guest_item5_png', sizeGrid: '40,40,40,40' });
  readonly figureBox = this.add(Box, { left: 14, right: 14, top: 14, bottom: 14, clip: true });
  /**
   * The strip reaches 96 up from the same bottom edge, so it covers the lowest 96 - 62 = 34 of the
   * figure.
   */
  readonly iconImg = this.figureBox.add(Image, { centerX: 0, bottom: 62 });
  readonly infoBox = this.add(Box, { left: 14, right: 14, bottom: 14, height: 96, color: 'rgb(29 15 11 / .72)' });
  readonly labBox = this.infoBox.add(HBox, { centerX: 0, top: 6, space: 10 });
  readonly titleLab = this.labBox.add(ConvertLabel, { ...line, qvKey: '红颜经验' });
  readonly numLab = this.labBox.add(Label, { ...line, color: '#24ff00' });
  readonly miracleBox = this.infoBox.add(Box, { left: 0, right: 0, bottom: 6, height: 40 });
  readonly miracleLab = this.miracleBox.add(Label, { ...line, centerX: 0, color: '#ffd200' });

  constructor() {
    super();
    // `WindfallPageUI` reckons its rows with the same height of 390, and its list is 826 wide for
    // two cards and a gap: 2 * 338 + 150. Change them together.
    this.set({ width: 338, height: 390 });
  }
}
