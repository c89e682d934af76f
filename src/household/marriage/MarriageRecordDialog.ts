import type { PageHooks } from '../../app/AppContainer.ts';
import { MarriageRecordDialogUI } from '../../layouts/household/marriage/MarriageRecordDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { MatchmakerProxy } from '../MatchmakerProxy.ts';

/** The height of the landscape below the rows. It is hidden if the rows leave less room, because they would cover its moon. */
const sceneryHeight = 700;

/** Ranks the player's in-laws by the number of marriages between the two families. */
export class MarriageRecordDialog extends MarriageRecordDialogUI implements PageHooks {
  onUpdate(): void {
    const records = retrieveProxy(MatchmakerProxy).orderRecordByTimes();
    this.table.lines = records.map(({ userName, times }, index) => ({ rank: index + 1, name: userName, score: times }));
    this.scenery.visible = this.table.scoreList.room > sceneryHeight;
  }

  onRenew(): void {
    this.onUpdate();
  }
}
