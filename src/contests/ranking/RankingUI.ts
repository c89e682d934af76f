import { toast } from '../../app/answers.ts';
import { GameSize } from '../../app/constants.ts';
import { scaleImgSkinToFit } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { RankingPageUI } from '../../layouts/contests/ranking/RankingPageUI.ts';
import { sendNotification } from '../../mvc/index.ts';

/** Leads to the rankings. Those across servers haven't opened yet. */
export class RankingUI extends RankingPageUI {
  readonly #bottoms = [this.localBtn.bottom!, this.crossBtn.bottom!] as const;

  constructor() {
    super();
    this.localBtn.onTap(() => sendNotification(SceneCommand.SHOW_LOCAL_RANKING));
    this.crossBtn.onTap(() => toast('等待官方开启~', this));
    this.bgBox.onResize(() => scaleImgSkinToFit(this.bgImg, this.bgBox, 'bg_rank_jpg'));
    this.onResize(() => this.#resize());
  }

  #resize(): void {
    const { isShort } = GameSize;
    const [local, cross] = isShort ? [700, 50] : this.#bottoms;
    this.localBtn.set({ bottom: local, scale: isShort ? 0.9 : 1 });
    this.crossBtn.set({ bottom: cross, scale: isShort ? 0.9 : 1 });
  }
}
