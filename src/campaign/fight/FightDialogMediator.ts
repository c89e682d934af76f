import { GuideCommand } from '../../home/GuideCommand.ts';
import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { LevelCommand } from '../LevelCommand.ts';
import type { FightDialog } from './FightDialog.ts';

export class FightDialogMediator extends Mediator<FightDialog> {
  /** The player has closed the result of the fight. */
  static readonly FIGHT_UPDATE_VIEW = notice('ui_fight_update_view');

  protected override listen(): void {
    const { view } = this;
    this.on(LevelCommand.LEVEL_FIGHT_RESULT_RESP, (result) => (view.result = result));
    this.on(LevelCommand.LEVEL_DATA_CHANGE, () => view.isPopup && view.updateView());
    this.on(FightDialogMediator.FIGHT_UPDATE_VIEW, () => view.updateView());
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.updateResource());
    this.on(GuideCommand.CLICK_LEVEL_FIGHT, () => view.guideFight());
  }
}
