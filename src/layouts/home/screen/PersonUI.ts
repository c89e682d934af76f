import { alive } from '../../../app/widgets/alive.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';

/** How broad a body is for its height; sleeves and scarves reach further, over neighbours whose taps they mustn't take. */
const breadth = 0.42;

/** Somebody of the household, who stands in the court of the mansion and leads to what he looks after. */
export class PersonUI extends Box {
  readonly shadow = this.add(Image, { centerX: 0, bottom: -16, skin: 'ic_home_shadow_png' });
  readonly btn = this.add(ScaleButton, { centerX: 0, bottom: 0, qvClickScale: 1, qvOpenFilter: true });
  readonly figure = this.btn.add(Box, { centerX: 0, bottom: 0 });
  /** What the tutorial shines on. */
  readonly spot = this.add(Box, { left: -30, right: -30, bottom: 0 });
  readonly tag = this.add(Image, { name: 'qvTag' });

  /** The picture's size tells how near he stands; `ahead` keeps the household from breathing as one. */
  constructor(name: string, title: string, [width, height]: readonly [number, number], ahead: number) {
    super();
    this.shadow.set({ width: width * 0.8, height: height * 0.1 });
    this.mouseThrough = true;
    this.btn.set({ width: breadth * height, height, ariaLabel: title });
    this.figure.set({ width, height });
    this.spot.height = height + 10;
    this.tag.onTap(() => {});
    this.tag.skin = `zhs/assets/home/tag_home_${name}.png`;

    /** Each part covers only its own share of the figure. */
    const part = (layer: string, x: number, y: number, w: number, h: number) => ({
      x: x * width,
      y: y * height,
      width: w * width,
      height: h * height,
      skin: `def/assets/home/people/${name}${layer}.png`,
    });
    alive(this.figure.add(Image, part('', 0, 0, 1, 1)), 'breathe', { ahead });
    const head = alive(this.figure.add(Image, part('_head', 0.28, 0, 0.44, 0.56)), 'nod', { ahead });
    alive(head.add(Image, part('_blink', 0.1, 0.14, 0.24, 0.14)), 'blink', { seconds: 4.3, ahead });
  }

  /** Moves him from the middle of his place's foot. */
  step(aside: number, up = 0): void {
    this.shadow.set({ centerX: aside, bottom: up - 16 });
    this.btn.set({ centerX: aside, bottom: up });
    this.spot.set({ left: aside - 30, right: -aside - 30, bottom: up });
  }
}
