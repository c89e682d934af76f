import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { type Box, HBox, Image, type Props } from '../../kit/index.ts';
import { button, caption, text } from './frames.ts';

/** Adds "caption: value" to a row and gives the value's label. */
export function addValue(row: Box, qvKey: string, place: Props<HBox>, fontSize = 30): ConvertLabel {
  const line = row.add(HBox, place);
  line.add(ConvertLabel, { fontSize, color: '#e3dcca', qvKey, qvRightKey: '：' });
  return line.add(ConvertLabel, { fontSize, color: '#24ff00' });
}

/** Adds a button whose caption never changes. */
export function addButton(to: Box, qvKey: string, props: Props<ScaleButton>): ScaleButton {
  const added = to.add(ScaleButton, { ...button, ...props });
  added.add(ConvertLabel, { ...caption, qvKey });
  return added;
}

/** Adds the text that shows while a list is empty, with a picture above it that shows and hides together with the text. */
export function addEmptyText(to: Box, qvKey: string, skin: string): ConvertLabel {
  const label = to.add(ConvertLabel, { centerX: 0, centerY: 230, fontSize: 40, color: text.color, qvKey });
  label.add(Image, { centerX: 0, bottom: 60, skin });
  return label;
}
