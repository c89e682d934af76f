import { finishTweens, Label, pause } from '../../kit/index.ts';
import './typed.css';

/** A text that appears character by character. Each character appears at its final place. */
export class TypedLabel extends Label {
  /** The time at which the writing began; undefined if the whole text shows. */
  #begin: number | undefined;
  #beat = 0;
  #written = 0;

  /** Writes a text, `beat` milliseconds a character; settles when it stands whole. */
  async type(text: string, beat: number): Promise<void> {
    this.#begin = performance.now();
    this.#beat = beat;
    this.text = text;
    this.textChanged();
    await pause(this, beat * text.length);
    this.#begin = undefined;
    this.textChanged();
  }

  /** Shows at once what is still to be written. */
  finish(): void {
    finishTweens(this);
  }

  protected override draw(): void {
    this.#written = 0;
    super.draw();
  }

  protected override write(text: string, run: number): Node {
    if (this.#begin === undefined) return super.write(text, run);
    const ahead = performance.now() - this.#begin;
    const line = document.createDocumentFragment();
    for (const character of text) {
      const letter = line.appendChild(document.createElement('span'));
      letter.className = 'typed';
      letter.textContent = character;
      letter.style.animationDelay = `${this.#beat * this.#written++ - ahead}ms`;
    }
    return line;
  }
}
