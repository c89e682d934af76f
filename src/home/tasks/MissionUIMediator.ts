import { Mediator } from '../../mvc/index.ts';
import { HomeCommand } from '../HomeCommand.ts';
import type { MissionUI } from './MissionUI.ts';

export class MissionUIMediator extends Mediator<MissionUI> {
  protected override listen(): void {
    this.on(HomeCommand.HOME_MISSION_UPDATE, () => this.view.updateData());
  }
}
