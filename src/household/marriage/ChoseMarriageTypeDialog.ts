import { Code } from '../../../content/proto/messages.ts';
import { succeeded } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { ChoseMarriageTypeDialogUI } from '../../layouts/household/marriage/ChoseMarriageTypeDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { type Acceptance, type Approval, MatchmakerCommand } from '../MatchmakerCommand.ts';
import { MatchmakerProxy } from '../MatchmakerProxy.ts';
import { ChoseMarriageTypeDialogMediator } from './ChoseMarriageTypeDialogMediator.ts';
import { closeAcceptance, failAndClose } from './closing.ts';
import { confirmPrice, type Present, Presents } from './Presents.ts';

/** Why a proposal can't be taken any more. */
const refusals: Readonly<Record<number, string>> = {
  [Code.PROPOSAL_NOT_FOUND]: '对方已与别人联姻',
  [Code.END]: '对方已终止提亲',
};

/** Lets the player accept a proposal and choose whether he pays with gold or with an item. */
export class ChoseMarriageTypeDialog extends ChoseMarriageTypeDialogUI implements PageHooks {
  readonly #matchmaker = retrieveProxy(MatchmakerProxy);
  readonly #presents = new Presents(this.choicePropList, (present) => this.#accept(this.#acceptance!, present));
  #acceptance: Acceptance | undefined;

  constructor() {
    super();
    new ChoseMarriageTypeDialogMediator(this);
  }

  onUpdate(acceptance: BodyOf<'CHOSE_MARRIAGE_TYPE'>): void {
    this.#acceptance = acceptance;
    this.#presents.show(acceptance.status);
  }

  #accept({ type, childID, proposalID }: Acceptance, present: Present): void {
    const approval = { type, childID, proposalID, present: present.type };
    confirmPrice(present, '联姻', () => void this.#approve(approval));
  }

  async #approve(approval: Approval): Promise<void> {
    const status = await ask(this.choicePropList, MatchmakerCommand.MATCHMAKER_APPROVE_PROPOSAL_REQ, approval);
    if (refusals[status.code ?? 0]) this.#matchmaker.dropProposals(approval.type, approval.proposalID);
    if (!succeeded(status)) failAndClose(this, '联姻失败', status, refusals);
    else if (!this.#matchmaker.celebrate()) closeAcceptance();
  }

  /** Closes the dialog if the child is no longer free. The answer was lost then, or came while the player was away. */
  onRenew(): void {
    if (this.isPopup && !this.#matchmaker.isFree(this.#acceptance?.childID)) closeAcceptance();
  }
}
