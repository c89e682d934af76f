/*
 * Redraws the news board whenever the yamen data change, so that new victories appear in it.
 */
import { Mediator } from '../../../mvc/index.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import type { YamunMoreInfoUI } from './YamunMoreInfoUI.ts';

export class YamunMoreInfoUIMediator extends Mediator<YamunMoreInfoUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(YamunCommand.DATA_UPDATE, () => view.onUpdate());
  }
}
