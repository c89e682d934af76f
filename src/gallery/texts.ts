import { Box, HBox, Label, type Piece, RichText, type VBox } from '../kit/index.ts';
import { sample, space } from './sample.ts';

const proclamation = '奉天承运，皇帝诏曰：凡官居五品以上者，皆赐府邸（含仆役）；其余人等，各安其职。LV18 officials may pass.';

export function texts(chapter: VBox): void {
  const styles = sample(chapter, 'Label: fontSize, bold, stroke, underline', 'Text of one style, as large as its letters.');
  styles.add(Label, { text: '经营资产', fontSize: 48 });
  styles.add(Label, { text: '经营资产', fontSize: 48, bold: true, color: '#ffe9a8' });
  for (const stroke of [3, 8]) styles.add(Label, { text: '经营资产', fontSize: 48, bold: true, stroke, strokeColor: '#861f1c' });
  styles.add(Label, { text: '经营', fontSize: 48, underline: true, underlineColor: '#e2b04a' });

  const fonts = sample(chapter, 'font', 'A lettering that the style sheets define under a name, with its own colour and edge.');
  for (const font of ['title_font', 'button_font', 'vip_font', 'pre_story', 'zhongqiu_font']) {
    fonts.add(Label, { text: '丹墀录', font, fontSize: 50 });
  }

  const wrapped = sample(
    chapter,
    'wordWrap, leading, align',
    'Breaks its lines at the width it has. The height follows at once.',
  );
  for (const align of ['left', 'center', 'right'] as const) {
    wrapped.add(Label, { text: proclamation, width: 290, wordWrap: true, leading: 8, align, fontSize: 26 });
  }

  const fitted = space(chapter, 'valign, clip, one character a line', 'In a box larger or smaller than the text.', 200);
  const boxes = fitted.add(HBox, { space: 20 });
  const style = { width: 180, height: 200, color: '#ffffff', fontSize: 30, align: 'center' } as const;
  for (const valign of ['top', 'middle', 'bottom'] as const) {
    boxes.add(Box, { color: '#152a43' }).add(Label, { ...style, valign, text: valign });
  }
  boxes.add(Box, { color: '#152a43' }).add(Label, { ...style, align: 'left', clip: true, text: 'cut off at the edge' });
  boxes.add(Box, { color: '#152a43' }).add(Label, { ...style, width: 40, wordWrap: true, text: '官居一品' });

  const rich = sample(
    chapter,
    'RichText: pieces',
    'Text of several styles. A size holds for the pieces after it, a colour does not. Markup shows as it was written.',
  );
  const pieces: Piece[] = [
    { text: '恭喜', size: 42 },
    { text: '<b>张三</b>', color: '#ffd200' },
    { text: '大人获得' },
    { text: '一品大员', color: '#24ff00', size: 30 },
    { text: '称号，\n赏银一万两！' },
  ];
  rich.add(RichText, { width: 700, wordWrap: true, align: 'center', leading: 8, pieces });
}
