import { stopTweens, tween } from '../../kit/index.ts';
import { MatchmakerProxy } from '../../household/MatchmakerProxy.ts';
import type { MansionUI } from '../../layouts/home/screen/MansionUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { HomeProxy } from '../HomeProxy.ts';

const [fadeMs, stayMs] = [500, 2000];

/** The people in the mansion's court: who is there, and who has a speech bubble. */
export class Household {
  readonly #court: MansionUI;
  #isQuiet = false;

  constructor(court: MansionUI) {
    this.#court = court;
  }

  get hasWife(): boolean {
    return !!retrieveProxy(HomeProxy).data?.girlData?.girls.length;
  }

  /**
   * While the tutorial points at somebody in the court no speech bubble shows, because the edge of the mask's hole would cut
   * through it.
   */
  set isQuiet(isQuiet: boolean) {
    if (isQuiet === this.#isQuiet) return;
    this.#isQuiet = isQuiet;
    this.checkHomeTipsTween();
  }

  checkHomeTipsTween(): void {
    const { assetData, affairData, nursery, girlData, matchmaker } = retrieveProxy(HomeProxy).data ?? {};
    const { guanjiaTips, shiyeTips, zisi, zisiTips, hongyan, hongyanTips, meipo, meipoTips } = this.#court;
    const speaks = (hasNews: boolean | undefined): boolean => !!hasNews && !this.#isQuiet;
    guanjiaTips.visible = speaks(assetData?.assets.some(({ handleRemain }) => (handleRemain ?? 0) > 0));
    shiyeTips.visible = speaks((affairData?.handleRemain ?? 0) > 0);

    zisi.visible = !!nursery?.isUnlocked;
    zisiTips.visible = speaks(nursery?.children.some(({ vigor }) => (vigor?.remain ?? 0) > 0));

    hongyan.visible = true;
    if (this.hasWife) {
      stopTweens(hongyanTips);
      hongyanTips.alpha = 1;
      hongyanTips.visible = speaks(!!girlData?.energyRemain);
      this.#letWifeSay('相公，还不来看我？', 402);
      hongyanTips.goBack();
    }

    meipo.visible = !!(matchmaker?.single.length || matchmaker?.married.length);
    meipoTips.visible = speaks(retrieveProxy(MatchmakerProxy).haveNews);
  }

  /** While the player has no wife yet, the lady in the court tells him to come later. */
  async putOff(): Promise<void> {
    const { hongyanTips } = this.#court;
    this.#letWifeSay('先做主线任务，晚点再来看奴家~', 594);
    hongyanTips.comeIntoView();
    stopTweens(hongyanTips);
    hongyanTips.set({ visible: true, alpha: 0 });
    await tween(hongyanTips, { alpha: 1 }, fadeMs);
    await tween(hongyanTips, { alpha: 0 }, fadeMs, { delay: stayMs });
    hongyanTips.visible = false;
  }

  #letWifeSay(text: string, width: number): void {
    const { hongyanTips, hongyanTipsLab, homeBg } = this.#court;
    hongyanTipsLab.qvKey = text;
    hongyanTips.width = (width * homeBg.height) / 1920;
  }
}
