import type { WorshipResult } from '../../../content/proto/answers.ts';
import { type RankUser, Region, type UserRankingList } from '../../../content/proto/messages.ts';
import { readResults, succeeded } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StateTween } from '../../app/StateTween.ts';
import { rankTitle } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { pause } from '../../kit/index.ts';
import { LocalRankingPageUI } from '../../layouts/contests/ranking/LocalRankingPageUI.ts';
import type { RankingItemUI } from '../../layouts/contests/ranking/RankingItemUI.ts';
import type { RankRowUI } from '../../layouts/contests/ranking/RankRowUI.ts';
import type { StageRankingItemUI } from '../../layouts/contests/ranking/StageRankingItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask, askBusy } from '../../net/ask.ts';
import { ownName } from '../../ui/common/own.ts';
import { showRank } from '../../ui/common/rankRow.ts';
import { showPlayer } from '../../ui/common/RankTable.ts';
import { stageText } from '../../ui/common/stageText.ts';
import { RankCommand } from '../RankCommand.ts';
import { RankProxy } from '../RankProxy.ts';
import { LocalRankingUIMediator } from './LocalRankingUIMediator.ts';

/** The names of the values by which the lists are ranked, by the list's id. */
const scores: Readonly<Record<string, string>> = { power: '势力', stage: '关卡', intimacy: '亲密度' };
/** The time between the stamp and the leader's thanks, in milliseconds. */
const pauseMs = 200;

const offerCard = (cell: RankRowUI, user: () => RankUser): void => void cell.btn.onTap(() => showPlayer(user().info));

/** The rankings of this server. Their leaders can be worshipped, which pays in gold. */
export class LocalRankingUI extends LocalRankingPageUI implements PageHooks {
  readonly #ranks = retrieveProxy(RankProxy);
  readonly #scores = this.rankingList.of<RankUser>({ build: offerCard, render: (cell, row) => this.#showScore(cell, row) });
  readonly #stages = this.stageRankingList.of<RankUser>({ build: offerCard, render: (cell, row) => this.#showStage(cell, row) });

  constructor() {
    super();
    new LocalRankingUIMediator(this);
    this.btnTab.selectHandler = () => this.#showTab();
    this.worshipBtn.onTap(() => void this.#worship());
  }

  get #list(): UserRankingList | undefined {
    return this.#ranks.listData[this.btnTab.selectedIndex];
  }

  onUpdate(): void {
    this.#scrollToTop();
    this.#fetch(askBusy);
  }

  onRenew(): void {
    this.#fetch(ask);
  }

  /** Asks for the lists. The server pushes neither their changes nor that the player can worship again on a new day. */
  #fetch(fetch: typeof ask): void {
    void fetch(this.userNameLab, RankCommand.GET_RANKING_LIST_REQ, { region: Region.LOCAL, rankID: 'power', all: true });
  }

  onDismiss(): void {
    this.stopAll();
    this.stateImg.set({ alpha: 1, scale: 1 });
  }

  #showTab(): void {
    this.updateListData();
    this.#scrollToTop();
  }
  #scrollToTop(): void {
    for (const rows of [this.#scores, this.#stages]) rows.scrollTo(0);
  }

  updateListData(): void {
    const list = this.#list;
    if (!list) return;
    const isStage = list.id === 'stage';
    const score = scores[list.id ?? ''] ?? '';
    const [box, rows] = isStage ? [this.stageBox, this.#stages] : [this.rankingBox, this.#scores];
    this.rankingBox.visible = box === this.rankingBox;
    this.stageBox.visible = box === this.stageBox;
    rows.array = list.users;
    this.rankTitleLab.qvKey = score;
    this.powerTitleLab.qvKey = score;
    this.#showOwn(list);
    this.#showWorship(list);
  }

  #showOwn({ id, myRank, myScore, myStageInfo }: UserRankingList): void {
    const unranked = qvConcatText('未上榜');
    this.userNameLab.text = ownName();
    this.jobLab.text = rankTitle(retrieveProxy(HomeProxy).level);
    this.rankLab.text = myRank || unranked;
    this.powerLab.text = (id === 'stage' ? myStageInfo && stageText(myStageInfo) : myScore) || unranked;
  }

  #showWorship({ hasWorshiped }: UserRankingList): void {
    this.worshipBtn.visible = !hasWorshiped;
    this.stateImg.visible = !!hasWorshiped;
  }

  #showScore(cell: RankingItemUI, { rank, score, info }: RankUser): void {
    const titleID = info?.titleID;
    cell.userNameLab.text = info?.name ?? '';
    cell.numLab.text = score ?? 0;
    cell.jobLab.text = rankTitle(info?.careerLevel);
    cell.jobLab.visible = !titleID;
    cell.jobImg.visible = !!titleID;
    cell.jobImg.skin = titleID ? `text_title_${titleID}_png` : '';
    showRank(cell, rank, cell.userNameLab, cell.numLab);
  }

  #showStage(cell: StageRankingItemUI, { rank, info }: RankUser): void {
    cell.userNameLab.text = info?.name ?? '';
    cell.numLab.text = stageText(info?.stageInfo);
    showRank(cell, rank, cell.userNameLab, cell.numLab);
  }

  /** Worships the list that shows. After the answer the list gets a stamp, if it still shows, and its leader thanks the player. */
  async #worship(): Promise<void> {
    if (!this.#list) return;
    const status = await ask(this.worshipBtn, RankCommand.WORSHIP_REQ, { region: Region.LOCAL, rankID: this.#list.id });
    const { worshiped } = this.#ranks;
    if (!succeeded(status) || !worshiped) return;
    const [{ Rewards = [], Miracle = false } = {}] = readResults<WorshipResult>(status);
    if (worshiped === this.#list) {
      this.#showWorship(worshiped);
      if (worshiped.users.length) await StateTween(this.stateImg);
    }
    const user = worshiped.users[0]?.info;
    if (!user) return;
    await pause(this, pauseMs);
    sendNotification(SceneCommand.SHOW_WORSHIP, { user, rewards: Rewards, miracle: Miracle });
  }
}
