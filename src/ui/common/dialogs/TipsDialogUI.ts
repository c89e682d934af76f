import type { PageHooks } from '../../../app/AppContainer.ts';
import type { BodyOf } from '../../../app/pages.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { TipsDialogUI as Layout } from '../../../layouts/ui/common/dialogs/TipsDialogLayout.ts';
import { sendNotification } from '../../../mvc/index.ts';

/** The question. A yes takes effect when the dialog has left the screen, and may lead to the next question. */
export class TipsDialogUI extends Layout implements PageHooks {
  #callback: (() => void) | undefined;
  #next: (() => void) | undefined;

  constructor() {
    super();
    this.confirmBtn.onTap(() => {
      this.#next = this.#callback;
      this.#close();
    });
    this.cancelBtn.onTap(() => this.#close());
  }

  onUpdate({ desc, tip = '', callback }: BodyOf<'TIPS_DIALOG'>): void {
    this.infoLab.text = desc;
    this.tipLab.text = tip;
    this.tipLab.visible = !!tip;
    this.#callback = callback;
  }

  onDismiss(): void {
    const next = this.#next;
    this.#next = undefined;
    next?.();
  }

  #close(): void {
    sendNotification(SceneCommand.CLOSE_TIPS_DIALOG);
  }
}
