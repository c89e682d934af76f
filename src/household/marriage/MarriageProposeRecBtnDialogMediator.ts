import { Mediator, notice } from '../../mvc/index.ts';
import type { MarriageProposeRecBtnDialog } from './MarriageProposeRecBtnDialog.ts';

export class MarriageProposeRecBtnDialogMediator extends Mediator<MarriageProposeRecBtnDialog> {
  static readonly MATCHMAKER_UPDATE_DATA = notice('marriageProposeRecBtnDialogMediator_update_data');

  protected override listen(): void {
    const { view } = this;
    this.on(MarriageProposeRecBtnDialogMediator.MATCHMAKER_UPDATE_DATA, () => view.onUpdate());
  }
}
