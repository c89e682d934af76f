import { toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { InputTextPageUI } from '../../layouts/alliance/chat/InputTextPageUI.ts';
import { sendNotification } from '../../mvc/index.ts';

/** Asks the player for a text and passes it to the function `fun` of the page that has opened this one. */
export class InputTextUI extends InputTextPageUI implements PageHooks {
  #wish: BodyOf<'INPUT_TEXT'> = {};

  constructor() {
    super();
    this.shape.onTap(() => sendNotification(SceneCommand.CLOSE_INPUT_TEXT));
    this.btn.onTap(() => this.#confirm());
    this.textInput.onInput = () => this.#count();
  }

  onUpdate(wish: BodyOf<'INPUT_TEXT'> = {}): void {
    this.#wish = wish;
    this.textInput.text = wish.text ?? '';
    this.btnLab.qvKey = wish.btnText || '发送';
    this.limitLab.visible = !!wish.limitNum;
    this.#count();
  }

  onShow(): void {
    this.textInput.focus();
  }

  #count(): void {
    const [{ length }, { limitNum = 0 }] = [this.textInput.text, this.#wish];
    if (length <= limitNum) this.limitLab.text = `${length}/${limitNum}`;
  }

  #confirm(): void {
    const { text } = this.textInput;
    if (!text) return toast('请输入内容', this);
    this.#wish.fun?.(text);
    sendNotification(SceneCommand.CLOSE_INPUT_TEXT);
  }
}
