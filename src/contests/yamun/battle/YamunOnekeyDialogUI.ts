import type { PageHooks } from '../../../app/AppContainer.ts';
import type { BodyOf } from '../../../app/pages.ts';
import { YamunOnekeyDialogUI as Layout } from '../../../layouts/contests/yamun/battle/YamunOnekeyDialogLayout.ts';
import { retrieveProxy } from '../../../mvc/index.ts';
import { YamunProxy } from '../../YamunProxy.ts';

/** Asks whether all debates are to be held at once. After a yes the callback runs when the dialog has left the screen. */
export class YamunOnekeyDialogUI extends Layout implements PageHooks {
  #callback: (() => void) | undefined;
  #isConfirmed = false;

  constructor() {
    super();
    this.confirmBtn.onTap(() => {
      this.#isConfirmed = true;
      void this.close();
    });
    this.cancelBtn.onTap(() => void this.close());
  }

  onUpdate({ callback }: BodyOf<'YAMUN_ONEKEY_DIALOG'>): void {
    this.tipLab.visible = !retrieveProxy(YamunProxy).checkHaveBought();
    this.#callback = callback;
  }

  onDismiss(): void {
    if (this.#isConfirmed) this.#callback?.();
    this.#isConfirmed = false;
  }
}
