import { Mediator, notice } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import type { AllianceCopyFightUI } from './AllianceCopyFightUI.ts';

export class AllianceCopyFightUIMediator extends Mediator<AllianceCopyFightUI> {
  /** The player has chosen the hero who strikes next. */
  static readonly UPDATE_SELECTED_GUEST = notice<number>('allianceCopyFightUIMediator_update_selected_guest');
  /** The player has read what the blow has done. */
  static readonly UPDATE_VIEW = notice('allianceCopyFightUIMediator_update_view');

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceCopyFightUIMediator.UPDATE_SELECTED_GUEST, (id) => view.updateSelectedGuest(id));
    this.on(AllianceCopyFightUIMediator.UPDATE_VIEW, () => view.updateView());
    this.on(GameCommand.RECEIVE_GAME, () => void view.enterAnew());
  }
}
