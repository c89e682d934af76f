import type { Sex } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { ChildrenNameDialogUI } from '../../layouts/household/children/ChildrenNameDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { ChildrenCommand } from '../ChildrenCommand.ts';
import { ChildrenProxy } from '../ChildrenProxy.ts';

/** Lets the player name a child. Random names are offered. */
export class ChildrenNameDialog extends ChildrenNameDialogUI implements PageHooks {
  #give: ((name: string) => void) | undefined;
  #isWritten = false;

  constructor() {
    super();
    this.editName.onInput = () => (this.#isWritten = true);
    this.randomBtn.onTap(() => this.updateName());
    this.confirmBtn.onTap(() => this.#confirm());
    this.cancelBtn.onTap(() => sendNotification(SceneCommand.CLOSE_CHILDREN_NAME_DIALOG));
  }

  onUpdate({ sex, fun }: BodyOf<'CHILDREN_NAME_DIALOG'>): void {
    this.#give = fun;
    this.#isWritten = false;
    void this.#askForNames(sex);
  }

  async #askForNames(sex: Sex): Promise<void> {
    const status = await ask(this.randomBtn, ChildrenCommand.CHILDREN_GET_RAND_CHILD_NAME_REQ, { sex });
    if (!succeeded(status)) toastFailure('获取随机子嗣名失败', status, this);
    // If the player has begun to write a name before the random ones came, his text stays.
    else if (!this.#isWritten) this.updateName();
  }

  updateName(): void {
    const names = retrieveProxy(ChildrenProxy).randChildNames;
    const name = names[Math.floor(Math.random() * names.length)];
    if (name) this.editName.text = name;
  }

  #confirm(): void {
    const name = this.editName.trimmed();
    if (!name) return toast('子嗣名不能为空', this);
    sendNotification(SceneCommand.CLOSE_CHILDREN_NAME_DIALOG);
    this.#give?.(name);
  }
}
