import type { Child } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { GuideCommand } from '../../home/GuideCommand.ts';
import { MarriageConfirmDialogUI } from '../../layouts/household/marriage/MarriageConfirmDialogUI.ts';
import { type Notice, sendNotification } from '../../mvc/index.ts';
import { pointAt } from './explain.ts';
import { MarriageProposeConfirmDialogMediator } from './MarriageProposeConfirmDialogMediator.ts';

/** Asks whether the player wants to see the proposals of others for his child, or to propose himself. */
export class MarriageProposeConfirmDialog extends MarriageConfirmDialogUI implements PageHooks {
  #child: Child | undefined;

  constructor() {
    super();
    new MarriageProposeConfirmDialogMediator(this);
    this.btnProposeRec.onTap(() => this.#goOn(SceneCommand.SHOW_MARRIAGE_PROPOSE_REC));
    this.btnProposeReq.onTap(() => this.#goOn(SceneCommand.SHOW_MARRIAGE_PROPOSE_REQ));
  }

  /** The tutorial opens the dialog without naming a child. Then the last one stays. */
  onUpdate(child?: BodyOf<'MARRIAGE_PROPOSE_CONFIRM_DIALOG'>): void {
    this.#child = child ?? this.#child;
  }

  showGuideBrowse(): void {
    pointAt(this.btnProposeRec, 'qv_guide_meipo_通过招亲', 5);
  }
  showGuidePropose(): void {
    pointAt(this.btnProposeReq, 'qv_guide_meipo_老爷不妨点击提亲', 5);
  }

  /** The next dialog is there before this one goes, so that the page behind them stays dark. */
  #goOn(page: Notice<Child>): void {
    sendNotification(GuideCommand.CLOSE_GUIDE);
    if (this.#child) sendNotification(page, this.#child);
    void this.close(false);
  }
}
