import { Code, type Status } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { lockUntil } from '../../app/waiting.ts';
import { NoAlliancePageUI } from '../../layouts/world/alliance/NoAlliancePageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { COOLING_DOWN } from '../words.ts';
import { NoAllianceUIMediator } from './NoAllianceUIMediator.ts';

/** The four ways into an alliance. */
export class NoAllianceUI extends NoAlliancePageUI {
  constructor() {
    super();
    new NoAllianceUIMediator(this);
    this.createBtn.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_CREATE_DIALOG));
    this.randJoinBtn.onTap(() => this.#goRandJoin());
    this.searchBtn.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_SEARCH_DIALOG));
    this.rankBtn.onTap(() => this.#goRank());
  }

  get #proxy(): UnionProxy {
    return retrieveProxy(UnionProxy);
  }

  onUpdate(): void {
    this.timeBox.visible = this.#proxy.isCoolingDown;
    this.tipImg.visible = !this.timeBox.visible;
    this.updateTimer();
  }

  onShow(): void {
    this.#proxy.noUnionIsOnshow = true;
    // He may have been let in while the page was loading.
    if (this.#proxy.data?.union) this.#enter();
  }

  onDismiss(): void {
    this.#proxy.noUnionIsOnshow = false;
  }

  updateTimer(): void {
    this.label.text = convertTime(this.#proxy.data?.exitCooldownTime ?? 0);
  }

  #enter(): void {
    sendNotification(SceneCommand.CLOSE_NO_ALLIANCE);
    sendNotification(SceneCommand.SHOW_ALLIANCE, 'join');
  }

  #goRandJoin(): void {
    if (this.#proxy.isCoolingDown) return toast(COOLING_DOWN, this);
    lockUntil(this.panel, NoAllianceUIMediator.RANDOM_JOIN_UNION_STATUS);
    sendNotification(UnionCommand.UNION_RANDOM_JOIN_UNION_REQ);
  }

  randomJoinUnionStatus(status: Status): void {
    const reasons = { [Code.NO_CAN_JOIN_UNION]: '无可加入的联盟', [Code.UNION_NOT_COOLDOWN]: COOLING_DOWN };
    if (!succeeded(status)) toastFailure('加入失败', status, this, reasons);
    else if (this.#proxy.noUnionIsOnshow) this.#enter();
  }

  #goRank(): void {
    lockUntil(this.panel, UnionCommand.UNION_GET_UNION_RANKS_STATUS);
    sendNotification(UnionCommand.UNION_GET_UNION_RANKS_REQ);
  }

  getUnionRanksStatus(status: Status): void {
    if (!this.#proxy.noUnionIsOnshow) return;
    if (succeeded(status)) sendNotification(SceneCommand.SHOW_ALLIANCE_RANK_DIALOG);
    else toastFailure('获取联盟排行榜数据失败', status, this);
  }
}
