import type { ActivityRankingList } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { RankActivityPageUI } from '../../layouts/activities/races/RankActivityPageUI.ts';
import { UnionRankActivityItemUI } from '../../layouts/activities/races/UnionRankActivityItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import { ActivityProxy, type Race } from '../ActivityProxy.ts';
import { isAlive, isRunning, ownRank, winsReward } from '../records.ts';
import { allianceBands, playerBands } from './Bands.ts';
import { cachedRanking, isOfAlliances, periodOf, pictureOf, rankingKeyOf, rowOf, showState } from './race.ts';
import { RankActivityUIMediator } from './RankActivityUIMediator.ts';
import { showRankClaim } from './rankClaim.ts';

/** The room for the description, between the page's edge and the close button. */
const descWidth = 820;

const bandsOf = (race: Race) => ('rankRewards' in race ? race.rankRewards : race.unionRankRewards);

/** One race: the rewards for its ranks, the player's own rank, and the claim of his reward when the race is over. */
export class RankActivityUI extends RankActivityPageUI implements PageHooks {
  readonly #activities = retrieveProxy(ActivityProxy);
  readonly #playerBands = this.panel.add(playerBands());
  readonly #allianceBands = this.panel.add(allianceBands(UnionRankActivityItemUI, 105));
  /** The race's last ranking. The proxy's copy is overwritten when the player opens the list of an alliance's members. */
  #ranking: ActivityRankingList | undefined;

  constructor() {
    super();
    new RankActivityUIMediator(this);
    this.rankBtn.onTap(() => this.#goRank());
    this.getItemBox.onTap(() => void this.#claim());
  }

  /** The opened race, or `undefined` while the page isn't shown. */
  get #race(): Race | undefined {
    return this.parent && this.#activities.getCurrentRankActivity();
  }

  onShow(): void {
    const race = this.#race;
    if (!race) return sendNotification(SceneCommand.CLOSE_RANK_ACTIVITY);
    this.titleImg.skin = pictureOf(race, 'activity_title');
    fitText(this.descLab, rowOf(race)?.desc.replace('%', String(bandsOf(race).at(-1)?.endRank ?? 0)) ?? '', descWidth);
    this.timeLab.text = periodOf(race);
    this.#playerBands.show('rankRewards' in race ? race.rankRewards : undefined);
    this.#allianceBands.show('unionRankRewards' in race ? race.unionRankRewards : undefined);
    this.panel.scroll = 0;
    this.#ranking = undefined;
    this.updateView();
  }

  onDismiss(): void {
    this.panel.stopAll();
  }

  updateView(): void {
    const race = this.#race;
    if (!race) return;
    this.#ranking = cachedRanking(race) ?? this.#ranking;
    this.myRank.text = ownRank(this.#ranking) || '10000+';
    this.timerUpdate();
  }

  onRenew(): void {
    this.timerUpdate();
    this.askRanking();
  }

  askRanking(): void {
    const race = this.#race;
    if (race && isAlive(race)) sendNotification(ActivityCommand.GET_ACTIVITY_RANKING_LIST, rankingKeyOf(race));
  }

  /** When the race is over, asks for the ranking again: the reward depends on the final rank. */
  updateRace(): void {
    this.timerUpdate();
    if (this.#race && !isRunning(this.#race) && !this.#race.rewardGotten) this.askRanking();
  }

  timerUpdate(): void {
    const race = this.#race;
    if (!race) return;
    const [runs, wins] = [isRunning(race), winsReward(this.#ranking, bandsOf(race))];
    showState(this.statusLab, race, '活动进行中');
    this.myStatusLab.visible = runs;
    this.getBtn.disabled = runs || !wins;
    this.getBtnLab.qvKey = runs || wins ? '领取奖励' : '未上榜';
    this.gettedImg.visible = !!race.rewardGotten;
    // The page still shows a race that has left the record, but its reward can't be claimed any more.
    this.getBtn.visible = !race.rewardGotten && this.#activities.races.includes(race);
  }

  #goRank(): void {
    const race = this.#race!;
    sendNotification(isOfAlliances(race) ? SceneCommand.SHOW_UNION_RANK_ACTIVITY_DIALOG : SceneCommand.SHOW_RANK_ACTIVITY_DIALOG);
  }

  async #claim(): Promise<void> {
    const race = this.#race!;
    if (!this.getBtn.visible || this.getBtn.disabled) return;
    const claim = rankingKeyOf(race);
    const status = await ask(this.getItemBox, ActivityCommand.ACTIVITY_RANKING_LIST_GET_REWARD_REQ, claim);
    showRankClaim(this, status, '领取失败');
  }
}
