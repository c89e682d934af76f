import { Code } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { NoAlliancePageUI } from '../../layouts/alliance/joining/NoAlliancePageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { COOLING_DOWN } from '../words.ts';
import { NoAllianceUIMediator } from './NoAllianceUIMediator.ts';

/** The page for players without an alliance, with the four ways into one. */
export class NoAllianceUI extends NoAlliancePageUI implements PageHooks {
  constructor() {
    super();
    new NoAllianceUIMediator(this);
    this.createBtn.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_CREATE_DIALOG));
    this.randJoinBtn.onTap(() => void this.#goRandJoin());
    this.searchBtn.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_SEARCH_DIALOG));
    this.rankBtn.onTap(() => void this.#goRank());
  }

  get #proxy(): UnionProxy {
    return retrieveProxy(UnionProxy);
  }

  onUpdate(): void {
    this.timeBox.visible = this.#proxy.isCoolingDown;
    this.tipImg.visible = !this.timeBox.visible;
    this.updateTimer();
  }

  onRenew(): void {
    this.onUpdate();
  }

  onShow(): void {
    this.#proxy.noUnionIsOnshow = true;
    // The player may have been accepted while the page was loading.
    this.#enter();
  }

  onDismiss(): void {
    this.#proxy.noUnionIsOnshow = false;
  }

  updateTimer(): void {
    this.label.text = convertTime(this.#proxy.data?.exitCooldownTime ?? 0);
  }

  #enter(): void {
    if (!this.#proxy.data?.union) return;
    sendNotification(SceneCommand.CLOSE_NO_ALLIANCE);
    sendNotification(SceneCommand.SHOW_ALLIANCE, 'join');
  }

  async #goRandJoin(): Promise<void> {
    if (this.#proxy.isCoolingDown) return toast(COOLING_DOWN, this);
    const status = await ask(this.panel, UnionCommand.UNION_RANDOM_JOIN_UNION_REQ);
    const reasons = { [Code.NO_CAN_JOIN_UNION]: '无可加入的联盟', [Code.UNION_NOT_COOLDOWN]: COOLING_DOWN };
    if (!succeeded(status)) toastFailure('加入失败', status, this, reasons);
    // The pushed record has usually led him to the alliance's page already, but not if it contained the alliance's bosses.
    else this.#enter();
  }

  async #goRank(): Promise<void> {
    const status = await ask(this.panel, UnionCommand.UNION_GET_UNION_RANKS_REQ);
    if (succeeded(status)) sendNotification(SceneCommand.SHOW_ALLIANCE_RANK_DIALOG);
    else toastFailure('获取联盟排行榜数据失败', status, this);
  }
}
