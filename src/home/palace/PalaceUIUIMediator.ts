import { Mediator } from '../../mvc/index.ts';
import { HomeCommand } from '../HomeCommand.ts';
import { PalaceCommand } from '../PalaceCommand.ts';
import type { PalaceUI } from './PalaceUI.ts';

export class PalaceUIUIMediator extends Mediator<PalaceUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(PalaceCommand.DATA_UPDATE, () => view.updateData());
    this.on(HomeCommand.HOME_CAREER_UPDATE, () => view.updateData());
  }
}
