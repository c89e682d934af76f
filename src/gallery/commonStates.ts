/*
 * Lays out icons, hero cards, overlays and standing figures in as many states as their settings
 * allow, for comparison side by side. Each exported function fills one chapter, and they share no
 * state. Contents come partly from fixed ids and partly from the loaded config tables, so `icons`
 * and `cards` may run only once those tables are there. Overlays differ from the rest: their
 * buttons only send notifications, and the pages open elsewhere.
 */
import { PropId, PropType } from '../app/constants.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { tables } from '../app/tables.ts';
import { Box, Button, HBox, Label, List, VBox } from '../kit/index.ts';
import { sendNotification } from '../mvc/index.ts';
import { GuestItem } from '../ui/common/GuestItem.ts';
import { PropItem } from '../ui/common/PropItem.ts';
import { StandRoleBodyID, StandRoleUI } from '../ui/common/StandRoleUI.ts';
import { example } from './commonExample.ts';
import { sample } from './sample.ts';

/** Every look of an icon. */
export function icons(chapter: VBox): void {
  const looks = sample(chapter, 'PropItem: what it shows', 'The arguments are id, count, click, big, type, light and owner.').add(
    HBox,
    { space: 14 },
  );
  // Puts an icon over its caption and gives it back, so that a caller can still set a property
  // such as `gray` on it.
  const add = (caption: string, icon: PropItem): PropItem => {
    const column = looks.add(VBox, { space: 6, align: 'center' });
    column.add(icon);
    column.add(Label, { text: caption, fontSize: 22 });
    icon.itemWidth = 120;
    return icon;
  };
  const { guest, guest_attr, wife_attr } = PropType;
  add('nothing', new PropItem());
  add('not big', new PropItem(PropId.gold, 9999, { click: true, big: false }));
  add('guest', new PropItem(1003, 0, { click: true, type: guest }));
  // The constructor gets a count of 0 here, and the 50 is set afterwards through the property.
  add('guest_attr', new PropItem(PropId.sjjy, 0, { click: true, type: guest_attr, owner: 1010 })).propCount = 50;
  add('wife_attr', new PropItem(PropId.hymlz, 0, { click: true, type: wife_attr, owner: 2018 }));
  add('gray', new PropItem(PropId.lp, 350_000_000)).gray = true;
  add('specialClick', new PropItem(PropId.tld, 3)).specialClick = true;

  example(chapter, 'PropItem in a list', 'Cells pass from row to row, so each row sets everything: the id last.', (row) => {
    // Makes two entries for each item of the table. The first has a count that gains a digit each
    // time: 1 for i = 0, 100,000,000,000 for i = 11, and 1 again for i = 12. The second belongs to
    // a hero whose id runs from 1001 to 1040 and then starts over.
    const rewards = Object.keys(tables.itemConfig).flatMap((id, i) => [
      { id: Number(id), count: 10 ** (i % 12), values: [] },
      { id: PropId.sjjy, count: i, values: [`${1001 + (i % 40)}`] },
    ]);
    const list = row.add(new List(PropItem), { width: 900, height: 350, spaceX: 15, spaceY: 15 });
    list.renderHandler = (icon, index) => {
      const { id, count, values } = rewards[index]!;
      icon.propType = values.length ? PropType.guest_attr : PropType.prop;
      // An entry without values gives `undefined` here. It must be assigned all the same, or a
      // reused cell would keep the hero of its former row.
      icon.propValues = values[0];
      icon.propCount = count;
      icon.propClick = true;
      icon.propId = id;
    };
    list.array = rewards;
  });
}

/** A hero's card in every frame, and the longest name on cards that get smaller and smaller. */
export function cards(chapter: VBox): void {
  const frames = sample(chapter, 'GuestItem: every frame', 'The frame tells how far the hero has been promoted.');
  // Each status from 0 to 6 goes with another hero, 1003 to 1009.
  for (let status = 0; status <= 6; status++) frames.add(new GuestItem(1003 + status, false, status)).itemWidth = 113;

  // An id without an entry or a name counts as 0 letters, so it sorts to the end.
  const letters = (id: string): number => tables.guestConfig[Number(id)]?.name?.length ?? 0;
  // The sort is stable, so among equally long names the first in the table's key order wins. The
  // table needs at least one hero.
  const [longest] = Object.keys(tables.guestConfig).toSorted((a, b) => letters(b) - letters(a));
  const sizes = sample(chapter, 'GuestItem: small', 'Letters keep their size as long as they have room.');
  for (const width of [240, 180, 150, 120, 90]) sizes.add(new GuestItem(Number(longest), true)).itemWidth = width;
}

/** Every look of the pages that lie over others. */
export function overlays(chapter: VBox): void {
  const { SHOW_GAME_TIP, SHOW_MIRACLE_TOAST } = SceneCommand;
  const miracles = [
    '经营商产收益+10',
    '书院学习经验+3',
    '门客等级连升3级',
    '培养子嗣经验+2',
    '膜拜额外获得100元宝',
    '红颜经验+7',
  ];
  // The keys become the labels of the buttons. The values are functions, so nothing opens until a
  // tap.
  const states = {
    无标题: () => sendNotification(SHOW_GAME_TIP, { text: '士兵不足，请先招募' }),
    带提示: () => sendNotification(SHOW_GAME_TIP, { tip1: '士兵不足', text: '经营资产可以招募士兵', tip: '士兵不足' }),
    // The id is the place in `miracles` plus one, so the order of that list decides which text
    // goes with which id.
    六种神迹: () => miracles.forEach((desc, i) => sendNotification(SHOW_MIRACLE_TOAST, { id: i + 1, desc })),
  };
  const row = sample(chapter, 'Hints and banners: other states', 'Without a heading, with a toast, and every miracle in turn.');
  for (const [label, open] of Object.entries(states)) row.add(Button, { skin: 'btn_blue_png', label }).onTap(open);
}

/** Every head on every kind of robe and costume. */
export function figures(chapter: VBox): void {
  // Each key is the name of the StandRoleUI property that its ids are written to below. A new key
  // therefore has to be a settable property that takes such numbers.
  const all = { bodyID: [1, 16, 17, 18, StandRoleBodyID.Buyi], titleID: Array.from({ length: 20 }, (_, i) => i + 1) } as const;
  for (const [part, ids] of Object.entries(all)) {
    const lines = sample(chapter, `StandRoleUI: every head with ${part}`, ids.join(', ')).add(VBox);
    for (const id of ids) {
      const line = lines.add(HBox);
      for (const { id: headID } of [...StandRoleUI.FEMALE_ID, ...StandRoleUI.MALE_ID]) {
        const figure = line.add(Box, { width: 93, height: 155 }).add(StandRoleUI, { centerX: 0, scale: 0.22 });
        figure.headID = headID;
        // Only one of the two parts is set on a figure. The other keeps whatever StandRoleUI
        // starts with.
        figure[part as keyof typeof all] = id;
      }
    }
  }
}
