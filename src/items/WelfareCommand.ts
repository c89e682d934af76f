import type { CheckinData, Status, VIPData } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

/** The tabs of the welfare page. Each VIP level has one: the first is VIP 2's. */
export const WelfareUIType = {
  SignIn: 0,
  SecondLogin: 1,
  SevenLogin: 3,
  MonthCardGift: 5,
  YearCardGift: 6,
  FirstRechargeGift: 7,
  Miracle: 8,
  AddWX: 12,
  VIP2: 14,
  VIP8: 20,
  VIP9: 21,
} as const;

export const WelfareCommand = {
  WELFARE_SIGN_IN_DATA_INIT: notice<CheckinData>('welfare_sign_in_data_init'),
  WELFARE_VIP_DATA_INIT: notice<VIPData>('welfare_vip_data_init'),
  WELFARE_SIGN_IN_DATA_RESP: notice<CheckinData>('welfare_sign_in_data_resp'),
  WELFARE_VIP_DATA_RESP: notice<VIPData>('welfare_vip_data_resp'),

  /** Claims the reward of a day of the calendar, or of a VIP level. */
  WELFARE_SIGN_IN_GET_AWARD_REQ: notice<{ readonly day: number }>('welfare_sign_in_get_award_req'),
  WELFARE_VIP_GET_AWARD_REQ: notice<{ readonly level: number }>('welfare_vip_get_award_req'),
  WELFARE_SIGN_IN_GET_AWARD_STATUS: notice<Status>('welfare_sign_in_get_award_status'),
  WELFARE_VIP_GET_AWARD_STATUS: notice<Status>('welfare_vip_get_award_status'),

  WELFARE_SIGN_IN_UPDATE: notice('welfare_sign_in_update'),
  /** The VIP level, its rewards, or what the next level still needs has changed. */
  WELFARE_VIP_UPDATE: notice('welfare_vip_update'),
  /** Something on the welfare page may have become claimable, or have been claimed: the red dots are checked again. */
  WELFARE_UPDATE: notice('welfare_update'),
  /** False from a claim on until its reward has been shown. Meanwhile the player can't leave the page. */
  WELFARE_SET_MOUSE_ENABLED: notice<boolean>('welfare_set_mouse_enabled'),
} as const;
