import { BlackView } from '../../../app/widgets/BlackView.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TypedLabel } from '../../../app/widgets/TypedLabel.ts';
import { Box, Image, Label, VBox } from '../../../kit/index.ts';
import { SpeechBandUI } from '../../shared/SpeechBandUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };
const hint = { fontSize: 40, color: '#b98a58', qvKey: '【点击继续】' };
/** The place of the hint "tap to go on". Its anchor is in its middle, because it pulses. */
const hintPlace = { right: 40, anchorX: 0.5, anchorY: 0.5 };

/** Two speakers over a picture, one on each side, and a box for their lines at the bottom. */
export class StoryPageUI extends Box {
  /** The picture that stays when the story fades out. */
  readonly endBg = this.add(Image, { centerX: 0, centerY: 0 });
  readonly bgBox = this.add(BlackView);
  readonly containBox = this.add(Box, fill);

  readonly contentBox = this.containBox.add(Box, fill);
  readonly bg = this.contentBox.add(Image, { centerX: 0, centerY: 0 });
  readonly leftPanel = this.contentBox.add(Box, { ...fill, name: 'figure', left: 20, bottom: 345, clip: true });
  readonly rightPanel = this.contentBox.add(Box, { ...fill, name: 'figure', bottom: 345, clip: true });
  readonly rightBox = this.rightPanel.add(Box, { right: 20, top: 0, bottom: -58, width: 600 });
  readonly rightImg = this.rightBox.add(Image, { centerX: 0, bottom: 0 });
  readonly cardBox = this.contentBox.add(Box, { ...fill, color: 'rgb(0 0 0 / .75)', visible: false });

  readonly bottomBox = this.contentBox.add(SpeechBandUI);
  readonly textBox = this.bottomBox.add(VBox, { left: 60, right: 60, top: 34, space: 20 });
  readonly topLab = this.textBox.add(Label, { name: 'speaker', fontSize: 46, color: '#ffe9a8' });
  readonly bottomLab = this.textBox.add(TypedLabel, {
    left: 0,
    right: 0,
    fontSize: 36,
    leading: 8,
    color: '#fffaf0',
    wordWrap: true,
  });
  readonly tipsBox = this.bottomBox.add(Box, { ...hintPlace, bottom: 20 });
  readonly tipLab = this.tipsBox.add(ConvertLabel, hint);

  readonly fontBox = this.contentBox.add(VBox, { centerX: 0, centerY: -200, width: 800, height: 600, space: 30 });
  /** The same hint in the same place, for lines without a box. */
  readonly specialTipsBox = this.contentBox.add(Box, { ...hintPlace, bottom: 70, visible: false });
  readonly specialTipsLab = this.specialTipsBox.add(ConvertLabel, hint);

  readonly jumpBox = this.containBox.add(Box, { right: 20, top: 30, width: 240, height: 105 });
  readonly jumpBtn = this.jumpBox.add(ScaleButton, { skin: 'zhs/assets/story/text_story_jump.png', ariaLabel: '跳过' });

  constructor() {
    super();
    this.set(fill);
  }
}
