import { Box } from './box.ts';

export type Align = 'left' | 'center' | 'right';

/** Text of one style. As wide and high as its text unless it is given a size. */
export class Label extends Box {
  constructor(tag = 'div') {
    super(tag);
    this.el.classList.add('label');
  }

  get text(): string {
    return this.el.textContent;
  }
  set text(text: string | number) {
    this.el.textContent = String(text);
  }

  get fontSize(): number {
    return parseFloat(this.el.style.fontSize) || 32;
  }
  set fontSize(size: number) {
    this.el.style.fontSize = `${size}px`;
  }

  /** Colour of the text. */
  override get color(): string {
    return this.el.style.color;
  }
  override set color(color: string) {
    this.el.style.color = color;
  }

  /** Named lettering, defined in the style sheet: "title_font", "button_font". */
  get font(): string {
    return this.el.dataset['font'] ?? '';
  }
  set font(name: string) {
    this.el.dataset['font'] = name;
  }

  get bold(): boolean {
    return this.el.style.fontWeight === 'bold';
  }
  set bold(bold: boolean) {
    this.el.style.fontWeight = bold ? 'bold' : '';
  }

  /** Outline behind the letters; half of its width shows outside them. */
  get stroke(): number {
    return parseFloat(this.el.style.getPropertyValue('-webkit-text-stroke-width')) || 0;
  }
  set stroke(width: number) {
    this.el.style.setProperty('-webkit-text-stroke-width', `${width}px`);
  }
  get strokeColor(): string {
    return this.el.style.getPropertyValue('-webkit-text-stroke-color');
  }
  set strokeColor(color: string) {
    this.el.style.setProperty('-webkit-text-stroke-color', color);
  }

  get align(): Align {
    return (this.el.style.textAlign || 'left') as Align;
  }
  set align(align: Align) {
    this.el.style.textAlign = align;
  }
  get valign(): 'top' | 'middle' | 'bottom' {
    return valigns.find(([, css]) => css === this.el.style.alignContent)?.[0] ?? 'top';
  }
  set valign(valign: 'top' | 'middle' | 'bottom') {
    this.el.style.alignContent = new Map(valigns).get(valign)!;
  }

  get wordWrap(): boolean {
    return this.el.classList.contains('wrap');
  }
  set wordWrap(wrap: boolean) {
    this.el.classList.toggle('wrap', wrap);
  }
  /** Room between two lines. */
  get leading(): number {
    return parseFloat(this.el.style.getPropertyValue('--leading')) || 0;
  }
  set leading(leading: number) {
    this.el.style.setProperty('--leading', `${leading}px`);
  }
  get underline(): boolean {
    return this.el.style.textDecoration === 'underline';
  }
  set underline(underline: boolean) {
    this.el.style.textDecoration = underline ? 'underline' : '';
  }
}

const valigns = [
  ['top', 'start'],
  ['middle', 'center'],
  ['bottom', 'end'],
] as const;

export interface Piece {
  readonly text: string;
  readonly color?: string | undefined;
  readonly size?: number | undefined;
}

/** Text of several styles, from pieces: never from markup, so names of players can't break it. */
export class RichText extends Label {
  /** White and 36 px unless told; a size holds for the pieces after it. */
  set pieces(pieces: readonly Piece[]) {
    let size = 36;
    const line = document.createElement('div');
    for (const piece of pieces) {
      size = piece.size ?? size;
      const run = document.createElement('span');
      run.textContent = piece.text.replaceAll('<br/>', '\n').replaceAll('&nbsp;', '\u00a0');
      run.style.cssText = `font-size: ${size}px; color: ${piece.color ?? '#ffffff'}`;
      line.append(run);
    }
    this.el.replaceChildren(line);
  }
}
