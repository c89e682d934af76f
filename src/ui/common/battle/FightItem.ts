/** Whose soldiers: the player's come from the left, the enemy's from the right. */
export const FightItemDirection = { Left: 0, Right: 1 } as const;
export type FightItemDirection = (typeof FightItemDirection)[keyof typeof FightItemDirection];

export type Deed = 'standby' | 'move' | 'attack' | 'death' | 'flee';

/** What a soldier covers of the ground, from the point between his feet. */
export const body = { width: 163, height: 132 } as const;

/** How far he gets in a tick, and in fear. */
const [speed, haste] = [18, 27];
/** Ticks from one blow to the next, and into each of them until it lands. */
const [swing, landing] = [4, 2];

/** One man of a battle; he stands for many soldiers. Where he is and what he does is all there is: the field draws him. */
export class FightItem {
  /** The name that his pictures begin with. */
  readonly aniName: string;
  readonly direction: FightItemDirection;
  /** Soldiers that he stood for in the beginning. */
  readonly totalBlood: number;
  /** Those left. Of a man who can't die they may fall below 0. */
  blood: number;
  invincible = false;
  /** How many have chosen him for their target. */
  besiegers = 0;
  #target: FightItem | undefined;

  x: number;
  y: number;
  /** Where he was a tick ago. */
  from: { readonly x: number; readonly y: number };
  /** Up to here he marches straight on. */
  readonly startX: number;

  deed: Deed = 'standby';
  /** Ticks since he has begun what he does. */
  since = 0;
  /** Ticks since he was hit. */
  hurt = Infinity;
  /** Ticks that set neighbours apart, who else would all step, breathe and strike as one. */
  readonly beat = Math.floor(swing * Math.random());

  constructor(aniName: string, direction: FightItemDirection, blood: number, at: { x: number; y: number; startX: number }) {
    this.aniName = aniName;
    this.direction = direction;
    this.blood = this.totalBlood = blood;
    this.x = at.x;
    this.y = at.y;
    this.startX = at.startX;
    this.from = { x: at.x, y: at.y };
  }

  get target(): FightItem | undefined {
    return this.#target;
  }
  set target(target: FightItem | undefined) {
    if (this.#target) this.#target.besiegers--;
    if (target) target.besiegers++;
    this.#target = target;
  }

  /** He has fallen, or thinks that it is time to go home. */
  get isDeath(): boolean {
    return this.deed === 'death' || this.deed === 'flee';
  }
  /** 1 for those who look to the right, -1 for the others. */
  get forward(): number {
    return this.direction === FightItemDirection.Left ? 1 : -1;
  }

  /** A tick begins. */
  age(): void {
    this.from = { x: this.x, y: this.y };
    this.since++;
    this.hurt++;
    if (this.deed === 'flee') this.x -= haste * this.forward;
  }

  #begin(deed: Deed): void {
    if (this.isDeath || this.deed === deed) return;
    this.deed = deed;
    this.since = 0;
  }

  stand(): void {
    this.#begin('standby');
  }
  death(): void {
    this.#begin('death');
    this.target = undefined;
  }
  flee(): void {
    this.#begin('flee');
    this.target = undefined;
  }

  /** Whether his blow lands in this tick. */
  attack(): boolean {
    this.#begin('attack');
    return (this.since + this.beat) % swing === landing;
  }

  /** A step to his target: first straight on up to the front line, then the nearest way. */
  move(): void {
    const { target } = this;
    if (!target || this.isDeath) return;
    this.#begin('move');
    const [dx, dy] = [target.x - this.x, target.y - this.y];
    const isPast = this.forward * (this.x - this.startX) >= 0;
    const distance = isPast ? Math.hypot(dx, dy) : Math.abs(dx);
    if (!distance) return;
    this.x += (speed * dx) / distance;
    if (isPast) this.y += (speed * dy) / distance;
  }

  /** Gives way to a comrade. */
  shift(dx: number, dy: number): void {
    this.x += dx;
    this.y += dy;
  }

  /** Whether he reaches his target, with so much less than their outlines on each side. */
  touches({ x, y }: FightItem, margin: number): boolean {
    return Math.abs(x - this.x) < body.width - 2 * margin && Math.abs(y - this.y) < body.height - 2 * margin;
  }
}
