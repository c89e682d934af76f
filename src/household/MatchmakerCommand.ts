import type { GlobalProposals, MarriageData, Matchmaker, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const MatchmakerCommand = {
  DATA_INIT: notice<Matchmaker>('matchmaker_init_data'),
  MATCHMAKER_GLOBAL_PROPOSALS_RESP: notice<GlobalProposals>('matchmaker_global_proposals_resp'),
  MATCHMAKER_MARRIAGE_DATA_RESP: notice<MarriageData>('matchmaker_marriage_data_resp'),
  MATCHMAKER_PROPOSE_STATUS: notice<Status>('matchmaker_propose_status'),
  MATCHMAKER_GET_GLOBAL_PROPOSALS_STATUS: notice<Status>('matchmaker_get_global_proposals_status'),
  MATCHMAKER_APPROVE_PROPOSAL_STATUS: notice<Status>('matchmaker_approve_proposal_status'),
  MATCHMAKER_CONFIRM_NEW_MARRIAGE_STATUS: notice<Status>('matchmaker_confirm_new_marriage_status'),
  MATCHMAKER_REJECT_PROPOSAL_STATUS: notice<Status>('matchmaker_reject_proposal_status'),
  MATCHMAKER_STOP_PROPOSAL_STATUS: notice<Status>('matchmaker_stop_proposal_status'),
} as const;
