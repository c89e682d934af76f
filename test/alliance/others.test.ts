import { beforeEach, expect, test } from 'vitest';
import { Action, Response, Union, type UnionNews } from '../../content/proto/messages.ts';
import { AllianceManageAccessionDialog } from '../../src/alliance/manage/AllianceManageAccessionDialog.ts';
import { AllianceManageInfoDialog } from '../../src/alliance/manage/AllianceManageInfoDialog.ts';
import { AllianceMembersDialog } from '../../src/alliance/members/AllianceMembersDialog.ts';
import { AllianceUI } from '../../src/alliance/main/AllianceUI.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { Dialog } from '../../src/kit/index.ts';
import { seatOf } from '../../world/features/alliance/alliances.ts';
import { idOf } from '../../world/features/alliance/cards.ts';
import { pushLate } from '../net/court.ts';
import { type Played, played } from '../played.ts';
import { enter, later, press, shows, tap, view, views } from '../screen.ts';
import type { Newcomer } from '../world/newcomer.ts';
import { ennoble, fellow, founder, official, own, seat } from './fellows.ts';

const { JOB_PRESIDENT, JOB_VICE_PRESIDENT, JOB_ELITE, JOB_MEMBER } = Union.Job;

let game: Played;
let president: Newcomer;
/** The player is vice-president of an alliance with another real president. His connection is as slow as real ones. */
beforeEach(async () => {
  game = await played(ennoble);
  president = founder('甲', game.world);
  game.happen((player) => seat(player, own(president), JOB_VICE_PRESIDENT));
  game.way.delay = () => 200;
  await enter(SceneCommand.SHOW_ALLIANCE);
  await later(1500);
});

test('whoever applies and whoever is let in by another leader shows in the open list of applicants', async () => {
  await enter(SceneCommand.SHOW_ALLIANCE_MANAGE_ACCESSION_DIALOG);
  const applicant = official('乙', game.world);
  applicant.ask(Action.APPLY_FOR_UNION, { unionID: own(president).id });
  await later(1500);
  const row = () => view(AllianceManageAccessionDialog).list.getCell(0)!;
  expect([shows('申请人数: 1'), row().disabled]).toEqual([true, false]);
  president.ask(Action.HANDLE_UNION_APPLICANT, { applicantID: idOf(applicant.player), accept: true });
  await later(1500);
  expect([shows('申请人数: 0'), row().disabled]).toEqual([true, true]);
  tap('一键拒绝');
  await later(1500);
  expect(shows('暂无申请')).toBe(true);

  // This rejects all in the list, but nobody who applies while the request is on its way.
  const ask = (name: string) => official(name, game.world).ask(Action.APPLY_FOR_UNION, { unionID: own(president).id });
  ask('丙');
  await later(4000);
  game.way.delay = () => 4000;
  tap('一键拒绝');
  await later(200);
  ask('丁');
  await later(9000);
  expect([own(president).applications.length, shows('申请人数: 1')]).toEqual([1, true]);
});

test('two leaders may write at the same time: each saves his own words, and the door is as the last one has left it', async () => {
  await enter(SceneCommand.SHOW_ALLIANCE_MANAGE_INFO_DIALOG);
  const { slogonInTextInput, slogonOutTextInput, btn } = view(AllianceManageInfoDialog);
  slogonInTextInput.text = '我写的公告';
  president.ask(Action.SET_UNION_INFO, { info: { slogonIn: '他写的公告', slogonOut: '他写的宣言' } });
  await later(1500);
  expect([slogonInTextInput.text, slogonOutTextInput.text]).toEqual(['我写的公告', '他写的宣言']);
  // The player types on while the first text is being saved.
  btn.touch();
  await later(100);
  slogonInTextInput.text = '我写的公告，未完';
  await later(1500);
  expect(own(president)).toMatchObject({ slogonIn: '我写的公告', slogonOut: '他写的宣言' });
  expect([slogonInTextInput.text, slogonOutTextInput.text]).toEqual(['我写的公告，未完', '他写的宣言']);

  // The president changes a text at the moment when the player saves his own.
  await later(600_000);
  game.way.delay = undefined;
  president.ask(Action.SET_UNION_INFO, { info: { slogonOut: '他改的宣言' } });
  btn.touch();
  await later();
  expect(own(president)).toMatchObject({ slogonIn: '我写的公告，未完', slogonOut: '他改的宣言' });

  await enter(SceneCommand.SHOW_ALLIANCE_MANAGE_ACCESSION_DIALOG);
  president.ask(Action.SET_UNION_INFO, { allowRandomJoin: true });
  await later(1500);
  expect(view(AllianceManageAccessionDialog).allowRandomJoinCheckBox.selected).toBe(true);
});

test('what has been saved goes along with the next save, also where the server answers long before it tells of it', async () => {
  await enter(SceneCommand.SHOW_ALLIANCE_MANAGE_INFO_DIALOG);
  const { slogonInTextInput, slogonOutTextInput, btn } = view(AllianceManageInfoDialog);
  pushLate(Response.UNION_DATA, 3000);
  slogonInTextInput.text = '新的公告';
  btn.touch();
  await later(1000);
  slogonOutTextInput.text = '新的宣言';
  btn.touch();
  await later(5000);
  expect(own(president)).toMatchObject({ slogonIn: '新的公告', slogonOut: '新的宣言' });
  expect([slogonInTextInput.text, slogonOutTextInput.text]).toEqual(['新的公告', '新的宣言']);
});

test('whoever reads older news stays with them while more come, and when his line is lost', async () => {
  const turnDoor = async (times: number) => {
    for (let i = 0; i < times; i++) president.ask(Action.SET_UNION_INFO, { allowRandomJoin: !own(president).allowRandomJoin });
    await later(1500);
  };
  for (let i = 0; i < 2; i++) await turnDoor(12);
  press('更多');
  await later(700);
  const { notifiList: list } = view(AllianceUI).news;
  const topmost = () => (list.array[list.indexOf(list.cells.find(({ y }) => y >= list.scroll)!)] as UnionNews).id;
  list.scrollTo(3);
  const read = topmost();
  await turnDoor(1);
  expect(topmost()).toBe(read);
  game.world.cut(game.player);
  await turnDoor(1);
  await later(1500);
  expect(topmost()).toBe(read);
  list.scrollTo(0);
  await turnDoor(1);
  expect(list.scroll).toBe(0);
});

test('the open list of members follows offices and expulsions', async () => {
  const third = fellow('丙', president, JOB_MEMBER);
  await enter(SceneCommand.SHOW_ALLIANCE_MEMBERS_DIALOG);
  await later(1500);
  const names = () => view(AllianceMembersDialog).list.cells.map(({ itemName }) => itemName.text);
  expect(names()).toContain('丙（成员）');
  president.ask(Action.SET_UNION_JOB, { memberID: idOf(third.player), job: JOB_ELITE });
  await later(1500);
  expect(names()).toContain('丙（精英）');
  president.ask(Action.EXILE_UNION_MEMBER, { memberID: idOf(third.player) });
  await later(1500);
  expect(names().join()).not.toContain('丙');
});

test('nobody appoints whom another leader has made his equal', async () => {
  const third = fellow('丙', president, JOB_MEMBER);
  // So much experience allows a second vice-president.
  game.happen(() => (own(president).exp = 1e6));
  await enter(SceneCommand.SHOW_ALLIANCE_MEMBERS_DIALOG);
  await later(1500);
  view(AllianceMembersDialog)
    .list.cells.find(({ itemName }) => itemName.text.startsWith('丙'))!
    .btn.touch();
  await later();
  const isOpen = [];
  for (const job of [JOB_ELITE, JOB_VICE_PRESIDENT]) {
    president.ask(Action.SET_UNION_JOB, { memberID: idOf(third.player), job });
    await later(1500);
    isOpen.push(shows('职位变更'));
  }
  expect(isOpen).toEqual([true, false]);
});

test('a lost line leaves the list of members in its place, and whoever is being appointed before the player', async () => {
  for (const name of '丙丁戊己庚辛壬癸') fellow(name, president, JOB_MEMBER);
  await enter(SceneCommand.SHOW_ALLIANCE_MEMBERS_DIALOG);
  await later(1500);
  const { list } = view(AllianceMembersDialog);
  list.scrollTo(4);
  const seen = () => [list.array.length, list.scroll, list.cells.at(-1)?.itemLoginTimeLabel.text, shows('职位变更')];
  await later(600_000);
  view(AllianceMembersDialog).updateData();
  list.cells.at(-1)!.btn.touch();
  await later();
  const before = seen();
  expect(before.slice(2)).toEqual(['10分钟前', true]);
  game.world.cut(game.player);
  for (let ms = 0; ms < 3000; ms += 100) {
    await later(100);
    expect(seen()).toEqual(before);
  }
});

test.each(
  (['ALLIANCE_MANAGE_DIALOG', 'ALLIANCE_MANAGE_INFO_DIALOG', 'ALLIANCE_MANAGE_ACCESSION_DIALOG'] as const).flatMap((page) =>
    (['living', 'lost'] as const).map((state) => [page, state] as const),
  ),
)('%s closes on a %s line for somebody who leads no more', async (page, state) => {
  await enter(SceneCommand[`SHOW_${page}`]);
  expect(views(Dialog)).toHaveLength(1);
  if (state === 'lost') game.world.cut(game.player);
  president.ask(Action.SET_UNION_JOB, { memberID: idOf(game.player), job: JOB_MEMBER });
  await later(3000);
  expect(views(Dialog)).toHaveLength(0);
});

test('a new head of the alliance finds his duties on the open page', async () => {
  const duties = (): number => view(AllianceUI).btnList.array.length;
  president.ask(Action.SET_UNION_JOB, { memberID: idOf(game.player), job: JOB_MEMBER });
  await later(1500);
  const few = duties();
  game.happen((player) => (seatOf(own({ player }), player.num)!.job = JOB_PRESIDENT));
  await later(1500);
  expect(duties()).toBe(few + 1);
});
