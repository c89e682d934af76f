import { GuideCommand } from '../../home/GuideCommand.ts';
import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import type { MarriageProposeReqDialog } from './MarriageProposeReqDialog.ts';

export class MarriageProposeReqDialogMediator extends Mediator<MarriageProposeReqDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.choicePropList.refresh());
    this.on(GuideCommand.SHOW_MEIPO_TIQIN_INFO1, () => view.showGuide(view.objBox));
    this.on(GuideCommand.SHOW_MEIPO_TIQIN_INFO2, () => view.showGuide(view.choicePropList.getCell(0)?.btn, 5));
    this.on(GuideCommand.SHOW_MEIPO_TIQIN_INFO3, () => view.showGuide(view.choicePropList.getCell(1)?.btn, 5));
  }
}
