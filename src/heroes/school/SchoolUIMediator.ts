import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { SchoolCommand } from '../SchoolCommand.ts';
import type { SchoolUI } from './SchoolUI.ts';

export class SchoolUIMediator extends Mediator<SchoolUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(SchoolCommand.UPDATE_DATA, () => view.updateData());
    this.on(SchoolCommand.TIMER_UPDATE, () => view.list.refresh());
    this.on(SchoolCommand.FINISH_TWEEN, (miracle) => view.finishTween(miracle));
    // After a lost connection the answers that would have told of a change don't come.
    this.on(GameCommand.RECEIVE_GAME, () => view.updateData());
  }
}
