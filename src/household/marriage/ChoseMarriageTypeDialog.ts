import { Code, type Status } from '../../../content/proto/messages.ts';
import { succeeded } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { lockUntil } from '../../app/waiting.ts';
import { ChoseMarriageTypeDialogUI } from '../../layouts/home/marriage/ChoseMarriageTypeDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { type Acceptance, MatchmakerCommand } from '../MatchmakerCommand.ts';
import { MatchmakerProxy } from '../MatchmakerProxy.ts';
import { ChoseMarriageTypeDialogMediator } from './ChoseMarriageTypeDialogMediator.ts';
import { closeAcceptance, failAndClose } from './closing.ts';
import { confirmPrice, type Present, Presents } from './Presents.ts';

/** Why a proposal can't be taken any more. */
const refusals = { [Code.PROPOSAL_NOT_FOUND]: '对方已与别人联姻', [Code.END]: '对方已终止提亲' };

/** The player accepts a proposal, and chooses what he pays with. */
export class ChoseMarriageTypeDialog extends ChoseMarriageTypeDialogUI implements PageHooks {
  readonly #matchmaker = retrieveProxy(MatchmakerProxy);
  readonly #presents = new Presents(this.choicePropList, (present) => this.#accept(this.#acceptance!, present));
  #acceptance: Acceptance | undefined;

  constructor() {
    super();
    new ChoseMarriageTypeDialogMediator(this);
  }

  onUpdate(acceptance: Acceptance): void {
    this.#acceptance = acceptance;
    this.#presents.show(acceptance.status);
  }

  #accept({ type, childID, proposalID }: Acceptance, present: Present): void {
    confirmPrice(present, '联姻', () => {
      lockUntil(this.choicePropList, MatchmakerCommand.MATCHMAKER_APPROVE_PROPOSAL_STATUS);
      sendNotification(MatchmakerCommand.MATCHMAKER_APPROVE_PROPOSAL_REQ, { type, childID, proposalID, present: present.type });
    });
  }

  approveProposalStatus(status: Status): void {
    if (!succeeded(status)) failAndClose(this, '联姻失败', status, refusals);
    else if (!this.#matchmaker.celebrate()) closeAcceptance();
  }

  /** The answer got lost, but the new record has the child married. */
  closeIfDone(): void {
    if (this.isPopup && !this.#matchmaker.isFree(this.#acceptance?.childID)) closeAcceptance();
  }
}
