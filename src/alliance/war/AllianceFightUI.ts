import { SceneCommand } from '../../app/SceneCommand.ts';
import { TweenLoopUtil } from '../../kit/index.ts';
import { AllianceFightPageUI } from '../../layouts/alliance/war/AllianceFightPageUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { NewsDrawer } from '../main/NewsDrawer.ts';

/** The war between alliances. No server offers it yet, so nothing in the game opens this page, and all data on it are samples. */
export class AllianceFightUI extends AllianceFightPageUI {
  readonly news = this.add(NewsDrawer);

  constructor() {
    super();
    new TweenLoopUtil(this.guideBox.guideTipsBox, { scale: 1.2 }, { scale: 1 }, 1000).start();
    this.rankBtn.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_RANK_DIALOG, { fight: true }));
    this.guideBox.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_FIGHT_LINEUP_DIALOG));
    const sample = { actor: '赵长庚', pieces: [{ text: '派遣门客加入了盟战' }], time: 1_800_000_000 };
    this.news.lines = Array.from({ length: 20 }, () => sample);
  }
}
