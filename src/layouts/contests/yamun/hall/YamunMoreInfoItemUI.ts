import { Box, Image, Label } from '../../../../kit/index.ts';
import { rankRule } from '../../../shared/CopyRankItemUI.ts';
import { addButton } from '../../../shared/rowParts.ts';
import { NewsLineUI } from '../NewsLineUI.ts';
import { orange } from '../parts.ts';

/** A piece of news on the board. */
export class YamunMoreInfoItemUI extends Box {
  readonly indexLab = this.add(Label, { left: 10, width: 90, centerY: 0, fontSize: 44, color: '#fff4af', align: 'center' });
  readonly titleLab = this.add(Label, { left: 110, top: 26, fontSize: 34, color: orange });
  readonly infoBox = this.add(NewsLineUI, { left: 110, top: 80 });
  readonly timeLab = this.add(Label, { left: 110, top: 132, fontSize: 28, color: '#c8c8c8' });
  readonly btn = addButton(this, '挑战', { right: 40, centerY: 0, skin: 'btn_yellow_png' });
  readonly lineImg = this.add(Image, rankRule);

  constructor() {
    super();
    this.set({ width: 1080, height: 190 });
  }
}
