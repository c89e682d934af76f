import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, List, RichText } from '../../../kit/index.ts';
import { pageGrid } from '../../shared/frames.ts';
import { BlackShapeUI } from '../../shared/BlackShapeUI.ts';
import { AllianceNotifiListItemUI } from './AllianceNotifiListItemUI.ts';
import { fill, picture, word, wordPicture } from '../members/parts.ts';

const stripHeight = 120;

/** The latest news at the page's lower edge, and a board with all news that slides up from there. */
export class AllianceNewsDrawerUI extends Box {
  readonly shaft = this.add(Box, { ...fill, bottom: stripHeight, clip: true });
  readonly notifiListBox = this.shaft.add(Box, { ...fill, visible: false });
  readonly blackShape = this.notifiListBox.add(BlackShapeUI);
  readonly notifiBg = this.notifiListBox.add(Image, {
    ...fill,
    top: 300,
    skin: 'def/assets/basic/bg_blue.png',
    sizeGrid: pageGrid,
  });
  readonly notifiList = this.notifiListBox.add(new List(AllianceNotifiListItemUI), { ...fill, top: 314 });

  readonly notifiBox = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: stripHeight,
    skin: 'def/assets/basic/bg_navigation_bar.png',
  });
  readonly notifiLabelBox = this.notifiBox.add(HBox, {
    left: 30,
    right: 210,
    top: 0,
    bottom: 0,
    space: 20,
    align: 'middle',
    clip: true,
  });
  readonly msgNameLabel = this.notifiLabelBox.add(Label, { fontSize: 34, color: '#e89f03' });
  readonly msgDescBox = this.notifiLabelBox.add(RichText);
  readonly tipLab = this.notifiBox.add(ConvertLabel, { ...word, centerX: 0, centerY: 0, qvKey: '暂无消息' });
  readonly seeMoreBox = this.notifiBox.add(ScaleButton, { right: 10, top: 0, bottom: 0, width: 190, ariaLabel: '更多' });
  readonly moreImg = this.seeMoreBox.add(Image, { left: 16, centerY: 2, skin: wordPicture('text_alliance_more.png') });
  readonly arrowImg = this.seeMoreBox.add(Image, {
    right: 22,
    centerY: 0,
    anchorX: 0.5,
    anchorY: 0.5,
    skin: picture('icon_alliance_arrow.png'),
  });

  constructor() {
    super();
    this.set(fill);
    // A line that is too long fades out, instead of being cut off in the middle of a character.
    this.notifiLabelBox.mask(picture('bg_alliance_news_mask.png'));
  }
}
