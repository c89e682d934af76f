import { PlayMp3Type } from '../../../app/sound.ts';
import { caption } from '../../../app/text.ts';
import type { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { type Label, timer } from '../../../kit/index.ts';
import { sendNotification } from '../../../mvc/index.ts';
import { GameCommand } from '../../../net/GameCommand.ts';
import { Battle, type BattleKind, type Outcome, tickMs } from './Battle.ts';
import { BattleField } from './BattleField.ts';
import { FightItemDirection } from './FightItem.ts';

const { Left, Right } = FightItemDirection;
const standMs = 300;

/** The enemy's soldiers are counted above the field, the player's below it. */
interface Bars {
  readonly topPb: TweenProgressBar;
  readonly topPbLab: Label;
  readonly bottomPb: TweenProgressBar;
  readonly bottomPbLab: Label;
}

interface Enemy {
  /** The name that his soldiers' pictures begin with. */
  readonly res: string;
  readonly soldiers: number;
  /** The number with which his bar is full. Without it the bar is full at the beginning. */
  readonly maxSoldiers?: number | null | undefined;
}

/** Plays what the server has decided as a battle of soldiers, while the bars of both armies run down to its numbers. */
export class Replay extends BattleField {
  readonly #kind: BattleKind;
  readonly #bars: Readonly<Record<FightItemDirection, readonly [TweenProgressBar, Label]>>;
  #full = { [Left]: 0, [Right]: 0 };
  #left = { [Left]: 0, [Right]: 0 };
  #ticks = 0;
  #settle: (() => void) | undefined;

  constructor(kind: BattleKind, { topPb, topPbLab, bottomPb, bottomPbLab }: Bars) {
    super();
    this.#kind = kind;
    this.#bars = { [Left]: [bottomPb, bottomPbLab], [Right]: [topPb, topPbLab] };
  }

  /** Places both armies. A running battle ends; code that awaits it never goes on. */
  lineUp(soldiers: number, enemy: Enemy): void {
    timer.stop(this, this.#tick);
    timer.stop(this, this.#stand);
    timer.stop(this, this.#end);
    this.#settle = undefined;
    this.#full = { [Left]: soldiers, [Right]: enemy.maxSoldiers ?? enemy.soldiers };
    this.battle = new Battle(this.#kind, soldiers, enemy);
    this.showSoldiers(soldiers);
    this.#count(Right, enemy.soldiers, 'jump');
  }

  /** Shows a change of the player's army before the battle. */
  showSoldiers(soldiers: number): void {
    this.#count(Left, soldiers, 'jump');
  }

  #count(side: FightItemDirection, soldiers: number, way: 'jump' | 'glide'): void {
    const [bar, label] = this.#bars[side];
    const share = this.#full[side] ? soldiers / this.#full[side] : 0;
    if (way === 'jump') bar.jumpTo(share);
    else bar.qvValue = share;
    label.text = caption('士兵', Math.floor(soldiers));
  }

  /** Settles when the losers have fallen and the winners stand, or when the player skips. */
  fight(outcome: Outcome): Promise<void> {
    this.#left = { [Left]: outcome.remainSoldiers, [Right]: outcome.enemyRemainSoldiers };
    this.#ticks = 0;
    this.battle?.begin(outcome);
    timer.every(this, this.#tick, tickMs);
    return new Promise((resolve) => (this.#settle = resolve));
  }

  /** Ends the battle at once. The bars stay as they are. */
  skip(): void {
    timer.stop(this, this.#tick);
    this.battle?.stand();
    this.#end();
  }

  readonly #tick = (): void => {
    const strikers = this.tick();
    const beat = ++this.#ticks % 4;
    if (strikers.length && (beat === 0 || beat === 3)) sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Dao);
    const isOver = this.battle?.isOver ?? true;
    for (const side of [Left, Right]) {
      if (!isOver && strikers.every(({ direction }) => direction === side)) continue;
      // During the battle a bar never falls below the number of soldiers that the server has left to this army.
      this.#count(side, Math.max(0, this.#left[side], isOver ? 0 : this.battle!.soldiersOf(side)), 'glide');
    }
    if (!isOver) return;
    timer.stop(this, this.#tick);
    timer.once(this, this.#stand, standMs);
    timer.once(this, this.#end, this.#kind.endMs);
  };

  readonly #stand = (): void => this.battle?.stand();

  readonly #end = (): void => {
    timer.stop(this, this.#end);
    this.#settle?.();
  };
}
