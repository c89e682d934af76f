import { enemyCount, survivingType, type Troop, troopsOf } from './armies.ts';
import { FightItem, FightItemDirection } from './FightItem.ts';

/** The settings in which the kinds of soldiers' battles differ. */
export interface BattleKind {
  /** How many soldiers each further figure of the enemy stands for. */
  readonly enemyEach: number;
  /** How near two figures must come to strike, side by side and one behind the other. */
  readonly reach: { readonly width: number; readonly height: number };
  /** How fast the armies march until they meet; 1 is a run. */
  readonly march: number;
  /** Whether a blow takes only an eighth of a figure's soldiers, and not all of them. */
  readonly isLong: boolean;
  /** Milliseconds from the last figure's fall to the end. */
  readonly endMs: number;
}
export const stageBattle: BattleKind = {
  enemyEach: 100_000,
  reach: { width: 107, height: 76 },
  march: 1,
  isLong: true,
  endMs: 500,
};
export const crusadeBattle: BattleKind = {
  enemyEach: 1_000_000,
  reach: { width: 110, height: 132 },
  march: 0.35,
  isLong: false,
  endMs: 300,
};

/** The result, which the server has decided. */
export interface Outcome {
  readonly win: boolean;
  readonly remainSoldiers: number;
  readonly enemyRemainSoldiers: number;
}

export const tickMs = 100;
/** The ground that the two armies stand on. */
export const ground = { width: 916, height: 438 } as const;
/** Figures abreast at most. */
export const rowMax = 8;
const [columnStep, stagger, rowStep, rowMin, itemHeight] = [45, 10, 60, 3, 64];
const fronts = { [FightItemDirection.Left]: { x: 300, outward: -1 }, [FightItemDirection.Right]: { x: 650, outward: 1 } };

/** Limits for the length of a battle, in ticks: after the first each blow kills, after the second the losers fall by themselves. */
const [longest, lastTick] = [100, 200];

/** The edges of full armies. Nobody can be pushed beyond them. */
const bounds = { left: 5, right: 945, top: 41, bottom: 461 } as const;
const within = (value: number, least: number, most: number): number => Math.min(Math.max(value, least), most);

/** The distance that figures of one side keep from each other. */
const elbowRoom = 68;

interface Side {
  readonly items: readonly FightItem[];
  /** Figures in the first column. */
  readonly rows: number;
}

/** Whether all figures of a side have fallen. A side without figures counts as beaten too. */
const isBeaten = ({ items }: Side): boolean => items.every(({ isDeath }) => isDeath);

function lineUp(direction: FightItemDirection, troops: readonly Troop[]): Side {
  const all = troops.flatMap(({ res, count, blood }) => Array.from({ length: count }, () => ({ res, blood })));
  const rows = Math.min(Math.max(all.length, rowMin), rowMax);
  const top = (ground.height - (rows - 1) * rowStep - itemHeight) / 2 + itemHeight;
  const { x, outward } = fronts[direction];
  const items = all.map(({ res, blood }, i) => {
    const [column, row] = [Math.floor(i / rows), i % rows];
    return new FightItem(res, direction, blood, {
      x: x + outward * (column * columnStep + row * stagger),
      y: top + row * rowStep,
      startX: x - outward * (50 - column * 60),
    });
  });
  return { items, rows };
}

/** Moves figures of one side apart that stand too close together. */
function makeRoom(comrades: readonly FightItem[]): void {
  const men = comrades.filter(({ isDeath }) => !isDeath);
  men.forEach((man, i) => {
    // There may be two thousand pairs in every tick, so this loop creates no objects.
    for (let k = i + 1; k < men.length; k++) {
      const other = men[k]!;
      const dx = other.x - man.x || 1;
      const dy = (other.y - man.y || 1) * 1.4;
      const distance = Math.sqrt(dx * dx + dy * dy);
      if (distance >= elbowRoom) continue;
      const push = (elbowRoom - distance) / distance / 2.4;
      man.shift(-dx * push, -dy * push);
      other.shift(dx * push, dy * push);
    }
  });
  for (const man of men) [man.x, man.y] = [within(man.x, bounds.left, bounds.right), within(man.y, bounds.top, bounds.bottom)];
}

/**
 * Two armies of figures that fight until one side has fallen: always the one that has lost on the server, whose numbers the battle
 * only illustrates.
 */
export class Battle {
  /** The player's figures come first. */
  readonly items: readonly FightItem[];
  readonly #kind: BattleKind;
  readonly #sides: readonly [Side, Side];
  #outcome: Outcome | undefined;
  #ticks = 0;
  #haveMet = false;

  constructor(kind: BattleKind, soldiers: number, enemy: { readonly res: string; readonly soldiers: number }) {
    this.#kind = kind;
    const count = enemyCount(enemy.soldiers, kind.enemyEach);
    this.#sides = [
      lineUp(FightItemDirection.Left, troopsOf(soldiers)),
      lineUp(FightItemDirection.Right, [{ res: enemy.res, count, blood: enemy.soldiers / count }]),
    ];
    this.items = this.#sides.flatMap(({ items }) => items);
    for (const item of this.items) item.target = this.#firstTarget(item);
  }

  get isOver(): boolean {
    return this.#sides.some(isBeaten);
  }

  #against({ direction }: FightItem): Side {
    return this.#sides[1 - direction]!;
  }

  /** Chooses the first target of a figure from the enemy's front, spread out so that the armies meet along the whole line. */
  #firstTarget(item: FightItem): FightItem | undefined {
    const { items, rows } = this.#against(item);
    return items[Math.floor(Math.random() * rows)] ?? this.#nextTarget(item);
  }

  #nextTarget(item: FightItem): FightItem | undefined {
    return this.#against(item).items.find(({ isDeath }) => !isDeath);
  }

  /** The number of soldiers for which the remaining figures of a side stand. */
  soldiersOf(direction: FightItemDirection): number {
    return this.#sides[direction].items.reduce((sum, item) => sum + (item.isDeath ? 0 : item.blood), 0);
  }

  /** Starts the battle. The figures of the side that wins on the server can't all fall. */
  begin(outcome: Outcome): void {
    this.#outcome = outcome;
    const [own, enemy] = this.#sides;
    const type = survivingType(outcome.remainSoldiers);
    const survivors = outcome.win
      ? own.items.slice(0, Math.max(1, own.items.filter(({ aniName }) => aniName === type).length))
      : enemy.items.slice(0, Math.max(1, enemyCount(outcome.enemyRemainSoldiers, this.#kind.enemyEach)));
    for (const item of survivors) item.invincible = true;
  }

  /** Runs a tick, which is a tenth of a second. Returns the figures that have struck. */
  tick(): readonly FightItem[] {
    if (!this.#outcome) return [];
    this.#ticks++;
    const { items } = this;
    for (const item of items) item.age();
    const isRout = this.#isRout();
    const strikers = items.filter((item) => item.target && !item.isDeath && this.#act(item, item.target, isRout));
    // Twice, because one round isn't enough in a crowd.
    for (const { items: comrades } of this.#sides) for (let round = 0; round < 2; round++) makeRoom(comrades);
    if (this.#ticks >= lastTick) for (const loser of this.#sides[this.#outcome.win ? 1 : 0].items) loser.death();
    return strikers;
  }

  /** Whether one side is so much stronger that each of its blows kills. */
  #isRout(): boolean {
    const [own, enemy] = [this.soldiersOf(FightItemDirection.Left), this.soldiersOf(FightItemDirection.Right)];
    const ratio = own > 0 && enemy > 0 ? own / enemy : Math.abs(own - enemy);
    return !this.#kind.isLong || ratio >= 1e4 || ratio <= 1e-4 || own <= 100 || enemy <= 100;
  }

  /** Lets a figure strike or walk. Returns whether it has struck. */
  #act(item: FightItem, target: FightItem, isRout: boolean): boolean {
    const isNear = item.touches(target, this.#kind.reach);
    if (isNear) {
      this.#haveMet = true;
      item.attack();
      if (target.blood > 0) this.#strike(item, target, isRout);
      else item.target = this.#nextTarget(item);
    } else {
      item.move(this.#haveMet ? 1 : this.#kind.march);
      if (target.isDeath) item.target = this.#nextTarget(item);
    }
    return isNear;
  }

  #strike(item: FightItem, target: FightItem, isRout: boolean): void {
    const all = item.blood > 0 ? item.blood : item.totalBlood;
    const blow = isRout ? all : Math.min(item.totalBlood, target.totalBlood) / 8;
    target.blood -= this.#ticks > longest ? Math.max(blow, target.blood) : blow;
    target.hurt = 0;
    if (target.blood > 0 || target.invincible) return;
    target.death();
    item.target = this.#nextTarget(item);
  }

  /** Lets all remaining figures stand still. */
  stand(): void {
    for (const item of this.items) item.stand();
  }
}
