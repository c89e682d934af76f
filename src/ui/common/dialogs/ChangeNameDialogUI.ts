import type { Status } from '../../../../content/proto/messages.ts';
import { UnionCommand } from '../../../alliance/UnionCommand.ts';
import { nameRefusals, sayAndClose, succeeded, toast } from '../../../app/answers.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import { PropId } from '../../../app/constants.ts';
import type { BodyOf } from '../../../app/pages.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { qvConcatText } from '../../../app/text.ts';
import { HomeCommand } from '../../../home/HomeCommand.ts';
import { PropCommand } from '../../../items/PropCommand.ts';
import { ChangeNameDialogUI as Layout } from '../../../layouts/ui/common/dialogs/ChangeNameDialogLayout.ts';
import { sendNotification } from '../../../mvc/index.ts';
import { ownName } from '../own.ts';
import { ChangeNameDialogUIMediator } from './ChangeNameDialogUIMediator.ts';

type Renaming = BodyOf<'CHANGE_NAME_DIALOG'>;

/** Renames the player, for a rename card, or gives the editor of the alliance another name to save. */
export class ChangeNameDialogUI extends Layout implements PageHooks {
  #from: Renaming['from'] = 'prop';
  /** The name for which a card is being spent. */
  #wished: string | undefined;

  constructor() {
    super();
    new ChangeNameDialogUIMediator(this);
    this.confirmBtn.onTap(() => this.#confirm(this.editName.trimmed()));
    this.cancelBtn.onTap(() => this.#close());
  }

  onUpdate(renaming: Renaming): void {
    this.#from = renaming.from;
    this.#wished = undefined;
    this.editName.maxChars = renaming.from === 'alliance' ? 8 : 7;
    this.editName.text = renaming.from === 'alliance' ? renaming.data : ownName();
  }

  /** If the answer got lost, the record shows whether the renaming worked. Otherwise the player might spend a second card. */
  onRenew(): void {
    if (this.#wished === ownName()) this.#succeed();
  }

  #confirm(name: string): void {
    if (!name) return toast('昵称不能为空', this);
    if (this.#from === 'alliance') {
      sendNotification(UnionCommand.SET_NAME_LAB_TEXT, name);
      return this.#close();
    }
    if (name === ownName()) return toast('昵称已存在', this);
    this.#wished = name;
    sendNotification(PropCommand.PROP_USE_ITEM_REQ, { itemID: PropId.gmk, count: 1, params: [name] });
  }

  useItemStatus(status: Status): void {
    if (succeeded(status)) return this.#succeed();
    this.#wished = undefined;
    toast(nameRefusals[status.code ?? 0] ?? '改名失败', this);
    console.warn(`${qvConcatText('改名失败')} ${qvConcatText('code')} = ${status.code}`);
  }

  /** Tells the success and closes the dialog, which is locked until then, so that no second card can be spent. */
  #succeed(): void {
    this.#wished = undefined;
    void sayAndClose(this, qvConcatText('改名成功！！')).then(() => sendNotification(HomeCommand.UPDATE_USER_NAME));
  }

  #close(): void {
    sendNotification(SceneCommand.CLOSE_CHANGE_NAME_DIALOG);
  }
}
