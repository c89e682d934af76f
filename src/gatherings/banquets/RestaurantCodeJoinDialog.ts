import { Code } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { RestaurantCodeJoinDialogUI } from '../../layouts/gatherings/banquets/RestaurantCodeJoinDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import { RestaurantProxy } from '../RestaurantProxy.ts';
import { RestaurantCodeJoinDialogMediator } from './RestaurantCodeJoinDialogMediator.ts';
import { travelTo } from './travel.ts';
import { typeName } from './words.ts';

const reasons = { [Code.USER_NOT_FOUND]: '玩家编号不存在', [Code.USER_NO_BANQUET]: '玩家没有举办宴会' };

/** Finds a banquet by the number of its host. */
export class RestaurantCodeJoinDialog extends RestaurantCodeJoinDialogUI implements PageHooks {
  readonly #proxy = retrieveProxy(RestaurantProxy);
  /** Whether the dialog closes because the player is going to the banquet. */
  #isGo = false;

  constructor() {
    super();
    new RestaurantCodeJoinDialogMediator(this);
    this.searchBtn.onTap(() => void this.#search(this.searchEdit.text));
    this.searchEdit.onEnter = () => this.searchBtn.touch();
    this.goBtn.onTap(() => {
      this.#isGo = true;
      sendNotification(SceneCommand.CLOSE_RESTAURANT_CODE_JOIN_DIALOG);
    });
  }

  onUpdate(): void {
    const { banquet } = this.#proxy;
    this.#isGo = false;
    this.contentBox.visible = !!banquet;
    this.goBtn.visible = !!banquet && !banquet.isOver;
    if (!banquet) return;
    this.nameLab.text = banquet.host?.Name ?? '';
    this.typeLab.text = typeName(banquet.type);
    this.numLab.text = `${banquet.guestNum ?? 0}/${banquet.seatsNum ?? 0}`;
    this.updateTimer();
  }

  updateTimer(): void {
    this.timeLab.text = convertTime(this.#proxy.banquet?.remainTime ?? 0);
  }

  async #search(userNum: string): Promise<void> {
    if (!userNum) return toast('请输入玩家编号', this);
    // The other button waits too, because the search's result replaces the banquet to which it leads.
    const status = await ask([this.searchBtn, this.goBtn], RestaurantCommand.SEARCH_BANQUET_REQ, { userNum });
    if (!succeeded(status)) toastFailure('查询失败', status, this, reasons);
  }

  onDismiss(): void {
    const { banquet } = this.#proxy;
    this.searchEdit.text = '';
    if (!this.#isGo || !banquet) this.#proxy.forgetBanquet();
    else if (this.#proxy.checkMyBanquet()) sendNotification(RestaurantCommand.GET_BANQUET_INFO_REQ, { banquetID: banquet.id });
    else travelTo(banquet.id, banquet.host?.Name);
  }
}
