import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StateTween } from '../../app/StateTween.ts';
import { qvConcatText } from '../../app/text.ts';
import { timer } from '../../kit/index.ts';
import { CellArrestDialogUI } from '../../layouts/campaign/prison/CellArrestDialogUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { JailCommand } from '../JailCommand.ts';
import { prisonerOf } from './prisoners.ts';

const shownMs = 2000;

/** Announces a prisoner, and closes by itself. */
export class CellArrestDialog extends CellArrestDialogUI implements PageHooks {
  /** Runs when the dialog closes. If the dialog is opened again without a callback meanwhile, the earlier one is kept. */
  #callback: (() => void) | undefined;

  onUpdate({ id, callback }: BodyOf<'CELL_ARREST_DIALOG'>): void {
    this.#callback = callback ?? this.#callback;
    const { name, title, figure, isLimitless } = prisonerOf(id);
    setImgSkin(this.prisonerImg, { height: 720 }, figure);
    this.arrestImg.alpha = 0;
    this.nameTitleLab.text = isLimitless
      ? '启禀大人，犯人 无限死刑犯 已押到！听候大人发落'
      : qvConcatText('启禀大人，犯人_any_（_any_）已押到！听候大人发落', { data_1: name, data_2: title });
  }

  onShow(): void {
    void StateTween(this.arrestImg);
    sendNotification(JailCommand.RESET_NEW_PRISONER_FLAG);
    timer.once(this, this.#close, shownMs);
  }

  readonly #close = (): void => sendNotification(SceneCommand.CLOSE_CELL_ARREST_DIALOG);

  onDismiss(): void {
    const callback = this.#callback;
    this.#callback = undefined;
    callback?.();
  }
}
