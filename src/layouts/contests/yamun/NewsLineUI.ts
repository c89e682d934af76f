import { HBox, Label } from '../../../kit/index.ts';
import { green } from './parts.ts';

const word = { fontSize: 32, color: '#ffffff' } as const;

/** A piece of news in one line: a player's hero has beaten so many heroes of another player. */
export class NewsLineUI extends HBox {
  readonly infoGuestNameLab = this.add(Label, word);
  readonly infoBox1 = this.add(HBox, { space: 10 });
  readonly infoResultLab = this.infoBox1.add(Label, word);
  readonly infoUserNameLab = this.infoBox1.add(Label, { ...word, color: green });
  readonly infoNumLab = this.infoBox1.add(Label, word);

  constructor() {
    super();
    this.space = 10;
  }
}
