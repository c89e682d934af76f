import type { PlayGirlResult } from '../../../content/proto/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import type { WivesOneKeyPlayItemUI } from '../../layouts/shared/WivesOneKeyPlayItemUI.ts';
import { WivesOneKeyPlayPageUI } from '../../layouts/household/wives/WivesOneKeyPlayPageUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { showBlessing } from './blessing.ts';
import { shiftsOf } from './shifts.ts';

/** The height of a wife's whole figure. Her card shows only the upper half of it. */
const figureHeight = 640;

/** Shows what summoning with all energy at once has brought. */
export class WivesOneKeyUI extends WivesOneKeyPlayPageUI implements PageHooks {
  readonly #rows = this.list.of<PlayGirlResult>({ render: (cell, row) => this.#show(cell, row) });

  constructor() {
    super();
    this.onTap(() => sendNotification(SceneCommand.CLOSE_WIVES_ONE_KEY));
  }

  onShow({ Girls = [], MiracleTimes = 0 }: BodyOf<'WIVES_ONE_KEY'>): void {
    outlastDoubleTap(this);
    const girls = Object.values<PlayGirlResult>(Girls);
    this.#rows.array = girls;
    this.arrange(girls.length);
    for (let time = 0; time < MiracleTimes; time++) showBlessing();
  }

  #show(cell: WivesOneKeyPlayItemUI, { GirlID, AddedExp = 0, MiracleTimes = 0 }: PlayGirlResult): void {
    setImgSkin(cell.iconImg, { height: figureHeight }, `wife_full_${GirlID}_png`);
    cell.iconImg.set({ bottom: undefined, top: 10, centerX: shiftsOf(GirlID, figureHeight)[0] });
    cell.numLab.text = `+${AddedExp}`;
    cell.miracleBox.visible = MiracleTimes > 0;
    cell.miracleLab.text = qvConcatText('触发神迹x_any_', MiracleTimes);
    cell.labBox.set(MiracleTimes ? { top: 6 } : { centerY: 0 });
  }
}
