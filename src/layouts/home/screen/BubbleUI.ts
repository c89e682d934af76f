import { GameSize } from '../../../app/constants.ts';
import { alive } from '../../../app/widgets/alive.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';

/** So far from a bubble's end a tail would hang in the air. */
const roundEnd = 36;

/** What somebody says who has work for the player. It shows for as long as he has, bobs, and leads where he does. */
export class BubbleUI extends Box {
  /** Where a screen has no whole pixels for the seams of the stretched picture, this looks through them, not the scenery. */
  readonly lining = this.add(Box, { left: 32, right: 32, bottom: 32, height: 60, color: '#152a43', corners: 30 });
  readonly bg = this.add(Image, { left: 0, right: 0, bottom: 16, height: 86, skin: 'bg_home_tips_png', sizeGrid: '0,56,0,56' });
  readonly label = this.bg.add(ConvertLabel, { centerX: 0, centerY: -4, color: '#ffffff' });
  readonly tail = this.add(Image, { bottom: 0, width: 36, height: 30, skin: 'def/assets/home/bg_home_tips_tail.png' });

  /** The tail is measured from the right, which stays where it is when the words grow longer. */
  constructor(text: string, tailRight: number, fontSize = 35) {
    super();
    this.visible = false;
    this.tail.right = tailRight;
    this.label.set({ fontSize, qvKey: text });
    this.bg.onTap(() => {});
    alive(this, 'bob');
  }

  /** Slides the words along their tail until all of them are on the screen. */
  comeIntoView(): void {
    const { x } = this.toStage(0, 0);
    const shift = Math.min(Math.max(x, 0), GameSize.width - this.width) - x;
    this.#slide(shift);
    this.tail.visible = this.tail.right! + shift > roundEnd;
  }

  goBack(): void {
    this.#slide(0);
    this.tail.visible = true;
  }

  #slide(shift: number): void {
    this.bg.set({ left: shift, right: -shift });
    this.lining.set({ left: 32 + shift, right: 32 - shift });
  }
}
