import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { addButton } from '../../shared/rowParts.ts';
import { rankRule } from '../../shared/CopyRankItemUI.ts';

const name = { fontSize: 32, color: '#e3dcca', qvRightKey: ':' } as const;
const count = { fontSize: 32, color: '#24ff00' } as const;

/** A way to pay for a boss's opening. */
export class AllianceCopyStartTypeListItemUI extends Box {
  readonly moneyBed = this.add(Image, { left: 20, centerY: 0, width: 158, height: 158, skin: 'bg_prop_white_png' });
  readonly moneyImg = this.moneyBed.add(Image, { centerX: 0, centerY: 0, width: 144, height: 144 });
  readonly title = this.add(ConvertLabel, { left: 210, top: 26, fontSize: 40, color: '#f9920e' });
  readonly #need = this.add(HBox, { left: 210, top: 88, space: 12 });
  readonly needTypeNameLabel = this.#need.add(ConvertLabel, name);
  readonly needCountLabel = this.#need.add(Label, count);
  readonly #current = this.add(HBox, { left: 210, top: 138, space: 12 });
  readonly currentTypeNameLabel = this.#current.add(ConvertLabel, name);
  readonly currentCountLabel = this.#current.add(Label, count);
  readonly btn = addButton(this, '选择', { right: 20, centerY: 0, skin: 'btn_yellow_png' });
  readonly lineImg = this.add(Image, rankRule);

  constructor() {
    super();
    this.set({ width: 880, height: 213 });
  }
}
