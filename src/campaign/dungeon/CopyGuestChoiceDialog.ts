import { GuestCanFightType } from '../../heroes/GuestProxy.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { HeroPicker } from '../../ui/common/fight/HeroPicker.ts';
import { CopyCommand } from '../CopyCommand.ts';
import { CopyProxy } from '../CopyProxy.ts';
import { CopyGuestChoiceDialogMediator } from './CopyGuestChoiceDialogMediator.ts';

/** Lets the player choose the hero who strikes next in the timed dungeon. */
export class CopyGuestChoiceDialog extends HeroPicker {
  protected readonly mode = GuestCanFightType.Dungeon;

  constructor() {
    super();
    new CopyGuestChoiceDialogMediator(this);
  }

  protected get isDescending(): boolean {
    return retrieveProxy(CopyProxy).mGuestIsDescending;
  }
  protected set isDescending(isDescending: boolean) {
    sendNotification(CopyCommand.UPDATE_GUEST_ORDER, isDescending);
  }

  /** Unlike in other fights, the button names the order that a tap leads to, and isn't locked after a tap. */
  protected override orderName(isDescending: boolean): string {
    return super.orderName(!isDescending);
  }
  protected override goOrder(): void {
    this.turnOrder();
  }

  protected send(heroID: number): void {
    sendNotification(CopyCommand.SELECT_GUEST, heroID);
  }
}
