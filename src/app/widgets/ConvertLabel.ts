import { Label } from '../../kit/index.ts';
import { qvConcatText } from '../text.ts';

/** A label whose text comes from the text table, with a caption's signs before and behind it. Plain `text` isn't looked up. */
export class ConvertLabel extends Label {
  readonly #parts = ['', '', ''];

  get qvLeftKey(): string {
    return this.#parts[0]!;
  }
  set qvLeftKey(key: string) {
    this.#put(0, key);
  }
  get qvKey(): string {
    return this.#parts[1]!;
  }
  set qvKey(key: string) {
    this.#put(1, key);
  }
  get qvRightKey(): string {
    return this.#parts[2]!;
  }
  set qvRightKey(key: string) {
    this.#put(2, key);
  }

  #put(part: number, key: string): void {
    this.#parts[part] = key && qvConcatText(key);
    this.updateText();
  }

  updateText(): void {
    this.text = this.#parts.join('');
  }
}
