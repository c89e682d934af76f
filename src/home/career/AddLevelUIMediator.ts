import { Mediator } from '../../mvc/index.ts';
import { HomeCommand } from '../HomeCommand.ts';
import type { AddLevelUI } from './AddLevelUI.ts';

export class AddLevelUIMediator extends Mediator<AddLevelUI> {
  protected override listen(): void {
    this.on(HomeCommand.HOME_CAREER_UPDATE, () => this.view.update());
  }
}
