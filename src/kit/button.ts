import { Box } from './box.ts';
import { Label } from './label.ts';

/** The visible part of a button. It may get smaller or darker while it is pressed; the button itself keeps its size for taps. */
export class Face {
  readonly el = document.createElement('span');
  #scale = 1;
  #alpha = 1;
  #filter = '';

  constructor() {
    this.el.className = 'face';
  }

  get scale(): number {
    return this.#scale;
  }
  set scale(scale: number) {
    this.#scale = scale;
    this.el.style.transform = scale === 1 ? '' : `scale(${scale})`;
  }
  get alpha(): number {
    return this.#alpha;
  }
  set alpha(alpha: number) {
    this.#alpha = alpha;
    this.el.style.opacity = alpha === 1 ? '' : String(alpha);
  }
  get filter(): string {
    return this.#filter;
  }
  set filter(filter: string) {
    this.#filter = filter;
    this.el.style.filter = filter;
  }
}

/** A pressable picture. The picture may hold up to three states one below another: normal, selected, pressed. */
export class Button extends Box {
  readonly face: Face;
  #stateNum = 1;
  #selected = false;
  #label: Label | undefined;

  constructor() {
    const face = new Face();
    super('button', face.el);
    this.face = face;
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
    this.style('backgroundSize', `100% ${100 * count}%`, this.host);
    this.contentChanged('y');
  }

  get selected(): boolean {
    return this.#selected;
  }
  set selected(selected: boolean) {
    this.#selected = selected;
    this.showSelected(selected);
    this.style('backgroundPositionY', selected && this.#stateNum > 1 ? `${100 / (this.#stateNum - 1)}%` : '', this.host);
  }
  protected showSelected(selected: boolean): void {
    this.el.ariaPressed = String(selected);
  }

  protected override get surface(): HTMLElement {
    return this.host;
  }
  protected override natural(): { width: number; height: number } | undefined {
    const whole = super.natural();
    return whole && { width: whole.width, height: whole.height / this.#stateNum };
  }
}

/** A button that turns its `selected` state round with every tap. */
export class CheckBox extends Button {
  constructor() {
    super();
    this.el.role = 'checkbox';
    this.stateNum = 2;
    this.selected = false;
    this.onTap(() => {
      this.selected = !this.selected;
      this.onChange?.(this.selected);
    });
  }

  /** Runs when the player changes the box, not when code does. */
  onChange?(selected: boolean): void;

  /** Makes taps on the whole row, for example on the caption, count for the box. */
  answerFor(row: Box): void {
    row.onTap(({ target }) => {
      if (!this.contains(target)) this.touch();
    });
  }

  protected override showSelected(selected: boolean): void {
    this.el.ariaChecked = String(selected);
  }
}
