import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { AttrType } from '../../app/constants.ts';
import { formatAmount } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { loadImage, stopTweens, tween } from '../../kit/index.ts';
import { AggressPageUI } from '../../layouts/contests/crusade/AggressPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask, askBusy } from '../../net/ask.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { AggressCommand } from '../AggressCommand.ts';
import { AggressProxy } from '../AggressProxy.ts';
import { AggressItem } from './AggressItem.ts';
import { AggressUIMediator } from './AggressUIMediator.ts';
import { fieldOf, figureOf, foeOf } from './wave.ts';

const [outside, slideMs, staggerMs] = [1040, 300, 100];

/** Lists the enemies of a wave, of whom the player fights one. The next wave shows only after he has closed the fight's result. */
export class AggressUI extends AggressPageUI implements PageHooks {
  readonly #crusade = retrieveProxy(AggressProxy);
  readonly #home = retrieveProxy(HomeProxy);
  readonly #rows = Array.from({ length: 3 }, () => this.listVBox.add(AggressItem));

  constructor() {
    super();
    new AggressUIMediator(this);
    for (const row of this.#rows) row.btn.onTap(() => this.#onSelectItem(row));
    this.dialog.ruleBtn.onTap(() => sendNotification(SceneCommand.SHOW_INFO_DIALOG, { rule: qvConcatText('讨伐') }));
    this.rankBtn.onTap(() => void this.#showRank());
    this.oneKeyBtn.onTap(() => void this.#offerOneKey());
  }

  onUpdate(): void {
    this.loadWave();
    this.updateView();
  }
  /** Rows that are just sliding out aren't redrawn here. They come back with the new data anyway. */
  onRenew(): void {
    this.#updateData();
    for (const [index, row] of this.#rows.entries()) if (!row.locked) this.#renderItem(index);
  }
  onDismiss(): void {
    this.stopAll();
    for (const row of this.#rows) row.show(undefined);
  }

  updateView(): void {
    this.#updateData();
    for (const index of this.#rows.keys()) this.#renderItem(index);
  }

  /** Loads the pictures of a new wave before it shows. */
  loadWave(): void {
    void loadImage(fieldOf(this.#crusade.batch));
    for (const enemy of this.#crusade.data?.enemies ?? []) void loadImage(figureOf(enemy));
  }

  moveListVBoxItem(): void {
    this.#updateData();
    for (const [index, row] of this.#rows.entries()) {
      row.locked = true;
      void tween(row, { x: outside }, slideMs, { delay: index * staggerMs }).then(() => this.#renderItem(index));
    }
  }

  #updateData(): void {
    const { share, text } = this.#home.merit;
    this.oneKeyBtn.visible = !!this.#crusade.data?.oneKeyUnlocked;
    this.tipLab.visible = !this.oneKeyBtn.visible;
    this.attackLab.text = formatAmount(this.#home.getTotalAttr(AttrType.force));
    this.soliderLab.text = formatAmount(ownAmount('soldier'));
    this.zhengjiPb.jumpTo(share);
    this.zhengjiLab.text = text;
    this.titleLab.text = qvConcatText('第_any_波', this.#crusade.batch);
  }

  #renderItem(index: number): void {
    const row = this.#rows[index]!;
    stopTweens(row);
    row.set({ x: 0, locked: false });
    row.show(this.#crusade.data?.enemies[index]);
  }

  #onSelectItem({ enemyID }: AggressItem): void {
    const enemy = this.#crusade.getEnemyDataByID(enemyID);
    // The row's wave is over, because at midnight the first wave has come back.
    if (!enemy) return this.moveListVBoxItem();
    if (ownAmount('soldier') < 1) return toast('士兵不足', this);
    const challenge = { id: enemyID, npcName: foeOf(enemy).name, batch: this.#crusade.batch };
    sendNotification(SceneCommand.SHOW_AGGRESS_FIGHT_DIALOG, challenge);
  }

  async #showRank(): Promise<void> {
    const status = await ask(this.rankBtn, AggressCommand.AGGRESS_GET_RANK_REQ);
    if (succeeded(status)) sendNotification(SceneCommand.SHOW_AGGRESS_RANK_DIALOG);
    else toastFailure('获取排行榜数据失败', status, this);
  }

  async #offerOneKey(): Promise<void> {
    const status = await ask(this.oneKeyBtn, AggressCommand.AGGRESS_ONE_KEY_GET_DATA_REQ);
    if (!succeeded(status)) toastFailure('获取一键讨伐数据失败', status, this);
    else if (this.#crusade.oneKeyData?.consumeSoldiers.length) sendNotification(SceneCommand.SHOW_AGGRESS_ONE_KEY_DIALOG);
    else toast('士兵不足', this);
  }

  /** Fights all waves up to this one at once. */
  async run(batch: number): Promise<void> {
    const status = await askBusy(this.oneKeyBtn, AggressCommand.AGGRESS_ONE_KEY_REQ, { batch });
    const result = this.#crusade.oneKeyResult;
    if (!succeeded(status) || !result) return toastFailure('一键讨伐请求失败', status, this);
    const command = AggressUIMediator.MOVE_LIST_VBOX_ITEM;
    sendNotification(SceneCommand.SHOW_AGGRESS_FIGHT_RESULT, { type: 'aggressOneKey', result, command });
  }
}
