// @vitest-environment node
import { expect, test } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import { Action, type BanquetData, Response, Union } from '../../content/proto/messages.ts';
import { type RequestId, requests } from '../../content/proto/numbers.ts';
import { Life } from '../../scripts/pace/Life.ts';
import { updateAFromB } from '../../src/app/merge.ts';
import { clearShelves } from '../../src/gatherings/banquets/clearShelves.ts';
import { DAY, HOUR } from '../../world/calendar.ts';
import { allianceOf } from '../../world/features/alliance/alliances.ts';
import { features } from '../../world/features.ts';
import { type PartName, parts } from '../../world/records.ts';
import { seat } from '../alliance/fellows.ts';
import { enrich, leadAlliance } from '../whole/grandee.ts';
import { wildFrame } from '../wild.ts';
import { Client, newAccount, newcomer, wait } from './newcomer.ts';

type Row = Readonly<Record<string, unknown>>;

/** Parts that clients merge in unusual ways, so that this test can't check them. */
const special: readonly PartName[] = [
  'aggressData',
  'dungeon',
  'mainTask',
  'matchmaker',
  'nursery',
  'stage',
  'storeData',
  'tradeData',
  'unionData',
  'yamen',
];

const isGone = (row: Row): boolean => !!row['clear'] || !!(row['info'] as Row | undefined)?.['isDead'];
const idOf = (row: unknown): string => String((row as Row)['id']);

/** What is compared of a record: not its times, nor rows that are only marked as gone. A missing value means the same as 0. */
function gist(value: unknown): unknown {
  if (Array.isArray(value)) {
    // Pushes can't change lists of plain values, so only whether there are any is compared.
    if (typeof value[0] !== 'object') return !!value.length;
    const rows = (value as Row[]).filter((row) => !isGone(row)).map(gist);
    return rows.toSorted((a, b) => idOf(a).localeCompare(idOf(b)));
  }
  if (typeof value !== 'object' || value === null) return value || undefined;
  return Object.fromEntries(Object.entries(value).map(([field, inner]) => [field, /time$/i.test(field) ? 0 : gist(inner)]));
}

test('who only hears of changes holds the same records as who has just come in', () => {
  const life = new Life();
  const { world } = life.me;
  const logIn = () => {
    const client = new Client(world);
    client.ask(Action.LOGIN, newAccount(world, 'greedy'));
    const { menu, home, outdoor, misc } = client.got(Response.GAME)!;
    return { client, record: { ...menu, ...home, ...outdoor, ...misc } as Record<PartName, object> };
  };

  life.liveUntil(8);
  const { client, record } = logIn();
  client.heard.length = 0;
  for (let sitting = 0; sitting < 12; sitting++) {
    world.moveClock(7 * HOUR);
    world.tick();
    life.sit(1);
  }
  // Midnight may have passed while he was playing.
  world.tick();
  const heard = client.heard.splice(0);
  const fresh = logIn().record;
  for (const name of Object.keys(parts) as PartName[]) {
    const push = parts[name][1];
    if (push === null || special.includes(name)) continue;
    for (const { id, message } of heard) {
      if (id !== push) continue;
      if (name === 'banquetData') clearShelves(record[name] as BanquetData, message as BanquetData);
      updateAFromB(record[name], Array.isArray(record[name]) ? [message] : message);
    }
    expect.soft(gist(record[name]), name).toEqual(gist(fresh[name]));
  }
});

test('whatever a request changes for anybody is told at once, and not when the next second looks at everything', () => {
  const one = newcomer('甲');
  const { world } = one;
  const both = [one, newcomer('乙', world)];
  for (const { player } of both) world.happen(() => enrich(player));
  world.happen(() => leadAlliance(one.player));
  world.happen(() => seat(both[1]!.player, allianceOf(one.player)!, Union.Job.JOB_MEMBER));
  wait(one, 8 * DAY);

  const chance = new Chance('at once');
  const ids = features.flatMap((feature) => Object.keys(feature.requests ?? {}).map(Number)) as RequestId[];
  for (let sent = 0; sent < 400; sent++) {
    const id = chance.pick(ids);
    chance.pick(both).session.receive(wildFrame(chance, id, requests[id]));
    const steps = world.second;
    for (const step of steps.slice(0, -both.length)) step();
    for (const { heard } of both) heard.length = 0;
    // The last steps make all records again. As the clock stands still, they push nothing unless the request has left it out.
    for (const step of steps.slice(-both.length)) step();
    expect(
      both.flatMap(({ heard }) => heard),
      requests[id],
    ).toEqual([]);
  }
});
