import type { UserInfo } from '../../../content/proto/messages.ts';
import { ChatCommand } from '../../alliance/ChatCommand.ts';
import { succeeded, toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { attributeNames, GameSize } from '../../app/constants.ts';
import { nativeShell } from '../../app/environment.ts';
import { whole } from '../../app/format.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { OtherUserInfoDialogUI } from '../../layouts/home/people/OtherUserInfoDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask, askBusy } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ServerProxy } from '../../net/ServerProxy.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { stageText } from '../../ui/common/stageText.ts';
import { StandRoleUI } from '../../ui/common/StandRoleUI.ts';
import { HomeCommand } from '../HomeCommand.ts';
import { HomeProxy } from '../HomeProxy.ts';

const columns = 3;
const designHeight = 1450;
/** The room for a line beside the figure, and for one in a column below it. */
const [plateWidth, columnWidth] = [360, 410];

/** The card of another player, as the server knows him at this moment. */
export class OtherUserInfoUI extends OtherUserInfoDialogUI implements PageHooks {
  readonly #home = retrieveProxy(HomeProxy);
  readonly #figure = this.iconBox.add(StandRoleUI, { centerX: 0, bottom: 0, scale: 1.2 });
  readonly #attrLabs = {
    force: this.attrLab1,
    intelligence: this.attrLab2,
    politics: this.attrLab3,
    charm: this.attrLab4,
  } as const;
  readonly #titles = this.list.of<number>({ render: ({ img }, id) => (img.skin = `text_title_${id}_png`) });
  /** Whose card it is. */
  #whose: BodyOf<'OTHER_USER_INFO'>['userInfo'] | undefined;
  /** The data of that player; `undefined` until the server has answered. */
  #data: UserInfo | undefined;
  /** Whether the card has a button that blocks the player's messages. Only the chat asks for it. */
  #mShowShield = false;

  constructor() {
    super();
    this.shieldBox.onTap(() => this.#askToShield());
    if (nativeShell && nativeShell.platform !== 'ios') {
      this.numberLab.underline = true;
      this.infoBox.onTap(() => this.#copyNumber());
    }
  }

  onUpdate({ userInfo, showShield = false }: BodyOf<'OTHER_USER_INFO'>): void {
    // On a short screen the list of titles gives way, so that the card's head and close button stay in view.
    this.height = Math.min(designHeight, GameSize.height - 110);
    this.#mShowShield = showShield;
    this.#whose = userInfo;
    this.#data = undefined;
    this.content.visible = false;
    this.panel.scroll = 0;
    void this.#ask(askBusy);
  }

  onRenew(): void {
    void this.#ask(ask);
  }

  onDismiss(): void {
    this.levelImg.skin = '';
    this.#titles.array = [];
    this.#figure.clear();
  }

  async #ask(inManner: typeof ask): Promise<void> {
    const whose = this.#whose!;
    const { serverID, userNum } = whose;
    const status = await inManner(this.iconBox, HomeCommand.HOME_GET_USER_INFO_REQ, { serverID, userNum });
    const info = this.#home.otherUserInfo;
    // Meanwhile the card may have become somebody else's.
    if (whose !== this.#whose) return;
    if (succeeded(status) && info?.userNum === userNum) this.#updateData((this.#data = info));
    // Only the opening reports a failure. `onRenew` asks again with every change of the record, and would repeat the message.
    else if (inManner === askBusy) toast('获取信息失败', this);
  }

  #updateData(info: UserInfo): void {
    this.content.visible = true;
    this.shieldBox.visible = this.#mShowShield && info.userNum !== this.#home.getUserID();
    this.vipLab.text = `VIP${info.vipLevel ?? 0}`;
    fitText(this.nameLab, info.name ?? '', plateWidth);
    fitText(this.areaLab, retrieveProxy(ServerProxy).getSeverNameByID(info.serverID), plateWidth);
    this.numberLab.text = caption('编号', info.userNum ?? '');
    for (const [id, label] of Object.entries(this.#attrLabs)) {
      label.text = caption(attributeNames[id]!, whole(info.attrs.find((attr) => attr.id === id)?.value));
    }
    const power = info.attrs.reduce((sum, { value }) => sum + (value ?? 0), 0);
    this.powerLab.text = caption('综合势力', whole(power));
    fitText(this.unionLab, caption('联盟', info.unionName || qvConcatText('无')), columnWidth);
    this.intimacyLab.text = caption('亲密度', info.intimacy ?? 0);
    this.expLab.text = caption('政绩', info.exp ?? 0);
    fitText(this.stageInfoLab, caption('关卡', stageText(info.stageInfo)), columnWidth);
    this.#showTitles(info.gottenTitleIDs);
    this.#showFigure(info);
  }

  #showTitles(titles: readonly number[]): void {
    const across = Math.min(columns, titles.length);
    const rows = Math.ceil(titles.length / (across || 1));
    this.titleIDsLab.visible = !titles.length;
    this.list.set({ visible: !!titles.length, width: 267 * across - 1, height: 61 * rows - 1 });
    this.list.set(this.list.height < this.panel.height ? { centerY: 0 } : { top: 0 });
    this.list.repeatX = across;
    this.#titles.array = titles;
  }

  /** A title takes the place of the rank, on the figure as well as beside it. */
  #showFigure({ avatarID, careerLevel, titleID }: UserInfo): void {
    this.#figure.set({ headID: avatarID, bodyID: careerLevel, titleID });
    this.levelBox.visible = !titleID;
    this.jobImg.visible = !!titleID;
    this.jobImg.skin = titleID ? `icon_title_text_${titleID}_png` : '';
    this.levelImg.skin = `bg_user_addlevel_level_tip${careerLevel}_png`;
  }

  #askToShield(): void {
    sendNotification(SceneCommand.SHOW_TIPS_DIALOG, {
      desc: qvConcatText('是否屏蔽玩家发言24小时？'),
      callback: () => this.#shield(),
    });
  }

  #shield(): void {
    if (!this.#data) return;
    toast('屏蔽成功');
    sendNotification(ChatCommand.SHIELD_SOMEONE, this.#data);
    sendNotification(SceneCommand.CLOSE_OTHER_USER_INFO);
  }

  #copyNumber(): void {
    if (!this.#data) return;
    sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'copy', data: { text: this.#data.userNum } });
    toast('已复制到粘贴板', this);
  }
}
