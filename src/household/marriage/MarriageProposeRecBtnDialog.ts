import type { Proposal } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption } from '../../app/text.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { MarriageProposeRecBtnDialogUI } from '../../layouts/home/marriage/MarriageProposeRecBtnDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { MatchmakerCommand } from '../MatchmakerCommand.ts';
import { MatchmakerProxy } from '../MatchmakerProxy.ts';
import { showCandidate } from './candidate.ts';
import { MarriageProposeRecBtnDialogMediator } from './MarriageProposeRecBtnDialogMediator.ts';

/** The proposals that others have sent to the player's house. */
export class MarriageProposeRecBtnDialog extends MarriageProposeRecBtnDialogUI implements PageHooks {
  readonly #matchmaker = retrieveProxy(MatchmakerProxy);
  readonly #rows = this.childList.of<Proposal>({
    build: (cell, proposal) => {
      cell.refuseBtn.onTap(() => this.#refuse(proposal()));
      cell.choseChildBtn.onTap(() => sendNotification(SceneCommand.SHOW_MARRIAGE_CHOSE_CHILD, proposal().id!));
    },
    render: (cell, proposal) => {
      const price = this.#matchmaker.getProposePresent(proposal.status);
      showCandidate(cell.niche, proposal);
      cell.propertyLab.text = caption('属性', proposal.attrs ?? 0);
      cell.fatherLab.text = caption('父亲', proposal.parentName ?? '');
      cell.priceBox.visible = !!price;
      cell.itemLab.text = `${price?.needGold}/${tables.itemConfig[price?.itemID ?? 0]?.name ?? ''}`;
    },
  });

  constructor() {
    super();
    new MarriageProposeRecBtnDialogMediator(this);
    this.btn.onTap(() => sendNotification(MatchmakerCommand.MATCHMAKER_REJECT_PROPOSAL_REQ, { proposalID: 0, rejectAll: true }));
  }

  onUpdate(): void {
    const proposals = this.#matchmaker.data?.userProposals ?? [];
    // A finger that is on its way to a row must not refuse whoever moves up into it.
    if (this.#rows.array.some(({ id }, index) => id !== proposals[index]?.id)) outlastDoubleTap(this.childList);
    this.goldNum.text = ownAmount('gold');
    this.#rows.array = proposals;
    this.isEmpty = !proposals.length;
  }

  #refuse({ id }: Proposal): void {
    sendNotification(MatchmakerCommand.MATCHMAKER_REJECT_PROPOSAL_REQ, { proposalID: id!, rejectAll: false });
  }
}
