import { GuestCanFightType } from '../../heroes/GuestProxy.ts';
import { sendNotification } from '../../mvc/index.ts';
import { HeroPicker } from '../../ui/common/fight/HeroPicker.ts';
import { FightBossUIMediator } from './FightBossUIMediator.ts';
import { FightGuestSelectDialogMediator } from './FightGuestSelectDialogMediator.ts';

/** Lets the player choose the hero who fights a chapter's boss next. */
export class FightGuestSelectDialog extends HeroPicker {
  static mDescending = true;

  protected readonly mode = GuestCanFightType.Stage;

  constructor() {
    super();
    new FightGuestSelectDialogMediator(this);
  }

  protected get isDescending(): boolean {
    return FightGuestSelectDialog.mDescending;
  }
  protected set isDescending(isDescending: boolean) {
    FightGuestSelectDialog.mDescending = isDescending;
  }

  protected send(heroID: number): void {
    sendNotification(FightBossUIMediator.UPDATE_SELECTED_GUEST, heroID);
  }
}
