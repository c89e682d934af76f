import { Box, type List, tween } from '../../kit/index.ts';
import { WifeItemUI } from '../../layouts/household/wives/WifeItemUI.ts';

const [restMs, pulseMs] = [350, 500];
const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** Shows which wife was summoned: her card moves from the list to the middle of the page. */
export class Summons extends Box {
  readonly #veil = this.add(Box, { ...fill, color: '#000000', alpha: 0.8 });
  readonly #card = this.add(WifeItemUI, { anchorX: 0.5, anchorY: 0.5 });
  #cell: WifeItemUI | undefined;

  constructor() {
    super();
    this.set({ ...fill, mouseEnabled: false });
  }

  async play(list: List<WifeItemUI>, index: number, show: (card: WifeItemUI) => void): Promise<void> {
    const { height } = this.#card;
    const timeFor = (way: number): number => Math.min(Math.max((Math.abs(way) / height) * 150, 150), 400);
    const middle = index * (height + list.spaceY) + height / 2;
    const scroll = Math.min(Math.max(middle - list.height / 2, 0), list.maxScroll);
    await tween(list, { scroll }, timeFor(scroll - list.scroll));

    const cell = (this.#cell = list.getCell(index));
    if (!cell) return;
    const from = cell.toStage(cell.width / 2, height / 2);
    const to = list.toStage(list.width / 2, list.height / 2);
    show(this.#card);
    this.#card.set({ ...this.toLocal(from.x, from.y), scale: 1 });
    this.#veil.visible = false;
    this.visible = true;
    cell.alpha = 0;
    const y = this.toLocal(to.x, to.y).y;
    await tween(this.#card, { y }, timeFor(y - this.#card.y), { delay: restMs });
    this.#veil.visible = true;
    await tween(this.#card, { scale: 0.8 }, pulseMs);
    await tween(this.#card, { scale: 1 }, pulseMs);
  }

  end(): void {
    this.visible = false;
    if (this.#cell) this.#cell.alpha = 1;
  }
}
