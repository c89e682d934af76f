import { MainTask } from '../../../content/proto/messages.ts';
import { UnionProxy } from '../../alliance/UnionProxy.ts';
import { PropId } from '../../app/constants.ts';
import type { BodyOf, PageKey } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { WelfareUIType } from '../../items/WelfareCommand.ts';
import { type BodyArgs, type Notice, retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { HomeProxy } from '../HomeProxy.ts';

/** Leads the player to where a task is done, or tells what keeps him from it. */
type Way = (params: readonly number[]) => string | undefined;

function open<Key extends PageKey>(key: Key, ...[body]: BodyArgs<BodyOf<Key>>): undefined {
  sendNotification(SceneCommand[`SHOW_${key}`] as Notice<unknown>, body);
  return undefined;
}

/** Opens a page that belongs to the city. The map opens below it, so the player comes back there. */
function openOutside<Key extends PageKey>(key: Key, ...body: BodyArgs<BodyOf<Key>>): undefined {
  sendNotification(SceneCommand.SHOW_MAP);
  return open(key, ...body);
}

function openMarriage(): string | undefined {
  const { single = [], married = [] } = retrieveProxy(HomeProxy).data?.matchmaker ?? {};
  return single.length || married.length ? open('MARRIAGE') : '暂无可联姻子嗣';
}

/** Items that are used elsewhere than in the bag. */
const items: Readonly<Record<number, Way>> = {
  [PropId.zwl]: () => open('PUBLIC_FUN'),
  [PropId.tld]: () => openOutside('SEARCH'),
  [PropId.hld]: () => open('CHILDREN'),
  [PropId.tzs]: () => openOutside('YAMUN'),
};

const { Type } = MainTask;

const rows: readonly (readonly [way: Way, ...kinds: MainTask.Type[]])[] = [
  [(params) => (items[params[0] ?? 0] ?? (() => open('PROP')))(params), Type.ITEM_USE],
  [() => open('STEWARD'), Type.HANDLE_BUSINESS, Type.HANDLE_AGRICULTURE, Type.HANDLE_MILITARY],
  [() => open('GUEST'), Type.HERO_LEVEL, Type.ANY_HERO_LEVEL, Type.HERO_STATUS, Type.UPGRADE_HERO_SKILL],
  [() => open('GUEST'), Type.SCROLL_USE, Type.POWER],
  [() => open('PUBLIC_FUN'), Type.HANDLE_AFFAIR],
  [() => open('USER_INFO'), Type.CAREER_LEVEL],
  [() => open('WIVES'), Type.RANDOM_PLAY, Type.UPGRADE_GIRL_SKILL, Type.GRANT_GIRL],
  [() => open('WIVES', { mission: true }), Type.PLAY],
  [() => open('CHILDREN'), Type.CHILDREN_NUM, Type.CHILDREN_TRAIN, Type.CHILDREN_SEAT],
  [openMarriage, Type.CHILDREN_MARRIAGE],
  [() => open('RANKING'), Type.WORSHIP],
  [() => open('WELFARE', WelfareUIType.SignIn), Type.CHECKIN],
  [() => open('STORE'), Type.STORE_BUY],
  [() => openOutside('LEVEL'), Type.STAGE_FIGHT],
  [() => openOutside('CELL'), Type.PUNISH_PRISONER],
  [() => openOutside('SEARCH'), Type.VISIT],
  [() => openOutside('PALACE'), Type.GREET],
  [() => openOutside('SCHOOL'), Type.SCHOOL_LEARN, Type.SCHOOL_SEAT],
  [() => openOutside('YAMUN'), Type.YAMEN_BATTLE, Type.CHALLENGE_BOOK],
  [
    () => openOutside(retrieveProxy(UnionProxy).data?.union ? 'ALLIANCE' : 'NO_ALLIANCE'),
    Type.UNION_JOIN,
    Type.UNION_CONSTRUCT,
    Type.UNION_EXCHANGE,
    Type.UNION_LEVEL,
  ],
];

/** Where the work of each kind of task is done. */
export const destinations: ReadonlyMap<MainTask.Type | null, Way> = new Map(
  rows.flatMap(([way, ...kinds]) => kinds.map((kind) => [kind, way] as const)),
);
