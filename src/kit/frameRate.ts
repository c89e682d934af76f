import { Label } from './label.ts';
import { stage } from './stage.ts';
import { every, frames } from './timer.ts';

/** Shows in the top left corner how many frames a second the page draws, and how many nodes it holds. */
export function showFrameRate(): void {
  const panel = stage.add(Label, { fontSize: 28, color: '#ffff00', stroke: 4, strokeColor: '#000000' });
  let [drawn, since] = [0, performance.now()];
  frames(panel, () => drawn++);
  const tell = (): void => {
    const now = performance.now();
    if (now - since < 500) return;
    panel.text = `FPS ${Math.round((1000 * drawn) / (now - since))}\nNodes ${stage.el.querySelectorAll('.box').length}`;
    [drawn, since] = [0, now];
  };
  every(panel, tell, 1000);
}
