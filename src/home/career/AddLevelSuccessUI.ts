import type { CareerLevel } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StateTween } from '../../app/StateTween.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { TypedLabel } from '../../app/widgets/TypedLabel.ts';
import { circIn, RichText, sineIn, tween } from '../../kit/index.ts';
import { AddLavelSuccessPageUI } from '../../layouts/home/career/AddLavelSuccessPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { StandRoleUI } from '../../ui/common/StandRoleUI.ts';
import { HomeProxy } from '../HomeProxy.ts';

/** Milliseconds in which the scroll unrolls, a character of the welcome appears, and the page fades out. */
const [unrollMs, sTextTime, fadeMs] = [1200, 50, 500];
const [defWidth, unrolled] = [135, 1025];
const [ink, red] = ['#030303', '#ff0400'];

/** What a rank grants, beside a hero. */
const privileges = [
  ['经营商产累积上限提升至', 'businessLimit', ''],
  ['经营农产累积上限提升至', 'agricultureLimit', ''],
  ['招募士兵累积上限提升至', 'militaryLimit', ''],
  ['处理政务累积上限提升至', 'affairLimit', ''],
  ['每日官品俸禄', 'dailySalary', '元宝'],
] as const;

/**
 * Celebrates a new rank. Opened with a callback, it greets a new player in his first rank, and calls back after it has closed.
 */
export class AddLevelSuccessUI extends AddLavelSuccessPageUI implements PageHooks {
  readonly #figure = this.iconBox.add(StandRoleUI, { centerX: 0, bottom: 0 });
  #mCloseCallback: (() => void) | undefined;

  constructor() {
    super();
    this.btn.onTap(() => void this.#close());
    this.onResize(() => this.#resize());
  }

  /** If another promotion comes while the last one is still being celebrated, the celebration begins anew. */
  onUpdate(opening: BodyOf<'ADD_LAVEL_SUCCESS'>): void {
    this.#mCloseCallback = opening?.callback;
    this.onDismiss();
    const { user, career } = retrieveProxy(HomeProxy).data ?? {};
    const rank = career?.currentLevel;
    this.#figure.set({ headID: user?.avatarID, bodyID: rank?.level });
    this.levelTipImg.skin = `bg_user_addlevel_level_tip${rank?.level}_png`;
    this.upTitleTipImg.skin = `gd_bg_user_addlevel_success_up_title_tip${rank?.level}_png`;
    if (rank) void this.#celebrate(rank);
  }

  onDismiss(): void {
    this.stopAll();
  }

  async #celebrate(rank: CareerLevel): Promise<void> {
    this.btn.locked = true;
    this.containBox.alpha = 1;
    this.bottomBox.width = defWidth;
    this.levelBox.visible = false;
    this.tipsLab.visible = false;
    this.privilegeImg.visible = !this.#mCloseCallback;
    for (const text of this.panel.children) text.dispose();
    if (!this.#mCloseCallback) this.#setInfo(rank);
    await StateTween(this.titleImg);
    await tween(this.bottomBox, { width: unrolled }, unrollMs, { ease: sineIn });
    this.levelBox.visible = true;
    void StateTween(this.levelTipImg);
    if (this.#mCloseCallback) await this.#animateText();
    this.btn.locked = false;
  }

  async #animateText(): Promise<void> {
    const label = this.panel.add(TypedLabel, { centerX: 0, width: 600, fontSize: 36, leading: 8, color: ink, wordWrap: true });
    await label.type(qvConcatText('即日起，您每天将获得'), sTextTime);
    this.tipsLab.visible = true;
  }

  #setInfo(rank: CareerLevel): void {
    const hero = tables.guestConfig[rank.unlockHeroID ?? 0]?.name;
    const lines = [
      ...(hero ? [[`${qvConcatText('解锁门客')} - `, hero, '']] : []),
      ...privileges.map(([label, field, unit]) => [qvConcatText(label), String(rank[field] ?? 0), unit && qvConcatText(unit)]),
    ];
    const pieces = lines.flatMap(([label, value, unit], i) => [
      { text: `${i + 1}${qvConcatText('、')}${label}`, color: ink, size: 30 },
      { text: value!, color: red },
      { text: `${unit}\n`, color: ink },
    ]);
    this.panel.add(RichText, { left: 10, width: 440, leading: 12, stroke: 0, wordWrap: true }).pieces = pieces;
  }

  /** On a short screen the figure steps down behind the scroll, out of the title's way. */
  #resize(): void {
    this.#figure.scale = 1.6 * GameSize.stretch;
    this.iconBox.bottom = 300 * Math.min(1, GameSize.stretch);
  }

  async #close(): Promise<void> {
    const callback = this.#mCloseCallback;
    this.btn.locked = true;
    if (callback) await tween(this.containBox, { alpha: 0 }, fadeMs, { ease: circIn });
    sendNotification(SceneCommand.CLOSE_ADD_LAVEL_SUCCESS);
    callback?.();
  }
}
