import { setImgSkin } from '../../app/resources.ts';
import { alive } from '../../app/widgets/alive.ts';
import { Box, colorMatrix, designHeight, Image, stopTweens, tween } from '../../kit/index.ts';

/** What a boss says, in his bubble. */
export const bossWords = {
  centerX: 0,
  top: 12,
  width: 280,
  height: 125,
  fontSize: 30,
  align: 'center',
  valign: 'middle',
  wordWrap: true,
  color: '#4a2318',
} as const;

/** A clean shape in ink, with a breath of its own light. */
const inInk = colorMatrix([0.06, 0, 0, 0, 36, 0, 0.06, 0, 0, 30, 0, 0, 0.08, 0, 38, 0, 0, 0, 1, 0]);

/** Under the last blow he reels before he falls. */
const [reelMs, fallMs] = [350, 600];

/** How a boss rises above those who fight him: so much larger than his place, and standing so far below it. */
interface Stature {
  readonly scale: number;
  readonly feet: number;
}

/** A boss, and his shadow, which towers behind him. */
export class BossUI extends Box {
  readonly figureBox = this.add(Box, { centerX: 0 });
  readonly bossImg = alive(this.figureBox.add(Image, { centerX: 0, top: 0 }), 'breathe');
  readonly #shadow: Image;

  constructor(height: number, shadow: Image, { scale, feet }: Stature = { scale: 1, feet: 0 }) {
    super();
    this.set({ left: 0, right: 0, height, mouseEnabled: false });
    this.figureBox.set({ bottom: -feet, width: height, height, scale });
    this.bossImg.height = height;
    this.#shadow = shadow;
  }

  get #both(): readonly Image[] {
    return [this.bossImg, this.#shadow];
  }

  show(picture: string): void {
    for (const image of this.#both) {
      stopTweens(image);
      image.alpha = 1;
      setImgSkin(image, { height: image.height }, picture);
    }
    this.bossImg.top = 0;
  }

  /** He has had enough: he sinks away, and his shadow with him. The next `show` brings him back. */
  async fall(): Promise<void> {
    void tween(this.#shadow, { alpha: 0 }, fallMs);
    await tween(this.bossImg, { alpha: 0, top: 160 }, fallMs, { delay: reelMs });
  }

  /** He goes, and all that towered behind him. */
  async vanish(ms: number): Promise<void> {
    await Promise.all(this.#both.map((image) => tween(image, { alpha: 0 }, ms)));
  }

  /** He is still to come, or gone: only his outline stands there. */
  set isFar(isFar: boolean) {
    this.#shadow.visible = !isFar;
    this.bossImg.filter = isFar ? inInk : '';
  }

  /** Where a hero's leap ends: at his feet. */
  get landing(): { readonly bottom: number; readonly centerX: number } {
    return { bottom: designHeight - this.y - this.height, centerX: 0 };
  }
}
