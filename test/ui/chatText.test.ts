import { beforeEach, expect, test, vi } from 'vitest';
import { ChatContentItem, emoticons } from '../../src/ui/common/ChatContentItem.ts';
import { Label, stage } from '../../src/kit/index.ts';
import { retrieveProxy } from '../../src/mvc/index.ts';
import { ServerProxy } from '../../src/net/ServerProxy.ts';
import { open } from '../net/court.ts';

beforeEach(open);

/** The text on each line, with "*" for an emoticon. */
function lay(text: string, width = 859): { lines: string[]; height: number; top: number } {
  const item = stage.add(ChatContentItem);
  item.LabWidth = width;
  item.convertTextObj(text);
  const lines = new Map<number, string>();
  for (const child of item.children) {
    const [middle, content] = child instanceof Label ? [child.y + 18, child.text] : [child.y + 26, '*'];
    lines.set(middle, (lines.get(middle) ?? '') + content);
  }
  return { lines: [...lines.values()], height: item.height, top: item.getTopHeight() };
}

test.each([
  ['#05#', ['*'], 62, 52],
  ['#05##05#', ['**'], 62, 52],
  ['哈#05#哈', ['哈*哈'], 62, 52],
  // There is no emoticon 21, and the other texts hold incomplete codes.
  ['a#21#b', ['a#21#b'], 46, 36],
  ['a##b', ['a##b'], 46, 36],
  ['#05', ['#05'], undefined, 36],
  ['好#01##12', ['好*#12'], 62, 52],
  ['<b>#05</b>', ['<b>#05</b>'], undefined, 36],
])('%s is laid out with emoticons only where there are some', (text, lines, height, top) => {
  const laid = lay(text);
  expect(laid).toEqual({ lines, height: height ?? laid.height, top });
});

test('lines break between whole characters, however narrow they are', () => {
  expect(lay('一二三四#05#五', 108).lines).toEqual(['一二三', '四*', '五']);
  expect(lay('##😀😀😀', 80).lines).toEqual(['##😀', '😀😀']);
  expect(lay('##宽宽', 10).lines).toEqual(['#', '#', '宽', '宽']);
});

test('after a reviewer has looked, codes stay text', () => {
  expect(emoticons()).toHaveLength(43);
  const isAuditor = vi.spyOn(retrieveProxy(ServerProxy), 'isAuditor').mockReturnValue(true);
  expect(lay('#05#').lines).toEqual(['#05#']);
  isAuditor.mockReturnValue(false);
  expect(emoticons()).toEqual([]);
});
