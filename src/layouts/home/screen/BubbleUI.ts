import { GameSize } from '../../../app/constants.ts';
import { alive } from '../../../app/widgets/alive.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';

/** The bubble's ends are round: the tail must be at least so far from them to touch the bubble. */
const roundEnd = 36;

/** The speech bubble of a person in the mansion who has something for the player to do. A tap on it does the same as one on the person. */
export class BubbleUI extends Box {
  /** On some screens thin gaps appear between the parts of the stretched picture. This box behind it hides the scenery there. */
  readonly lining = this.add(Box, { left: 32, right: 32, bottom: 32, height: 60, color: '#152a43', corners: 30 });
  readonly bg = this.add(Image, { left: 0, right: 0, bottom: 16, height: 86, skin: 'bg_home_tips_png', sizeGrid: '0,56,0,56' });
  readonly label = this.bg.add(ConvertLabel, { centerX: 0, centerY: -4, color: '#ffffff' });
  readonly tail = this.add(Image, { bottom: 0, width: 36, height: 30, skin: 'def/assets/home/bg_home_tips_tail.png' });

  /** `tailRight` is the tail's distance from the right end, which stays in place when the text gets longer. */
  constructor(text: string, tailRight: number, fontSize = 35) {
    super();
    this.visible = false;
    this.tail.right = tailRight;
    this.label.set({ fontSize, qvKey: text });
    this.bg.onTap(() => {});
    alive(this, 'bob');
  }

  /** Moves the bubble sideways until all of it is on the screen. Its tail stays where it is. */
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
