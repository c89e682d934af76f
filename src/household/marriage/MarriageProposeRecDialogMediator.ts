import { GuideCommand } from '../../home/GuideCommand.ts';
import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import type { MarriageProposeRecDialog } from './MarriageProposeRecDialog.ts';

export class MarriageProposeRecDialogMediator extends Mediator<MarriageProposeRecDialog> {
  static readonly MATCHMAKER_UPDATE_DATA = notice('marriageProposeRecDialogMediator_update_data');

  protected override listen(): void {
    const { view } = this;
    this.on(MarriageProposeRecDialogMediator.MATCHMAKER_UPDATE_DATA, () => view.updateData());
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.updateGold());
    this.on(GuideCommand.SHOW_MEIPO_ZHAOQIN_INFO, () => view.showGuide());
  }
}
