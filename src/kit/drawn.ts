import type { Side } from './axis.ts';
import { goOn } from './clock.ts';
import { checkGrid, isAtHand, type Picture, nineGrid, picture, watchPicture } from './pictures.ts';
import { Placed } from './placed.ts';

type StyleKey = {
  [Key in keyof CSSStyleDeclaration]: Key extends string ? (CSSStyleDeclaration[Key] extends string ? Key : never) : never;
}[keyof CSSStyleDeclaration];

/** How long a picture that comes late takes to fade in. */
const fadeMs = 150;

const nodes = new WeakMap<Element, Drawn>();

/** During `rehearse`: the nodes whose pictures haven't come. */
let late: Drawn[] | undefined;

/** Draws nodes that nobody sees yet. Pictures that haven't come aren't asked for. */
export function rehearse(draw: () => void): void {
  const nodesToDraw: Drawn[] = (late = []);
  try {
    draw();
  } finally {
    late = undefined;
    for (const node of nodesToDraw) node.moved();
  }
}

/** The node an element belongs to. */
export function drawnBy(target: EventTarget | null): Drawn | undefined {
  for (let el = target instanceof Element ? target : null; el; el = el.parentElement) {
    const node = nodes.get(el);
    if (node) return node;
  }
  return undefined;
}

/** What a node looks like, and how it comes onto the page. */
export abstract class Drawn extends Placed {
  readonly el: HTMLElement;
  /** Where the elements of the children are put. */
  protected readonly host: HTMLElement;
  /** Where the picture is drawn. */
  protected get surface(): HTMLElement {
    return this.el;
  }

  #isMoved = true;
  #isMovedBelow = false;
  readonly #styles: { [Key in StyleKey]?: string } = {};
  #skin = '';
  #picture: Picture | undefined;
  /** The picture that has been on the display, or is on its way there. */
  #expected: Picture | undefined;
  #fade: Animation | undefined;
  #sizeGrid = '';
  #alpha = 1;
  #gray = false;
  #filter = '';

  constructor(tag = 'div', host?: HTMLElement) {
    super();
    this.el = document.createElement(tag);
    this.el.className = 'box';
    this.host = host ?? this.el;
    if (host) this.el.append(host);
    nodes.set(this.el, this);
  }

  override get parent(): Drawn | undefined {
    return super.parent as Drawn | undefined;
  }
  override get children(): readonly Drawn[] {
    return super.children as readonly Drawn[];
  }

  // Look

  override get visible(): boolean {
    return super.visible;
  }
  override set visible(visible: boolean) {
    if (visible === super.visible) return;
    super.visible = visible;
    this.el.classList.toggle('hidden', !visible);
    if (visible) this.tellReturned();
  }

  /** Whether the node is on the display, with nothing hidden above it. */
  get isShown(): boolean {
    return super.visible && (this.parent ? this.parent.isShown : this.el.isConnected);
  }

  get alpha(): number {
    return this.#alpha;
  }
  set alpha(alpha: number) {
    this.#alpha = alpha;
    this.style('opacity', alpha === 1 ? '' : String(alpha));
  }

  /** Path or resource key of the picture that fills the node; empty for none. */
  get skin(): string {
    return this.#skin;
  }
  set skin(skin: string) {
    if (skin === this.#skin) return;
    this.#skin = skin;
    this.#picture = picture(skin);
    this.moved();
    this.contentChanged('x');
    this.contentChanged('y');
  }

  /** Nine-grid of the picture: "top,right,bottom,left", the edges that keep their size. */
  get sizeGrid(): string {
    return this.#sizeGrid;
  }
  set sizeGrid(grid: string) {
    this.#sizeGrid = grid;
    // The picture itself is drawn when it shows.
    if (this.#expected) this.#drawPicture();
  }

  #drawPicture(): void {
    const shown = this.#picture;
    const grid = shown && this.#sizeGrid;
    this.style('borderImage', grid ? nineGrid(shown.url, grid) : '', this.surface);
    // In front of something that moves, WebKit doesn't draw a box that has only a nine-grid. A transparent background makes it do so.
    const ground = grid ? 'linear-gradient(#0000, #0000)' : shown && `url("${shown.url}")`;
    this.style('backgroundImage', ground ?? '', this.surface);
    // Checked later, because skin and grid may be set one after the other.
    if (grid) queueMicrotask(() => checkGrid(this.#skin, this.#sizeGrid));
  }

  /** Called when the node shows, because browsers don't load the pictures of hidden elements. */
  #expectPicture(): void {
    if (this.#picture === this.#expected) return;
    // Its file may have come since the page was built, as part of a pack.
    if (this.#picture && !isAtHand(this.#picture)) this.#picture = picture(this.#skin);
    const shown = this.#picture;
    if (late && shown && !isAtHand(shown)) return void late.push(this);
    this.#drawPicture();
    this.#expected = shown;
    this.#fade?.cancel();
    if (!shown || isAtHand(shown)) return;
    const redraw = (): void => {
      if (shown !== this.#picture) return;
      this.#picture = this.#expected = picture(this.#skin);
      for (const key of ['borderImage', 'backgroundImage'] as const) this.style(key, '', this.surface);
      this.#drawPicture();
    };
    const arrival = watchPicture(shown, redraw);
    // A node with children shows at once, so that they don't have to wait for its picture.
    if (!this.el.hasChildNodes()) void this.#fadeIn(arrival);
  }

  /** Lets a picture that comes late fade in: appearing suddenly on a finished page it would look like a fault. */
  async #fadeIn(arrival: Promise<void>): Promise<void> {
    // It fades by a filter and not by its opacity: if a loop also changes the opacity, the browser would afterwards have to calculate a
    // new style for every frame.
    const fade = (this.#fade = this.el.animate([{ filter: `${this.el.style.filter} opacity(0)` }, {}], fadeMs));
    fade.pause();
    await arrival;
    // If the node shows another picture by now, this fade has been cancelled.
    if (fade.playState === 'paused') fade.play();
  }

  /** Fill colour. */
  get color(): string {
    return this.#styles.backgroundColor ?? '';
  }
  set color(color: string) {
    this.style('backgroundColor', color);
  }

  get gray(): boolean {
    return this.#gray;
  }
  set gray(gray: boolean) {
    this.#gray = gray;
    this.drawFilter();
  }
  protected get looksGray(): boolean {
    return this.#gray;
  }

  /** A CSS filter such as "brightness(.4)", or one made by `colorMatrix`; empty for none. */
  get filter(): string {
    return this.#filter;
  }
  set filter(filter: string) {
    this.#filter = filter;
    this.drawFilter();
  }
  protected drawFilter(): void {
    this.style('filter', `${this.looksGray ? 'grayscale(1) ' : ''}${this.#filter}`);
  }

  /** A CSS animation that the browser plays by itself, round and round for as long as the node shows; empty for none. */
  get loop(): string {
    return this.#styles.animation ?? '';
  }
  set loop(animation: string) {
    this.style('animation', animation);
    this.el.classList.toggle('loops', !!animation);
    // Scale and rotation happen around the pin.
    this.moved();
  }

  /** Cuts the children off at the node's edges. */
  get clip(): boolean {
    return this.el.classList.contains('clip');
  }
  set clip(clip: boolean) {
    this.el.classList.toggle('clip', clip);
  }

  /** Radius of the corners, or "top left,top right,bottom right,bottom left". */
  get corners(): string | number {
    return this.#styles.borderRadius ?? '';
  }
  set corners(radii: string | number) {
    this.style(
      'borderRadius',
      String(radii)
        .replace(/[\d.]+/g, '$&px')
        .replaceAll(',', ' '),
    );
  }

  /** Shows the node only where a picture is opaque; the nine-grid is optional. Empty for no mask. */
  mask(skin: string, grid = '0,0,0,0'): void {
    const [shape, { style }] = [picture(skin), this.el];
    style.setProperty('-webkit-mask-box-image', shape ? nineGrid(shape.url, grid) : '');
    // Firefox knows no nine-grid masks: there the picture is stretched as a whole.
    if (!CSS.supports('-webkit-mask-box-image', 'none')) style.mask = shape ? `url("${shape.url}") 0 0 / 100% 100%` : '';
  }

  // Drawing

  override moved(): void {
    this.#isMoved = true;
    let top: Drawn = this;
    for (let above = this.parent; above && !above.#isMovedBelow; above = above.parent) {
      above.#isMovedBelow = true;
      top = above;
    }
    if (!top.parent) top.wake();
  }

  /** Called at the root of the tree when something in it has to be drawn. The stage then draws it. */
  protected wake(): void {}

  /** Updates the elements of this node and its children where something has moved. Hidden nodes wait until they show. */
  paint(): void {
    if (!super.visible) return;
    if (this.#isMoved) {
      this.#isMoved = false;
      this.draw();
      this.#expectPicture();
    }
    if (!this.#isMovedBelow) return;
    this.#isMovedBelow = false;
    for (const child of this.children) child.paint();
  }

  protected draw(): void {
    const { x, y } = this.axes;
    this.style('left', `${x.start}px`);
    this.style('top', `${y.start}px`);
    this.style('width', `${x.length}px`);
    this.style('height', `${y.length}px`);
    const [scaleX, scaleY, rotation] = [this.skewY === 180 ? -this.scaleX : this.scaleX, this.scaleY, this.rotation];
    const isTurned = scaleX !== 1 || scaleY !== 1 || rotation !== 0;
    this.style('transform', isTurned ? `rotate(${rotation}deg) scale(${scaleX}, ${scaleY})` : '');
    if (isTurned || this.loop) this.style('transformOrigin', `${x.pin}px ${y.pin}px`);
  }

  /** Sets a style if it has changed. Setting it again would take time for nothing. */
  protected style(key: StyleKey, value: string, el = this.el): void {
    if ((this.#styles[key] ?? '') === value) return;
    el.style[key] = this.#styles[key] = value;
  }

  /** Calls `returned` here and below: after being hidden, lists must restore their scroll positions, and loops must go on. */
  protected tellReturned(): void {
    if (!this.el.isConnected) return;
    for (const el of [this.el, ...this.el.querySelectorAll('.scroll, .looping')]) {
      const node = nodes.get(el)!;
      node.returned();
      goOn(node);
    }
  }
  /** The node is on the display again. */
  protected returned(): void {}

  /** A node without a size of its own is as large as its picture, or else as its children need. */
  override contentLength(side: Side): number {
    return this.natural()?.[side === 'x' ? 'width' : 'height'] ?? super.contentLength(side);
  }
  protected natural(): { readonly width: number; readonly height: number } | undefined {
    return this.#picture;
  }
}
