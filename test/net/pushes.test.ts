import protobuf from 'protobufjs';
import { expect, test } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import { itemConfig } from '../../content/config/item.ts';
import { writeFrame } from '../../content/proto/frame.ts';
import { type RequestId, requests } from '../../content/proto/numbers.ts';
import { AggressProxy } from '../../src/contests/AggressProxy.ts';
import { retrieveProxy } from '../../src/mvc/index.ts';
import { GameProxy } from '../../src/net/GameProxy.ts';
import { setRank } from '../../world/features/home/career.ts';
import { receive, resources } from '../../world/features/items/purse.ts';
import { features } from '../../world/features.ts';
import { played } from '../played.ts';
import { line, schema } from './Line.ts';

/**
 * Values that aren't compared. Times run on; some values come only with a login or when asked for; others are kept by the client
 * itself; and lists without ids are never merged.
 */
const ownWays =
  /time$|loginGift|storeData\.clear|misc\.(guide|channelData|mails)|union\.(members|dungeons|newsBoard)|gottenTitleIDs|scoreRankingList|clearChallengedHeroes|outdoor\.aggressData/i;

/** All values of a record, by their paths. Rows that the server has marked with `clear` are left out. */
function valuesOf(part: unknown, place = '', values: Record<string, unknown> = {}): Record<string, unknown> {
  if (ownWays.test(place)) return values;
  if (typeof part !== 'object' || part === null) {
    if (part !== null && part !== undefined) values[place] = part;
    return values;
  }
  for (const [key, inner] of Object.entries(part)) {
    const { id = key, clear = false } = (Array.isArray(part) && typeof inner === 'object' ? inner : {}) as Record<
      string,
      unknown
    >;
    if (!clear) valuesOf(inner, `${place}.${String(Array.isArray(part) ? id : key)}`, values);
  }
  return values;
}
/** Each push replaces the crusade's whole record. The latest is only in its proxy, while the login's record keeps the first. */
const held = () => valuesOf({ ...retrieveProxy(GameProxy).game, crusade: retrieveProxy(AggressProxy).data });

const messages = protobuf.parse(schema, { keepCase: true }).root.resolveAll().lookup('msg') as protobuf.Namespace;
const chance = new Chance('pushes');

type Ids = readonly (readonly [place: string, id: unknown])[];

/** A random request with plausible values: for a field `heroID`, for example, the id of one of the player's heroes. */
function anyRequest(id: RequestId, ids: Ids): Uint8Array {
  const type = messages.lookupType(requests[id]);
  const value = ({ name, type: kind, resolvedType }: protobuf.Field) => {
    if (resolvedType instanceof protobuf.Enum) return chance.pick(Object.values(resolvedType.values));
    if (kind === 'bool') return chance.next() < 0.5;
    if (kind === 'string') return chance.pick(['business', 'agriculture', 'military', '小满']);
    if (/count|num/i.test(name)) return 1;
    const fitting = ids.filter(([place]) => place.includes(name.replace('ID', '').toLowerCase()));
    return chance.pick(fitting.length ? fitting : ids)[1];
  };
  const fields = type.fieldsArray.map((field) => [field.name, field.repeated ? [value(field)] : value(field)]);
  return writeFrame({ id, params: type.encode(Object.fromEntries(fields)).finish() });
}

test('whatever players ask for, all that is pushed adds up to what a new login brings', async () => {
  const { player, world, lose } = await played();
  world.happen(() => {
    for (let rank = 2; rank <= 12; rank++) setRank(player, rank);
    receive(player, ...Object.values(resources).map((id) => ({ id, count: 1e9 })));
    receive(player, ...Object.keys(itemConfig).map((id) => ({ id: Number(id), count: 20 })));
  });
  const asked = features.flatMap((feature) => Object.keys(feature.requests ?? {})).map((id) => Number(id) as RequestId);
  for (let day = 0; day < 8; day++) {
    await lose();
    const ids = Object.entries(held())
      .filter(([place]) => /id$/i.test(place))
      .map(([place, id]) => [place.toLowerCase(), id] as const);
    for (let i = 0; i < 150; i++) line().send(anyRequest(chance.pick(asked), ids));
    const pushed = held();
    await lose();
    expect(held()).toEqual(pushed);
  }
});
