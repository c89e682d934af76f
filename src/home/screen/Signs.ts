import { alive, calm } from '../../app/widgets/alive.ts';
import type { Image } from '../../kit/index.ts';
import type { WorldMapUI } from '../../layouts/home/screen/WorldMapUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { HomeProxy } from '../HomeProxy.ts';
import { MapUnlockType } from '../unlock.ts';

/** The signs of the buildings: grey on those that aren't open yet, bobbing on the others. */
export class Signs {
  readonly #signs: readonly (readonly [type: MapUnlockType, sign: Image])[];

  constructor(map: WorldMapUI) {
    this.#signs = [
      [MapUnlockType.Academy, map.academyImg],
      [MapUnlockType.Restaurant, map.restaurantImg],
      [MapUnlockType.Cell, map.cellImg],
      [MapUnlockType.Search, map.searchImg],
      [MapUnlockType.Business, map.businessImg],
      [MapUnlockType.Crusade, map.crusadeImg],
      [MapUnlockType.Alliance, map.allianceImg],
      [MapUnlockType.Yamun, map.yamenImg],
      [MapUnlockType.Copy, map.copyImg],
      [MapUnlockType.Level, map.levelImg],
      [MapUnlockType.Palace, map.royalPalaceImg],
      [MapUnlockType.Ranking, map.rankImg],
      [MapUnlockType.School, map.schoolImg],
      [MapUnlockType.Home, map.homeImg],
    ];
  }

  checkWorldIconState(): void {
    for (const [type, sign] of this.#signs) {
      const { unlock } = retrieveProxy(HomeProxy).checkUnlock(type);
      sign.gray = !unlock;
      if (unlock) alive(sign, 'bob');
    }
  }

  rest(): void {
    for (const [, sign] of this.#signs) calm(sign);
  }
}
