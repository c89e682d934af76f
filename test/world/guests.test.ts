// @vitest-environment node
import { expect, test } from 'vitest';
import { Action, Channel, Code, Response } from '../../content/proto/messages.ts';
import { founder, own } from '../alliance/fellows.ts';
import { newAccount, newcomer } from './newcomer.ts';

test.each([
  ['nobody has opened', 'court9'],
  ['is closed', 'court1'],
])('a question about somebody on a server that %s founds none', (_, serverID) => {
  const one = newcomer('甲');
  const before = JSON.stringify(one.world.facts);
  expect(one.ask(Action.GET_USER_INFO, { serverID, userNum: one.player.num }).code).toBe(Code.INVALID_ID);
  expect(JSON.stringify(one.world.facts)).toBe(before);
});

test.each([
  ['a joined emoji', '👨\u200d👩来了', '👨\u200d👩来了'],
  ['a coloured emoji', '❤\ufe0f来', '❤\ufe0f来'],
  ['several lines', ' 一\n\n二 ', '一 二'],
  ['a letter that shows nothing', '\u3164', undefined],
  ['a joiner that joins nothing', '\u200d', undefined],
  ['a mark for emoji without one', '一\ufe0f', undefined],
  ['dots of which there are none', '\u2800', undefined],
  ['a sign that turns the line round', '\u202e一二', undefined],
  ['marks that cover the lines above', `一${'\u0301'.repeat(20)}`, undefined],
])('others read %s as it was meant, or not at all', (_, text, read) => {
  const one = founder('甲');
  one.ask(Action.SET_UNION_INFO, { info: { slogonOut: '旧' } });
  const { code } = one.ask(Action.SET_UNION_INFO, { info: { slogonOut: text } });
  expect(code).toBe(read ? Code.SUCCESS : Code.NAME_ILLEGAL);
  expect(own(one).slogonOut).toBe(read ?? '旧');
  one.ask(Action.SEND_SENTENCE, { channelId: Channel.ID.LOCAL, text });
  expect(one.got(Response.SENTENCE)?.text).toBe(read);
});

test('a name belongs to one player, whatever signs that look the same it is written with', () => {
  const one = newcomer('李a');
  const { userID } = newAccount(one.world, '乙');
  for (const name of ['\uf9e1a', '李ａ'])
    expect(one.ask(Action.CREATE_ROLE, { userID, serverID: 'court3', name }).code).toBe(Code.NAME_EXISTED);
});
