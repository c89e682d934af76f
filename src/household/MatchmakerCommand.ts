import type {
  Child,
  GlobalProposals,
  MarriageData,
  Matchmaker,
  Propose,
  ProposePresent,
  Status,
} from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

/** Which child is to take which proposal; `status`, the child's degree, sets the price. */
export interface Acceptance {
  readonly type: Propose.Type;
  readonly childID: number;
  readonly proposalID: number;
  readonly status: Child.Status;
}

interface OfChild {
  readonly childID: number;
}
interface Paid extends OfChild {
  readonly type: Propose.Type;
  readonly present: ProposePresent.Type;
}
export type Proposing = Paid & { readonly userNum?: string };
export type Approval = Paid & { readonly proposalID: number };
export interface Rejection {
  readonly proposalID: number;
  readonly rejectAll: boolean;
}

export const MatchmakerCommand = {
  DATA_INIT: notice<Matchmaker>('matchmaker_init_data'),
  MATCHMAKER_GLOBAL_PROPOSALS_RESP: notice<GlobalProposals>('matchmaker_global_proposals_resp'),
  MATCHMAKER_MARRIAGE_DATA_RESP: notice<MarriageData>('matchmaker_marriage_data_resp'),
  MATCHMAKER_PROPOSE_REQ: notice<Proposing>('matchmaker_propose_req'),
  MATCHMAKER_PROPOSE_STATUS: notice<Status>('matchmaker_propose_status'),
  MATCHMAKER_GET_GLOBAL_PROPOSALS_REQ: notice<OfChild>('matchmaker_get_global_proposals_req'),
  MATCHMAKER_GET_GLOBAL_PROPOSALS_STATUS: notice<Status>('matchmaker_get_global_proposals_status'),
  MATCHMAKER_APPROVE_PROPOSAL_REQ: notice<Approval>('matchmaker_approve_proposal_req'),
  MATCHMAKER_APPROVE_PROPOSAL_STATUS: notice<Status>('matchmaker_approve_proposal_status'),
  MATCHMAKER_CONFIRM_NEW_MARRIAGE_REQ: notice('matchmaker_confirm_new_marriage_req'),
  MATCHMAKER_CONFIRM_NEW_MARRIAGE_STATUS: notice<Status>('matchmaker_confirm_new_marriage_status'),
  MATCHMAKER_REJECT_PROPOSAL_REQ: notice<Rejection>('matchmaker_reject_proposal_req'),
  MATCHMAKER_REJECT_PROPOSAL_STATUS: notice<Status>('matchmaker_reject_proposal_status'),
  MATCHMAKER_STOP_PROPOSAL_REQ: notice<OfChild>('matchmaker_stop_proposal_req'),
  MATCHMAKER_STOP_PROPOSAL_STATUS: notice<Status>('matchmaker_stop_proposal_status'),
} as const;
