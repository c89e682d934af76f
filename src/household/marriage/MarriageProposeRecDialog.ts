import { type Child, type Proposal, Propose } from '../../../content/proto/messages.ts';
import { succeeded } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption } from '../../app/text.ts';
import { MarriageProposeRecDialogUI } from '../../layouts/household/marriage/MarriageProposeRecDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { ownAmount, ownName } from '../../ui/common/own.ts';
import { MatchmakerCommand } from '../MatchmakerCommand.ts';
import { MatchmakerProxy } from '../MatchmakerProxy.ts';
import { otherSex, showCandidate } from './candidate.ts';
import { failAndClose } from './closing.ts';
import { explain } from './explain.ts';
import { MarriageProposeRecDialogMediator } from './MarriageProposeRecDialogMediator.ts';

/** Lists the proposals to the whole server that a child could accept. */
export class MarriageProposeRecDialog extends MarriageProposeRecDialogUI implements PageHooks {
  readonly #matchmaker = retrieveProxy(MatchmakerProxy);
  readonly #rows = this.list.of<Proposal>({
    build: (cell, proposal) => cell.funBtn.onTap(() => this.#accept(proposal())),
    render: (cell, proposal) => {
      showCandidate(cell.avatarBox, proposal);
      cell.consumeLab.text = proposal.name ?? '';
      cell.fatherLab.text = caption('父亲', proposal.parentName ?? '');
      cell.positionLab.text = caption('身份', this.#matchmaker.getStatusStr(proposal.status));
      cell.propertyLab.text = caption('属性', proposal.attrs ?? 0);
    },
  });
  #child: Child | undefined;

  constructor() {
    super();
    new MarriageProposeRecDialogMediator(this);
    this.addWingBtn.onTap(() => sendNotification(SceneCommand.SHOW_RECHARGE));
  }

  onUpdate(child: BodyOf<'MARRIAGE_PROPOSE_REC'>): void {
    this.#child = child;
    this.updateGold();
    showCandidate(this.niche, child);
    this.fatherLab.text = caption('父亲', ownName());
    this.propertyLab.text = caption('属性', this.#matchmaker.getChildAttr(child));
    this.#matchmaker.globalProposals = undefined;
    this.updateData();
    void this.#ask(child);
  }
  onRenew(): void {
    if (this.#child && this.#matchmaker.isFree(this.#child.id)) void this.#ask(this.#child);
  }

  async #ask({ id }: Child): Promise<void> {
    const status = await ask(this.niche, MatchmakerCommand.MATCHMAKER_GET_GLOBAL_PROPOSALS_REQ, { childID: id! });
    if (succeeded(status)) this.updateData();
    else failAndClose(this, '获取招亲列表失败', status);
  }

  updateData(): void {
    this.#rows.follow(this.#matchmaker.globalProposals?.proposals ?? []);
  }

  updateGold(): void {
    this.wingNumLab.text = ownAmount('gold');
  }

  #accept({ id }: Proposal): void {
    const child = this.#child;
    // The tutorial's sample has no id, and can't be accepted.
    if (!child || id === undefined) return;
    const acceptance = { type: Propose.Type.SERVER, childID: child.id!, proposalID: id ?? 0, status: child.status! };
    sendNotification(SceneCommand.SHOW_CHOSE_MARRIAGE_TYPE, acceptance);
  }

  showGuide(): void {
    const sample = { sex: otherSex(this.#child?.sex ?? null), status: 2, attrs: 2000 } as Proposal;
    if (!this.#rows.array.length) this.#rows.array = [sample];
    explain(this.#rows.getCell(0) ?? this.list, 'qv_guide_meipo_在这里，老爷可以');
  }
}
