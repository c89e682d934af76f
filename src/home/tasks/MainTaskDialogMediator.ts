import { Mediator } from '../../mvc/index.ts';
import { ShareCommand } from '../../net/ShareCommand.ts';
import { MainTaskCommand } from '../MainTaskCommand.ts';
import type { MainTaskDialog } from './MainTaskDialog.ts';

export class MainTaskDialogMediator extends Mediator<MainTaskDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(MainTaskCommand.UPDATE_MAIN_TASK, () => view.updateView());
    this.on(ShareCommand.SOCIAL_DATA_UPDATE, () => view.updateView());
  }
}
