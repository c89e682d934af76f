import type { Side } from './axis.ts';
import { Box } from './box.ts';
import { letterPx, type Lettering, lineHeight, sizeOf } from './lettering.ts';
import { type Line, type Run, setLines } from './lines.ts';

export type Align = 'left' | 'center' | 'right';

const valigns = { top: 'start', middle: 'center', bottom: 'end' } as const;

/** Whether a colour is so dark a red or blue that many grounds are about as dark. Such texts get a shadow from the style sheet. */
function needsLift(color: string): boolean {
  const [red = 0, green = 0, blue = 0] = color.match(/[\da-fA-F]{2}/g)?.map((channel) => parseInt(channel, 16)) ?? [];
  return Math.max(red, blue) > 210 && 0.21 * red + 0.72 * green + 0.07 * blue < 120;
}

/** The common part of everything that shows text in one style. */
export abstract class Lettered extends Box {
  #fontSize: number | undefined;
  #font = '';
  #bold = false;
  #stroke = 0;
  #leading = 0;
  #valign: keyof typeof valigns = 'top';

  get fontSize(): number {
    return this.#fontSize ?? sizeOf(this.lettering);
  }
  set fontSize(size: number) {
    this.#fontSize = size;
    this.style('fontSize', letterPx(Math.round(size)));
    this.textChanged();
  }

  /** Colour of the text. */
  override get color(): string {
    return this.el.style.color;
  }
  override set color(color: string) {
    this.style('color', color);
    this.el.classList.toggle('lifted', needsLift(color));
  }

  /** The name of a text style that the style sheets define, such as "title_font" or "button_font". */
  get font(): string {
    return this.#font;
  }
  set font(name: string) {
    this.#font = name;
    if (name) this.el.dataset['font'] = name;
    else delete this.el.dataset['font'];
    this.textChanged();
  }

  get bold(): boolean {
    return this.#bold;
  }
  set bold(bold: boolean) {
    this.#bold = bold;
    this.style('fontWeight', bold ? 'bold' : '');
    this.textChanged();
  }

  /** Outline behind the letters; half of its width shows outside them. */
  get stroke(): number {
    return this.#stroke;
  }
  set stroke(width: number) {
    this.#stroke = width;
    this.style('webkitTextStrokeWidth', `${width}px`);
  }
  get strokeColor(): string {
    return this.el.style.webkitTextStrokeColor;
  }
  set strokeColor(color: string) {
    this.style('webkitTextStrokeColor', color);
  }

  get align(): Align {
    return (this.el.style.textAlign || 'left') as Align;
  }
  set align(align: Align) {
    this.style('textAlign', align);
    this.style('justifyContent', align);
  }
  get valign(): keyof typeof valigns {
    return this.#valign;
  }
  set valign(valign: keyof typeof valigns) {
    this.#valign = valign;
    this.style('alignItems', valigns[valign]);
  }

  /** Room between two lines. */
  get leading(): number {
    return this.#leading;
  }
  set leading(leading: number) {
    this.#leading = leading;
    this.textChanged();
  }

  protected get lettering(): Lettering {
    return { font: this.#font, size: this.#fontSize, bold: this.#bold };
  }
  textChanged(): void {
    this.contentChanged('x');
    this.contentChanged('y');
    this.moved();
  }
}

/** Text of one style. As wide and high as its text unless it is given a size. */
export class Label extends Lettered {
  readonly #ink = this.el.appendChild(document.createElement('span'));
  #text = '';
  #wordWrap = false;
  #underline = false;
  /** The text broken into lines. It is kept until text, style or width change. */
  #lines: readonly Line[] | undefined;
  #drawn: readonly Line[] | undefined;

  constructor() {
    super();
    this.el.classList.add('label');
  }

  get text(): string {
    return this.#text;
  }
  set text(text: string | number) {
    if (this.#text === String(text)) return;
    this.#text = String(text);
    this.#ink.textContent = this.#text;
    this.textChanged();
  }

  get wordWrap(): boolean {
    return this.#wordWrap;
  }
  set wordWrap(wrap: boolean) {
    this.#wordWrap = wrap;
    this.textChanged();
  }

  get underline(): boolean {
    return this.#underline;
  }
  set underline(underline: boolean) {
    this.#underline = underline;
    this.style('textDecorationLine', underline ? 'underline' : '');
  }
  get underlineColor(): string {
    return this.el.style.textDecorationColor;
  }
  set underlineColor(color: string) {
    this.style('textDecorationColor', color);
  }

  protected get runs(): readonly Run[] {
    return [{ text: this.#text, lettering: this.lettering }];
  }

  get #set(): readonly Line[] {
    return (this.#lines ??= setLines(this.runs, this.#wordWrap ? this.axes.x.length : Infinity));
  }

  override textChanged(): void {
    this.#lines = undefined;
    super.textChanged();
  }
  override resized(side: Side): void {
    if (side === 'x' && this.#wordWrap) {
      this.#lines = undefined;
      this.contentChanged('y');
    }
    super.resized(side);
  }

  override contentLength(side: Side): number {
    if (this.natural()) return super.contentLength(side);
    if (!this.#ink.textContent) return 0;
    if (side === 'x') {
      // Without a width of its own the text isn't wrapped. The width is rounded up, so that the last character isn't wrapped either.
      const lines = this.#wordWrap ? setLines(this.runs) : this.#set;
      return Math.ceil(Math.max(...lines.map((line) => line.width)));
    }
    return this.#set.reduce((height, line) => height + line.height + this.leading, -this.leading);
  }

  protected override draw(): void {
    super.draw();
    const lines = this.#set;
    if (lines === this.#drawn) return;
    this.#drawn = lines;
    this.style('lineHeight', this.strut);
    this.#ink.style.margin = `${-this.leading / 2}px 0`;
    this.#ink.replaceChildren(...lines.flatMap((line, i) => this.#write(line, lines[i - 1])));
  }

  /** Where the text is wrapped, a `<br>` is added. The text itself isn't changed. */
  #write({ words }: Line, before: Line | undefined): Node[] {
    const nodes: Node[] = before && before.words.at(-1)?.text !== '\n' ? [document.createElement('br')] : [];
    for (const run of new Set(words.map((word) => word.run))) {
      const text = words.filter((word) => word.run === run).map((word) => word.text);
      nodes.push(this.write(text.join(''), run));
    }
    return nodes;
  }
  protected write(text: string, _run: number): Node {
    return document.createTextNode(text);
  }
  /** The least height of a line. */
  protected get strut(): string {
    return letterPx(lineHeight * sizeOf(this.lettering) + this.leading);
  }
}

export interface Piece {
  readonly text: string;
  readonly color?: string | undefined;
  readonly size?: number | undefined;
}

/** Text of several styles, from pieces: never from markup, so names of players can't break it. */
export class RichText extends Label {
  #pieces: readonly Piece[] = [];

  get pieces(): readonly Piece[] {
    return this.#pieces;
  }
  /** White and 36 px unless told; a size holds for the pieces after it. */
  set pieces(pieces: readonly Piece[]) {
    let size = 36;
    this.#pieces = pieces.map((piece) => {
      size = piece.size ?? size;
      return { text: piece.text, size, color: piece.color ?? '#ffffff' };
    });
    super.text = this.#pieces.map((piece) => piece.text).join('');
    this.textChanged();
  }

  override get text(): string {
    return super.text;
  }
  override set text(text: string | number) {
    this.pieces = [{ text: String(text), size: this.fontSize, color: this.color }];
  }

  protected override get strut(): string {
    return '0';
  }
  protected override get runs(): readonly Run[] {
    return this.#pieces.map(({ text, size }) => ({ text, lettering: { ...this.lettering, size } }));
  }
  protected override write(text: string, run: number): Node {
    const { color = '', size = 0 } = this.#pieces[run]!;
    const span = document.createElement('span');
    span.textContent = text;
    span.classList.toggle('lifted', !this.stroke && needsLift(color));
    Object.assign(span.style, { color, fontSize: letterPx(size), lineHeight: letterPx(lineHeight * size + this.leading) });
    return span;
  }
}
