import type { Hero } from '../../../../content/proto/messages.ts';
import { setImgSkin } from '../../../app/resources.ts';
import { caption, qvConcatText } from '../../../app/text.ts';
import type { Image, Label } from '../../../kit/index.ts';

/** Shown while no hero can fight, and again if the player tries to strike. */
export const nobodyToFight = '没有门客可以出战';

/** Shows the hero who strikes next with his power, or an empty robe when nobody can. */
export function showFighter(figure: Image, power: Label, hero: Pick<Hero, 'id' | 'attack'> | undefined): void {
  setImgSkin(figure, { height: figure.height }, `gd_full_${hero?.id ?? 0}_png`);
  power.text = hero ? caption('战斗力', hero.attack ?? 0) : qvConcatText(nobodyToFight);
}
