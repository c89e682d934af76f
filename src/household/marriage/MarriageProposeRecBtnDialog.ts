import type { Proposal } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption } from '../../app/text.ts';
import { MarriageProposeRecBtnDialogUI } from '../../layouts/household/marriage/MarriageProposeRecBtnDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { MatchmakerCommand, type Rejection } from '../MatchmakerCommand.ts';
import { MatchmakerProxy } from '../MatchmakerProxy.ts';
import { showCandidate } from './candidate.ts';
import { MarriageProposeRecBtnDialogMediator } from './MarriageProposeRecBtnDialogMediator.ts';

/** The proposals that others have sent to the player's house. */
export class MarriageProposeRecBtnDialog extends MarriageProposeRecBtnDialogUI implements PageHooks {
  readonly #matchmaker = retrieveProxy(MatchmakerProxy);
  readonly #rows = this.childList.of<Proposal>({
    build: (cell, proposal) => {
      cell.refuseBtn.onTap(() => void this.#refuse({ proposalID: proposal().id!, rejectAll: false }));
      cell.choseChildBtn.onTap(() => sendNotification(SceneCommand.SHOW_MARRIAGE_CHOSE_CHILD, proposal().id!));
    },
    render: (cell, proposal) => {
      const price = this.#matchmaker.getProposePresent(proposal.status);
      showCandidate(cell.niche, proposal);
      cell.propertyLab.text = caption('属性', proposal.attrs ?? 0);
      cell.fatherLab.text = caption('父亲', proposal.parentName ?? '');
      cell.priceBox.visible = !!price;
      cell.itemLab.text = `${price?.needGold ?? 0}/${tables.itemConfig[price?.itemID ?? 0]?.name ?? ''}`;
    },
  });

  constructor() {
    super();
    new MarriageProposeRecBtnDialogMediator(this);
    // The request names the newest proposal on the screen, so that one that arrives meanwhile isn't refused unseen.
    this.btn.onTap(() => {
      const proposalID = Math.max(...this.#rows.array.map(({ id }) => id ?? 0));
      void this.#refuse({ proposalID, rejectAll: true });
    });
  }

  onUpdate(): void {
    const proposals = this.#matchmaker.data?.userProposals ?? [];
    this.goldNum.text = ownAmount('gold');
    this.#rows.follow(proposals);
    this.isEmpty = !proposals.length;
  }

  onRenew(): void {
    this.onUpdate();
  }

  async #refuse(rejection: Rejection): Promise<void> {
    const status = await ask([this.childList, this.btn], MatchmakerCommand.MATCHMAKER_REJECT_PROPOSAL_REQ, rejection);
    if (!succeeded(status)) toastFailure('拒绝失败', status);
  }
}
