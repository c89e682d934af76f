import { type Panel, resetAll, sineOut, stopTweens, tween } from '../../kit/index.ts';

const [designHeight, glideMs, strollMs] = [1920, 100, 400];
/** The share of the view that stays in sight when an arrow scrolls the scene. */
const overlap = 0.35;

/** A scene that is wider than the stage and as high: it is drawn at a scale of its own, and scrolls sideways. */
export class Vista {
  readonly panel: Panel;
  scale = 1;

  constructor(panel: Panel) {
    this.panel = panel;
  }

  /** Fits the scene to the height of the stage. Returns whether its scale has changed. */
  fit(stageHeight: number): boolean {
    const scale = stageHeight / designHeight;
    if (scale === this.scale) return false;
    resetAll(this.panel, scale / this.scale);
    this.scale = scale;
    return true;
  }

  /**
   * Scrolls to an offset, at most to the end of the scene. A newer call replaces an older one, whose promise then never settles.
   */
  glideTo(offset: number): Promise<void> {
    stopTweens(this.panel);
    return tween(this.panel, { scroll: Math.trunc(offset * this.scale) }, glideMs);
  }

  /** Shows what lies to the left (-1) or to the right (1). */
  look(way: -1 | 1): void {
    const { scroll, width, maxScroll } = this.panel;
    const goal = Math.min(Math.max(scroll + way * width * (1 - overlap), 0), maxScroll);
    stopTweens(this.panel);
    void tween(this.panel, { scroll: goal }, strollMs, { ease: sineOut });
  }

  /** While the scene is locked the player can't scroll it. */
  set isLocked(locked: boolean) {
    this.panel.touchScroll = !locked;
  }
}
