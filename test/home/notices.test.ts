import { beforeEach, expect, test } from 'vitest';
import { NoticeDialog } from '../../src/home/notices/NoticeDialog.ts';
import { stage } from '../../src/kit/index.ts';
import type { NoticeItemUI } from '../../src/layouts/home/notices/NoticeItemUI.ts';
import { retrieveProxy } from '../../src/mvc/index.ts';
import type { Announcement } from '../../src/net/account/replies.ts';
import { GameProxy } from '../../src/net/GameProxy.ts';
import { answers, open } from '../net/court.ts';
import { shows, tap } from '../screen.ts';

const notice = (title: string, more: Partial<Announcement> = {}): Announcement => ({
  tag: '福利',
  title,
  content: `${title}的正文`,
  ...more,
});

let dialog: NoticeDialog;
const publish = (...data: Announcement[]): Promise<void> => {
  answers['/notice'] = { code: 0, data };
  return retrieveProxy(GameProxy).getNotice();
};

beforeEach(async () => {
  await open();
  dialog = stage.add(NoticeDialog);
  dialog.onUpdate();
});

test('the board waits for its notices, and unfolds one of them at a time', async () => {
  expect(shows('加载中...')).toBe(true);
  await publish(notice('甲'), notice('乙'), notice('丙'));
  const open = () => ['甲', '乙', '丙'].filter((title) => shows(`${title}的正文`)).join('');
  const heights = () => dialog.contentVBox.children.map(({ height }) => height > 98);
  expect([shows('加载中...'), shows('【福利】'), open(), heights()]).toEqual([false, true, '甲', [true, false, false]]);
  for (const title of ['丙', '丙']) {
    tap(title);
    expect([open(), heights()]).toEqual(['丙', [false, false, true]]);
  }
  await publish(notice('甲'), notice('乙'), notice('丙'));
  expect(open()).toBe('丙');
  await publish(notice('丁'));
  expect([shows('丁的正文'), shows('甲')]).toEqual([true, false]);
});

test('a festival shows its picture above the text, and what is unfolded last comes into view', async () => {
  await publish(notice('甲'));
  const plain = dialog.contentVBox.height;
  await publish(
    notice('甲', { img_id: 3 }),
    ...Array.from('乙丙丁戊己庚辛', (title) => notice(title)),
    notice('壬', { img_id: 3 }),
  );
  expect(dialog.contentVBox.children[0]!.height).toBe(plain + 411);
  expect(dialog.contentPanel.scroll).toBe(0);
  tap('壬');
  expect(dialog.contentPanel.scroll).toBe(dialog.contentPanel.maxScroll);
  tap('甲');
  expect(dialog.contentPanel.scroll).toBe(0);
});

test('nothing but a number names a picture', async () => {
  await publish(notice('甲'), notice('乙', { img_id: '1.png"), url("//elsewhere/' as never }));
  const plain = dialog.contentVBox.height;
  tap('乙');
  expect(dialog.contentVBox.height).toBe(plain);
});

test('the next notice keeps clear of a text that breaks into more lines when its font has come', async () => {
  await publish(notice('甲', { content: '丹墀的大门天天开着。'.repeat(5) }), notice('乙'));
  const row = dialog.contentVBox.children[0] as NoticeItemUI;
  row.contentLab.width /= 2;
  stage.update();
  const text = row.contentLab.stageArea;
  expect(text.y + text.height).toBeLessThan(dialog.contentVBox.children[1]!.stageArea.y);
});
