import {
  Action,
  ActivityRankingList,
  type CreateRole,
  type Draft,
  type GetActivityRankingList,
  type GetActivityRewards,
  type GetChannelHistory,
  Propose,
  type Status,
  type UseItem,
  Yamen,
  type YamenChallenge,
} from '../../content/proto/messages.ts';
import { type Request, type RequestId, requests } from '../../content/proto/numbers.ts';
import { currentLanguage } from '../app/settings.ts';
import { sendNotification } from '../mvc/index.ts';
import { NetCommand } from './NetCommand.ts';

type Fields<Id extends RequestId> = Draft<Request<Id>>;
type Way<Id extends RequestId> = string | ((body: never) => Fields<Id>);
/** A message with a field `id` must have an entry in `ways`, because the `id` of a request is its number. */
type NeededWays = { readonly [Id in RequestId as 'id' extends keyof Request<Id> ? Id : never]: Way<Id> };

const { USER } = ActivityRankingList.Type;
const { CHALLENGE, REVENGE } = Yamen.BattleType;

/**
 * How messages get their fields from a request's body. Those that aren't listed take them as they are. A text is the name of the
 * body's field that becomes the message's `id`, since the body's own `id` is the number of the request. A function returns all
 * fields.
 */
const ways = {
  0: (_body: object) => ({}),
  [Action.SHARE_SUCCESS]: (_body: object) => ({}),
  [Action.CREATE_ROLE]: (body: Omit<Draft<CreateRole>, 'lang'>) => ({ ...body, lang: currentLanguage }),
  [Action.USE_ITEM]: ({ params, ...body }: Omit<Draft<UseItem>, 'params'> & { params?: string | readonly string[] }) => ({
    ...body,
    targetID: body.targetID || null,
    params: [params ?? []].flat(),
  }),
  [Action.MANUAL_DISASTER_RELIEF]: 'visitId',
  [Action.DUNGEON_FIGHT]: 'copyID',
  [Action.BUY_DUNGEON_CREDIT_GOOD]: 'itemID',
  [Action.GET_MAIL_CONTENT]: 'mailID',
  [Action.GET_ATTACHMENT]: 'mailID',
  [Action.GET_CHANNEL_HISTORY]: (body: Draft<GetChannelHistory>) => ({ ...body, sentenceId: body.sentenceId || null }),
  [Action.GIFT_GET]: 'giftID',
  [Action.GET_STORE_ITEM]: 'storeID',
  [Action.GET_STORE_GIFT]: 'storeID',
  [Action.GET_ACTIVITY_REWARDS]: (body: Draft<GetActivityRewards>) => ({
    ...body,
    targetID: body.targetID || null,
    specialRewardID: body.specialRewardID || null,
  }),
  [Action.GET_ACTIVITY_RANKING_LIST]: (body: Draft<GetActivityRankingList>) => ({
    ...body,
    type: body.type || USER,
    unionID: body.unionID || null,
  }),
  [Action.ACTIVITY_RANKING_LIST_GET_REWARD]: (body: Draft<ActivityRankingList.GetReward>) => ({
    ...body,
    type: body.type || USER,
  }),
  [Action.BUY_ACTIVITY_CREDIT_ITEM]: 'goodID',
  [Action.BUY_YAMEN_BATTLE_ITEM]: 'itemID',
  [Action.BATTLE]: 'index',
  [Action.GET_BATTLE_LOTTERY]: 'lotteryID',
  /** `typeID` names the target: a row of the news board or an enemy, depending on `type`. */
  [Action.YAMEN_CHALLENGE]: ({ typeID, ...body }: Omit<Draft<YamenChallenge>, 'newsID' | 'enemyID'> & { typeID?: number }) => ({
    ...body,
    newsID: body.type === CHALLENGE ? typeID : null,
    enemyID: body.type === REVENGE ? typeID : null,
  }),
  [Action.CONSTRUCT_UNION]: 'buildID',
  [Action.PROPOSE]: (body: Draft<Propose>) => ({ ...body, userNum: body.type === Propose.Type.USER ? body.userNum : null }),
} as const satisfies NeededWays & { readonly [Id in RequestId]?: Way<Id> };

type Ways = typeof ways;
type Body<Id extends RequestId> = Id extends keyof Ways
  ? Ways[Id] extends (body: infer Own) => unknown
    ? Own
    : Omit<Fields<Id>, 'id'> & {
        [Name in Ways[Id] & string]: 'id' extends keyof Request<Id> ? NonNullable<Request<Id>['id']> : never;
      }
  : Fields<Id>;

type Requests = { readonly [Id in RequestId]: { readonly id: Id } & Readonly<Body<Id>> };
/** What a feature asks of the server: the number of the request, and its fields. */
export type SocketRequest = Requests[RequestId];

/** Asks the game server for something: the answer comes as the status notice of the request's feature. */
export const request = (body: SocketRequest): void => sendNotification(NetCommand.SOCKET_REQUEST, body);

const answered = new WeakMap<Status, SocketRequest>();

export const noteRequest = (status: Status, request: SocketRequest): void => void answered.set(status, request);

/** The request that a status answers, with all its fields. The status itself holds only the request's number. */
export function requestOf<Id extends RequestId>(id: Id, status: Status): Requests[Id] | undefined {
  const request = answered.get(status);
  return request?.id === id ? (request as Requests[Id]) : undefined;
}

/** The name and the fields of the message that a request sends. */
export function requestMessage(body: SocketRequest): readonly [(typeof requests)[RequestId], object] {
  const name = requests[body.id];
  if (!name) throw new Error(`Request ${String(body.id)} doesn't exist: nothing was sent`);
  const way = (ways as Readonly<Record<number, string | ((body: SocketRequest) => object)>>)[body.id];
  if (!way) return [name, body];
  return [name, typeof way === 'string' ? { ...body, id: (body as unknown as Record<string, unknown>)[way] } : way(body)];
}
