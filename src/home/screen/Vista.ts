import { type Panel, resetAll, stopTweens, tween } from '../../kit/index.ts';

const [designHeight, glideMs] = [1920, 100];

/** A scene that is wider than the stage and as high: it is drawn at a scale of its own, and scrolls sideways. */
export class Vista {
  readonly panel: Panel;
  scale = 1;

  constructor(panel: Panel) {
    this.panel = panel;
  }

  /** Whether that has changed the scale. */
  fit(stageHeight: number): boolean {
    const scale = stageHeight / designHeight;
    if (scale === this.scale) return false;
    resetAll(this.panel, scale / this.scale);
    this.scale = scale;
    return true;
  }

  /** Ends where the scene does. Of two glides at once the newer one counts; the older never ends. */
  glideTo(offset: number): Promise<void> {
    stopTweens(this.panel);
    return tween(this.panel, { scroll: Math.trunc(offset * this.scale) }, glideMs);
  }

  /** The player can't move it. */
  set isLocked(locked: boolean) {
    this.panel.touchScroll = !locked;
  }
}
