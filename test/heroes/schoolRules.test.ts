// @vitest-environment node
import { expect, test, vi } from 'vitest';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { addHero, heroes } from '../../world/features/heroes/heroes.ts';
import { newcomer, wait } from '../world/newcomer.ts';

test('a seat is for one hero, until his study is over and has been collected', () => {
  // Prevents miracles, which would multiply the experience.
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  const client = newcomer();
  const { player, world } = client;
  world.happen(() => addHero(player, 1001));
  const send = (heroID: number, seatID = 0) => client.ask(Action.SEND_HERO_TO_SCHOOL, { heroID, seatID }).code;
  const finish = () => client.ask(Action.FINISH_STUDY, { seatID: 0 }).code;
  expect([send(1000, 1), send(1040), finish()]).toEqual([Code.INVALID_ID, Code.INVALID_HERO_ID, Code.NO_DONE]);
  expect([send(1000), send(1001)]).toEqual([Code.SUCCESS, Code.INVALID_ID]);
  wait(client, 10_700);
  expect(finish()).toBe(Code.NO_DONE);
  wait(client, 101);
  expect(finish()).toBe(Code.SUCCESS);
  expect(client.got(Response.SCHOOL)?.seats).toMatchObject([{ id: 0, heroID: 0 }]);
  expect([finish(), heroes(player)[1000]!.skillExp]).toEqual([Code.NO_DONE, 20]);
  expect(client.ask(Action.EXTEND_SCHOOL_SEAT).code).toBe(Code.SUCCESS);
  expect(client.ask(Action.EXTEND_SCHOOL_SEAT).code).toBe(Code.GOLD_NO_ENOUGH);
  expect(client.ask(Action.ONE_KEY_FINISH_STUDY).code).toBe(Code.NO_ENOUGH);
});
