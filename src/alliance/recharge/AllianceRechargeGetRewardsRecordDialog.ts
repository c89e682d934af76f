import { ActivityProxy } from '../../activities/ActivityProxy.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { convertDayTime } from '../../app/format.ts';
import { caption } from '../../app/text.ts';
import { AllianceRechargeGetRewardsRecordDialogUI } from '../../layouts/alliance/recharge/AllianceRechargeGetRewardsRecordDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';

/** The members who have claimed a tier's reward, in the order of their claims. */
export class AllianceRechargeGetRewardsRecordDialog extends AllianceRechargeGetRewardsRecordDialogUI implements PageHooks {
  onUpdate(): void {
    const { records = [], limit } = retrieveProxy(ActivityProxy).unionChargeActivityRecordsData ?? {};
    this.numberLab.text = caption('领取人数', `${records.length}/${limit ?? 0}`);
    this.table.lines = records.map(({ name, time }, index) => ({
      rank: index + 1,
      name,
      score: convertDayTime(time ?? 0, ':', 'time'),
    }));
  }
}
