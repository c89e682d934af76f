import { Code } from '../../../content/proto/messages.ts';
import { sayAndClose, succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { qvConcatText } from '../../app/text.ts';
import { SetSlogonDialogUI } from '../../layouts/items/bag/SetSlogonDialogUI.ts';
import { ask } from '../../net/ask.ts';
import { PropCommand } from '../PropCommand.ts';

const refusals = { [Code.NAME_TOO_LONG]: '宣言过长', [Code.NAME_ILLEGAL]: '包含敏感词' };

/** Lets a player who holds a title of the palace write the slogan that he says there. */
export class SetSlogonDialog extends SetSlogonDialogUI implements PageHooks {
  #itemID = 0;

  constructor() {
    super();
    this.btn.onTap(() => void this.#setSlogon(this.textInput.trimmed()));
  }

  onUpdate(itemID: BodyOf<'SET_SLOGON_DIALOG'>): void {
    this.#itemID = itemID;
    this.textInput.text = '';
    this.textInput.prompt = qvConcatText('请输入宣言');
  }

  async #setSlogon(slogon: string): Promise<void> {
    if (!this.#itemID) return toast('道具id不存在', this);
    if (!slogon) return toast('请输入宣言', this);
    const status = await ask(this.btn, PropCommand.PROP_SET_PALACE_SLOGON_REQ, { itemID: this.#itemID, slogon });
    if (!succeeded(status)) return toastFailure('设置宣言失败', status, this, refusals);
    void sayAndClose(this, qvConcatText('设置成功'));
  }
}
