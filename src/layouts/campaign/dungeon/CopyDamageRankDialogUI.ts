import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { RankDialogUI } from '../../shared/RankDialogUI.ts';

/** The damage that each hunter has dealt. */
export class CopyDamageRankDialogUI extends RankDialogUI {
  readonly tipLab = this.add(ConvertLabel, {
    centerX: 0,
    top: 84,
    fontSize: 34,
    color: '#ffde9a',
    qvKey: '前100名玩家可获得排名奖励',
  });

  constructor() {
    super('伤害排行', '总伤害');
    this.table.top = 150;
    this.own.unranked = '未上榜';
  }
}
