import type { PageHooks } from '../../../app/AppContainer.ts';
import type { BodyOf } from '../../../app/pages.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { ConfirmInfoDialogUI as Layout } from '../../../layouts/ui/common/dialogs/ConfirmInfoDialogLayout.ts';
import { sendNotification } from '../../../mvc/index.ts';

/** The notice. Its `fun` runs with the tap that confirms it, and may open the next notice at once. */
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
    // A notice without a `fun` doesn't replace that of an earlier notice, which the player still needs.
    if (fun) [this.#goOn, this.#leave] = [fun, leave];
    this.dialog.qvShowClose = !!this.#leave;
  }

  /** The notice may also be closed by code, if it is out of date. */
  onDismiss(): void {
    this.#goOn = this.#leave = undefined;
  }

  #end(goOn: (() => void) | undefined): void {
    this.#goOn = this.#leave = undefined;
    sendNotification(SceneCommand.CLOSE_CONFIRM_INFO_DIALOG);
    goOn?.();
  }
}
