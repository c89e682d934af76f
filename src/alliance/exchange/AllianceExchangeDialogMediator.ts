import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';

export abstract class AllianceExchangeDialogMediator extends Mediator<Box> {
  static readonly BUY_UNION_STORE_GOOD_STATUS = notice<Status>('allianceExchangeDialogMediator_buy_union_store_good_status');
}
