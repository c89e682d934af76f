import { Mediator, notice } from '../../mvc/index.ts';
import { LevelCommand } from '../LevelCommand.ts';
import type { FightBossUI } from './FightBossUI.ts';

export class FightBossUIMediator extends Mediator<FightBossUI> {
  /** The player has chosen who fights next. */
  static readonly UPDATE_SELECTED_GUEST = notice<number>('ui_fight_boss_update_selected_guest');
  /** The player has closed the result of the blow. */
  static readonly CHECK_NEW_PRISONER = notice('ui_fight_boss_check_new_prisoner');

  protected override listen(): void {
    const { view } = this;
    this.on(FightBossUIMediator.UPDATE_SELECTED_GUEST, (id) => view.selectGuest(id));
    this.on(FightBossUIMediator.CHECK_NEW_PRISONER, () => view.checkNewPrisoner());
    this.on(LevelCommand.LEVEL_BOSS_FIGHT_RESULT_RESP, (result) => (view.result = result));
  }
}
