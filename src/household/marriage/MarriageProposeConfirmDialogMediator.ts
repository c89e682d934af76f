import { GuideCommand } from '../../home/GuideCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import type { MarriageProposeConfirmDialog } from './MarriageProposeConfirmDialog.ts';

export class MarriageProposeConfirmDialogMediator extends Mediator<MarriageProposeConfirmDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(GuideCommand.SHOW_MEIPO_ZHAOQIN, () => view.showGuideBrowse());
    this.on(GuideCommand.SHOW_MEIPO_TIQIN, () => view.showGuidePropose());
  }
}
