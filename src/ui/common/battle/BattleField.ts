import type { Air } from '../../../../content/config/lands.ts';
import { Box, timer } from '../../../kit/index.ts';
import { type Battle, ground } from './Battle.ts';
import { type FightItem, FightItemDirection } from './FightItem.ts';
import { Motes } from './Motes.ts';
import { poseOf } from './pose.ts';
import { type Man, menOf } from './ranks.ts';
import { prepareStamps, stampOf, stampSize } from './stamps.ts';
import { drawWeather } from './weather.ts';

/** Soldiers are shown larger than they are painted. The canvas has the painted size and is enlarged as a whole. */
const scale = 1.2;
/** The room of the canvas around the ground, because men are taller than their place and run out at the sides. */
const room = { side: 40, top: 110, bottom: 40, feet: 8 } as const;
const sky = { width: ground.width, height: ground.height + room.top + room.bottom } as const;
const pixels = (length: number): number => Math.round(length / scale);

/** The interval between drawings, about two frames of most screens. That is often enough for movements to look smooth. */
const drawEveryMs = 28;
/** The greatest numbers of new dust clouds and sparks in a tick. */
const [mostDust, mostSparks] = [6, 4];

/** Picks each element by chance, on average at most `most` of them. */
const some = <T>(all: readonly T[], chance: number, most: number): T[] =>
  all.filter(() => Math.random() < Math.min(chance, most / all.length));

/** Draws a battle: up to a hundred soldiers on one canvas, who move smoothly between its ticks. */
export class BattleField extends Box {
  readonly #canvas = this.el.appendChild(document.createElement('canvas'));
  readonly #motes = new Motes();
  /** The weather over the field. */
  air: Air | undefined;
  #battle: Battle | undefined;
  #men: Man[] = [];
  #tickedAt = 0;
  #drawnAt = -Infinity;

  constructor() {
    super();
    this.set(ground);
    const [width, height] = [pixels(ground.width + 2 * room.side), pixels(ground.height + room.top + room.bottom)];
    Object.assign(this.#canvas, { width, height });
    Object.assign(this.#canvas.style, { left: `${-room.side}px`, top: `${-room.top}px`, width: `${width * scale}px` });
  }

  get battle(): Battle | undefined {
    return this.#battle;
  }
  set battle(battle: Battle | undefined) {
    this.#battle = battle;
    this.#men = menOf(battle?.items ?? []);
    this.#motes.clear();
    for (const name of new Set(battle?.items.map(({ aniName }) => aniName))) prepareStamps(name);
  }

  /** Starts drawing the soldiers. */
  play(): void {
    timer.frames(this, this.#draw);
  }
  rest(): void {
    timer.stop(this, this.#draw);
  }

  /** Lets the battle go on by a tick; tells who has struck. */
  tick(): readonly FightItem[] {
    const strikers = this.#battle?.tick() ?? [];
    this.#tickedAt = performance.now();
    const runners = this.#men.filter(({ item }) => item.deed === 'move');
    for (const { item, dx, dy } of some(runners, 0.3, mostDust)) this.#motes.add('dust', item.x + dx, item.y + dy);
    for (const { x, y, target, direction } of some(strikers, 0.22, mostSparks)) {
      const reach = direction === FightItemDirection.Left ? 52 : -52;
      if (target) this.#motes.add('spark', x + reach, (y + target.y) / 2 - 50);
    }
    return strikers;
  }

  readonly #draw = (): void => {
    const now = performance.now();
    if (!this.#battle || now - this.#drawnAt < drawEveryMs) return;
    this.#drawnAt = now;
    const paper = this.#canvas.getContext('2d')!;
    paper.clearRect(0, 0, this.#canvas.width, this.#canvas.height);
    this.#drawMotes(paper, 'dust', now);
    // Sorted by depth, so that nearer men cover those behind them.
    this.#men.sort((a, b) => a.item.y + a.dy - b.item.y - b.dy);
    const { isOver } = this.#battle;
    for (const man of this.#men) this.#drawMan(paper, man, now, isOver);
    this.#drawMotes(paper, 'spark', now);
    if (!this.air) return;
    paper.setTransform(1 / scale, 0, 0, 1 / scale, pixels(room.side), 0);
    drawWeather(paper, this.air, now, sky);
    paper.resetTransform();
  };

  #drawMotes(paper: CanvasRenderingContext2D, kind: 'dust' | 'spark', now: number): void {
    paper.setTransform(1 / scale, 0, 0, 1 / scale, pixels(room.side), pixels(room.top));
    this.#motes.draw(paper, kind, now);
    paper.resetTransform();
  }

  #drawMan(paper: CanvasRenderingContext2D, { item, dx, dy, beat }: Man, now: number, isOver: boolean): void {
    const { picture, x, y, stretch, alpha, isHit } = poseOf(item, now - this.#tickedAt, now, beat, isOver);
    const stamp = stampOf(picture);
    if (!stamp || alpha <= 0) return;
    const [width, height] = [stampSize.width, Math.round(stampSize.height * stretch)];
    const [left, top] = [pixels(room.side + x + dx) - width / 2, pixels(room.top + room.feet + y + dy) - height];
    paper.globalAlpha = alpha;
    paper.drawImage(isHit ? stamp.bright : stamp.plain, left, top, width, height);
  }
}
