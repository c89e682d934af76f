import { enemyCount, menOf, type Troop, troopsOf } from './armies.ts';
import { FightItem, FightItemDirection } from './FightItem.ts';
import { formationOf } from './formations.ts';

/** What differs between the fights that soldiers decide. */
export interface BattleKind {
  /** Soldiers that each further figure of the enemy takes. */
  readonly enemyEach: number;
  /** How much closer than their outlines two men must come to strike. */
  readonly margin: number;
  /** Armies of about the same size wrestle rather than fall at the first blow. */
  readonly isLong: boolean;
  /** From the last man's fall to the end. */
  readonly endMs: number;
}
export const stageBattle: BattleKind = { enemyEach: 100_000, margin: 28, isLong: true, endMs: 500 };
export const crusadeBattle: BattleKind = { enemyEach: 1_000_000, margin: 0, isLong: false, endMs: 300 };

/** What the server has decided. */
export interface Outcome {
  readonly win: boolean;
  readonly remainSoldiers: number;
  readonly enemyRemainSoldiers: number;
}

export const tickMs = 100;
/** The ground that the two armies stand on. */
export const ground = { width: 916, height: 438 } as const;
/** Men abreast. */
const [rowMin, rowMax] = [3, 8];
const [rowStep, itemHeight] = [60, 64];
/** Columns keep this distance when there are few, and that one when there are many. */
const [loose, tight] = [68, 45];
const fronts = { [FightItemDirection.Left]: { x: 300, outward: -1 }, [FightItemDirection.Right]: { x: 650, outward: 1 } };
/** How deep a formation may be, as far as there is room behind its columns. Nobody stands as if drawn with a ruler. */
const [deepest, room, slack] = [110, 295, 10];

/** Where the outermost men of full armies stand: nobody is pushed beyond. */
const bounds = { left: 5, right: 945, top: 41, bottom: 461 } as const;
const within = (value: number, least: number, most: number): number => Math.min(Math.max(value, least), most);

/** How far apart comrades keep from each other. */
const elbowRoom = 68;
/** Whoever is beset by many seems so much farther off for each of them. */
const crush = 70;
/** Ticks after which a walking man looks whether somebody else has come nearer. */
const lookAround = 4;

/** What a blow takes of whom it hits, when the armies are a match and when one is hopeless. */
const [wound, death] = [0.34, 1];
/** Who is about to lose strikes so much harder: else he would fall before he has cost the winners what he does. */
const desperate = 3;
/** So many times as strong is hopeless, and so few soldiers are no army. */
const [hopeless, handful] = [1e4, 100];
/** When so few of the losers are left they run. */
const braveShare = 0.3;
/** So that no battle drags on: ticks after which each blow fells a man, and after which the losers run unstruck. */
const [longest, lastTick] = [60, 110];

type Side = readonly FightItem[];

/** Also one that nobody has come for. */
const isBeaten = (side: Side): boolean => side.every(({ isDeath }) => isDeath);
const standing = (side: Side): FightItem[] => side.filter(({ isDeath }) => !isDeath);

function lineUp(direction: FightItemDirection, troops: readonly Troop[], soldiers: number): Side {
  const men = menOf(troops, soldiers);
  const rows = within(men.length, rowMin, rowMax);
  const columns = Math.ceil(men.length / rows);
  const top = (ground.height - (rows - 1) * rowStep - itemHeight) / 2 + itemHeight;
  const { x, outward } = fronts[direction];
  const columnStep = within((room - deepest) / (columns - 1), tight, loose);
  const depth = Math.min(deepest, room - (columns - 1) * columnStep);
  const astray = (): number => slack * (Math.random() - 0.5);
  return men.map(({ res, blood }, i) => {
    const [column, row] = [Math.floor(i / rows), i % rows];
    const back = column * columnStep + depth * formationOf(res)((2 * row) / (rows - 1) - 1, column / columns);
    return new FightItem(res, direction, blood, {
      x: x + outward * back + astray(),
      y: top + row * rowStep + astray(),
      startX: x - outward * (50 - column * 60),
    });
  });
}

/** Nobody stands on his comrade's feet. */
function makeRoom(men: readonly FightItem[]): void {
  men.forEach((man, i) => {
    // Two thousand pairs in every tick: nothing is allocated for them.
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
 * Two armies that fight until one side has fallen or run: always the one that has lost on the server, whose numbers the battle only
 * illustrates. As many of the others stay on their feet as soldiers are left of them.
 */
export class Battle {
  /** The player's men come first. */
  readonly items: readonly FightItem[];
  readonly #kind: BattleKind;
  readonly #sides: readonly [Side, Side];
  #loser: FightItemDirection | undefined;
  /** What a blow of each side takes. */
  #blows: readonly [number, number] = [0, 0];
  #ticks = 0;

  constructor(kind: BattleKind, soldiers: number, enemy: { readonly res: string; readonly soldiers: number }) {
    this.#kind = kind;
    const count = enemyCount(enemy.soldiers, kind.enemyEach);
    this.#sides = [
      lineUp(FightItemDirection.Left, troopsOf(soldiers), soldiers),
      lineUp(FightItemDirection.Right, [{ res: enemy.res, count, blood: enemy.soldiers / count }], enemy.soldiers),
    ];
    this.items = this.#sides.flat();
  }

  get isOver(): boolean {
    return this.#sides.some(isBeaten);
  }

  /** Soldiers that a side still has, as far as one can see. */
  soldiersOf(direction: FightItemDirection): number {
    return this.#sides[direction].reduce((sum, item) => sum + (item.isDeath ? 0 : item.blood), 0);
  }

  begin({ win, remainSoldiers, enemyRemainSoldiers }: Outcome): void {
    const [own, enemy] = [this.soldiersOf(FightItemDirection.Left), this.soldiersOf(FightItemDirection.Right)];
    const left = within(win ? remainSoldiers / own : enemyRemainSoldiers / enemy, 0, 1) || 0;
    this.#loser = win ? FightItemDirection.Right : FightItemDirection.Left;
    const winners = this.#sides[1 - this.#loser]!;
    // Those behind take the places of the fallen.
    for (const item of winners.slice(-Math.max(1, Math.round(left * winners.length)))) item.invincible = true;

    const isEven = this.#kind.isLong && Math.min(own, enemy) > handful && Math.max(own / enemy, enemy / own) < hopeless;
    const blow = isEven ? wound : death;
    const defiance = Math.min(death, desperate * blow * (1 - left));
    this.#blows = win ? [blow, defiance] : [defiance, blow];
  }

  /** Whoever is near and not yet beset by others. */
  #nextTarget({ x, y, direction }: FightItem): FightItem | undefined {
    let [nearest, least]: [FightItem | undefined, number] = [undefined, Infinity];
    for (const foe of this.#sides[1 - direction]!) {
      if (foe.isDeath) continue;
      const distance = Math.hypot(foe.x - x, 1.5 * (foe.y - y)) + crush * foe.besiegers;
      if (distance < least) [nearest, least] = [foe, distance];
    }
    return nearest;
  }

  /** A tenth of a second passes. Returns those who are at blows. */
  tick(): readonly FightItem[] {
    if (this.#loser === undefined) return [];
    this.#ticks++;
    for (const item of this.items) item.age();
    const fighters = standing(this.items).filter((item) => this.#act(item));
    // Once isn't enough where many press on.
    for (const side of this.#sides) for (let round = 0; round < 2; round++) makeRoom(standing(side));
    this.#breakUp(this.#sides[this.#loser]);
    return fighters;
  }

  /** The last of the losers take to their heels, one after another. */
  #breakUp(losers: Side): void {
    const left = standing(losers);
    if (left.length > braveShare * losers.length && this.#ticks < lastTick) return;
    for (const item of left) if (Math.random() < 0.4) item.flee();
  }

  /** Whether he is at blows rather than on his way. */
  #act(item: FightItem): boolean {
    const isWalking = !item.target || (item.deed === 'move' && item.since % lookAround === 0);
    if (isWalking || item.target?.isDeath) item.target = this.#nextTarget(item);
    const { target } = item;
    if (!target || item.isDeath) return false;
    const isNear = item.touches(target, this.#kind.margin);
    if (!isNear) item.move();
    else if (item.attack()) this.#strike(item, target);
    return isNear;
  }

  #strike({ direction }: FightItem, target: FightItem): void {
    target.blood -= target.totalBlood * (this.#ticks > longest && direction !== this.#loser ? death : this.#blows[direction]);
    target.hurt = 0;
    // What is left of a wounded man's soldiers after sums of fractions is nobody.
    if (target.blood < 0.001 * target.totalBlood && !target.invincible) target.death();
  }

  /** Everybody who is left rests. */
  stand(): void {
    for (const item of this.items) item.stand();
  }
}
