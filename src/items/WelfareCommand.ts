import type { CheckinData, Status, VIPData } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

/** The tabs of the welfare page. */
export const WelfareUIType = {
  SignIn: 0,
  SecondLogin: 1,
  MonthCardGift: 5,
  YearCardGift: 6,
  FirstRechargeGift: 7,
  VIP2: 14,
  VIP8: 20,
  VIP9: 21,
} as const;

export const WelfareCommand = {
  WELFARE_SIGN_IN_DATA_INIT: notice<CheckinData>('welfare_sign_in_data_init'),
  WELFARE_VIP_DATA_INIT: notice<VIPData>('welfare_vip_data_init'),
  WELFARE_SIGN_IN_DATA_RESP: notice<CheckinData>('welfare_sign_in_data_resp'),
  WELFARE_VIP_DATA_RESP: notice<VIPData>('welfare_vip_data_resp'),
  WELFARE_SIGN_IN_GET_AWARD_STATUS: notice<Status>('welfare_sign_in_get_award_status'),
  WELFARE_VIP_GET_AWARD_STATUS: notice<Status>('welfare_vip_get_award_status'),
  WELFARE_UPDATE: notice('welfare_update'),
} as const;
