import { Mediator } from '../../mvc/index.ts';
import { WivesCommand } from '../WivesCommand.ts';
import type { AwardUI } from './AwardUI.ts';

export class AwardUIMediator extends Mediator<AwardUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(WivesCommand.AWARD_DATA_UPDATE, () => view.updateData());
    this.on(WivesCommand.SHOW_WIFE_AWARD_TWEEN, (status) => view.showWifeAwardTween(status));
  }
}
