import { Box, loadImage, stageScale, timer } from '../../../kit/index.ts';
import { type Battle, ground } from './Battle.ts';
import { type Deed, type FightItem, FightItemDirection } from './FightItem.ts';
import { Motes } from './Motes.ts';
import { frameCounts, poseOf } from './pose.ts';

/** Of a soldier's picture, and of the field beyond the ground: men are taller than their place and run out at its sides. */
const man = { width: 136, height: 110, scale: 1.2, ground: 8 } as const;
const room = { side: 70, top: 110, bottom: 30 } as const;

const picturesOf = (name: string): string[] =>
  Object.entries(frameCounts).flatMap(([deed, count]) =>
    Array.from({ length: count }, (_, i) => `${name}_${deed as Deed}_${i + 1}_png`),
  );

/** A picture as it is drawn. Copying it to whole pixels takes a fraction of the time that scaling it in every frame does. */
function stampOf(image: HTMLImageElement, width: number, height: number, isMirrored: boolean): HTMLCanvasElement {
  const stamp = Object.assign(document.createElement('canvas'), { width, height });
  const paper = stamp.getContext('2d')!;
  if (isMirrored) paper.setTransform(-1, 0, 0, 1, width, 0);
  paper.drawImage(image, 0, 0, width, height);
  return stamp;
}

/** Draws a battle: up to a hundred soldiers on one canvas, who move smoothly between its ticks. */
export class BattleField extends Box {
  readonly #canvas = this.el.appendChild(document.createElement('canvas'));
  readonly #images = new Map<string, HTMLImageElement>();
  readonly #stamps = new Map<string, HTMLCanvasElement>();
  readonly #motes = new Motes();
  #battle: Battle | undefined;
  #tickedAt = 0;
  /** Pixels of the canvas for each of the design. */
  #sharpness = 1;

  constructor() {
    super();
    this.set(ground);
    const { style } = this.#canvas;
    [style.left, style.top] = [`${-room.side}px`, `${-room.top}px`];
    style.width = `${ground.width + 2 * room.side}px`;
  }

  get battle(): Battle | undefined {
    return this.#battle;
  }
  set battle(battle: Battle | undefined) {
    this.#battle = battle;
    this.#motes.clear();
    this.#stamps.clear();
    const names = new Set(battle?.items.map(({ aniName }) => aniName));
    for (const picture of [...names].flatMap(picturesOf)) void this.#load(picture);
  }

  async #load(picture: string): Promise<void> {
    const image = await loadImage(picture);
    if (image) this.#images.set(picture, image);
  }

  /** The soldiers stir. */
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
    for (const item of this.#battle?.items ?? []) {
      if (item.deed === 'move' && Math.random() < 0.3) this.#motes.add('dust', item.x, item.y);
    }
    for (const { x, y, target, direction } of strikers) {
      if (!target || Math.random() > 0.22) continue;
      const reach = direction === FightItemDirection.Left ? 52 : -52;
      this.#motes.add('spark', x + reach, (y + target.y) / 2 - 50);
    }
    return strikers;
  }

  readonly #draw = (): void => {
    const battle = this.#battle;
    if (!battle || !this.#images.size || !this.isShown) return;
    const now = performance.now();
    const paper = this.#clean();
    this.#motes.draw(paper, 'dust', now);
    // Whoever stands nearer covers those behind him.
    const crowd = battle.items.map((item, i) => ({ item, beat: (i * 97) % 420 })).toSorted((a, b) => a.item.y - b.item.y);
    const { isOver } = battle;
    paper.save();
    paper.resetTransform();
    for (const { item, beat } of crowd) this.#drawMan(paper, item, now, beat, isOver);
    paper.restore();
    this.#motes.draw(paper, 'spark', now);
  };

  #clean(): CanvasRenderingContext2D {
    const sharpness = (this.#sharpness = Math.min(stageScale() * devicePixelRatio, 1.5));
    const width = Math.ceil((ground.width + 2 * room.side) * sharpness);
    const height = Math.ceil((ground.height + room.top + room.bottom) * sharpness);
    if (this.#canvas.width !== width || this.#canvas.height !== height) Object.assign(this.#canvas, { width, height });
    const paper = this.#canvas.getContext('2d')!;
    paper.resetTransform();
    paper.clearRect(0, 0, width, height);
    paper.setTransform(sharpness, 0, 0, sharpness, room.side * sharpness, room.top * sharpness);
    return paper;
  }

  #drawMan(paper: CanvasRenderingContext2D, item: FightItem, now: number, beat: number, isOver: boolean): void {
    const pose = poseOf(item, now - this.#tickedAt, now, beat, isOver);
    const image = this.#images.get(pose.picture);
    if (!image || pose.alpha <= 0) return;
    const { x, y, isMirrored, picture, stretch } = pose;
    const sharp = (length: number): number => Math.round(length * this.#sharpness);
    const [width, height] = [sharp(man.width * man.scale), sharp(man.height * man.scale * stretch)];
    const key = `${picture} ${isMirrored} ${width} ${height}`;
    const stamp = this.#stamps.get(key) ?? stampOf(image, width, height, isMirrored);
    this.#stamps.set(key, stamp);
    const draw = (): void =>
      paper.drawImage(stamp, sharp(room.side + x) - (width >> 1), sharp(room.top + y + man.ground) - height);
    paper.globalAlpha = pose.alpha;
    draw();
    if (pose.flash) {
      paper.globalCompositeOperation = 'lighter';
      paper.globalAlpha = pose.flash;
      draw();
      paper.globalCompositeOperation = 'source-over';
    }
  }
}
