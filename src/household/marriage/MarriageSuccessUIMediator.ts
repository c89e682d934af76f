import { GuideCommand } from '../../home/GuideCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import type { MarriageSuccessUI } from './MarriageSuccessUI.ts';

export class MarriageSuccessUIMediator extends Mediator<MarriageSuccessUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(GuideCommand.SHOW_MEIPO_UNION_ATTR, () => void view.showGuide());
  }
}
