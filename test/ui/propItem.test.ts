import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { PropId, PropType } from '../../src/app/constants.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { type Box, Label, stage } from '../../src/kit/index.ts';
import { listen } from '../../src/mvc/index.ts';
import { GuestItem } from '../../src/ui/common/GuestItem.ts';
import { PropItem, getToastPropItem } from '../../src/ui/common/PropItem.ts';
import { shows, tap } from '../screen.ts';
import { serve } from './serve.ts';

beforeAll(() =>
  serve(
    {
      item_json: {
        10001: { name: '兵符', desc: '使用后获得士兵。', quality: 4 },
        10002: { name: '粮票', desc: '使用后获得粮草。' },
        [PropId.sjjy]: { name: '书籍经验' },
      },
      hero_json: { 1003: { name: '秦九' } },
    },
    { item_10001: [158, 158], item_10002: [158, 158], gd_half_1003: [300, 400], wife_head_2018: [200, 100] },
  ),
);

// Most pictures aren't served in this test, which would be logged each time.
beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => {}));

/** What can be seen of an icon: frame, pictures, count. */
function look(icon: PropItem): string {
  const seen: string[] = [];
  const walk = (node: Box): void => {
    if (node.skin) seen.push(node.skin.replace(/[._]png/, ''));
    for (const child of node.children) walk(child);
  };
  walk(icon);
  return [...seen, icon.countLab.text].filter(Boolean).join(' ');
}

test('one icon shows row after row, each as if it were the first', () => {
  const icon = stage.add(PropItem);
  expect(look(icon)).toBe('bg_prop_white');
  icon.propId = 10001;
  icon.propCount = 12345;
  expect(look(icon)).toBe('bg_prop_white item_bed_4 item_10001 1万');

  icon.propType = PropType.guest_attr;
  icon.propCount = 50;
  icon.propValues = '1003';
  icon.propId = PropId.sjjy;
  expect(look(icon)).toBe('bg_prop_white gd_half_1003');
  icon.propCount = 50;
  expect([look(icon), icon.btn.ariaLabel]).toEqual(['bg_prop_white gd_half_1003 50', '秦九 书籍经验']);

  icon.propType = PropType.wife_attr;
  icon.propValues = 2018;
  expect(look(icon)).toBe('bg_prop_white gd_half_1003');
  icon.propId = PropId.hymlz;
  expect(look(icon)).toBe('bg_prop_white wife_head_2018');

  icon.clear();
  expect(look(icon)).toBe('bg_prop_white');

  icon.propType = PropType.prop;
  icon.propId = 10002;
  expect(look(icon)).toBe('bg_prop_white item_10002');
  icon.propType = PropType.null;
  icon.propId = -1;
  expect(look(icon)).toBe('bg_prop_white');
});

/** The places and sizes of a widget and of all in it, except the texts. */
const places = (widget: Box): number[] => {
  const { x, y } = widget.toStage();
  return [x, y, widget.width, widget.height, ...widget.children.filter((each) => !(each instanceof Label)).flatMap(places)];
};

test.each([
  ['an item icon', () => new PropItem(10001, 3), 165],
  ['an icon with a portrait', () => new PropItem(1003, 0, { type: PropType.guest }), 165],
  ['a hero card', () => new GuestItem(1003, true), 342],
])('%s is resized as a whole, and back to what it was', (_, make, width) => {
  const widget = stage.add(make());
  const before = places(widget);
  widget.itemWidth = width / 2;
  places(widget).forEach((at, i) => expect(at).toBeCloseTo(before[i]! / 2));
  widget.itemHeight = 300;
  widget.itemWidth = 0;
  widget.itemWidth = width;
  places(widget).forEach((at, i) => expect(at).toBeCloseTo(before[i]!));
});

test('a name stays within a small card', () => {
  const { nameLab, nameBox } = stage.add(new GuestItem(1003, true), { itemWidth: 50 });
  expect(nameLab.width * nameLab.scale).toBeCloseTo(nameBox.width);
});

test('a portrait fits its frame, however large the icon was when it came', () => {
  const icon = stage.add(PropItem);
  icon.itemWidth = 330;
  icon.propType = PropType.guest;
  icon.propId = 1003;
  icon.itemWidth = 165;
  const portrait = icon.propBox.children.at(-1)!.children[0]!;
  expect([portrait.width, portrait.height]).toEqual([148, (148 * 400) / 300]);
});

test('a tap opens the dialog of the item only while it is wanted', () => {
  const opened = vi.fn();
  const stop = listen(SceneCommand.SHOW_ITEM_INFO_DIALOG, opened);
  const icon = stage.add(new PropItem(10001, 3));
  icon.btn.touch();
  icon.propClick = true;
  icon.propClick = true;
  icon.btn.touch();
  icon.propClick = false;
  icon.btn.touch();
  stop();
  expect(opened.mock.calls).toEqual([[{ id: 10001, type: PropType.prop, value: undefined, count: 3 }]]);
});

test('the card over an icon stays until the next tap or for three seconds', () => {
  const [first, second, unknown] = [10001, 10002, 7].map((id) => stage.add(new PropItem(id), { x: 400, y: 900 }));
  const heard = vi.fn();
  for (const icon of [first!, second!, unknown!]) {
    icon.specialClick = true;
    icon.onSpecialShowListener(heard);
  }
  first!.btn.touch();
  expect([shows('兵符'), heard.mock.calls]).toEqual([true, [[first]]]);
  second!.btn.touch();
  expect([shows('兵符'), shows('粮票')]).toEqual([false, true]);
  tap('使用后获得粮草。');
  expect(shows('粮票')).toBe(false);

  second!.btn.touch();
  vi.advanceTimersByTime(2000);
  second!.btn.touch();
  vi.advanceTimersByTime(2000);
  expect(shows('粮票')).toBe(true);
  vi.advanceTimersByTime(1000);
  expect(shows('粮票')).toBe(false);
  unknown!.btn.touch();
  expect(stage.getChildByName('attach')).toBeUndefined();
});

test('icons of toasts are small, and resources have no frame', () => {
  expect([PropId.gold, 10001].map((id) => [look(getToastPropItem(id)), getToastPropItem(id).width])).toEqual([
    ['item_19900_small', 80],
    ['bg_prop_white item_bed_4 item_10001', 80],
  ]);
});
