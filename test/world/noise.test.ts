// @vitest-environment node
import { readFileSync } from 'node:fs';
import protobuf from 'protobufjs';
import { expect, test, vi } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import { items } from '../../content/config/items/all.ts';
import { writeFrame } from '../../content/proto/frame.ts';
import { Code } from '../../content/proto/messages.ts';
import { type RequestId, requests } from '../../content/proto/numbers.ts';
import { features } from '../../world/features.ts';
import { setRank } from '../../world/features/career.ts';
import { owned, receive } from '../../world/features/purse.ts';
import { newcomer } from './newcomer.ts';

/** A longer run: `NOISE=100000 npx vitest run test/world/noise`. */
const FRAMES = Number(process.env['NOISE'] ?? 2000);

const { root } = protobuf.parse(readFileSync('content/proto/merged.proto', 'utf8'), { keepCase: true });
root.resolveAll();
const chance = new Chance('noise');
const numbers = [0, 1, 1, 2, 3, 5, 1000, 10_203, 2018, 4_294_967_295, -1, 0.5, 1e300, NaN, -Infinity];
const texts = ['business', 'military', '', '甲', '__proto__', '<b>', '0'.repeat(3000), '\u0000'];
const itemIDs = Object.values(items).map(([id]) => id);

/** A message as a broken or ill-meaning client might make it: right in form, wild in content. */
function wild(type: protobuf.Type): object {
  const value = (field: protobuf.Field): unknown => {
    if (field.resolvedType instanceof protobuf.Type) return wild(field.resolvedType);
    if (field.type === 'string') return chance.pick(texts);
    if (field.type === 'bool') return chance.next() < 0.5;
    return field.name === 'itemID' && chance.next() < 0.7 ? chance.pick(itemIDs) : chance.pick(numbers);
  };
  const chosen = type.fieldsArray.filter((field) => field.required || chance.next() < 0.8);
  return Object.fromEntries(chosen.map((field) => [field.name, field.repeated ? [value(field)] : value(field)]));
}

const all = Object.keys(requests).map(Number) as RequestId[];
const built = features.flatMap((feature) => Object.keys(feature.requests ?? {}).map(Number)) as RequestId[];

function noise(): Uint8Array {
  const id = chance.pick(chance.next() < 0.8 ? built : all);
  const type = root.lookupType(`msg.${requests[id]}`);
  const frame = writeFrame({ id, params: type.encode(wild(type)).finish() });
  if (chance.next() < 0.6) return frame;
  for (let hits = 1 + chance.next() * 3; hits > 0; hits--) frame[Math.floor(chance.next() * frame.length)] = chance.next() * 256;
  return frame.subarray(0, Math.ceil(chance.next() * 1.5 * frame.length));
}

test('no frame, however broken, stops the world or spoils its records', () => {
  const error = vi.spyOn(console, 'error');
  const client = newcomer('甲');
  client.world.happen(() => {
    setRank(client.player, 12);
    for (const id of itemIDs) receive(client.player, { id, count: 50 });
  });
  for (let sent = 0; sent < FRAMES; sent++) {
    const frame = noise();
    client.heard.length = 0;
    client.session.receive(frame);
    const spoilt = Object.entries(owned(client.player)).find(([, count]) => !Number.isSafeInteger(count) || count < 0);
    if (spoilt) throw new Error(`${Buffer.from(frame).toString('hex')} left ${spoilt[1]} of item ${spoilt[0]}`);
  }
  expect(error).not.toHaveBeenCalled();
  expect(client.ask(142, { userNum: client.player.num }).code).toBe(Code.SUCCESS);
}, 600_000);
