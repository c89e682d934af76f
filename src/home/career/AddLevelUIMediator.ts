import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { HomeCommand } from '../HomeCommand.ts';
import type { AddLevelUI } from './AddLevelUI.ts';

export class AddLevelUIMediator extends Mediator<AddLevelUI> {
  protected override listen(): void {
    this.on(HomeCommand.HOME_CAREER_UPDATE, () => this.view.update());
    // The record of a new login may hold a promotion whose answer got lost.
    this.on(GameCommand.RECEIVE_GAME, () => this.view.update());
    this.on(HomeCommand.HOME_HANDLE_UPDATE_CAREER_STATUS, (status) => this.view.updateCareerStatus(status));
  }
}
