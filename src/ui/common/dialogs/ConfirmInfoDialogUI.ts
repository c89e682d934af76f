import type { PageHooks } from '../../../app/AppContainer.ts';
import type { BodyOf } from '../../../app/pages.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { ConfirmInfoDialogUI as Layout } from '../../../layouts/ui/common/dialogs/ConfirmInfoDialogLayout.ts';
import { sendNotification } from '../../../mvc/index.ts';

/** The notice. What it leads to begins with the tap that confirms it, and may open the next notice at once. */
export class ConfirmInfoDialogUI extends Layout implements PageHooks {
  #goOn: (() => void) | undefined;
  #leave: (() => void) | undefined;

  constructor() {
    super();
    this.btn.onTap(() => this.#end(this.#goOn));
    this.dialog.closeBtn.onTap(() => this.#end(this.#leave));
  }

  onUpdate({ text, showBtn = true, fun, leave }: BodyOf<'CONFIRM_INFO_DIALOG'>): void {
    this.btn.visible = showBtn;
    this.infoLab.text = text;
    // News that leads nowhere doesn't take away the way on that an earlier notice still owes the player.
    if (fun) [this.#goOn, this.#leave] = [fun, leave];
    this.dialog.qvShowClose = !!this.#leave;
  }

  /** The news may also be out of date before the player has answered. */
  onDismiss(): void {
    this.#goOn = this.#leave = undefined;
  }

  #end(goOn: (() => void) | undefined): void {
    this.#goOn = this.#leave = undefined;
    sendNotification(SceneCommand.CLOSE_CONFIRM_INFO_DIALOG);
    goOn?.();
  }
}
