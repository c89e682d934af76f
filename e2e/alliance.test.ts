import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { phone } from './browser.ts';
import { playedWorld, reads, tap, tapTwice } from './game.ts';
import { beWelcomed, found, goToAlliance, nothingWaits, summon } from './seat.ts';

const world = playedWorld();

async function official(): Promise<Page> {
  const page = await world.enroll({ ...phone, deviceScaleFactor: 1 });
  await world.tool('rank', { rank: 6 });
  await world.tool('give', { id: 19900, count: 500 });
  await goToAlliance(page);
  return page;
}

async function closeDialogs(page: Page): Promise<void> {
  const dialogs = page.getByRole('dialog');
  for (let open = await dialogs.count(); open > 0; open--) {
    await tap(page, dialogs.last().getByRole('button', { name: '关闭' }));
    await dialogs.nth(open - 1).waitFor({ state: 'detached' });
  }
}

// One story of two players, told in several tests, so that each part has its own time limit.
let founder: Page;
let heir: Page;

test('one founds an alliance, lets another in and talks with him', async () => {
  founder = await official();
  // After ten days a simulated player has the rank to apply for the alliance.
  await world.waitHours(10 * 24);
  await found(founder, '八个字的好汉联盟', '<b>管饭</b>');
  const id = (await founder.getByText(/^联盟ID/).textContent())!.slice(-6);

  heir = await official();
  await tap(heir, '查询联盟');
  await heir.getByRole('textbox', { name: '联盟ID' }).fill(id);
  await tap(heir, '查询');
  await reads(heir, '<b>管饭</b>');
  await tap(heir, '申请入盟');
  await nothingWaits(heir);

  await summon(founder);
  await tap(founder, '管理');
  await tap(founder, '入盟申请');
  // The other applicant is a simulated player.
  await reads(founder, /^申请人数\D+2$/);
  await tap(founder, '接受');
  await beWelcomed(heir);
  await reads(founder, /^成员\D+2\/12$/);
  await closeDialogs(founder);

  await tap(heir, '聊天');
  await heir.getByRole('dialog').getByRole('textbox').fill('来了来了');
  await tap(heir, '发送');
  await reads(founder, '来了来了');
  await closeDialogs(heir);
});

test('he hands it to the other, who expels him', async () => {
  await tap(founder, '成员');
  await tap(founder, '任命');
  await tap(founder, /^副盟主/);
  await reads(heir, /^我的职位\D+副盟主$/);
  await closeDialogs(founder);
  await world.tool('endow', { count: 1000 });
  await reads(founder, /^财富值\D+1000$/);
  await tap(founder, '管理');
  await tap(founder, '盟主转让');
  await tap(founder, '转让');
  await tap(founder, '确定');
  await reads(heir, /^我的职位\W+盟主$/);

  // The founder has the list of members open while he is expelled.
  await tap(founder, '成员');
  await reads(founder, '退出联盟');
  await summon(heir);
  await tap(heir, '成员');
  await tap(heir, heir.getByRole('button', { name: '任命' }).first());
  await tap(heir, '逐出成员');
  await reads(founder, /^23:59:\d\d$/);
  await reads(heir, /^联盟人数\D+1\/12$/);
  await heir.getByText('职位变更').waitFor({ state: 'hidden' });
  await closeDialogs(heir);
});

test('the other dissolves it, and whoever was expelled joins the next on the day after', async () => {
  await tap(heir, '管理');
  await tap(heir, '解散联盟');
  for (const words of ['是否确定解散联盟', '请大人再次确认是否解散联盟', /^八个字的好汉联盟 已被 .+ 解散！$/]) {
    await reads(heir, words);
    await tap(heir, '确定');
  }
  await heir.getByRole('button', { name: '执事' }).waitFor({ state: 'detached' });
  await heir.close();

  await world.tool('wait', { seconds: 86_400 });
  await goToAlliance(founder);
  await tapTwice(founder, '随机入盟');
  // The board that names his job isn't checked here: the usher covers it at once if a boss is waiting.
  await reads(founder, /^联盟ID/);
});
