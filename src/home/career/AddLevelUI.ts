import type { CareerLevel } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize } from '../../app/constants.ts';
import { rankTitle, tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import type { Label } from '../../kit/index.ts';
import { AddLavelPageUI } from '../../layouts/home/career/AddLavelPageUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { StandRoleUI } from '../../ui/common/StandRoleUI.ts';
import { HomeCommand } from '../HomeCommand.ts';
import { HomeProxy } from '../HomeProxy.ts';
import { AddLevelUIMediator } from './AddLevelUIMediator.ts';

/** What every rank grants. */
const privileges = [
  ['经营商产累积上限提升至_any_', 'businessLimit'],
  ['经营农产累积上限提升至_any_', 'agricultureLimit'],
  ['招募士兵累积上限提升至_any_', 'militaryLimit'],
  ['处理政务累积上限提升至_any_', 'affairLimit'],
  ['每日官品俸禄_any_元宝', 'dailySalary'],
] as const;

const figureScale = 1.2;

/** The page where the player is promoted. */
export class AddLevelUI extends AddLavelPageUI implements PageHooks {
  readonly #home = retrieveProxy(HomeProxy);
  readonly #now = this.leftIconBox.add(StandRoleUI, { centerX: 0, bottom: 0 });
  readonly #next = this.rightIconBox.add(StandRoleUI, { centerX: 0, bottom: 0 });
  /** Sizes and places as the layout has them. `#resize` computes those for a short screen from these. */
  readonly #design = {
    height: this.topBox.height,
    top: this.bottomBox.top!,
    bottom: this.leftIconBox.bottom!,
    margin: this.leftIconBox.left!,
  };

  constructor() {
    super();
    new AddLevelUIMediator(this);
    this.dialog.title.qvKey = '升官晋爵';
    this.onResize(() => this.#resize());
    this.AddBtn.onTap(() => void this.#addLevel());
  }

  onUpdate(): void {
    this.update();
  }

  /** If the answer to a promotion got lost, the new rank is celebrated here. */
  onRenew(): void {
    this.update();
    this.#home.celebratePromotion();
  }

  update(): void {
    const { user, career } = this.#home.data ?? {};
    const { currentLevel: now, nextLevel: next } = career ?? {};
    if (!now) return;
    this.currLevelLab.text = rankTitle(now.level);
    this.#setInfo(now, this.currInfoLab);
    this.#now.set({ headID: user?.avatarID, bodyID: now.level });

    for (const part of [this.AddBtn, this.jiantouImg, this.rightIconBox, this.leftLab, this.rightLab, this.rightInfoBox])
      part.visible = !!next;
    this.rightMaxInfoBox.visible = !next;
    this.#resize();
    const { share, text, isEnough } = this.#home.merit;
    this.lightImg.visible = isEnough;
    this.pb.qvValue = share;
    this.pbLab.text = next ? caption('政绩', text) : text;
    if (!next) return;
    this.nextLevelLab.text = rankTitle(next.level);
    this.#setInfo(next, this.nextInfoLab);
    this.#fitInfo();
    this.#next.set({ headID: user?.avatarID, bodyID: next.level });
  }

  #setInfo(rank: CareerLevel, label: Label): void {
    const hero = rank.unlockHeroID;
    const lines = [
      ...(hero ? [qvConcatText('解锁门客-') + (tables.guestConfig[hero]?.name ?? '')] : []),
      ...privileges.map(([text, field]) => qvConcatText(text, rank[field] ?? 0)),
    ];
    label.text = lines.map((line, i) => `${i + 1}${qvConcatText('、')}${line}`).join('\n');
  }

  /** Makes the lists of privileges so small that each can be seen whole. */
  #fitInfo(): void {
    this.currInfoLab.scale = Math.min(1, this.panel1.height / (this.currInfoLab.height || 1));
    this.nextInfoLab.scale = Math.min(1, this.panel2.height / (this.nextInfoLab.height || 1));
  }

  async #addLevel(): Promise<void> {
    if (!this.#home.data?.career?.nextLevel) return toast('已满级', this);
    if (!this.#home.merit.isEnough) return toast('政绩不足，无法升官', this);
    const status = await ask(this.AddBtn, HomeCommand.HOME_HANDLE_UPDATE_CAREER_REQ);
    if (succeeded(status)) this.#home.celebratePromotion();
    else toastFailure('升官失败', status, this);
  }

  /**
   * On a short screen the figures shrink and move towards the middle. At the highest rank there is only one figure, in the
   * middle.
   */
  #resize(): void {
    const share = Math.min(1, GameSize.stretch);
    const { height, top, bottom, margin } = this.#design;
    this.topBox.height = height * share;
    this.bottomBox.top = top - height * (1 - share);
    this.#fitInfo();
    for (const figure of [this.#now, this.#next]) figure.scale = figureScale * share;
    const side = margin + 200 * (1 - share);
    this.leftIconBox.set({ bottom: bottom * share, ...(this.rightIconBox.visible ? { left: side } : { centerX: 0 }) });
    this.rightIconBox.set({ bottom: bottom * share, right: side });
  }
}
