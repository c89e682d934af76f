import { alive, calm } from '../../app/widgets/alive.ts';
import type { BuildingUI } from '../../layouts/home/screen/BuildingUI.ts';
import type { WorldMapUI } from '../../layouts/home/screen/WorldMapUI.ts';
import { checkUnlock, MapUnlockType } from '../unlock.ts';

/** The signs of the buildings: grey on those that aren't open yet, bobbing on the others. */
export class Signs {
  readonly #buildings: readonly (readonly [type: MapUnlockType, building: BuildingUI])[];

  constructor(map: WorldMapUI) {
    this.#buildings = [
      [MapUnlockType.Academy, map.imperialAcademyBtn],
      [MapUnlockType.Restaurant, map.restaurantBtn],
      [MapUnlockType.Cell, map.cellBtn],
      [MapUnlockType.Search, map.searchBtn],
      [MapUnlockType.Business, map.businessBtn],
      [MapUnlockType.Crusade, map.crusadeBtn],
      [MapUnlockType.Alliance, map.allianceBtn],
      [MapUnlockType.Yamun, map.yamenBtn],
      [MapUnlockType.Copy, map.copyBtn],
      [MapUnlockType.Level, map.levelBtn],
      [MapUnlockType.Palace, map.royalPalaceBtn],
      [MapUnlockType.Ranking, map.rankBtn],
      [MapUnlockType.School, map.schoolBtn],
      [MapUnlockType.Home, map.homeBtn],
    ];
  }

  check(): void {
    for (const [type, { sign }] of this.#buildings) {
      const { unlock } = checkUnlock(type);
      sign.gray = !unlock;
      if (unlock) alive(sign, 'bob');
    }
  }

  rest(): void {
    for (const [, { sign }] of this.#buildings) calm(sign);
  }
}
