import { Mediator } from '../../mvc/index.ts';
import { AchieveCommand } from '../AchieveCommand.ts';
import type { AchieveUI } from './AchieveUI.ts';

export class AchieveUIMediator extends Mediator<AchieveUI> {
  protected override listen(): void {
    this.on(AchieveCommand.ACHIEVE_UPDATE_ACHIEVE, () => this.view.update());
  }
}
