import { Channel, type Union, UnionDungeon } from '../../../content/proto/messages.ts';
import { ActivityProxy } from '../../activities/ActivityProxy.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { AlliancePageUI } from '../../layouts/alliance/main/AlliancePageUI.ts';
import { type Notice, retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { askBusy } from '../../net/ask.ts';
import { ChatLine } from '../../ui/common/ChatLine.ts';
import { showCard } from '../joining/showCard.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { leads, UnionProxy } from '../UnionProxy.ts';
import { headcount, progress } from '../words.ts';
import { NewsDrawer } from './NewsDrawer.ts';
import { getNewsDesc } from './news.ts';
import { Usher } from './Usher.ts';
import { AllianceUIMediator } from './AllianceUIMediator.ts';

/** A button for something that members can do. `word` is a part of its picture's name, `name` its label. */
interface Duty {
  readonly word: string;
  readonly name: string;
  readonly go: () => void;
}

/** The alliance's page, which only its members see. */
export class AllianceUI extends AlliancePageUI implements PageHooks {
  readonly news = this.add(NewsDrawer);
  readonly #usher = new Usher(this);
  readonly #chatLine = new ChatLine(this.chatG, Channel.ID.UNION);

  readonly #duties: readonly Duty[] = [
    { word: 'manage', name: '管理', go: () => sendNotification(SceneCommand.SHOW_ALLIANCE_MANAGE_DIALOG) },
    { word: 'build', name: '建设', go: () => sendNotification(SceneCommand.SHOW_ALLIANCE_BUILD_DIALOG) },
    { word: 'seemembers', name: '成员', go: () => void this.#goMembers() },
    { word: 'exchange', name: '兑换', go: () => sendNotification(SceneCommand.SHOW_ALLIANCE_EXCHANGE_DIALOG) },
    { word: 'copy', name: '副本', go: () => void this.#goDungeons() },
    { word: 'rank', name: '榜单', go: () => void this.#goRank() },
  ];
  readonly #buttons = this.btnList.of<Duty>({
    build: (cell, duty) => cell.btn.onTap(() => duty().go()),
    render: (cell, { word, name }) => {
      cell.btn.ariaLabel = name;
      cell.iconImg.skin = `icon_alliance_${word}_png`;
      cell.chatIcon.visible = word === 'manage' && !!this.#proxy.data?.applicants.length;
    },
  });

  #isFirstShow = true;

  constructor() {
    super();
    new AllianceUIMediator(this);
    this.levelBtn.onTap(() => this.#union && void showCard(this.levelBtn, this.#union));
    this.chatG.onTap(() => sendNotification(SceneCommand.SHOW_CHAT, { alliance: true }));
    this.rechargeBtn.onTap(() => {
      this.#isFirstShow = false;
      this.checkRechargeActivity();
      sendNotification(SceneCommand.SHOW_ALLIANCE_RECHARGE_REWARD);
    });
  }

  get #proxy(): UnionProxy {
    return retrieveProxy(UnionProxy);
  }

  onUpdate(): void {
    this.#proxy.unionIsOnshow = true;
    this.refresh();
    this.updateChat();
  }

  onRenew(): void {
    this.showRecord();
  }

  onShow(welcome: BodyOf<'ALLIANCE'>): void {
    // The player may have been expelled while the page was loading.
    if (!this.#union) return this.#proxy.leadOut();
    if (welcome) sendNotification(SceneCommand.SHOW_ALLIANCE_NEWS_DIALOG, welcome);
  }

  onDismiss(): void {
    this.#proxy.unionIsOnshow = false;
    this.#usher.rest();
    this.news.shut();
  }

  /** The player's alliance, while this page is open and he still belongs to it. */
  get #union(): Union | null | undefined {
    return this.#proxy.unionIsOnshow ? this.#proxy.data?.union : undefined;
  }

  /** Shows the record, and asks the server for the bosses. */
  refresh(): void {
    this.showRecord();
    if (this.#union) sendNotification(UnionCommand.UNION_GET_UNION_DUNGEONS_REQ);
  }

  showRecord(): void {
    const union = this.#union;
    if (!union) return;
    // Only when a first boss has been opened or the last one is over: each call makes the usher remove the announcement.
    if (this.#hasBoss !== this.#usher.isAlarmed) this.callToBoss();
    const { job, contributions, totalContributions } = this.#proxy.data!;
    this.checkRechargeActivity();
    this.nameLabel.text = union.info?.name ?? '';
    this.fortuneLab.text = caption('财富值', union.fortune ?? 0);
    this.memberNumLab.text = caption('成员', headcount(union));
    this.idLab.text = caption('联盟ID', union.id ?? 0);
    this.expPB.value = (union.exp ?? 0) / (union.levelData?.upgradeNeedExp ?? 0);
    this.expPBValue.text = progress(union);
    this.levelLabel.text = union.levelData?.level ?? 0;
    this.myJobLabel.text = caption('我的职位', this.#proxy.getJobStr(job) ?? '');
    this.myContributionLabel.text = caption('个人贡献', `${contributions ?? 0}/${totalContributions ?? 0}`);
    this.announceLabel.text = union.info?.slogonIn || qvConcatText('暂无公告');

    const duties = this.#duties.slice(leads(job) ? 0 : 1);
    this.#buttons.repeatX = duties.length;
    this.#buttons.array = duties;
    this.news.lines = (union.newsBoard?.news ?? []).map((news) => ({ ...news, pieces: getNewsDesc(news) }));
  }

  updateChat(): void {
    this.#chatLine.updateChat();
  }

  checkRechargeActivity(): void {
    const activities = retrieveProxy(ActivityProxy);
    this.rechargeBtn.visible = activities.unionChargeActivityData.length > 0;
    this.rechargeTipImg.visible = this.#isFirstShow || activities.checkUnionChargeActivityRewardCanGet();
  }

  async #goMembers(): Promise<void> {
    if (await this.#fetch(UnionCommand.UNION_GET_UNION_MEMBERS_REQ, '获取联盟成员数据失败'))
      sendNotification(SceneCommand.SHOW_ALLIANCE_MEMBERS_DIALOG);
  }
  async #goRank(): Promise<void> {
    if (await this.#fetch(UnionCommand.UNION_GET_UNION_RANKS_REQ, '获取联盟排行榜数据失败'))
      sendNotification(SceneCommand.SHOW_ALLIANCE_RANK_DIALOG);
  }
  async #goDungeons(): Promise<void> {
    if (await this.#fetch(UnionCommand.UNION_GET_UNION_DUNGEONS_REQ, '获取联盟副本数据失败'))
      sendNotification(SceneCommand.SHOW_ALLIANCE_COPY_DIALOG);
  }

  /** Fetches what a dialog needs, while the busy overlay covers everything. Returns whether it has come. */
  async #fetch(request: Notice, failure: string): Promise<boolean> {
    const status = await askBusy(this.btnList, request);
    if (!succeeded(status)) toastFailure(failure, status, this);
    return succeeded(status);
  }

  callToBoss(): void {
    if (this.#union) this.#usher.tellOfBoss(this.#hasBoss);
  }
  get #hasBoss(): boolean {
    return this.#proxy.unionDungeonData.some(({ status }) => status === UnionDungeon.Status.RUN);
  }
}
