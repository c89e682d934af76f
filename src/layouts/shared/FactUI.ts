import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { HBox, Label } from '../../kit/index.ts';

/** A caption and what it tells, side by side. */
export class FactUI extends HBox {
  readonly word = this.add(ConvertLabel, { color: '#f0e9de', qvRightKey: '：' });
  readonly lab = this.add(Label, { color: '#24ff00' });

  constructor(key: string, fontSize = 34, color?: string) {
    super();
    Object.assign(this.word, { qvKey: key, fontSize });
    Object.assign(this.lab, { fontSize, ...(color && { color }) });
  }
}
