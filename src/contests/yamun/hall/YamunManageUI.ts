import { succeeded, toast } from '../../../app/answers.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import { GameSize } from '../../../app/constants.ts';
import { setImgSkin } from '../../../app/resources.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { qvConcatText } from '../../../app/text.ts';
import { GuideCommand } from '../../../home/GuideCommand.ts';
import { YamunManagePageUI } from '../../../layouts/contests/yamun/hall/YamunManagePageUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { askBusy } from '../../../net/ask.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import { YamunProxy } from '../../YamunProxy.ts';
import { figureOf } from '../words.ts';
import { YamunManageUIMediator } from './YamunManageUIMediator.ts';

const guestHeight = 1220;
/** The lower edge of the speech bubble, as a part of the hero's height. */
const headShare = 0.95;

/** The waiting hero asks the player for permission to set out against the opponent's heroes. */
export class YamunManageUI extends YamunManagePageUI implements PageHooks {
  constructor() {
    super();
    new YamunManageUIMediator(this);
    this.onResize(() => this.#showGuest());
    this.select1Btn.onTap(() => void this.#approve());
    this.select2Btn.onTap(() => sendNotification(SceneCommand.CLOSE_YAMUN_MANAGE));
  }

  onShow(): void {
    const name = retrieveProxy(YamunProxy).data?.opponent?.name ?? '';
    // Puts the form of address, 启禀大人, on a line of its own.
    this.textLab.text = qvConcatText('启禀大人，是否要将_any_所属门客缉拿！', name).replace('，', '，\n');
    this.#showGuest();
  }

  #showGuest(): void {
    const hero = retrieveProxy(YamunProxy).data?.hero;
    const height = guestHeight * GameSize.stretch;
    if (hero) setImgSkin(this.guestImg, { height }, figureOf(hero.heroID));
    this.chatBox.bottom = Math.min(this.guestImg.bottom! + headShare * height, this.height - this.chatBox.height);
  }

  async #approve(): Promise<void> {
    const status = await askBusy(this.select1Btn, YamunCommand.START_BATTLE_REQ);
    if (succeeded(status)) this.#goFight();
    else toast('开始战斗失败', this);
  }

  /** If the hero has set out although the answer was lost, leads to his dispatch. */
  onRenew(): void {
    if (retrieveProxy(YamunProxy).data?.hasStarted) this.#goFight();
  }

  #goFight(): void {
    sendNotification(GuideCommand.CLOSE_GUIDE);
    sendNotification(SceneCommand.CLOSE_YAMUN_MANAGE);
    sendNotification(SceneCommand.SHOW_YAMUN_FIGHT_START);
  }

  guideApproval(): void {
    const shadow = { around: this.select1Btn, margin: 10 };
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { clickThrough: true, shadow, finger: 'center' });
  }
}
