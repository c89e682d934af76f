import {
  Action,
  type Child,
  type GlobalProposals,
  type MarriageData,
  type MarriageRecord,
  type Matchmaker,
  type Proposal,
  Propose,
  type ProposePresent,
  ProposeStatus,
  type Status,
} from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import { Countdown } from '../app/Countdown.ts';
import { Newcomers } from '../app/Newcomers.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { qvConcatText } from '../app/text.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { request, requestOf } from '../net/requests.ts';
import { MarriageProposeRecBtnDialogMediator } from './marriage/MarriageProposeRecBtnDialogMediator.ts';
import { MarriageProposeRecDialogMediator } from './marriage/MarriageProposeRecDialogMediator.ts';
import { MarriageUIMediator } from './marriage/MarriageUIMediator.ts';
import { type Approval, MatchmakerCommand, type Proposing, type Rejection } from './MatchmakerCommand.ts';

const degrees = ['童生', '秀才', '举人', '进士', '探花', '榜眼', '状元'];

/** Holds the children who are of age, their marriages and the proposals for them. */
export class MatchmakerProxy extends RecordProxy<Matchmaker> {
  /** The proposals to the whole server that suit the child for whom the player asked last. */
  globalProposals: GlobalProposals | undefined;
  /** The marriages that wait for their celebration. */
  marriageData: MarriageData | undefined;
  isInMarrigeUI = false;
  readonly #couples = new Newcomers();

  readonly #clock = new Countdown(
    'remainTime',
    () => this.#single.flatMap(({ proposeInfo }) => proposeInfo ?? []),
    () => sendNotification(MarriageUIMediator.TIMER_UPDATE),
  );

  get #single(): readonly Child[] {
    return this.data?.single ?? [];
  }

  override initData(data: Matchmaker): void {
    this.#clock.stop();
    // Celebrates children who married while the connection was lost. With `hasNewMarriage` the server sends them when it is asked.
    const missed = this.#couples.among(data.married).map((child) => ({ child, rewards: [] }));
    if (missed.length && !data.hasNewMarriage) this.updateMarriageData({ marriages: missed });
    super.initData(data);
  }

  override updateData(pushed: Matchmaker): void {
    super.updateData(pushed);
    if (this.isInMarrigeUI) this.askForNewMarriages();
  }

  protected override checkData(): void {
    const { data } = this;
    if (data?.userProposals) {
      data.userProposals = data.userProposals.filter(({ clear }) => !clear);
      sendNotification(MarriageProposeRecBtnDialogMediator.MATCHMAKER_UPDATE_DATA);
    }
    if (this.#single.some(({ proposeInfo }) => (proposeInfo?.remainTime ?? 0) > 0)) this.#clock.start();
    sendNotification(HomeCommand.HOME_MEIPO_UPDATE);
    sendNotification(MarriageUIMediator.MATCHMAKER_UPDATE_DATA);
  }

  override onRemove(): void {
    this.#clock.stop();
  }

  updateGlobalProposals(proposals: GlobalProposals): void {
    this.globalProposals = proposals;
  }

  /** Adds marriages to those that still wait for their celebration. */
  updateMarriageData({ marriages }: MarriageData): void {
    this.#couples.among(marriages.flatMap(({ child }) => child ?? []));
    this.marriageData = { marriages: [...(this.marriageData?.marriages ?? []), ...marriages] };
    if (this.data) this.data.single = this.#single.filter(({ id }) => !marriages.some(({ child }) => child?.id === id));
  }

  /** Removes a child's proposal when it is over. A merge would keep it. */
  delectChildProposeInfo({ id }: Pick<Child, 'id'>): void {
    for (const child of this.#single) if (child.id === id) child.proposeInfo = null;
  }

  // What the player asks for

  proposeReq(proposing: Proposing): void {
    request({ id: Action.PROPOSE, ...proposing });
  }
  stopProposal(childID: number): void {
    request({ id: Action.STOP_PROPOSAL, childID });
  }
  /** Removes the stopped proposal from the record, because the server may send nothing but the status. */
  stopProposalStatus(status: Status): void {
    if (!succeeded(status)) return;
    this.delectChildProposeInfo({ id: requestOf(Action.STOP_PROPOSAL, status)?.childID ?? null });
    this.checkData();
  }
  getGlobalProposals(childID: number): void {
    request({ id: Action.GET_GLOBAL_PROPOSALS, childID });
  }

  approveProposal(approval: Approval): void {
    request({ id: Action.APPROVE_PROPOSAL, ...approval });
  }
  approveProposalStatus(status: Status): void {
    const { type, proposalID } = requestOf(Action.APPROVE_PROPOSAL, status) ?? {};
    if (succeeded(status)) this.dropProposals(type, proposalID);
  }

  rejectProposal(rejection: Rejection): void {
    request({ id: Action.REJECT_PROPOSAL, ...rejection });
  }
  rejectProposalStatus(status: Status): void {
    if (!succeeded(status)) return;
    const { proposalID = 0, rejectAll } = requestOf(Action.REJECT_PROPOSAL, status) ?? {};
    const upTo = (this.data?.userProposals ?? []).flatMap(({ id }) => (id! <= proposalID! ? id! : []));
    this.dropProposals(Propose.Type.USER, ...(rejectAll ? upTo : [proposalID]));
  }

  /** Removes settled proposals from their list. `type` tells from which one, because the same number may mean another proposal there. */
  dropProposals(type: Propose.Type | null | undefined, ...settled: readonly (number | null | undefined)[]): void {
    const [listed, { data }] = [this.globalProposals, this];
    const isOpen = ({ id }: Proposal): boolean => !settled.includes(id ?? 0);
    if (type === Propose.Type.USER && data) data.userProposals = data.userProposals.filter(isOpen);
    if (type === Propose.Type.SERVER && listed) listed.proposals = listed.proposals.filter(isOpen);
    sendNotification(MarriageProposeRecDialogMediator.MATCHMAKER_UPDATE_DATA);
    this.checkData();
  }

  /** If the record says that there are new marriages, asks the server for them, but only once. */
  askForNewMarriages(): void {
    if (!this.data?.hasNewMarriage) return;
    this.data.hasNewMarriage = false;
    sendNotification(MatchmakerCommand.MATCHMAKER_CONFIRM_NEW_MARRIAGE_REQ);
  }
  confirmNewMarriage(): void {
    request({ id: Action.CONFIRM_NEW_MARRIAGE });
  }
  /** Celebrates the new marriages. If the player has left the matchmaker's page, that waits until he returns. */
  confirmNewMarriageStatus(status: Status): void {
    if (succeeded(status) && this.isInMarrigeUI) this.celebrate();
  }

  /** Celebrates the next marriage that waits for it. Returns whether there was one. */
  tellWedding(): boolean {
    const isNews = !!this.marriageData?.marriages.length;
    if (isNews) sendNotification(SceneCommand.SHOW_MARRIAGE_SUCCESS);
    return isNews;
  }
  /** The same, but redraws the pages if no marriage waits. */
  celebrate(): boolean {
    const isNews = this.tellWedding();
    if (!isNews) this.checkData();
    return isNews;
  }

  // What the pages ask

  getStatusStr(status: number | null | undefined): string {
    return qvConcatText(degrees[(status ?? 0) - 1] ?? '');
  }
  getChildAttr({ attrs }: Child): number {
    return attrs.reduce((sum, { value }) => sum + (value ?? 0), 0);
  }
  getProposePresent(status: Child.Status | null): ProposePresent | undefined {
    return this.data?.proposePresents.find((present) => present.status === status);
  }
  /** Whether a child is neither married nor proposing. */
  isFree(childID: number | null | undefined): boolean {
    return this.#single.some(({ id, proposeInfo }) => id === childID && !proposeInfo);
  }
  /** The children who suit a received proposal. Some of them may be proposing themselves and so can't accept it. */
  getChildrenByProposalIDInSingle(proposalID: number): Child[] {
    const proposal = this.data?.userProposals.find(({ id }) => id === proposalID);
    if (!proposal) return [];
    return this.#single.filter(({ status, sex }) => status === proposal.status && sex !== proposal.sex);
  }

  orderChildrenByStatus(children: readonly Child[], isDescending = true): Child[] {
    const ascending = (a: Child, b: Child): number =>
      (a.status ?? 0) - (b.status ?? 0) || this.getChildAttr(a) - this.getChildAttr(b);
    return children.toSorted((a, b) => (isDescending ? ascending(b, a) : ascending(a, b)));
  }
  orderChildrenByProposeInfo(): Child[] {
    return this.orderChildrenByStatus(this.#single).sort((a, b) => Number(!a.proposeInfo) - Number(!b.proposeInfo));
  }
  orderChildrenByTime(): Child[] {
    return (this.data?.married ?? []).toSorted((a, b) => (b.spouse?.time ?? 0) - (a.spouse?.time ?? 0));
  }
  orderRecordByTimes(): MarriageRecord[] {
    return (this.data?.marriageRecords ?? []).toSorted((a, b) => (b.times ?? 0) - (a.times ?? 0));
  }

  /** Whether something waits for the player: a marriage, a proposal, or a child whose own proposal has failed. */
  get haveNews(): boolean {
    const { REJECTED, TIMEOUT } = ProposeStatus.Type;
    return (
      !!this.data?.hasNewMarriage ||
      !!this.data?.userProposals?.length ||
      this.#single.some(({ proposeInfo }) => proposeInfo?.status === REJECTED || proposeInfo?.status === TIMEOUT)
    );
  }
}

export function registerMatchmakerCommand(): void {
  const on = routesTo(MatchmakerProxy);
  on(MatchmakerCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(HomeCommand.HOME_MATCHMAKER_UPDATE, (proxy, data) => proxy.updateData(data));
  on(MatchmakerCommand.MATCHMAKER_GLOBAL_PROPOSALS_RESP, (proxy, proposals) => proxy.updateGlobalProposals(proposals));
  on(MatchmakerCommand.MATCHMAKER_MARRIAGE_DATA_RESP, (proxy, data) => proxy.updateMarriageData(data));
  on(MatchmakerCommand.MATCHMAKER_PROPOSE_REQ, (proxy, proposing) => proxy.proposeReq(proposing));
  on(MatchmakerCommand.MATCHMAKER_STOP_PROPOSAL_REQ, (proxy, { childID }) => proxy.stopProposal(childID));
  on(MatchmakerCommand.MATCHMAKER_GET_GLOBAL_PROPOSALS_REQ, (proxy, { childID }) => proxy.getGlobalProposals(childID));
  on(MatchmakerCommand.MATCHMAKER_APPROVE_PROPOSAL_REQ, (proxy, approval) => proxy.approveProposal(approval));
  on(MatchmakerCommand.MATCHMAKER_REJECT_PROPOSAL_REQ, (proxy, rejection) => proxy.rejectProposal(rejection));
  on(MatchmakerCommand.MATCHMAKER_STOP_PROPOSAL_STATUS, (proxy, status) => proxy.stopProposalStatus(status));
  on(MatchmakerCommand.MATCHMAKER_APPROVE_PROPOSAL_STATUS, (proxy, status) => proxy.approveProposalStatus(status));
  on(MatchmakerCommand.MATCHMAKER_REJECT_PROPOSAL_STATUS, (proxy, status) => proxy.rejectProposalStatus(status));
  on(MatchmakerCommand.MATCHMAKER_CONFIRM_NEW_MARRIAGE_REQ, (proxy) => proxy.confirmNewMarriage());
  on(MatchmakerCommand.MATCHMAKER_CONFIRM_NEW_MARRIAGE_STATUS, (proxy, status) => proxy.confirmNewMarriageStatus(status));
}
