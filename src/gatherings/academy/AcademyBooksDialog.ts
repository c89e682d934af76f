import type { AcademyBookResult } from '../../../content/proto/answers.ts';
import { type AcademyBook, Code } from '../../../content/proto/messages.ts';
import { readResults, succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StateTween } from '../../app/StateTween.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { AcademyBooksDialogUI } from '../../layouts/gatherings/academy/AcademyBooksDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { lockUntil } from '../../app/waiting.ts';
import { ask } from '../../net/ask.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import { AcademyProxy } from '../AcademyProxy.ts';

const bookName = (id: number | null | undefined): string => tables.bookConfig[id ?? 0]?.name ?? '';

/** Spends academy experience on the great book, level by level. */
export class AcademyBooksDialog extends AcademyBooksDialogUI implements PageHooks {
  readonly #proxy = retrieveProxy(AcademyProxy);
  readonly #books = this.list.of<AcademyBook>({
    build: (cell) => cell.btn.onTap(() => void this.#buy(this.list.indexOf(cell))),
    render: (cell, { level, upgradeBookID, upgradeBookType, needExp }) => {
      const { bookLevel, exp } = this.#proxy.data!;
      const ahead = (level ?? 0) - (bookLevel ?? 0);
      cell.bgImg.skin = `bg_academy_book_list_item_${upgradeBookType}_png`;
      cell.level.value = level ?? 0;
      cell.effectLab.text = caption('升级效果', qvConcatText('所有门客《_any_》等级+1', bookName(upgradeBookID)));
      cell.needLab.text = caption('升级所需', `${needExp ?? 0}${qvConcatText('翰林经验')}`);
      cell.needLab.color = (exp ?? 0) >= (needExp ?? 0) ? Color.green : Color.red;
      cell.stampImg.visible = ahead < 1;
      cell.btn.visible = cell.needLab.visible = ahead === 1;
      cell.cover.visible = ahead > 1;
    },
  });

  onUpdate(): void {
    this.#refresh();
    this.#books.scrollTo(this.#proxy.data?.bookLevel ?? 0);
  }

  onRenew(): void {
    this.#refresh();
  }
  #refresh(): void {
    this.#books.array = this.#proxy.data?.books ?? [];
    this.expLab.text = caption('翰林经验', this.#proxy.data?.exp ?? 0);
  }

  /** Buys the next level. The request doesn't name it, so the list is locked until the answer: a second tap would buy another. */
  async #buy(row: number): Promise<void> {
    const status = await ask(this.list, AcademyCommand.UPGRADE_ACADEMY_BOOK_REQ);
    if (succeeded(status)) lockUntil(this.list, this.#celebrate(row, readResults<AcademyBookResult>(status)[0] ?? {}));
    else toastFailure('升级失败', status, this, { [Code.ACADEMY_EXP_NOT_ENOUGH]: '翰林经验不足' });
  }

  async #celebrate(row: number, { HeroIDs, BookID }: AcademyBookResult): Promise<void> {
    const cell = this.list.getCell(row);
    if (!cell) return;
    cell.btn.visible = false;
    cell.stampImg.visible = true;
    await StateTween(cell.stampImg);
    toast('升级成功', this);
    const text = (HeroIDs ?? []).map((id) =>
      qvConcatText('_any_ 《_any_》 等级+1', { data_1: tables.guestConfig[id]?.name ?? '', data_2: bookName(BookID) }),
    );
    const middle = cell.toStage(cell.width / 2, cell.height / 2);
    const place = this.toLocal(middle.x, middle.y);
    await new Promise<void>((fun) => sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { ...place, root: this, text, fun }));
  }
}
