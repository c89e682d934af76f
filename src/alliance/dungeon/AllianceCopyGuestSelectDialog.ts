import { GuestCanFightType } from '../../heroes/GuestProxy.ts';
import { sendNotification } from '../../mvc/index.ts';
import { HeroPicker } from '../../ui/common/fight/HeroPicker.ts';
import { AllianceCopyFightUIMediator } from './AllianceCopyFightUIMediator.ts';
import { AllianceCopyGuestSelectDialogMediator } from './AllianceCopyGuestSelectDialogMediator.ts';

/** Lets the player choose the hero who strikes the alliance's boss next. */
export class AllianceCopyGuestSelectDialog extends HeroPicker {
  static mDescending = true;

  protected readonly mode = GuestCanFightType.UnionDungeon;

  constructor() {
    super();
    new AllianceCopyGuestSelectDialogMediator(this);
  }

  protected get isDescending(): boolean {
    return AllianceCopyGuestSelectDialog.mDescending;
  }
  protected set isDescending(isDescending: boolean) {
    AllianceCopyGuestSelectDialog.mDescending = isDescending;
  }

  protected send(heroID: number): void {
    sendNotification(AllianceCopyFightUIMediator.UPDATE_SELECTED_GUEST, heroID);
  }
}
