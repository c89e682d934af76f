import type { Stage, StageBossFightResult, StageFightResult, Status } from '../../content/proto/messages.ts';
import { type Notice, notice } from '../mvc/index.ts';

/** How a fight has ended. `Continue`: the boss still stands after a blow. */
export const ResultType = { Success: 0, Fail: 1, StageClear: 3, Continue: 4 } as const;

/** What the result page shows, and the notice that it sends when it closes. */
export type FightReport = { readonly command: Notice } & (
  | { readonly type: typeof ResultType.Success | typeof ResultType.Fail; readonly result: StageFightResult }
  | {
      readonly type: typeof ResultType.StageClear | typeof ResultType.Continue;
      readonly result: StageBossFightResult;
      /** The boss's name, and the hit points that he has lost. */
      readonly name: string;
      readonly hp: number;
    }
);

export const LevelCommand = {
  LEVEL_DATA_INIT: notice<Stage>('level_data_init'),
  LEVEL_DATA_RESP: notice<Stage>('level_data_resp'),
  LEVEL_DATA_CHANGE: notice('level_data_change'),
  /** Redraws the chapter's page, unless a fight is still playing. */
  UPDATE_CONFIG: notice('ui_level_update_config'),

  LEVEL_FIGHT_REQ: notice('level_fight_req'),
  LEVEL_FIGHT_STATUS: notice<Status>('level_fight_status'),
  LEVEL_FIGHT_RESULT_RESP: notice<StageFightResult>('level_fight_result_resp'),
  /** Lets the hero with this id strike at the boss. */
  LEVEL_BOSS_FIGHT_REQ: notice<number>('level_boss_fight_req'),
  LEVEL_BOSS_FIGHT_STATUS: notice<Status>('level_boss_fight_status'),
  LEVEL_BOSS_FIGHT_RESULT_RESP: notice<StageBossFightResult>('level_boss_fight_result_resp'),

  /** Leads from a beaten boss to the next chapter. */
  LEVEL_CHECK_AND_SHOW_NEXT: notice('level_check_and_show_next'),
  LEVEL_SHOW_STORY_SUMMARY: notice('level_show_story_summary'),
} as const;
