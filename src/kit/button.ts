import { Box } from './box.ts';
import { Label } from './label.ts';

/** A pressable picture. The picture may hold up to three states one below another: normal, selected, pressed. */
export class Button extends Box {
  #stateNum = 1;
  #label: Label | undefined;

  constructor() {
    super('button');
    this.el.setAttribute('type', 'button');
    this.el.classList.add('taps');
  }

  get label(): string {
    return this.#label?.text ?? '';
  }
  set label(text: string) {
    this.text.text = text;
  }
  /** The label's control, for its size, colour and font. */
  get text(): Label {
    return (this.#label ??= this.add(Label, { centerX: 0, centerY: 0 }));
  }

  get stateNum(): number {
    return this.#stateNum;
  }
  set stateNum(count: number) {
    this.#stateNum = count;
    this.el.classList.toggle('three-states', count === 3);
    this.el.style.backgroundSize = `100% ${100 * count}%`;
  }

  protected override natural(): { width: number; height: number } | undefined {
    const whole = super.natural();
    return whole && { width: whole.width, height: whole.height / this.#stateNum };
  }

  get selected(): boolean {
    return this.el.ariaPressed === 'true';
  }
  set selected(selected: boolean) {
    this.el.ariaPressed = String(selected);
    this.el.style.backgroundPositionY = selected && this.#stateNum > 1 ? `${100 / (this.#stateNum - 1)}%` : '';
  }

  /** Grey and deaf. */
  get disabled(): boolean {
    return (this.el as HTMLButtonElement).disabled;
  }
  set disabled(disabled: boolean) {
    (this.el as HTMLButtonElement).disabled = disabled;
    this.gray = disabled;
  }
}

/** A button that turns its `selected` state round with every tap; `onChange` hears the player only. */
export class CheckBox extends Button {
  constructor() {
    super();
    this.stateNum = 2;
    this.selected = false;
    this.onTap(() => {
      this.selected = !this.selected;
      this.onChange?.(this.selected);
    });
  }

  onChange?(selected: boolean): void;
}
