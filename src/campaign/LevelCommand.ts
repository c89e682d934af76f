import type { Stage, StageBossFightResult, StageFightResult, Status } from '../../content/proto/messages.ts';
import { type Notice, notice } from '../mvc/index.ts';

/** How a fight has ended; a blow that leaves the boss standing continues it. */
export const ResultType = { Success: 0, Fail: 1, StageClear: 3, Continue: 4 } as const;

/** What the result page tells, and the notice that follows it. */
export type FightReport = { readonly command: Notice } & (
  | { readonly type: typeof ResultType.Success | typeof ResultType.Fail; readonly result: StageFightResult }
  | {
      readonly type: typeof ResultType.StageClear | typeof ResultType.Continue;
      readonly result: StageBossFightResult;
      /** The boss, and what the blow has cost him. */
      readonly name: string;
      readonly hp: number;
    }
);

export const LevelCommand = {
  LEVEL_DATA_INIT: notice<Stage>('level_data_init'),
  LEVEL_DATA_RESP: notice<Stage>('level_data_resp'),
  LEVEL_DATA_CHANGE: notice('level_data_change'),
  /** The chapter page may show what has changed since it was drawn. */
  UPDATE_CONFIG: notice('ui_level_update_config'),

  LEVEL_FIGHT_REQ: notice('level_fight_req'),
  LEVEL_FIGHT_STATUS: notice<Status>('level_fight_status'),
  LEVEL_FIGHT_RESULT_RESP: notice<StageFightResult>('level_fight_result_resp'),
  /** The hero who strikes. */
  LEVEL_BOSS_FIGHT_REQ: notice<number>('level_boss_fight_req'),
  LEVEL_BOSS_FIGHT_STATUS: notice<Status>('level_boss_fight_status'),
  LEVEL_BOSS_FIGHT_RESULT_RESP: notice<StageBossFightResult>('level_boss_fight_result_resp'),

  /** The boss is beaten: leads on to the next chapter, which tells what it is about. */
  LEVEL_CHECK_AND_SHOW_NEXT: notice('level_check_and_show_next'),
  LEVEL_SHOW_STORY_SUMMARY: notice('level_show_story_summary'),
} as const;
