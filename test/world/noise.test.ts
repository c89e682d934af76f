// @vitest-environment node
import { expect, test, vi } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import { Action, Code } from '../../content/proto/messages.ts';
import { type RequestId, requests } from '../../content/proto/numbers.ts';
import { features } from '../../world/features.ts';
import { setRank } from '../../world/features/home/career.ts';
import { owned, receive } from '../../world/features/items/purse.ts';
import { FRAMES, itemIDs, wildFrame } from '../wild.ts';
import { newcomer } from './newcomer.ts';

const chance = new Chance('noise');
const all = Object.keys(requests).map(Number) as RequestId[];
const built = features.flatMap((feature) => Object.keys(feature.requests ?? {}).map(Number)) as RequestId[];

const isBroken = (value: unknown): boolean =>
  typeof value === 'number'
    ? !(value >= 0 && value <= Number.MAX_SAFE_INTEGER)
    : typeof value === 'object' && value !== null && Object.values(value).some(isBroken);

function noise(): Uint8Array {
  const id = chance.pick(chance.next() < 0.8 ? built : all);
  return wildFrame(chance, id, requests[id]);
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
    const [name] = Object.entries(client.player.facts).find(([, facts]) => isBroken(facts)) ?? [];
    if (name) throw new Error(`${Buffer.from(frame).toString('hex')} broke a number in ${name}`);
  }
  expect(error).not.toHaveBeenCalled();
  expect(client.ask(Action.GET_USER_INFO, { userNum: client.player.num }).code).toBe(Code.SUCCESS);
}, 600_000);
