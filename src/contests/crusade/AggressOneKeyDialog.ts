import type { PageHooks } from '../../app/AppContainer.ts';
import { AggressOneKeyDialogUI } from '../../layouts/contests/crusade/AggressOneKeyDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { AggressProxy } from '../AggressProxy.ts';
import { Sweep } from '../Sweep.ts';
import { AggressUIMediator } from './AggressUIMediator.ts';

const bubbleWay = 535;

/** Lets the player choose how many waves he fights at once. The slider shows the wave that comes after them. */
export class AggressOneKeyDialog extends AggressOneKeyDialogUI implements PageHooks {
  readonly #crusade = retrieveProxy(AggressProxy);
  readonly #sweep = new Sweep(this, {
    spending: '消耗士兵',
    failure: '一键讨伐请求失败',
    next: () => this.#crusade.batch,
    showChoice: (goal) => {
      this.sliderLab.text = goal;
      this.tipBox.x = (bubbleWay * (this.hSlider.value - 1)) / this.hSlider.max;
    },
    send: (batch) => sendNotification(AggressUIMediator.RUN, batch),
  });

  onUpdate(): void {
    this.#sweep.offer(this.#crusade.oneKeyData?.consumeSoldiers ?? [], ownAmount('soldier'));
  }
  onRenew(): void {
    this.#sweep.renew();
  }
  onDismiss(): void {
    this.#sweep.closed();
  }
}
