import { aptitudes } from '../heroes/aptitudes.ts';
import { GuestProxy } from '../heroes/GuestProxy.ts';
import { type Box, Image, sineOut, tween } from '../kit/index.ts';
import { retrieveProxy } from '../mvc/index.ts';

const [count, top, size, flightMs] = [10, 200, 76, 750];
const [nearest, farthest] = [190, 340];

/** Lets icons burst from an enemy who is hit. They show the hero's best attributes, or all four if he has no best ones. */
export function flourish(target: Box, heroID: number): void {
  const best = retrieveProxy(GuestProxy).getGuestByID(heroID)?.advantages ?? [];
  const known = best.flatMap((each) => aptitudes[each] ?? []);
  const signs = known.length ? known : Object.values(aptitudes);
  for (let i = 0; i < count; i++) {
    const angle = (2 * Math.PI * (i + Math.random())) / count;
    const reach = nearest + (farthest - nearest) * Math.random();
    const place = { centerX: 0, top, width: size, height: size, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false };
    const sign = target.add(Image, { ...place, skin: signs[i % signs.length]!.icon });
    const end = {
      centerX: reach * Math.cos(angle),
      top: top + reach * Math.sin(angle),
      rotation: 200 * Math.cos(angle),
      alpha: 0,
    };
    void tween(sign, end, flightMs, { ease: sineOut }).then(() => sign.dispose());
  }
}
