import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import type { NavigationBarUI } from './NavigationBarUI.ts';

/** One for each page that has a bar. */
export class NavigationBarUIMediator extends Mediator<NavigationBarUI> {
  protected override listen(): void {
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => this.view.updateResource());
    this.on(HomeCommand.HOME_CAREER_UPDATE, () => this.view.updateCareer());
    this.on(GameCommand.RECEIVE_GAME, () => this.view.updateCareer());
  }
}
