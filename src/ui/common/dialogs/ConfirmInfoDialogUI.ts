import type { BodyOf } from '../../../app/pages.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { ConfirmInfoDialogUI as Layout } from '../../../layouts/dialog/ConfirmInfoDialogUI.ts';
import { sendNotification } from '../../../mvc/index.ts';

/** The notice. What it leads to begins with the tap that confirms it, and may open the next notice at once. */
export class ConfirmInfoDialogUI extends Layout {
  #goOn: (() => void) | undefined;

  constructor() {
    super();
    this.btn.onTap(() => this.#confirm());
  }

  onUpdate({ text, showBtn = true, fun }: BodyOf<'CONFIRM_INFO_DIALOG'>): void {
    this.btn.visible = showBtn;
    this.infoLab.text = text;
    // News that leads nowhere doesn't take away the way on that an earlier notice still owes the player.
    this.#goOn = fun ?? this.#goOn;
  }

  #confirm(): void {
    const goOn = this.#goOn;
    this.#goOn = undefined;
    sendNotification(SceneCommand.CLOSE_CONFIRM_INFO_DIALOG);
    goOn?.();
  }
}
