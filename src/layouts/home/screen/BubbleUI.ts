import { alive } from '../../../app/widgets/alive.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';

/** What somebody says who has work for the player. It shows for as long as he has, bobs, and leads where he does. */
export class BubbleUI extends Box {
  readonly bg = this.add(Image, { left: 0, right: 0, bottom: 16, height: 86, skin: 'bg_home_tips_png', sizeGrid: '0,56,0,56' });
  readonly label = this.bg.add(ConvertLabel, { centerX: 0, centerY: -4, color: '#ffffff' });
  /** Measured from the right, which stays where it is when the words grow longer. */
  readonly tail = this.add(Image, { bottom: 0, width: 36, height: 30, skin: 'def/assets/home/bg_home_tips_tail.png' });

  constructor(text: string, tailRight: number, fontSize = 35) {
    super();
    this.visible = false;
    this.tail.right = tailRight;
    Object.assign(this.label, { fontSize, qvKey: text });
    this.bg.onTap(() => {});
    alive(this, 'bob');
  }
}
