import { alive } from '../../../app/widgets/alive.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/** Somebody of the household, who stands in the court of the mansion and leads to what he looks after. */
export class PersonUI extends Box {
  readonly shadow = this.add(Image, { centerX: 0, bottom: -16, skin: 'ic_home_shadow_png' });
  readonly btn = this.add(ScaleButton, { centerX: 0, bottom: 0, qvClickScale: 1, qvOpenFilter: true });
  /** What the tutorial shines on. */
  readonly spot = this.add(Box, { left: -20, right: -20, top: -20 });
  readonly tag = this.add(Image, { centerX: 0, bottom: -56, name: 'qvTag' });

  /** The picture's size tells how near he stands; `ahead` keeps the household from breathing as one. */
  constructor(name: string, title: string, [width, height]: readonly [number, number], ahead: number) {
    super();
    const part = (layer: string) => ({ ...fill, skin: `def/assets/home/people/${name}_${layer}.png` });
    this.btn.set({ width, height, ariaLabel: title });
    this.shadow.set({ width: width * 0.8, height: height * 0.1 });
    this.tag.skin = `zhs/assets/home/tag_home_${name}.png`;

    this.btn.add(Image, part('legs'));
    const chest = alive(this.btn.add(Box, fill), 'breathe', { seconds: 2.2, ahead });
    chest.add(Image, part('body'));
    const head = alive(chest.add(Box, fill), 'nod', { seconds: 3.7, ahead });
    head.add(Image, part('head'));
    alive(head.add(Image, part('blink')), 'blink', { seconds: 4.3, ahead });
    chest.add(Image, part('held'));
  }
}
