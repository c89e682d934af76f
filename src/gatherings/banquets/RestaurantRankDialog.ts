import type { PageHooks } from '../../app/AppContainer.ts';
import { RestaurantRankDialogUI } from '../../layouts/gatherings/banquets/RestaurantRankDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { playerLine } from '../../ui/common/RankTable.ts';
import { RestaurantProxy } from '../RestaurantProxy.ts';

/** The ranking by banquet score. `RestaurantUI` fetches it before it opens this dialog. */
export class RestaurantRankDialog extends RestaurantRankDialogUI implements PageHooks {
  onUpdate(): void {
    const ranking = retrieveProxy(RestaurantProxy).data?.scoreRankingList;
    this.table.lines = ranking?.users.map(playerLine) ?? [];
    this.own.show(ranking);
  }
  onRenew(): void {
    this.onUpdate();
  }
}
