import { type Box, stage, timer } from '../../kit/index.ts';
import { PropAttachUI } from '../../layouts/ui/common/PropAttachUI.ts';

const shownMs = 3000;
/** The height by which the card covers its icon. */
const overlap = 19;

/** The only card that can be open, and its icon. */
let shown: { readonly card: PropAttachUI; readonly icon: Box } | undefined;

function removeAttach(): void {
  shown?.card.dispose();
  shown = undefined;
}

/** Shows a card with an item's description over its icon, until the player taps elsewhere or some seconds have passed. */
export function showAttach(icon: Box, item: { readonly name: string; readonly desc: string }, picture: Box): void {
  removeAttach();
  const card = stage.add(PropAttachUI, { name: 'attach' });
  card.titleLab.text = item.name;
  card.descLab.text = item.desc;
  card.itemBox.add(picture);
  card.height = card.descLab.y + card.descLab.height + 50;
  const { x, y, width } = icon.stageArea;
  const middle = x + (width - card.width) / 2;
  card.set({ x: Math.max(0, Math.min(middle, stage.width - card.width)), y: Math.max(0, y - card.height + overlap) });
  // At the screen's edge the card is moved sideways, and its tail still points at the icon.
  card.tailImg.centerX = middle - card.x;
  card.onTap(() => {});
  timer.once(card, removeAttach, shownMs);
  shown = { card, icon };
  stage.onTap(closeBeside);
}

/** Closes the card at a tap beside its icon. The tap that has opened it arrives here too. */
function closeBeside({ target }: { readonly target: Box }): void {
  if (!shown?.icon.contains(target)) removeAttach();
}
