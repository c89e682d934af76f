import { setImgSkin } from '../../app/resources.ts';
import { alive } from '../../app/widgets/alive.ts';
import { Box, designHeight, Image } from '../../kit/index.ts';

const height = 980;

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

/** A boss in the flames of his wrath, half as high as the page. */
export class BossUI extends Box {
  readonly wrathImg = this.add(Image, { centerX: 0, top: -90, width: 1120, height: 1120, skin: 'bg_boss_wrath_png' });
  readonly bossImg = alive(this.add(Image, { centerX: 0, top: 0 }), 'breathe');

  constructor() {
    super();
    this.set({ left: 0, right: 0, height, mouseEnabled: false });
    alive(this.wrathImg, 'pulse', { seconds: 1.8 });
  }

  show(picture: string): void {
    setImgSkin(this.bossImg, { height }, picture);
  }

  /** He is still to come, or gone: only his shadow stands there. */
  set isFar(isFar: boolean) {
    this.wrathImg.visible = !isFar;
    this.bossImg.filter = isFar ? 'brightness(.35) saturate(.5)' : '';
  }

  /** Where a hero's leap ends: at his chest. */
  get landing(): { readonly bottom: number; readonly centerX: number } {
    return { bottom: designHeight - this.y - 0.8 * height, centerX: 0 };
  }
}
