import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { HBox, Label } from '../../kit/index.ts';

/** A caption and its value, side by side. */
export class FactUI extends HBox {
  readonly word = this.add(ConvertLabel, { color: '#f0e9de', qvRightKey: '：' });
  readonly lab = this.add(Label, { color: '#24ff00' });

  constructor(key: string, fontSize = 34, color?: string) {
    super();
    this.word.set({ qvKey: key, fontSize });
    this.lab.set({ fontSize, ...(color && { color }) });
  }
}
