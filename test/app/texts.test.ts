import { afterEach, expect, test } from 'vitest';
import { convertDayTime, convertTime, formatDigitalFix, getTimerStr } from '../../src/app/format.ts';
import { installTexts, qvConcatText, qvPieces } from '../../src/app/text.ts';

afterEach(() => installTexts({}));

test('a text is looked up by its key, and its places are filled', () => {
  installTexts({
    领取成功: {},
    确定: { text: null },
    '：': { text: ': ' },
    Lv_any_: { text: ['Lv', '_any_'] },
    '_any_-_any_服': { text: ['_any_data_1', '-', '_any_data_2', '服'] },
  });
  expect(['没有的', '领取成功', '确定', '：'].map((key) => qvConcatText(key))).toEqual(['没有的', '领取成功', '确定', ': ']);
  expect([qvConcatText('Lv_any_', 5), qvConcatText('Lv_any_', 0), qvConcatText('Lv_any_')]).toEqual(['Lv5', 'Lv0', 'Lv_any_']);
  expect(qvConcatText('_any_-_any_服', { data_1: 1, data_2: 10 })).toBe('1-10服');
  expect(qvConcatText('_any_-_any_服', { data_1: 1 })).toBe('1-服');
});

test('pieces carry their size on but not their colour, and what players write is never a mark', () => {
  installTexts({
    宴会: { text: [{ text: '共有&nbsp;', size: 42, color: '#24ff00' }, { text: '_any_data_1' }, { text: '_any_data_3<br/>' }] },
  });
  expect(qvPieces('宴会', { data_1: '<br/>_any_' })).toEqual([
    { text: '共有\u00a0', size: 42, color: '#24ff00' },
    { text: '<br/>_any_', size: 42, color: '#ffffff' },
    { text: '_any_data_3<br/>', size: 42, color: '#ffffff' },
  ]);
  expect(qvPieces('平常')).toEqual([{ text: '平常' }]);
});

test.each([
  [0, 2, '0'],
  [9999, 0, '9999'],
  [10000, 2, '1.00万'],
  [123456, 2, '12.35万'],
  [99999, 0, '10万'],
  [1e8, 1, '1.0亿'],
  [1e20, 0, '1垓'],
  [1e52, 0, '1恒河沙'],
  [1e68, 0, '∞'],
  [-5, 2, '0'],
  [Number.NaN, 2, '0'],
])('%s with %i decimals shows as %s', (value, decimals, shown) => expect(formatDigitalFix(value, decimals)).toBe(shown));

test('count-downs, dates and ages', () => {
  expect([0, -3, 0.5, 59, 3725, 86399, 360000].map((seconds) => convertTime(seconds))).toEqual([
    '00:00:00',
    '00:00:00',
    '00:00:00',
    '00:00:59',
    '01:02:05',
    '23:59:59',
    '100:00:00',
  ]);
  expect(convertTime(0, '已满')).toBe('已满');
  const stamp = new Date(2018, 9, 22, 16, 1, 0).getTime() / 1000;
  expect([
    convertDayTime(stamp),
    convertDayTime(stamp, '/'),
    convertDayTime(stamp, '/', 'date'),
    convertDayTime(stamp, '', 'time'),
  ]).toEqual(['2018年10月22日 16:01:00', '2018/10/22 16:01:00', '2018/10/22', '16:01:00']);
  expect([-90, 59, 3600, 86400].map((age) => getTimerStr(1e9, 1e9 + age))).toEqual(['0分钟前', '0分钟前', '1小时前', '1天前']);
});
