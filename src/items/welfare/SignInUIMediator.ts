import { Mediator } from '../../mvc/index.ts';
import { WelfareCommand } from '../WelfareCommand.ts';
import type { SignInUI } from './SignInUI.ts';

export class SignInUIMediator extends Mediator<SignInUI> {
  protected override listen(): void {
    this.on(WelfareCommand.WELFARE_SIGN_IN_UPDATE, () => this.view.update());
  }
}
