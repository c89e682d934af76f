import type { Status } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { AggressOneKeyDialogUI } from '../../layouts/world/aggress/AggressOneKeyDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { AggressCommand } from '../AggressCommand.ts';
import { AggressProxy } from '../AggressProxy.ts';
import { Sweep } from '../Sweep.ts';
import { AggressOneKeyDialogMediator } from './AggressOneKeyDialogMediator.ts';
import { AggressUIMediator } from './AggressUIMediator.ts';

const failure = '一键讨伐请求失败';
const bubbleWay = 535;

/** Sweeps as many waves at once as the player chooses. It names the wave that he will face afterwards. */
export class AggressOneKeyDialog extends AggressOneKeyDialogUI implements PageHooks {
  readonly #crusade = retrieveProxy(AggressProxy);
  readonly #sweep = new Sweep(this, {
    spending: '消耗士兵',
    failure,
    next: () => this.#crusade.batch,
    showChoice: (goal) => {
      this.sliderLab.text = goal;
      this.tipBox.x = (bubbleWay * (this.hSlider.value - 1)) / this.hSlider.max;
    },
    send: (batch) => sendNotification(AggressCommand.AGGRESS_ONE_KEY_REQ, { batch }),
    answer: AggressCommand.AGGRESS_ONE_KEY_STATUS,
  });

  constructor() {
    super();
    new AggressOneKeyDialogMediator(this);
  }

  onUpdate(): void {
    this.#sweep.offer(this.#crusade.oneKeyData?.consumeSoldiers ?? [], ownAmount('soldier'));
  }
  onDismiss(): void {
    this.#sweep.closed();
  }

  aggressStatus(status: Status): void {
    const result = this.#crusade.oneKeyResult;
    if (!succeeded(status) || !result) return toastFailure(failure, status);
    const command = AggressUIMediator.MOVE_LIST_VBOX_ITEM;
    sendNotification(SceneCommand.SHOW_AGGRESS_FIGHT_RESULT, { type: 'aggressOneKey', result, command });
  }
}
