import { expect, test, vi } from 'vitest';
import { Label, type Props, RichText, TextInput, stage } from '../../src/kit/index.ts';

/** The text as its lines stand on the screen. */
function lines(label: Label): string[] {
  stage.update();
  return label.el.innerHTML.replaceAll(/<(?!br)[^>]*>/g, '').split(/<br\/?>|\n/);
}
const paragraph = (text: string, props: Props<Label> = {}): Label =>
  stage.add(Label, { width: 200, wordWrap: true, fontSize: 40, text, ...props });

test('text breaks where a reader would break it, and keeps its words for whoever looks for them', () => {
  const cases: [text: string, lines: string[]][] = [
    ['奉天承运皇帝诏曰', ['奉天承运皇', '帝诏曰']],
    ['奉天承运皇，帝诏', ['奉天承运', '皇，帝诏']],
    ['奉天承运（皇帝）', ['奉天承运', '（皇帝）']],
    ['官居LV18 一品', ['官居LV18 ', '一品']],
    ['https://example', ['https://ex', 'ample']],
    ['一二三\n\n四', ['一二三', '', '四']],
    ['😀😀😀😀😀👨‍👩‍👧', ['😀😀😀😀', '😀👨‍👩‍👧']],
    ['奉天承运皇帝。', ['奉天承运', '皇帝。']],
    ['奉天承皇帝”。诏曰', ['奉天承皇', '帝”。诏曰']],
    ['奉天承运“皇帝”', ['奉天承运', '“皇帝”']],
    ['奉天承运￥100元', ['奉天承运', '￥100元']],
  ];
  for (const [text, expected] of cases) {
    const label = paragraph(text);
    expect(lines(label)).toEqual(expected);
    expect(label.height).toBe(48 * expected.length);
    expect(label.el.textContent).toBe(text);
  }
});

test('a label narrower than a character stands upright, one character a line', () => {
  expect(lines(paragraph('一品', { width: 30 }))).toEqual(['一', '品']);
});

test('a new width breaks the lines anew, and moves what stands below', () => {
  const label = paragraph('奉天承运皇帝诏曰', { leading: 10 });
  expect(label.height).toBe(2 * 48 + 10);
  label.width = 400;
  expect(label.height).toBe(48);
  expect(lines(label)).toEqual(['奉天承运皇帝诏曰']);
});

test('rich text sets runs of different size in one line, and takes markup as it stands', () => {
  const text = stage.add(RichText, { width: 200, wordWrap: true });
  text.pieces = [{ text: '<b>张三</b>' }, { text: '大人', size: 40, color: '#ffd200' }, { text: '升官\n<br/>' }];
  expect(text.el.querySelector('b')).toBeNull();
  expect(lines(text)).toEqual(['&lt;b&gt;张三&lt;/b&gt;', '大人升官', '&lt;br/&gt;']);
  expect(text.height).toBeCloseTo(1.2 * (36 + 40 + 40));
  text.text = '平民';
  expect(lines(text)).toEqual(['平民']);
});

test('what the player writes keeps to the rules once it is a text; what code writes may be longer', () => {
  const input = stage.add(TextInput, { maxChars: 3 });
  const write = (text: string, isComposing = false): void => {
    (input.el as HTMLInputElement).value = text;
    input.el.dispatchEvent(new InputEvent('input', { isComposing }));
  };
  write('guanju', true);
  expect(input.text).toBe('guanju');
  write('官😀居一品');
  expect(input.text).toBe('官😀居');
  // If the field is full, a character that is written into its middle is dropped, not the last one.
  const field = input.el as HTMLInputElement;
  field.value = '官大居一';
  field.setSelectionRange(2, 2);
  field.dispatchEvent(new InputEvent('input'));
  expect([input.text, field.selectionEnd]).toEqual(['官居一', 1]);
  input.restrict = '0-9';
  write('1a2');
  expect(input.text).toBe('12');
  input.text = '123456';
  expect(input.text).toBe('123456');
});

test('the key that only ends a composition sends nothing', () => {
  const sent = vi.fn();
  const { el } = stage.add(TextInput, { onEnter: sent });
  const enter = (how: object): boolean => el.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', ...how }));
  enter({ isComposing: true });
  // In Safari the composition has ended before this event. Only the key code 229 tells that the key belonged to it.
  enter({ keyCode: 229 });
  expect(sent).not.toHaveBeenCalled();
  enter({ keyCode: 13 });
  expect(sent).toHaveBeenCalledOnce();
});

test('the stage rises as far as a keyboard would cover the field in use', () => {
  const field = stage.add(TextInput, { y: 1500, width: 400, height: 100 });
  const riseFor = (offsetTop: number, height: number): number => {
    vi.stubGlobal('visualViewport', { offsetTop, height });
    field.focus();
    stage.update();
    return 0 - stage.y;
  };
  // The window is as high as the stage, 1920. `offsetTop` is how far the browser itself has moved the page up.
  const rises = [riseFor(0, 1920), riseFor(0, 1000), riseFor(400, 1000), riseFor(0, 120)];
  expect(rises).toEqual([0, 640, 240, 1460]);
  field.blur();
  stage.update();
  expect(stage.y).toBeCloseTo(0);
  vi.unstubAllGlobals();
});
