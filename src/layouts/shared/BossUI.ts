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

/** A filter that turns a figure into a nearly black outline. */
const inInk = colorMatrix([0.06, 0, 0, 0, 36, 0, 0.06, 0, 0, 30, 0, 0, 0.08, 0, 38, 0, 0, 0, 1, 0]);

/** How long the boss staggers after the last blow, and how long he then takes to fall. */
const [reelMs, fallMs] = [350, 600];

/** The boss is drawn larger than his place by `scale`, and `feet` pixels below it. */
interface Stature {
  readonly scale: number;
  readonly feet: number;
}

/** A boss, with a huge shadow behind him. */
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

  /** The beaten boss and his shadow disappear. The next `show` brings them back. */
  async fall(): Promise<void> {
    void tween(this.#shadow, { alpha: 0 }, fallMs);
    await tween(this.bossImg, { alpha: 0, top: 160 }, fallMs, { delay: reelMs });
  }

  /** Fades the boss and his shadow out. */
  async vanish(ms: number): Promise<void> {
    await Promise.all(this.#both.map((image) => tween(image, { alpha: 0 }, ms)));
  }

  /** Whether the boss isn't there, because he is still to come or has gone. Then only his dark outline shows. */
  set isFar(isFar: boolean) {
    this.#shadow.visible = !isFar;
    this.bossImg.filter = isFar ? inInk : '';
  }

  /** The spot at the boss's feet to which a hero leaps. */
  get landing(): { readonly bottom: number; readonly centerX: number } {
    return { bottom: designHeight - this.y - this.height, centerX: 0 };
  }
}
