import { tables } from '../../app/tables.ts';
import { StateTween } from '../../app/StateTween.ts';
import { isDimmed, Timeline } from '../../kit/index.ts';
import { LevelItemUI } from '../../layouts/campaign/map/LevelItemUI.ts';

/** How the two swords lie while the fight is on, at the end of a swing, and after it. */
const [ready, struck, crossed] = [
  [35, 144],
  [0, 180],
  [10, 170],
] as const;
const [swingMs, restMs] = [200, 800];

/** A place on a chapter's map: won, or to be fought for next. */
export class LevelItem extends LevelItemUI {
  readonly #swing = new Timeline()
    .to(this, { swing: 1 }, swingMs)
    .to(this, { swing: 0 }, swingMs)
    .to(this, { swing: 1 }, swingMs)
    .to(this, { swing: 0 }, swingMs)
    .to(this, { swing: 0 }, restMs);
  #share = 0;

  constructor(isCleared: boolean, boss?: number | null) {
    super();
    this.animateBox.visible = !boss;
    this.bossBox.visible = !!boss;
    if (boss) this.bossImg.skin = `boss_head_${tables.bossResConfig[boss]}_png`;
    this.stateBox.visible = isCleared;
    this.mouseEnabled = !isCleared;
    this.ariaLabel = isCleared ? '已破' : boss ? '首领' : '关卡';
    if (isCleared) this.#tarnish();
    else if (!boss) void this.#swing.play(true);
  }

  get swing(): number {
    return this.#share;
  }
  set swing(share: number) {
    this.#share = share;
    if (isDimmed(this)) return;
    this.sword1Img.rotation = ready[0] + share * (struck[0] - ready[0]);
    this.sword2Img.rotation = ready[1] + share * (struck[1] - ready[1]);
  }

  #tarnish(): void {
    this.#swing.stop();
    [this.sword1Img.rotation, this.sword2Img.rotation] = crossed;
    for (const part of [this.bgImg, this.animateBox, this.bossBox]) part.gray = true;
  }

  /** The fight is won. */
  async stamp(): Promise<void> {
    this.mouseEnabled = false;
    this.#tarnish();
    this.stateBox.visible = true;
    await StateTween(this.stateImg);
  }
}
