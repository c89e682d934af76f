import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { tween } from '../../kit/index.ts';
import { WorshipPageUI } from '../../layouts/contests/ranking/WorshipPageUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { gainRows } from '../../ui/common/rewards.ts';
import { StandRoleUI } from '../../ui/common/StandRoleUI.ts';

type Opening = BodyOf<'WORSHIP'>;

const thanks = ['一点薄礼不成敬意', '你我同朝为官，还需同心共济'] as const;
/** The milliseconds in which the speech bubble fades in, and those for each character of its text. */
const [fadeMs, beatMs] = [1500, 100];
/** The distances of the figure from the top and of the name from the bottom, on a screen of the design's height. */
const [headTop, nameBottom] = [330, 90];
const heavenSentGold = 5;

/** The worshipped player says thanks. Then a tap shows the reward, and another one closes the page. */
export class WorshipUI extends WorshipPageUI implements PageHooks {
  readonly #figure = this.iconBox.add(StandRoleUI, { centerX: 0 });
  #rewards: Opening['rewards'] = [];
  #isSpeaking = false;

  constructor() {
    super();
    this.onTap(() => this.#goOn());
    this.onResize(() => this.#fit());
  }

  onUpdate({ user, rewards }: Opening): void {
    this.#rewards = rewards;
    this.nameLab.text = user.name ?? '';
    this.levelTipImg.skin = `bg_user_addlevel_level_tip${user.careerLevel}_png`;
    this.#figure.clear();
    this.#figure.set({ headID: user.avatarID, bodyID: user.careerLevel, titleID: user.titleID });
    this.dialogLab.text = '';
    this.chatBox.alpha = 0;
    this.rewardBox.visible = false;
    this.iconLab.text = `+${rewards.at(-1)?.c ?? 0}`;
  }

  onShow({ miracle }: Opening): void {
    void this.#speak();
    if (!miracle) return;
    const gold = `${tables.miracleConfig[heavenSentGold]?.param}${qvConcatText('元宝')}`;
    sendNotification(SceneCommand.SHOW_MIRACLE_TOAST, { id: heavenSentGold, desc: qvConcatText('膜拜额外获得') + gold });
  }

  onDismiss(): void {
    this.stopAll();
    sendNotification(SceneCommand.CLOSE_MIRACLE_TOAST);
  }

  async #speak(): Promise<void> {
    this.#isSpeaking = true;
    await tween(this.chatBox, { alpha: 1 }, fadeMs);
    await this.dialogLab.type(qvConcatText(thanks[Math.random() < 0.5 ? 0 : 1]), beatMs);
    this.#isSpeaking = false;
  }

  #goOn(): void {
    if (this.#isSpeaking) return;
    if (this.rewardBox.visible) return sendNotification(SceneCommand.CLOSE_WORSHIP);
    this.rewardBox.visible = true;
    outlastDoubleTap(this);
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x: 540, y: 1000, root: this, ...gainRows(this.#rewards) });
  }

  /** Scales the figure with the height of the screen, and puts its speech bubble above its head. */
  #fit(): void {
    const { height, stretch } = GameSize;
    const top = headTop * stretch;
    this.#figure.set({ top, scale: 2.4 * stretch });
    this.chatBox.bottom = height - top;
    this.nameBox.bottom = nameBottom * stretch;
  }
}
