import { Code, Union } from '../../../content/proto/messages.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { type Alliance, allianceOf, seatOf } from './alliances.ts';

/** The refusal if a player's job doesn't allow what he asks for. */
export const NO_RIGHT = Code.LEVEL_NO_ENOUGH;

/** The player's alliance, if he holds at least that job in it; else a refusal. */
export function ownAlliance(player: Player, atLeast: Union.Job = Union.Job.JOB_MEMBER): Alliance {
  const alliance = allianceOf(player) ?? refuse(Code.UNION_NOT_FOUND);
  return seatOf(alliance, player.num)!.job <= atLeast ? alliance : refuse(NO_RIGHT);
}
