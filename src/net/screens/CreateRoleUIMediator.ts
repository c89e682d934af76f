import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import type { CreateRoleUI } from './CreateRoleUI.ts';

export class CreateRoleUIMediator extends Mediator<CreateRoleUI> {
  /** There are names to choose from. */
  static readonly UPDATE_EDIT_USER_NMAE = notice('create_role_update_edit_user_name');
  static readonly CREATE_USER_STATUS = notice<Status>('create_role_create_user_status');

  protected override listen(): void {
    this.on(CreateRoleUIMediator.UPDATE_EDIT_USER_NMAE, () => this.view.offerName());
    this.on(CreateRoleUIMediator.CREATE_USER_STATUS, (status) => this.view.createUserStatus(status));
  }
}
