import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image, Label, List } from '../../../../kit/index.ts';
import { addButton, addEmptyText } from '../../../shared/rowParts.ts';
import { fill, orange, plain, rowGround } from '../parts.ts';
import { YamunMoreInfoItemUI } from './YamunMoreInfoItemUI.ts';
import { stripHeight } from './YamunPageUI.ts';

/** The board's top is between the hall's two buttons, so that it covers the lower one completely. */
export const boardTop = 368;
/** The upper edge of the strip's picture is transparent for so many pixels. */
const sill = 11;

/** The news board. It slides up from behind the strip at the bottom of the hall. */
export class YamunMoreInfoPageUI extends Box {
  readonly shape = this.add(Box, { ...fill, bottom: stripHeight - sill, clip: true });
  readonly contentBox = this.shape.add(Image, { ...fill, top: boardTop, skin: 'bg_yamun_news_png', sizeGrid: '60,0,20,0' });
  readonly list = this.contentBox.add(new List(YamunMoreInfoItemUI), { ...fill, top: 40 });
  readonly nullLab = addEmptyText(this.contentBox, '暂无上榜消息', 'bg_yamun_board_png');

  readonly lastBox = this.contentBox.add(Image, { ...rowGround, left: 20, right: 20, top: 44, bottom: undefined, height: 130 });
  readonly #last = this.lastBox.add(HBox, { left: 40, centerY: 0 });
  readonly lastWord = this.#last.add(ConvertLabel, { fontSize: 36, color: plain, qvKey: '上次挑战', qvRightKey: '：' });
  readonly lastNameLab = this.#last.add(Label, { fontSize: 36, color: orange });
  readonly btn = addButton(this.lastBox, '挑战', { right: 20, centerY: 0, skin: 'btn_red_png' });
}
