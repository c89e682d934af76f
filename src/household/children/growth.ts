import type { Child } from '../../../content/proto/messages.ts';
import { attributes } from '../../app/constants.ts';
import { DigitRow } from '../../app/widgets/DigitRow.ts';
import { HBox, Image } from '../../kit/index.ts';
import { type AttributeName, attributeOf } from './child.ts';

const scale = 1.5;
export const gainHeight = 39 * scale;
const words: Readonly<Record<AttributeName, string>> = { force: 'wu', intelligence: 'zhi', politics: 'zheng', charm: 'mei' };

/** "武力+12" in painted letters. */
function createEffectItem(name: AttributeName, gain: number): HBox {
  const row = new HBox();
  row.add(Image, { width: 90 * scale, height: gainHeight, skin: `gd_text_children_${words[name]}_png` });
  row.add(DigitRow, { series: 'gd_children_num_', sign: '+', digitHeight: gainHeight, value: gain });
  return row;
}

/** Returns a row for each attribute, with what the child has gained between two states of its record. */
export const gainsOf = (before: Child, now: Child): HBox[] =>
  (Object.keys(attributes) as AttributeName[]).map((name) =>
    createEffectItem(name, Math.max(0, attributeOf(now, name) - attributeOf(before, name))),
  );
