import { alive } from '../../../app/widgets/alive.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';

/** The width of a body as a share of its height. Only this takes taps: sleeves and scarves are wider, and reach over other people. */
const breadth = 0.42;

/** A person of the household in the court of the mansion. A tap opens the page that he looks after. */
export class PersonUI extends Box {
  readonly shadow = this.add(Image, { centerX: 0, bottom: -16, skin: 'ic_home_shadow_png' });
  readonly btn = this.add(ScaleButton, { centerX: 0, bottom: 0, qvClickScale: 1, qvOpenFilter: true });
  readonly figure = this.btn.add(Box, { centerX: 0, bottom: 0 });
  /** The area that the tutorial lights up. */
  readonly spot = this.add(Box, { left: -30, right: -30, bottom: 0 });
  readonly tag = this.add(Image, { name: 'qvTag' });

  /** People who stand nearer are larger. `ahead` shifts the breathing, so that they don't all breathe at the same time. */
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

  /** Moves the person sideways and up from the usual place. */
  step(aside: number, up = 0): void {
    this.shadow.set({ centerX: aside, bottom: up - 16 });
    this.btn.set({ centerX: aside, bottom: up });
    this.spot.set({ left: aside - 30, right: -aside - 30, bottom: up });
  }
}
