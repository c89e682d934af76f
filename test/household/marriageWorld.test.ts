// @vitest-environment node
import { expect, test } from 'vitest';
import { itemID } from '../../content/config/items/all.ts';
import { Action, Code, Propose, ProposePresent, ProposeStatus, Response, Sex } from '../../content/proto/messages.ts';
import { DAY, HOUR, MINUTE } from '../../world/calendar.ts';
import { deeds } from '../../world/deeds.ts';
import { power } from '../../world/features/home/career.ts';
import { bringUp } from '../../world/features/household/children.ts';
import { marriageFeature } from '../../world/features/household/marriage.ts';
import { addWife } from '../../world/features/household/wives.ts';
import { count, owned, resources } from '../../world/features/items/purse.ts';
import { characters } from '../../world/people/people.ts';
import type { World } from '../../world/World.ts';
import { newAccount, type Newcomer, newcomer, wait } from '../world/newcomer.ts';

const { USER, SERVER } = Propose.Type;
const { GOLD, ITEM } = ProposePresent.Type;
const { PROPOSING, REJECTED, TIMEOUT, SUCCESS } = ProposeStatus.Type;
const { MALE, FEMALE } = Sex;
const PRICE = 150;

/** Creates a player with 1000 gold and grown children of the third degree, with ids from 1. */
function house(name: string, sexes: readonly Sex[], world?: World): Newcomer {
  const client = newcomer(name, world);
  client.world.happen(() => {
    addWife(client.player, 2018);
    for (const sex of sexes) bringUp(client.player, 2018, sex, 3);
    owned(client.player)[resources.gold] = 1000;
  });
  return client;
}

const record = ({ player }: Newcomer) => marriageFeature.records!.matchmaker!(player);
const states = (client: Newcomer) => record(client).single!.map(({ proposeInfo }) => proposeInfo?.status);
const gold = ({ player }: Newcomer) => count(player, resources.gold);
const propose = (client: Newcomer, childID: number, userNum?: string) =>
  client.ask(Action.PROPOSE, { childID, present: GOLD, ...(userNum ? { type: USER, userNum } : { type: SERVER }) }).code;
const approve = (client: Newcomer, type: Propose.Type, childID: number, proposalID: unknown) =>
  client.ask(Action.APPROVE_PROPOSAL, { type, childID, proposalID: proposalID as number, present: GOLD }).code;
function browse(client: Newcomer, childID: number) {
  client.ask(Action.GET_GLOBAL_PROPOSALS, { childID });
  return client.got(Response.GLOBAL_PROPOSALS)!.proposals;
}

test('two real houses marry: each pays once, hears of it once, and gains the other child’s attributes', () => {
  const groom = house('张三', [MALE]);
  const bride = house('李四', [MALE, FEMALE], groom.world);
  const before = power(groom.player);
  propose(groom, 1, bride.player.num);
  const [offer] = bride.got(Response.MATCHMAKER)!.userProposals;
  expect(offer).toMatchObject({ parentName: '张三', sex: MALE, status: 3 });

  expect([approve(bride, USER, 1, offer!.id), approve(bride, USER, 2, offer!.id)]).toEqual([Code.END, Code.SUCCESS]);
  expect(bride.got(Response.MARRIAGE_DATA)!.marriages).toMatchObject([{ child: { id: 2, spouse: { attr: offer!.attrs } } }]);
  expect(record(bride)).toMatchObject({
    hasNewMarriage: false,
    userProposals: [],
    marriageRecords: [{ userName: '张三', times: 1 }],
  });

  expect([states(groom), record(groom).hasNewMarriage]).toEqual([[SUCCESS], true]);
  expect(groom.ask(Action.STOP_PROPOSAL, { childID: 1 }).code).not.toBe(Code.SUCCESS);
  const told = [1, 2].map(() => (groom.ask(Action.CONFIRM_NEW_MARRIAGE), groom.got(Response.MARRIAGE_DATA)!.marriages));
  expect(told).toMatchObject([[{ child: { spouse: { parentName: '李四' } } }], []]);
  expect(power(groom.player)).toBe(before + told[0]![0]!.child!.spouse!.attr!);
  for (const client of [groom, bride]) {
    expect([gold(client), deeds(client.player)]).toMatchObject([1000 - PRICE, { marriage: 1, goldSpent: PRICE }]);
    expect(count(client.player, itemID('活力丹'))).toBe(2);
  }
});

test.each([
  ['stopped', PROPOSING, () => {}],
  [
    'refused',
    REJECTED,
    (other: Newcomer, offer: number) => other.ask(Action.REJECT_PROPOSAL, { proposalID: offer, rejectAll: true }),
  ],
  [
    'refused with all others by a client of an older version',
    REJECTED,
    (other: Newcomer) => other.ask(Action.REJECT_PROPOSAL, { proposalID: 0, rejectAll: true }),
  ],
  ['expired', TIMEOUT, (other: Newcomer) => wait(other, DAY)],
])('%s, a proposal gives its price back exactly once, and counts as nothing spent', (_, state, happen) => {
  const groom = house('张三', [MALE]);
  const bride = house('李四', [FEMALE], groom.world);
  propose(groom, 1, bride.player.num);
  const offer = record(bride).userProposals![0]!.id as number;
  happen(bride, offer);
  expect(states(groom)).toEqual([state]);
  const paid = gold(groom);
  const answers = [1, 2].map(() => groom.ask(Action.STOP_PROPOSAL, { childID: 1 }).desc);
  expect([answers, gold(groom) - paid]).toEqual([[[{ id: resources.gold, c: PRICE }], []], PRICE]);
  expect([deeds(groom.player).goldSpent, approve(bride, USER, 1, offer)]).toEqual([undefined, Code.END]);
  expect(bride.ask(Action.REJECT_PROPOSAL, { proposalID: offer }).code).toBe(Code.SUCCESS);
});

test('what can’t be proposed costs nothing, and no child is promised twice', () => {
  const client = house('张三', [MALE, MALE]);
  const [offer] = browse(client, 1);
  const refused = [
    propose(client, 1, '1234567890'),
    propose(client, 1, client.player.num),
    propose(client, 3),
    client.ask(Action.PROPOSE, { type: SERVER, childID: 1, present: ITEM }).code,
  ];
  expect([refused, gold(client)]).toEqual([[Code.USER_NOT_FOUND, Code.INVALID_ID, Code.INVALID_ID, Code.ITEM_NO_ENOUGH], 1000]);

  client.world.happen(() => (owned(client.player)[itemID('龙凤烛')] = 1));
  expect(client.ask(Action.PROPOSE, { type: SERVER, childID: 1, present: ITEM }).code).toBe(Code.SUCCESS);
  expect([propose(client, 1), approve(client, SERVER, 1, offer!.id)]).toEqual([Code.INVALID_ID, Code.INVALID_ID]);
  expect([approve(client, SERVER, 2, offer!.id), propose(client, 2)]).toEqual([Code.SUCCESS, Code.INVALID_ID]);
});

test('a proposal to the whole server goes to whoever takes it first, be it a real player’s or a simulated one’s', () => {
  const groom = house('张三', [MALE]);
  const [quick, slow] = ['李四', '王五'].map((name) => house(name, [FEMALE, FEMALE], groom.world)) as [Newcomer, Newcomer];
  propose(groom, 1);
  const offers = browse(slow, 1);
  expect(offers[0]!.parentName).toBe('张三');
  expect(offers.every(({ sex, status }) => sex === MALE && status === 3)).toBe(true);
  for (const childID of [1, 2]) {
    const { id } = offers[childID - 1]!;
    expect([approve(quick, SERVER, childID, id), approve(slow, SERVER, childID, id)]).toEqual([
      Code.SUCCESS,
      Code.PROPOSAL_NOT_FOUND,
    ]);
  }
  groom.ask(Action.CONFIRM_NEW_MARRIAGE);
  expect(approve(slow, SERVER, 1, offers[0]!.id)).toBe(Code.PROPOSAL_NOT_FOUND);
  expect([gold(slow), browse(slow, 1).length]).toEqual([1000, offers.length - 2]);

  const suitor = house('赵六', [MALE], groom.world);
  propose(suitor, 1);
  const seen = browse(slow, 1).find(({ parentName }) => parentName === '赵六');
  // Some simulated player accepts a player's first proposal within an hour.
  wait(suitor, HOUR);
  expect([states(suitor), approve(slow, SERVER, 1, seen!.id)]).toEqual([[SUCCESS], Code.PROPOSAL_NOT_FOUND]);
});

test('while the player is away simulated players accept, refuse and keep silent, and come asking themselves', () => {
  const client = house('张三', Array<Sex>(42).fill(FEMALE));
  client.world.happen(() => (owned(client.player)[resources.gold] = 10_000));
  approve(client, SERVER, 1, browse(client, 1)[0]!.id);
  for (let childID = 2; childID < 42; childID++) propose(client, childID, characters[childID]!.num);
  client.session.close();
  // By now the player's own proposals have expired, but not the latest one that he has received.
  wait(client, 12 * HOUR + MINUTE);
  expect(new Set(states(client))).toEqual(new Set([SUCCESS, REJECTED, TIMEOUT, undefined]));

  client.ask(Action.LOGIN, { token: newAccount(client.world, '张三').token });
  const [suitor] = record(client).userProposals!;
  expect(approve(client, USER, 42, suitor!.id)).toBe(Code.SUCCESS);
});
