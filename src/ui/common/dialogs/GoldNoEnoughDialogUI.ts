import { SceneCommand } from '../../../app/SceneCommand.ts';
import { GoldNoEnoughDialogUI as Layout } from '../../../layouts/ui/common/dialogs/GoldNoEnoughDialogLayout.ts';
import { sendNotification } from '../../../mvc/index.ts';

/** Leads whoever is short of gold to the recharge page. */
export class GoldNoEnoughDialogUI extends Layout {
  constructor() {
    super();
    this.cancelBtn.onTap(() => this.#close());
    this.confirmBtn.onTap(() => {
      this.#close();
      sendNotification(SceneCommand.SHOW_RECHARGE);
    });
  }

  #close(): void {
    sendNotification(SceneCommand.CLOSE_GOLD_NO_ENOUGH_DIALOG);
  }
}
