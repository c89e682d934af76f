import { Code, Propose, Sex } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { caption } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import type { Box } from '../../kit/index.ts';
import { MarriageProposeReqDialogUI } from '../../layouts/household/marriage/MarriageProposeReqDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { ownName } from '../../ui/common/own.ts';
import { MatchmakerCommand, type Proposing } from '../MatchmakerCommand.ts';
import { MatchmakerProxy } from '../MatchmakerProxy.ts';
import { showCandidate } from './candidate.ts';
import { explain } from './explain.ts';
import { MarriageProposeReqDialogMediator } from './MarriageProposeReqDialogMediator.ts';
import { confirmPrice, type Present, Presents } from './Presents.ts';

const { USER, SERVER } = Propose.Type;

/** Lets the player propose for his child, to one other player or to the whole server. */
export class MarriageProposeReqDialog extends MarriageProposeReqDialogUI implements PageHooks {
  readonly #matchmaker = retrieveProxy(MatchmakerProxy);
  readonly #presents = new Presents(this.choicePropList, (present) => this.#propose(present));
  #childID = 0;

  constructor() {
    super();
    new MarriageProposeReqDialogMediator(this);
    // For a proposal to the whole server the field for a player's number is dimmed, because it isn't used.
    this.radioGroup.selectHandler = (index) => (this.textInput.alpha = index ? 0.35 : 1);
    // Typing a number selects the proposal to one player, because the whole server may still be selected from the last time.
    this.textInput.onInput = () => (this.radioGroup.selectedIndex = 0);
  }

  onUpdate(child: BodyOf<'MARRIAGE_PROPOSE_REQ'>): void {
    this.#childID = child.id!;
    showCandidate(this.niche, child);
    this.chPropertyLab.text = caption('属性', this.#matchmaker.getChildAttr(child));
    this.chFatherLab.text = caption('父亲', ownName());
    this.sexImg.skin = child.sex === Sex.MALE ? 'gd_icon_children_girl_png' : 'gd_icon_children_boy_png';
    this.objLevelLab.text = this.#matchmaker.getStatusStr(child.status);
    this.#presents.show(child.status);
  }

  showGuide(control: Box = this.choicePropList, margin = 0): void {
    explain(control, 'qv_guide_meipo_指定提亲需输入', margin);
  }

  #propose(present: Present): void {
    const userNum = this.textInput.text.trim();
    const isTargeted = this.radioGroup.selectedIndex === 0;
    if (isTargeted && userNum.length < this.textInput.maxChars) return toast('请输入正确的玩家编号', this);
    if (isTargeted && userNum === retrieveProxy(HomeProxy).getUserID()) return toast('不能向自己提亲', this);
    const proposing = {
      childID: this.#childID,
      present: present.type,
      ...(isTargeted ? { type: USER, userNum } : { type: SERVER }),
    };
    confirmPrice(present, '提亲', () => void this.#send(proposing));
  }

  async #send(proposing: Proposing): Promise<void> {
    const status = await ask(this.choicePropList, MatchmakerCommand.MATCHMAKER_PROPOSE_REQ, proposing);
    if (succeeded(status)) void this.close();
    else toastFailure('提亲失败', status, this, { [Code.USER_NOT_FOUND]: '用户不存在' });
  }

  /** Closes the dialog if the child is already proposing. The answer was lost then, or came while the player was away. */
  onRenew(): void {
    if (!this.#matchmaker.isFree(this.#childID)) void this.close();
  }
}
