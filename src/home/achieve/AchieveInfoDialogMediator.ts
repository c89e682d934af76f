import { ApplicationConstants } from '../../app/constants.ts';
import { Mediator } from '../../mvc/index.ts';
import { AchieveCommand } from '../AchieveCommand.ts';
import type { AchieveInfoDialog } from './AchieveInfoDialog.ts';

export class AchieveInfoDialogMediator extends Mediator<AchieveInfoDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(AchieveCommand.ACHIEVE_UPDATE_INFO, () => view.update());
    this.on(ApplicationConstants.SET_SIZE, () => view.resize());
  }
}
