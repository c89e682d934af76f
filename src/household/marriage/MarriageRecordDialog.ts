import type { PageHooks } from '../../app/AppContainer.ts';
import { MarriageRecordDialogUI } from '../../layouts/household/marriage/MarriageRecordDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { MatchmakerProxy } from '../MatchmakerProxy.ts';

/** So high is the landscape below the rows; more of them would lie across its moon. */
const sceneryHeight = 700;

/** The player's in-laws, by how many marriages join the two houses. */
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
