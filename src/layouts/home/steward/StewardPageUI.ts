import { GameSize } from '../../../app/constants.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, List } from '../../../kit/index.ts';
import { inlay } from '../../shared/frames.ts';
import { FullBlueDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { StewardListItemUI } from './StewardListItemUI.ts';

const counter = { width: 266, height: 47, skin: 'def/assets/basic/bg_resource.png', sizeGrid: '0,25,0,25' } as const;
const icon = { x: -14, centerY: 0, width: 58, height: 58 } as const;
const count = { centerX: 20, centerY: 0, fontSize: 32 } as const;

/** The list of the three assets, and above it the counters of silver, grain and soldiers. */
export class StewardPageUI extends Box {
  readonly dialog = this.add(FullBlueDialogUI);

  readonly content = this.add(Image, { ...inlay, left: 25, right: 25, top: 300, bottom: 80 });
  readonly list = this.content.add(new List(StewardListItemUI), { top: 15, bottom: 70, centerX: 0, width: 1009, spaceY: 20 });
  readonly tipLab = this.content.add(ConvertLabel, { right: 20, bottom: 18, fontSize: 30, qvKey: '*正五品解锁一键征收' });

  /** In front of the list, because gains fly from a row of the list into a counter. */
  readonly counters = this.add(HBox, { centerX: -20, top: 223, height: 47, space: 60 });
  readonly coinBox = this.counters.add(Image, counter);
  readonly coinIcon = this.coinBox.add(Image, { ...icon, skin: 'item_19901_small_png' });
  readonly coinLab = this.coinBox.add(Label, count);
  readonly grainBox = this.counters.add(Image, counter);
  readonly grainIcon = this.grainBox.add(Image, { ...icon, skin: 'item_19903_small_png' });
  readonly grainLab = this.grainBox.add(Label, count);
  readonly soldierBox = this.counters.add(Image, counter);
  readonly soldierIcon = this.soldierBox.add(Image, { ...icon, skin: 'item_19902_small_png' });
  readonly soldierLab = this.soldierBox.add(Label, count);

  readonly oneKeyBox = this.add(Box, { left: 20, bottom: 12, width: 187, height: 188 });
  readonly oneKeyBtn = this.oneKeyBox.add(ScaleButton, {
    skin: 'zhs/assets/home/steward/btn_steward_onekey.png',
    ariaLabel: '一键经营',
  });
  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.onResize(() => this.#fitRows());
  }

  #fitRows(): void {
    for (const row of this.list.cells) row.fit();
    this.list.spaceY = GameSize.isShort ? 10 : 20;
  }
}
