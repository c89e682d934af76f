import { animate, Box, HBox, Image, stopTweens, tween } from '../kit/index.ts';

/** The pictures that spell the message; the empty one is a gap. */
const mText = ['jia', 'zai', 'zhong', '', 'qing', 'shao', 'hou', 'quan', 'quan', 'quan'];

const [patienceMs, fadeMs] = [300, 200];
const barWidth = 947;
/** How dark the backdrop is unless it is black, and the milliseconds of one run of the bar. */
const [dAlpha, mDuration] = [0.4, 1000];

/** Covers everything while the client waits: takes all taps and shows that something goes on. */
export class LoadingProUI extends Box {
  readonly shape = this.add(Box, { left: 0, right: 0, top: 0, bottom: 0, color: '#000000' });
  /** A dark band behind the words and the bar, which couldn't be seen on a bright page. */
  readonly ground = this.add(Image, { left: 0, right: 0, centerY: 0, height: 250, skin: 'bg_toast_png', sizeGrid: '53,0,53,0' });
  readonly mRootBox = this.add(Box, { centerX: 0, centerY: 0, width: barWidth, height: 80 });
  readonly mTextBox = this.mRootBox.add(HBox, { centerX: 0, top: 0, height: 39, space: 3 });
  readonly bar = this.mRootBox.add(Box, { left: 0, right: 0, bottom: 0, height: 24 });
  readonly barBg = this.bar.add(Image, { left: 0, right: 0, skin: 'bg_pb_special_png' });
  readonly panel = this.bar.add(Box, { height: 24, clip: true });
  readonly fill = this.panel.add(Image, { width: barWidth, skin: 'bg_pb_special_progress_png' });
  readonly spark = this.bar.add(Image, { centerY: 0, width: 48, height: 57, anchorX: 0.5, skin: 'ic_pb_splash_png' });

  #textIndex = 0;
  /** The number of the running wave. Earlier waves end when they see another number. */
  #run = 0;

  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0, name: 'loading' });
    for (const name of mText) {
      const glyph = this.mTextBox.add(Box, { width: name === 'quan' ? 20 : 45, height: 39 });
      if (name) glyph.add(Image, { skin: `text_pb_${name}_png` });
    }
    this.onTap(() => {});
  }

  setProgress(share: number): void {
    this.panel.width = 50 + (barWidth - 80) * share;
    this.spark.x = this.panel.width;
  }

  onShow(black = false): void {
    this.onDismiss();
    if (black || !this.parent) stopTweens(this);
    this.shape.alpha = black ? 1 : dAlpha;
    this.ground.visible = !black;
    // The overlay becomes visible only after a moment, because most answers come at once and the page would flicker.
    if (black) this.alpha = 1;
    else if (!this.parent) {
      this.alpha = 0;
      void tween(this, { alpha: 1 }, fadeMs, { delay: patienceMs });
    }
    void this.#fillAgain(this.#run);
    void this.#wave(this.#run);
  }

  onDismiss(): void {
    this.#run++;
    stopTweens(this.bar);
    for (const glyph of this.mTextBox.children) {
      stopTweens(glyph);
      glyph.set({ y: 0, scaleY: 1 });
    }
  }

  async #fillAgain(run: number): Promise<void> {
    while (run === this.#run) {
      this.setProgress(0);
      await animate(this.bar, mDuration, (share) => this.setProgress(share));
    }
  }

  /** Lets one word after the other jump. The next time it goes on where it was stopped. */
  async #wave(run: number): Promise<void> {
    while (run === this.#run) {
      const glyph = this.mTextBox.children[this.#textIndex]!;
      this.#textIndex = (this.#textIndex + 1) % mText.length;
      if (!glyph.children.length) continue;
      await tween(glyph, { y: -20, scaleY: 1.2 }, 100);
      await tween(glyph, { y: 0, scaleY: 1 }, 100);
    }
  }
}
