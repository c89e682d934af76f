import { type Child, Propose, type ProposeInfo, ProposeStatus, Sex } from '../../../content/proto/messages.ts';
import { readResults, sayUntilRead, succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color, GameSize, Mark } from '../../app/constants.ts';
import { convertDay, convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, inBrackets, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { GuideCommand } from '../../home/GuideCommand.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { stopTweens, tween } from '../../kit/index.ts';
import type { MarriageChildrenItemUI } from '../../layouts/household/marriage/MarriageChildrenItemUI.ts';
import { MarriagePageUI } from '../../layouts/household/marriage/MarriagePageUI.ts';
import type { MarriedItemUI } from '../../layouts/household/marriage/MarriedItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { shrinkTo } from '../../ui/common/fitText.ts';
import type { Gain } from '../../ui/common/rewards.ts';
import { adultPicture, attributeOf, motherOf, sexColor, totalOf } from '../children/child.ts';
import { MatchmakerCommand } from '../MatchmakerCommand.ts';
import { MatchmakerProxy } from '../MatchmakerProxy.ts';
import { otherSex, showCouple } from './candidate.ts';
import { pointAt } from './explain.ts';
import { MarriageUIMediator } from './MarriageUIMediator.ts';

const { PROPOSING, REJECTED, TIMEOUT, SUCCESS } = ProposeStatus.Type;
const failures: Readonly<Record<number, string>> = { [REJECTED]: '已被拒，请终止', [TIMEOUT]: '已超时，请终止' };

const tabs = [
  { button: 'btn_propose_order_png', name: '求亲帖', nobody: '府上眼下没有待婚的少爷小姐，等孩儿赶考归来，老身再来道喜！' },
  { button: 'btn_propose_recode_png', name: '联姻录', nobody: '府上还没办过喜事呢，老身的红线可都备好啦！' },
] as const;

/** The words of a child whose proposal is under way. */
function wordsOf({ type, targetName, targetNum }: ProposeInfo): string {
  if (type !== Propose.Type.USER) return qvConcatText('正向全服招亲中...');
  return `${qvConcatText('正向')}${targetName}${inBrackets(caption('编号', targetNum ?? ''))}${qvConcatText('提亲中...')}`;
}

/** The matchmaker's shrine: the children who are of age, single and married. */
export class MarriageUI extends MarriagePageUI implements PageHooks {
  readonly #matchmaker = retrieveProxy(MatchmakerProxy);
  readonly #singles = this.childrenList.of<Child>({
    render: (cell, child) => this.#showSingleRow(cell, child),
    tap: (child) => this.#select(child),
  });
  readonly #couples = this.marriedList.of<Child>({
    render: (cell, child) => this.#showMarriedRow(cell, child),
    tap: (child) => this.#select(child),
  });
  #selected: Child | undefined;

  constructor() {
    super();
    new MarriageUIMediator(this);
    this.dialog.title.qvKey = '姻缘祠';
    this.dialog.ruleBtn.onTap(() => sendNotification(SceneCommand.SHOW_INFO_DIALOG, { rule: qvConcatText('姻缘祠') }));
    this.btnTab.selectHandler = () => this.#beginTab();
    this.proposeBtnImg.onTap(() => this.#proposeOrStop());
    this.btnImg.onTap(() =>
      sendNotification(this.#isSingleTab ? SceneCommand.SHOW_MARRIAGE_PROPOSE_REC_BTN : SceneCommand.SHOW_MARRIAGE_RECORD_DIALOG),
    );
    this.onResize(() => this.stretchTo(GameSize.stretch));
  }

  get #isSingleTab(): boolean {
    return this.btnTab.selectedIndex === 0;
  }

  onUpdate(): void {
    this.#matchmaker.isInMarrigeUI = true;
    this.updateData();
    if (this.#isSingleTab) this.#beginTab();
    else this.btnTab.selectedIndex = 0;
  }

  onShow(): void {
    // Asked only when the page shows, so that the celebration opens above it.
    this.#matchmaker.askForNewMarriages();
    this.onRenew();
  }

  /** Celebrates a marriage whose answer came while the player was away. */
  onRenew(): void {
    this.#matchmaker.tellWedding();
  }

  // Empty, but needed: only if a view has this hook, the mansion below hears that it is covered and when it shows again.
  onAppear(): void {}

  onDismiss(): void {
    this.#matchmaker.isInMarrigeUI = false;
  }

  showGuideUnion(): void {
    pointAt(this.proposeBtnImg, 'qv_guide_meipo_老爷，少爷', 10);
  }

  get #list() {
    return this.#isSingleTab ? this.#singles : this.#couples;
  }

  /** Updates the lists. The selected child stays selected, because the player may just be tapping the button for it. */
  updateData(): void {
    this.#singles.follow(this.#matchmaker.orderChildrenByProposeInfo());
    this.#couples.follow(this.#matchmaker.orderChildrenByTime());
    this.#showTab();
    const { array } = this.#list;
    this.#select(array.find(({ id }) => id === this.#selected?.id) ?? array[0]);
  }

  #beginTab(): void {
    this.#showTab();
    this.#list.scrollTo(0);
    this.#select(this.#list.array[0]);
  }

  #showTab(): void {
    const { button, name, nobody } = tabs[this.btnTab.selectedIndex]!;
    const proposals = this.#matchmaker.data?.userProposals.length ?? 0;
    this.viewStack.selectedIndex = this.btnTab.selectedIndex;
    this.btnImg.set({ skin: button, ariaLabel: qvConcatText(name) });
    this.numBox.visible = this.#isSingleTab && proposals > 0;
    this.numLab.text = proposals;
    this.emptyTip.chatLab.qvKey = nobody;
  }

  #select(child: Child | undefined): void {
    this.#selected = child;
    this.#singles.refresh();
    this.#couples.refresh();
    this.topBox.visible = !!child;
    this.emptyBox.visible = !child;
    this.childrenBox.visible = this.childInfoBox.visible = !!child && this.#isSingleTab;
    this.marriedBox.visible = !!child && !this.#isSingleTab;
    if (!child) return;
    if (this.#isSingleTab) this.#showSingle(child);
    else this.#showMarried(child);
    shrinkTo(this.topBox, 900);
  }

  #degree(status: Child.Status | null | undefined): string {
    return caption('身份', this.#matchmaker.getStatusStr(status));
  }

  // The singles

  #showSingleRow(cell: MarriageChildrenItemUI, child: Child): void {
    const status = child.proposeInfo?.status;
    cell.skin = child.sex === Sex.MALE ? 'btn_marriage_blue_png' : 'btn_marriage_red_png';
    cell.nameLab.text = child.name ?? '';
    cell.identityLab.text = this.#degree(child.status);
    cell.attributeLab.text = caption('属性', this.#matchmaker.getChildAttr(child));
    cell.tipImg.visible = !!status && status !== SUCCESS;
    if (cell.tipImg.visible) cell.tipImg.skin = `ic_tag_proposing_${status}_png`;
    cell.selectedImg.visible = child === this.#selected;
  }

  #showSingle(child: Child): void {
    const { motherID, name, status, proposeInfo } = child;
    const mother = retrieveProxy(HomeProxy).data?.girlData?.girls.find(({ id }) => id === motherID);
    this.motherNameLab.text = caption('母亲', motherOf(child));
    this.honeyValueLab.text = caption('亲密度', mother?.intimacy ?? 0);
    this.timeLab.qvKey = '(亲密度影响孩子升级属性)';

    this.iconImg.skin = adultPicture(child);
    this.chNameLabel.text = name ?? '';
    this.chLevelLabel.text = this.#degree(status);
    this.chPropertyLabel.text = caption('属性', totalOf(child));
    this.chForceLabel.text = caption('武力', attributeOf(child, 'force'));
    this.chIntelligenceLabel.text = caption('智力', attributeOf(child, 'intelligence'));
    this.chPoliticLabel.text = caption('政治', attributeOf(child, 'politics'));
    this.chCharmLabel.text = caption('魅力', attributeOf(child, 'charm'));

    const isProposing = proposeInfo?.status === PROPOSING;
    this.proposeBtnImg.skin = proposeInfo ? 'btn_red_png' : 'btn_yellow_png';
    this.proposeBtnLab.qvKey = proposeInfo ? '终止联姻' : '提亲';
    this.tipsImg.visible = isProposing;
    if (isProposing) this.chTipsLabel.text = wordsOf(proposeInfo);
    this.countDownLabel.visible = !!proposeInfo;
    this.countDownLabel.color = isProposing ? Color.green : Color.red;
    this.countDownLabel.text = qvConcatText(failures[proposeInfo?.status ?? 0] ?? '');
    this.updateTimerData();
  }

  updateTimerData(): void {
    const proposal = this.#selected?.proposeInfo;
    if (proposal?.status !== PROPOSING) return;
    this.countDownLabel.text = inBrackets(qvConcatText('倒计时')) + convertTime(proposal.remainTime ?? 0);
  }

  #proposeOrStop(): void {
    sendNotification(GuideCommand.CLOSE_GUIDE);
    const child = this.#selected;
    if (!child) return;
    if (!child.proposeInfo) return sendNotification(SceneCommand.SHOW_MARRIAGE_PROPOSE_CONFIRM_DIALOG, child);
    void this.#stop(child);
  }

  async #stop(child: Child): Promise<void> {
    const status = await ask(this.proposeBtn, MatchmakerCommand.MATCHMAKER_STOP_PROPOSAL_REQ, { childID: child.id! });
    if (!succeeded(status)) return toastFailure('停止失败', status);
    const [back] = readResults<Gain>(status);
    const text = back
      ? `${qvConcatText('终止成功，已返还 ')}${tables.itemConfig[back.id]?.name ?? ''}${Mark.plus}${back.c}`
      : qvConcatText('终止成功');
    lockUntil(this.proposeBtn, sayUntilRead(text));
  }

  // The couples

  #showMarriedRow(cell: MarriedItemUI, child: Child): void {
    const { name, sex, status, spouse } = child;
    cell.nameLab.text = name ?? '';
    cell.levelLab.text = this.#degree(status);
    cell.propertyLab.text = caption('属性', this.#matchmaker.getChildAttr(child));
    cell.objNameLab.text = spouse?.name ?? '';
    cell.objLevelLab.text = this.#degree(spouse?.status);
    cell.objPropertyLab.text = caption('属性', spouse?.attr ?? 0);
    cell.objFamilyName.text = caption('亲家', spouse?.parentName ?? '');
    cell.timeLabel.text = convertDay(spouse?.time ?? 0, true);
    for (const label of [cell.nameLab, cell.levelLab, cell.propertyLab]) label.color = sexColor(sex);
    for (const label of [cell.objNameLab, cell.objLevelLab, cell.objPropertyLab]) label.color = sexColor(otherSex(sex));
    cell.selectedImg.visible = child === this.#selected;
  }

  #showMarried(child: Child): void {
    const { spouse } = child;
    this.motherNameLab.text = caption('亲家', spouse?.parentName ?? '');
    this.honeyValueLab.text = caption('联姻加成', spouse?.attr ?? 0);
    this.timeLab.text = convertDay(spouse?.time ?? 0, true);
    showCouple(this, child);
    stopTweens(this.marriedTipImg);
    this.marriedTipImg.alpha = 0.5;
    void tween(this.marriedTipImg, { alpha: 1 }, 1000);
  }
}
