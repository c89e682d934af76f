import type { PageHooks } from '../../app/AppContainer.ts';
import { CopyDamageRankDialogUI } from '../../layouts/campaign/dungeon/CopyDamageRankDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { playerLine } from '../../ui/common/RankTable.ts';
import { CopyProxy } from '../CopyProxy.ts';

/** The ranking by damage done to the king in the hunt that is over. */
export class CopyDamageRankDialog extends CopyDamageRankDialogUI implements PageHooks {
  onUpdate(): void {
    const ranking = retrieveProxy(CopyProxy).data?.warlord?.damageRank;
    this.table.lines = ranking?.users.map(playerLine) ?? [];
    this.own.show(ranking);
  }
  onRenew(): void {
    this.onUpdate();
  }
}
