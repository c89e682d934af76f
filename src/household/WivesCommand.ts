import type { GirlData, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export interface SkillLesson {
  readonly girlID: number;
  readonly skillID: number;
}

export const WivesCommand = {
  WIVES_DATA_INIT: notice<GirlData>('wives_data_init'),
  Receive_GirlData: notice<GirlData>('Receive_GirlData'),
  /** Selects the wife that the wife's page shows, by id. */
  WIVES_SELECT_INFO: notice<number>('wives_select_info'),
  WIVES_PLAY_GIRL: notice<{ readonly girlID: number }>('wives_play_girl'),
  WIVES_RANDOM_PLAY_GIRL: notice('wives_random_play_girl'),
  WIVES_UPDATE_GIRL_SKILL: notice<SkillLesson>('wives_update_girl_skill'),
  SET_ONE_KEY_PLAY: notice<boolean>('set_one_key_play'),
  WIVES_PLAY_GIRL_STATUS: notice<Status>('wives_play_girl_status'),
  WIVES_RANDOM_PLAY_GIRL_STATUS: notice<Status>('wives_random_play_girl_status'),
  WIVES_UPDATE_GIRL_SKILL_STATUS: notice<Status>('wives_update_girl_skill_status'),
  SET_ONE_KEY_PLAY_STATUS: notice<Status>('set_one_key_play_status'),

  WIVES_UPDATE_WIVES: notice('wives_update_wives'),
  /** Another wife was selected, or the data of the selected one has changed. */
  WIVES_UPDATE_WIFE: notice('wives_update_wife'),
  /** Sent every second while energy is recovering. */
  TIMER_UPDATE: notice('energy_timer_update'),
} as const;
