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

/** So high that what is seen of it, from the belt up, fills half a page. */
const giantHeight = 1750;

/** A clean shape in ink, with a breath of its own light. */
const inInk = colorMatrix([0.06, 0, 0, 0, 36, 0, 0.06, 0, 0, 30, 0, 0, 0.08, 0, 38, 0, 0, 0, 1, 0]);
/** The likeness is all ember: a spirit, not a second man. */
const inEmbers = colorMatrix([0.3, 0.55, 0.1, 0, 40, 0.18, 0.34, 0.06, 0, 6, 0.1, 0.2, 0.04, 0, 4, 0, 0, 0, 0.75, 0]);

/** Under the last blow he reels before he falls. */
const [reelMs, fallMs] = [350, 600];

/** A boss in the flames of his wrath, and his likeness as it may tower over the field. */
export class BossUI extends Box {
  readonly giantBox = this.add(Box, { centerX: 0, top: 0, width: 1300, height: giantHeight, visible: false });
  readonly blazeImg = this.giantBox.add(Image, {
    centerX: 0,
    top: 130,
    width: 1000,
    height: 1000,
    alpha: 0.7,
    skin: 'bg_boss_wrath_png',
  });
  readonly giantImg = this.giantBox.add(Image, { centerX: 0, top: 0, filter: inEmbers });
  readonly wrathImg = this.add(Image, { centerX: 0, centerY: -20, skin: 'bg_boss_wrath_png' });
  readonly bossImg = alive(this.add(Image, { centerX: 0, top: 0 }), 'breathe');

  constructor(height: number) {
    super();
    this.set({ left: 0, right: 0, height, mouseEnabled: false });
    this.wrathImg.set({ width: 1.3 * height, height: 1.3 * height });
    alive(this.wrathImg, 'pulse', { seconds: 1.8 });
  }

  /** Lets the likeness rise behind him; `top` is that of its picture, from his own. */
  tower(place: { readonly centerX: number; readonly top: number }): this {
    this.giantBox.set({ ...place, visible: true });
    this.giantBox.mask('bg_boss_fade_png');
    return this;
  }

  show(picture: string): void {
    for (const part of [this.giantBox, this.bossImg]) stopTweens(part);
    this.wrathImg.visible = true;
    this.giantBox.alpha = 1;
    this.bossImg.set({ alpha: 1, top: 0 });
    setImgSkin(this.giantImg, { height: giantHeight }, picture);
    setImgSkin(this.bossImg, { height: this.height }, picture);
  }

  /** He has had enough: his wrath goes out and he sinks away. The next `show` brings him back. */
  async fall(): Promise<void> {
    this.wrathImg.visible = false;
    void tween(this.giantBox, { alpha: 0 }, fallMs);
    await tween(this.bossImg, { alpha: 0, top: 160 }, fallMs, { delay: reelMs });
  }

  /** He goes, and all that towered behind him. */
  async vanish(ms: number): Promise<void> {
    this.wrathImg.visible = false;
    await Promise.all([this.bossImg, this.giantBox].map((part) => tween(part, { alpha: 0 }, ms)));
  }

  /** He is still to come, or gone: only his shadow stands there. */
  set isFar(isFar: boolean) {
    this.wrathImg.visible = !isFar;
    this.bossImg.filter = isFar ? inInk : '';
  }

  /** Where a hero's leap ends: at his feet. */
  get landing(): { readonly bottom: number; readonly centerX: number } {
    return { bottom: designHeight - this.y - this.height, centerX: 0 };
  }
}
