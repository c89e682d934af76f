import { PlayMp3Type } from '../../app/sound.ts';
import { type Box, Image } from '../../kit/index.ts';
import { sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';

/** How the coins of each side fall. The winner's begin earlier, fall faster one after another, and make the larger heap. */
const roles = {
  winner: { coins: 30, firstMs: 0, everyMs: 20, area: { x: 70, y: 338, width: 180, height: 80 } },
  loser: { coins: 10, firstMs: 100, everyMs: 50, area: { x: 100, y: 353, width: 120, height: 60 } },
} as const;
/** How far a coin falls in a step. */
const fall = 30;

/** One side of the balance during a trade, with the silver that rains onto it. */
export class Pan {
  readonly #role: (typeof roles)[keyof typeof roles];
  readonly #drop: Box;
  readonly #heap: Box;
  #dropped = 0;
  #landed = 0;

  /** Coins appear in `drop` and stay its children until they come to rest in `heap`. */
  constructor(isWinner: boolean, drop: Box, heap: Box) {
    this.#role = isWinner ? roles.winner : roles.loser;
    [this.#drop, this.#heap] = [drop, heap];
    for (const coin of [...drop.children, ...heap.children]) coin.dispose();
    const { width, height } = heap.set(this.#role.area);
    const corner = heap.toStage();
    drop.set({ x: drop.parent!.toLocal(corner.x, corner.y).x, width, height });
  }

  /**
   * The part of its silver that this side has put down, from 0 to 1. A coin counts half when it begins to fall, and half when it lands.
   */
  get share(): number {
    return (this.#dropped + this.#landed) / (2 * this.#role.coins);
  }
  get isDone(): boolean {
    return this.#dropped === this.#role.coins && !this.#drop.children.length;
  }

  /**
   * Moves the coins by one step and lets new ones fall. `ms` is the time since the hand has opened. Returns whether a coin has landed.
   */
  step(ms: number): boolean {
    const before = this.#landed;
    for (const coin of this.#drop.children) this.#move(coin);
    const { coins, firstMs, everyMs } = this.#role;
    while (this.#dropped < coins && firstMs + this.#dropped * everyMs <= ms) this.#letGo();
    return this.#landed > before;
  }

  #letGo(): void {
    if (this.#dropped++ % 2 === 0) sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.TradeCoin);
    const [x, y] = [Math.random() * this.#drop.width, Math.random() * this.#drop.height];
    this.#drop.add(Image, { x, y, anchorX: 0.5, anchorY: 0.5, skin: 'ic_trade_silver_png' });
  }

  #move(coin: Box): void {
    const onStage = this.#drop.toStage(coin.x, coin.y);
    const { x, y } = this.#heap.toLocal(onStage.x, onStage.y);
    const { height } = this.#heap;
    if (y < 0 || (y < height - fall && Math.random() < 0.5)) coin.y += fall;
    else {
      // The pan may have swung up past the coin. The coin is put onto it all the same.
      this.#heap.add(coin, { x, y: Math.min(y, height) });
      this.#landed++;
    }
  }
}
