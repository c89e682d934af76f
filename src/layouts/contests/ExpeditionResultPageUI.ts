import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { Image } from '../../kit/index.ts';
import { ResultTitle } from '../../ui/common/ResultTitle.ts';
import { resultBand, ResultPageUI } from '../shared/ResultPageUI.ts';

/** The outcome of a trade or of a fight in the crusade: a defeat has a band of its own. */
export class ExpeditionResultPageUI extends ResultPageUI {
  readonly failBox = this.add(Image, { ...resultBand, centerY: 0, height: 300 });
  readonly failTitle = this.failBox.add(ResultTitle, { centerX: 0, top: -30 });
  readonly failLab = this.failBox.add(ConvertLabel, {
    centerX: 0,
    centerY: 20,
    fontSize: 50,
    color: '#ffffff',
    qvKey: '请官老爷再接再厉哦',
  });
}
