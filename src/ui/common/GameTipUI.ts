import { say } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { TweenLoopUtil } from '../../kit/index.ts';
import { GameTipUI as Layout } from '../../layouts/ui/common/GameTipLayout.ts';
import { sendNotification } from '../../mvc/index.ts';

type GameTip = BodyOf<'GAME_TIP'>;

/** Tells the player what he lacks, and leads him to the steward's page, where he gets silver, grain and soldiers. */
export class GameTipUI extends Layout implements PageHooks {
  /** Closes the sender's pages. */
  #onGoFun: (() => void) | undefined;

  constructor() {
    super();
    new TweenLoopUtil(this.goBtn, { scale: 0.9 }, { scale: 1 }, 500).start();
    this.shape.onTap(() => this.close());
    this.tipBtn.onTap(() => this.click());
  }

  onUpdate({ text, tip1 = '', fun }: GameTip): void {
    this.tipLab.text = text;
    this.tipLab1.text = tip1;
    this.textBox.top = tip1 ? 220 : 150;
    if (fun) this.#onGoFun = fun;
  }

  onShow({ tip }: GameTip): void {
    outlastDoubleTap(this.shape);
    if (tip) say(tip, this.toastBox);
  }

  onDismiss(): void {
    this.#onGoFun = undefined;
  }

  close(): void {
    sendNotification(SceneCommand.CLOSE_GAME_TIP);
  }

  click(): void {
    this.#onGoFun?.();
    this.close();
    sendNotification(SceneCommand.SHOW_HOME);
    sendNotification(SceneCommand.SHOW_STEWARD);
  }
}
