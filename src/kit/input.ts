import { Box } from './box.ts';
import { Label } from './label.ts';
import { picture } from './pictures.ts';

/** A line of text the player writes, or several with `multiline`. */
export class TextInput extends Label {
  readonly #field = this.el as HTMLInputElement;

  constructor(multiline = false) {
    super(multiline ? 'textarea' : 'input');
    this.el.classList.add('taps');
    this.el.addEventListener('input', () => this.onInput?.());
  }

  onInput?(): void;

  override get text(): string {
    return this.#field.value;
  }
  override set text(text: string | number) {
    this.#field.value = String(text);
  }
  get prompt(): string {
    return this.#field.placeholder;
  }
  set prompt(prompt: string) {
    this.#field.placeholder = prompt;
  }
  /** The most characters the player can write; text set by code may be longer. */
  get maxChars(): number {
    return this.#field.maxLength;
  }
  set maxChars(count: number) {
    this.#field.maxLength = count;
  }
  focus(): void {
    this.#field.focus();
  }
}

/** Chooses a whole number from `min` to `max`. */
export class HSlider extends Box {
  readonly #field = this.el as HTMLInputElement;

  constructor() {
    super('input');
    this.el.setAttribute('type', 'range');
    this.el.classList.add('taps', 'slider');
    this.el.addEventListener('input', () => this.onChange?.(this.value));
    this.el.addEventListener('change', () => this.onRelease?.(this.value));
  }

  /** Hears every change, by drag or by code. */
  onChange?(value: number): void;
  /** Hears the end of a drag. */
  onRelease?(value: number): void;

  get value(): number {
    return this.#field.valueAsNumber;
  }
  set value(value: number) {
    const before = this.value;
    this.#field.valueAsNumber = value;
    if (this.value !== before) this.onChange?.(this.value);
  }
  get min(): number {
    return Number(this.#field.min);
  }
  set min(min: number) {
    this.#field.min = String(min);
  }
  get max(): number {
    return Number(this.#field.max);
  }
  set max(max: number) {
    this.#field.max = String(max);
  }

  get knob(): string {
    return this.el.style.getPropertyValue('--thumb');
  }
  set knob(skin: string) {
    const knob = picture(skin);
    this.el.style.setProperty('--thumb', knob ? `url("${knob.url}")` : 'none');
    this.el.style.setProperty('--thumb-w', `${knob?.width ?? 0}px`);
    this.el.style.setProperty('--thumb-h', `${knob?.height ?? 0}px`);
  }
}
