import { Mediator } from '../../mvc/index.ts';
import { SchoolCommand } from '../SchoolCommand.ts';
import type { SchoolUI } from './SchoolUI.ts';

export class SchoolUIMediator extends Mediator<SchoolUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(SchoolCommand.UPDATE_DATA, () => view.updateData());
    this.on(SchoolCommand.TIMER_UPDATE, () => view.list.refresh());
  }
}
