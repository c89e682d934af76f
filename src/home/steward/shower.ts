import type { AssetHandleResult } from '../../../content/proto/answers.ts';
import { PropId } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { BezierTween, type Box, Image, type List } from '../../kit/index.ts';
import type { StewardListItemUI } from '../../layouts/home/steward/StewardListItemUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { getToastPropItem } from '../../ui/common/PropItem.ts';

const [pieces, flightMs] = [20, 800];
/** The place of a counter's icon, measured from the counter. */
const icon = { x: -30, y: -15 };
/** The width that the text of a gain may take. All counters can show one at the same time, side by side. */
const counterShare = 250;

/** The row from which each resource flies up, and the item whose picture it has. */
const sources: Readonly<Record<AssetHandleResult['Resource'], { readonly row: number; readonly item: number }>> = {
  coin: { row: 0, item: PropId.coin },
  grain: { row: 1, item: PropId.grain },
  soldier: { row: 2, item: PropId.soldier },
};

/** What an asset has yielded flies from its row into the counter, which then says how much it was. */
export async function shower(
  counter: Box,
  resource: AssetHandleResult['Resource'],
  gain: number,
  rows: List<StewardListItemUI>,
): Promise<void> {
  const { row, item } = sources[resource];
  const top = rows.getCell(row)?.y ?? 0;
  const flights = Array.from({ length: pieces }, async () => {
    const piece = counter.add(Image, {
      skin: `item_${item}_small_png`,
      x: 50 + 600 * Math.random() - 330 * row,
      y: 220 + 200 * Math.random() + top - rows.scroll,
      mouseEnabled: false,
    });
    await new BezierTween(piece, { x: icon.x, y: piece.y }, icon).show(flightMs);
    piece.dispose();
  });
  await Promise.all(flights);
  const picture = getToastPropItem(item);
  picture.itemWidth = 75;
  sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, {
    x: 130,
    y: -20,
    root: counter,
    room: counterShare,
    text: [`+${gain}`],
    icons: [picture],
  });
}
