import { Color } from '../../app/constants.ts';
import { type Box, Label, tween } from '../../kit/index.ts';

const [gap, entryMs] = [100, 3000];

/**
 * Moves lines of text through a strip from right to left, one behind the other, until there are no more or the strip is emptied.
 */
export async function runTicker(strip: Box, pageWidth: number, nextLine: () => string | undefined): Promise<void> {
  for (let text = nextLine(); text !== undefined; text = nextLine()) {
    const label = strip.add(Label, { text, left: pageWidth, centerY: 0, fontSize: 32, color: Color.white });
    const way = label.width + gap;
    await tween(label, { left: pageWidth - way }, entryMs);
    void tween(label, { left: -label.width }, ((pageWidth - gap) * entryMs) / way).then(() => label.dispose());
  }
}
