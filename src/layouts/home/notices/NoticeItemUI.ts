import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Label } from '../../../kit/index.ts';

const text = { fontSize: 38, color: '#ffedae' } as const;

/** A notice: its title on a bar, and below it the text, once it is unfolded. */
export class NoticeItemUI extends Box {
  readonly titleBtn = this.add(ScaleButton, {
    left: 10,
    right: 10,
    height: 88,
    skin: 'def/assets/home/bg_home_notice_page.png',
    qvClickScale: 1,
  });
  readonly titleBox = this.titleBtn.add(HBox, { left: 20, centerY: 0 });
  readonly tagLab = this.titleBox.add(Label, text);
  readonly titleLab = this.titleBox.add(Label, text);
  readonly expendBox = this.add(Box, { left: 0, right: 0, top: 0, visible: false });
  readonly contentLab = this.expendBox.add(Label, {
    ...text,
    centerX: 0,
    top: 110,
    width: 840,
    fontSize: 32,
    leading: 10,
    wordWrap: true,
  });

  constructor() {
    super();
    this.set({ width: 927, height: 98 });
  }
}
