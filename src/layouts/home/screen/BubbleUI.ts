import { alive } from '../../../app/widgets/alive.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Image } from '../../../kit/index.ts';

/** What somebody says who has work for the player. It shows for as long as he has, and bobs. */
export class BubbleUI extends Image {
  readonly label = this.add(ConvertLabel, { centerX: 0, centerY: -12, color: '#ffffff' });

  constructor(text: string, fontSize = 35) {
    super();
    this.set({ skin: 'bg_home_tips_png', sizeGrid: '30,30,56,190', visible: false, mouseEnabled: false });
    Object.assign(this.label, { fontSize, qvKey: text });
    alive(this, 'bob');
  }
}
