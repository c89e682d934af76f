/** Whose soldiers: the player's come from the left, the enemy's from the right. */
export const FightItemDirection = { Left: 0, Right: 1 } as const;
export type FightItemDirection = (typeof FightItemDirection)[keyof typeof FightItemDirection];

export type Deed = 'standby' | 'move' | 'attack' | 'death';

/** The distance that a running figure covers in a tick. */
const speed = 18;

/** One figure of a battle, which stands for many soldiers. It holds only data; `BattleField` draws it. */
export class FightItem {
  /** The name that its pictures begin with. */
  readonly aniName: string;
  readonly direction: FightItemDirection;
  /** The number of soldiers for which it stood at the beginning. */
  readonly totalBlood: number;
  /** The number of soldiers left. It may be negative for an invincible figure. */
  blood: number;
  invincible = false;
  target: FightItem | undefined;

  x: number;
  y: number;
  /** Where it was a tick ago. */
  from: { readonly x: number; readonly y: number };
  /** The x up to which it marches straight ahead. */
  readonly startX: number;

  deed: Deed = 'standby';
  /** The number of ticks since its present action began. */
  since = 0;
  /** Ticks since it was hit. */
  hurt = Infinity;

  constructor(aniName: string, direction: FightItemDirection, blood: number, at: { x: number; y: number; startX: number }) {
    this.aniName = aniName;
    this.direction = direction;
    this.blood = this.totalBlood = blood;
    this.x = at.x;
    this.y = at.y;
    this.startX = at.startX;
    this.from = { x: at.x, y: at.y };
  }

  get isDeath(): boolean {
    return this.deed === 'death';
  }

  /** A tick begins. */
  age(): void {
    this.from = { x: this.x, y: this.y };
    this.since++;
    this.hurt++;
  }

  #begin(deed: Deed): void {
    if (this.isDeath || this.deed === deed) return;
    this.deed = deed;
    this.since = 0;
  }

  stand(): void {
    this.#begin('standby');
  }
  attack(): void {
    this.#begin('attack');
  }
  death(): void {
    this.#begin('death');
    this.target = undefined;
  }

  /** A step to its target: first straight on up to the front line, then the nearest way. `pace` is 1 for a run. */
  move(pace = 1): void {
    const { target } = this;
    if (!target || this.isDeath) return;
    this.#begin('move');
    const [dx, dy] = [target.x - this.x, target.y - this.y];
    const isPast = this.direction === FightItemDirection.Left ? this.x >= this.startX : this.x <= this.startX;
    const distance = isPast ? Math.hypot(dx, dy) : Math.abs(dx);
    if (!distance) return;
    this.x += (pace * speed * dx) / distance;
    if (isPast) this.y += (pace * speed * dy) / distance;
  }

  /** Gives way to a comrade. */
  shift(dx: number, dy: number): void {
    this.x += dx;
    this.y += dy;
  }

  /** Whether it can strike its target. */
  touches({ x, y }: FightItem, { width, height }: { readonly width: number; readonly height: number }): boolean {
    return Math.abs(x - this.x) < width && Math.abs(y - this.y) < height;
  }
}
