import { type Child, Propose } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { MarriageChoseChildDialogUI } from '../../layouts/household/marriage/MarriageChoseChildDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { MatchmakerProxy } from '../MatchmakerProxy.ts';
import { showCandidate } from './candidate.ts';

/** Lets the player choose which of his children accepts a proposal. */
export class MarriageChoseChildDialog extends MarriageChoseChildDialogUI implements PageHooks {
  readonly #matchmaker = retrieveProxy(MatchmakerProxy);
  readonly #rows = this.childList.of<Child>({
    build: (cell, child) => cell.choseMarriageTypeBtn.onTap(() => this.#choose(child())),
    render: (cell, child) => {
      showCandidate(cell.niche, child);
      cell.propertyLab.text = caption('属性', this.#matchmaker.getChildAttr(child));
    },
  });
  #proposalID = 0;
  #isDescending = true;

  constructor() {
    super();
    this.btn.onTap(() => this.#sort(!this.#isDescending));
  }

  onUpdate(proposalID: BodyOf<'MARRIAGE_CHOSE_CHILD'>): void {
    this.#proposalID = proposalID;
    this.goldNum.text = ownAmount('gold');
    this.#sort(true);
  }
  onRenew(): void {
    // The proposal was withdrawn or has lapsed.
    if (!this.#matchmaker.data?.userProposals.some(({ id }) => id === this.#proposalID)) return void this.close();
    this.goldNum.text = ownAmount('gold');
    this.#showChildren();
  }

  /** The button names the order that its next tap brings. */
  #sort(isDescending: boolean): void {
    this.#isDescending = isDescending;
    this.btnLab.qvKey = isDescending ? '属性升序' : '属性降序';
    this.#rows.array = [];
    this.#rows.scroll = 0;
    this.#showChildren();
  }
  #showChildren(): void {
    const fitting = this.#matchmaker.getChildrenByProposalIDInSingle(this.#proposalID);
    const free = fitting.filter(({ proposeInfo }) => !proposeInfo);
    this.#rows.follow(this.#matchmaker.orderChildrenByStatus(free, this.#isDescending));
    this.isEmpty = !free.length;
    const names = fitting.map(({ name }) => name).join(qvConcatText('、'));
    this.noMessageTip.text = names
      ? qvConcatText('_any_正在提亲，先在姻缘祠终止联姻，方可另结良缘', names)
      : qvConcatText('府上没有身份相当的待婚孩儿');
  }

  #choose({ id, status }: Child): void {
    const acceptance = { type: Propose.Type.USER, childID: id!, proposalID: this.#proposalID, status: status! };
    sendNotification(SceneCommand.SHOW_CHOSE_MARRIAGE_TYPE, acceptance);
  }
}
