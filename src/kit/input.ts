import { Box } from './box.ts';
import { Lettered } from './label.ts';
import { characters } from './lines.ts';
import { partner, picture } from './pictures.ts';

/** Chinese keyboards also write digits and letters that are as wide as characters. */
const narrow = (text: string): string => text.replace(/[！-～]/g, (wide) => String.fromCharCode(wide.charCodeAt(0) - 0xfee0));

/** A line of text the player writes, or several with `multiline`. */
export class TextInput extends Lettered {
  readonly #field = this.el as HTMLInputElement;
  #maxChars = Infinity;
  #allowed: RegExp | undefined;
  /** How much a character counts towards `maxChars`. An emoji may consist of several code points, and servers count those. */
  weigh = (character: string): number => Array.from(character).length;

  constructor(multiline = false) {
    super(multiline ? 'textarea' : 'input');
    this.el.classList.add('taps');
    this.el.addEventListener('input', (event) => {
      // While the player composes Chinese characters the field holds Latin letters that must not be changed.
      if ((event as InputEvent).isComposing) return;
      this.#keepRules();
      this.onInput?.();
    });
    this.el.addEventListener('compositionend', () => {
      this.#keepRules();
      this.onInput?.();
    });
    this.el.addEventListener('focus', () => this.onFocus?.());
    this.el.addEventListener('blur', () => this.onBlur?.());
    this.el.addEventListener('keydown', (event) => {
      // The enter key may only end a composition. In Safari `isComposing` is false by then, but the key has the code 229.
      if (event.key === 'Enter' && !event.isComposing && event.keyCode !== 229) this.onEnter?.();
    });
  }

  onInput?(): void;
  onFocus?(): void;
  onBlur?(): void;
  onEnter?(): void;

  get text(): string {
    return this.#field.value;
  }
  set text(text: string | number) {
    this.#field.value = String(text);
  }
  /** Removes blanks at both ends of the text, in the field too, and returns the text. */
  trimmed(): string {
    const text = this.text.trim();
    if (text !== this.text) this.text = text;
    return text;
  }
  /** Shown while the field is empty. */
  get prompt(): string {
    return this.#field.placeholder;
  }
  set prompt(prompt: string) {
    this.#field.placeholder = prompt;
  }
  get promptColor(): string {
    return this.el.style.getPropertyValue('--prompt');
  }
  set promptColor(color: string) {
    this.el.style.setProperty('--prompt', color);
  }
  /** The most characters the player can write; text set by code may be longer. */
  get maxChars(): number {
    return this.#maxChars;
  }
  set maxChars(count: number) {
    this.#maxChars = count;
  }
  /** The characters the player can write, as in "0-9"; all without it. */
  set restrict(range: string) {
    this.#allowed = range ? new RegExp(`[${range}]`, 'u') : undefined;
    this.el.inputMode = range === '0-9' ? 'numeric' : '';
  }
  get editable(): boolean {
    return !this.#field.readOnly;
  }
  set editable(editable: boolean) {
    this.#field.readOnly = !editable;
  }

  focus(): void {
    this.#field.focus({ preventScroll: true });
  }
  blur(): void {
    this.#field.blur();
  }

  /** Removes characters that aren't allowed or too many: those before the cursor, which were typed last. */
  #keepRules(): void {
    const text = this.#allowed ? narrow(this.text) : this.text;
    const cursor = this.#field.selectionEnd ?? text.length;
    const allowed = (part: string): string[] => characters(part).filter((character) => this.#allowed?.test(character) ?? true);
    let room = this.#maxChars;
    const fitting = (part: string): string =>
      allowed(part)
        .filter((character) => (room -= this.weigh(character)) >= 0)
        .join('');
    const behind = fitting(text.slice(cursor));
    const before = fitting(text.slice(0, cursor));
    const kept = before + behind;
    if (kept === this.text) return;
    this.text = kept;
    this.#field.setSelectionRange(before.length, before.length);
  }
}

/** Chooses a whole number from `min` to `max`. */
export class HSlider extends Box {
  readonly #field = this.el as HTMLInputElement;
  #value = 0;
  #min = 0;
  #max = 100;

  constructor() {
    super('input');
    this.el.classList.add('taps', 'slider');
    Object.assign(this.#field, { type: 'range', min: '0', max: '100', value: '0' });
    this.el.addEventListener('input', () => (this.value = Number(this.#field.value)));
    this.el.addEventListener('change', () => this.onChosen?.(this.value));
  }

  /** Runs at every change, by the player or by code. */
  onChange?(value: number): void;
  /** Runs when the player lets the slider go. */
  onChosen?(value: number): void;

  get value(): number {
    return this.#value;
  }
  set value(value: number) {
    const before = this.#value;
    this.#value = Math.min(Math.max(Math.round(value), this.#min), this.#max);
    this.#field.value = String(this.#value);
    if (this.#value !== before) this.onChange?.(this.#value);
  }
  get min(): number {
    return this.#min;
  }
  set min(min: number) {
    this.#min = min;
    this.#field.min = String(min);
    this.value = this.#value;
  }
  get max(): number {
    return this.#max;
  }
  set max(max: number) {
    this.#max = max;
    this.#field.max = String(max);
    this.value = this.#value;
  }

  /** The picture that is dragged; named like the track's with "_bar", unless it is given another. */
  set knob(skin: string) {
    const knob = picture(skin);
    this.el.style.setProperty('--thumb', knob ? `url("${knob.url}")` : 'none');
    this.el.style.setProperty('--thumb-w', `${knob?.width ?? 0}px`);
    this.el.style.setProperty('--thumb-h', `${knob?.height ?? 0}px`);
  }
  override get skin(): string {
    return super.skin;
  }
  override set skin(skin: string) {
    super.skin = skin;
    this.knob = partner(skin, 'bar');
  }
}
