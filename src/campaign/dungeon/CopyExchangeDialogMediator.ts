import { Mediator } from '../../mvc/index.ts';
import { CopyCommand } from '../CopyCommand.ts';
import type { CopyExchangeDialog } from './CopyExchangeDialog.ts';

export class CopyExchangeDialogMediator extends Mediator<CopyExchangeDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(CopyCommand.DATA_UPDATE, () => view.onUpdate());
  }
}
