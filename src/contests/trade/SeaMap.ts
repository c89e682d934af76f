import { type Chart, type Harbour, MAP_INFO_1, MAP_INFO_2, type Spot } from '../../../content/config/seaChart.ts';
import { BezierTween, Box, Image, type Point, stopTweens, tween } from '../../kit/index.ts';
import type { TradePageUI } from '../../layouts/contests/trade/TradePageUI.ts';
import { TradeItem } from './TradeItem.ts';

const [sheetHeight, homeHeight] = [1920, 294];
const placesPerSheet = 10;
/** From this place of a sheet on, the view shows the sheet's upper part. */
const upperHalf = 5;
/** The height that the places before it need on the screen, with their names and the top bar. */
const lowerRoom = 1240;
const [scrollMs, leaveMs, settleMs] = [800, 2000, 100];
const msPerPixel = 2000 / 400;

/** The number of the sheet with the coast of home, which is below the first sheet of the sea. */
const home = -1;
const groupOf = (index: number): number => Math.floor(index / placesPerSheet);
const chartOf = (group: number): Chart => (group % 2 ? MAP_INFO_2 : MAP_INFO_1);
const harbourOf = (index: number): Harbour => chartOf(groupOf(index)).harbours[index % placesPerSheet]!;
const facing = (right: boolean): number => (right ? 180 : 0);
const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

interface Sheet {
  readonly picture: Image;
  readonly buildings: Box;
}

/**
 * The endless sea of the trade route. At most three of its sheets exist at a time: the next one at the top, below it the one with the
 * boat, and at the bottom the one that the boat is leaving. Places are counted from 0 here.
 */
export class SeaMap {
  readonly #page: TradePageUI;
  readonly #sheets = new Map<number, Sheet>();
  /** The place where the boat is or to which it sails. `-Infinity` before the map is built. */
  #index = -Infinity;
  #current: TradeItem | undefined;

  constructor(page: TradePageUI) {
    this.#page = page;
    page.contentBox.height = 3 * sheetHeight;
    page.panel.onResize(() => this.#current && (page.panel.scroll = this.#viewOf(this.#index)));
  }

  get index(): number {
    return this.#index;
  }

  /** Moves the boat to a place. It sails to the next one, but for any other place the map is built anew. */
  goTo(index: number): void {
    if (index === this.#index + 1) void this.#advance();
    else if (index !== this.#index) this.build(index);
  }

  /** Marks the boat's place as done. Needed for the last one of the day, because the boat doesn't sail on from there. */
  finish(): void {
    this.#current?.finish();
  }

  build(index: number): void {
    const { panel, boat } = this.#page;
    const group = groupOf(index);
    for (const moving of [panel, boat]) stopTweens(moving);
    for (const old of this.#sheets.keys()) this.#remove(old);
    this.#page.locked = false;
    this.#index = index;
    for (const each of [group + 1, group, ...(group ? [] : [home])]) this.#add(each);
    for (let place = group * placesPerSheet; place <= index; place++) this.#raise(place);
    this.#moor();
    panel.scroll = this.#viewOf(group ? index : 0);
    void this.#follow(settleMs);
  }

  async #advance(): Promise<void> {
    const index = ++this.#index;
    this.#current?.finish();
    if (index % placesPerSheet === 0) await this.#leaveSheet();
    await this.#follow(scrollMs);
    this.#raise(index);
    const harbour = harbourOf(index);
    const [from, to] = [this.#page.boat, this.#onSheet(harbour.boat)];
    const { via } = harbour;
    const bend = via ? this.#onSheet(via) : { x: from.x, y: from.y };
    from.skewY = facing(bend.x < to.x);
    await this.#sail(bend, to, (distance(from, bend) + distance(bend, to)) * msPerPixel);
    this.#moor();
  }

  // Sheets

  #add(group: number): void {
    const { mapBox, buildBox } = this.#page;
    const kind = group === home ? 0 : 1 + (group % 2);
    const y = (groupOf(this.#index) + 1 - group) * sheetHeight;
    const picture = mapBox.add(Image, { y, skin: `bg_trade_${kind}_jpg` });
    this.#sheets.set(group, { picture, buildings: buildBox.add(Box, { y }) });
  }

  #remove(group: number): void {
    const sheet = this.#sheets.get(group);
    sheet?.picture.dispose();
    sheet?.buildings.dispose();
    this.#sheets.delete(group);
  }

  #raise(index: number): void {
    this.#current?.finish();
    const building = new TradeItem(index, ...harbourOf(index).build, this.#page.contentBox.width);
    this.#current = this.#sheets.get(groupOf(index))!.buildings.add(building);
  }

  #onSheet([x, y]: Spot): Point {
    return { x, y: y + sheetHeight };
  }

  /**
   * Adds a new sheet at the top, and lets the boat sail onto the sheet below it. Everything moves down to make room, and the view scrolls
   * by the same height, so that only the boat seems to move.
   */
  #leaveSheet(): Promise<void> {
    const { panel, boat } = this.#page;
    const group = groupOf(this.#index);
    for (const node of [boat, ...[...this.#sheets.values()].flatMap(({ picture, buildings }) => [picture, buildings])]) {
      node.y += sheetHeight;
    }
    panel.scroll += sheetHeight;
    this.#add(group + 1);
    const { viaX, viaUp, right, up } = chartOf(group - 1).exit;
    boat.skewY = facing(right > 0);
    return this.#sail({ x: viaX, y: boat.y - viaUp }, { x: boat.x + right, y: boat.y - up }, leaveMs);
  }

  // The view

  /**
   * The scroll position for a place. The view ends at the lower edge of the boat's sheet; at the first places it also shows the coast
   * below. On a short screen it moves up with the boat.
   */
  #viewOf(index: number): number {
    const { height } = this.#page.panel;
    const lift = index % placesPerSheet < upperHalf ? 0 : Math.max(0, sheetHeight - height);
    const coast = index < upperHalf ? Math.min(homeHeight, height - lowerRoom) : 0;
    return 2 * sheetHeight + coast - height - lift;
  }

  async #follow(ms: number): Promise<void> {
    const { panel } = this.#page;
    const scroll = this.#viewOf(this.#index);
    if (Math.abs(scroll - panel.scroll) > 1) await tween(panel, { scroll }, ms);
    if (this.#index >= upperHalf) this.#remove(groupOf(this.#index) - 1);
  }

  // The boat

  async #sail(via: Point, to: Point, ms: number): Promise<void> {
    this.#page.locked = true;
    await new BezierTween(this.#page.boat, via, to).show(ms);
    this.#page.locked = false;
  }

  #moor(): void {
    const harbour = harbourOf(this.#index);
    this.#page.boat.set({ ...this.#onSheet(harbour.boat), skewY: facing(harbour.looksRight) });
  }
}
