import { PropId, PropType } from '../app/constants.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { tables } from '../app/tables.ts';
import { Box, Button, HBox, Label, List, VBox } from '../kit/index.ts';
import { CircleItemUI } from '../layouts/item/CircleItemUI.ts';
import { StoreActivityBtnUI } from '../layouts/item/StoreActivityBtnUI.ts';
import { sendNotification } from '../mvc/index.ts';
import { GuestItem } from '../ui/common/GuestItem.ts';
import { PropItem, getToastPropItem } from '../ui/common/PropItem.ts';
import { StandRoleBodyID, StandRoleUI } from '../ui/common/StandRoleUI.ts';
import { pages } from './commonPages.ts';
import { sample, space } from './sample.ts';

/** A widget over its caption. */
function captioned<T extends Box>(parent: Box, widget: T, text: string): T {
  const column = parent.add(VBox, { space: 6, align: 'center' });
  column.addChildAt(widget, 0);
  column.add(Label, { text, fontSize: 22, align: 'center' });
  return widget;
}

function icons(chapter: VBox): void {
  const shop = sample(
    chapter,
    'PropItem(id, count, click, big, type, light, owner)',
    'The icon of an item, a reward, a hero or an attribute. Tap one that opens the dialog of the item.',
  ).add(HBox, { space: 12 });
  const jade = captioned(shop, new PropItem(PropId.mnx, 12345, true, true, PropType.prop, true), 'id, count,\nclick, light');
  jade.play();
  captioned(shop, new PropItem(PropId.gold, 9999, true, false), 'small');
  captioned(shop, new PropItem(1003, 0, true, true, PropType.guest), 'guest');
  const { guest_attr, wife_attr } = PropType;
  captioned(shop, new PropItem(PropId.sjjy, 0, true, true, guest_attr, false, 1010), 'guest_attr').propCount = 50;
  captioned(shop, new PropItem(PropId.hymlz, 0, true, true, wife_attr, false, 2018), 'wife_attr');

  const looks = sample(chapter, 'PropItem: itemWidth, itemHeight, gray, specialClick', 'Icons are resized as a whole.').add(
    HBox,
    { space: 8, align: 'middle' },
  );
  captioned(looks, new PropItem(), 'empty');
  for (const size of [80, 120, 180]) {
    const icon = captioned(looks, new PropItem(PropId.yp, 350_000_000, true, true, PropType.prop, true), `${size}`);
    icon.itemWidth = size;
    icon.play();
  }
  captioned(looks, new PropItem(PropId.lp, 7), 'gray').gray = true;
  const told = captioned(looks, new PropItem(PropId.tld, 3), 'specialClick');
  told.specialClick = true;

  const rows = sample(
    chapter,
    'PropItem in a list',
    'Cells pass from row to row, so each row sets everything: what it is first, then the id.',
  );
  class Cell extends Box {
    readonly icon = this.add(PropItem);
    constructor() {
      super();
      this.set({ width: 165, height: 165 });
    }
  }
  const rewards = Object.keys(tables.itemConfig).flatMap((id, i) => [
    { id: Number(id), count: 10 ** (i % 12), values: [] },
    ...(i % 3 ? [] : [{ id: PropId.sjjy, count: i, values: [`${1001 + (i % 40)}`] }]),
  ]);
  const list = rows.add(new List(Cell), { width: 900, height: 350, spaceX: 15, spaceY: 15 });
  list.renderHandler = ({ icon }, index) => {
    const { id, count, values } = rewards[index]!;
    icon.propType = values.length ? PropType.guest_attr : PropType.prop;
    icon.propValues = values[0];
    icon.propId = id;
    icon.propCount = count;
    icon.propClick = true;
  };
  list.array = rewards;

  const toasts = space(chapter, 'getToastPropItem', 'Gives the rows of a special toast their icons.', 200);
  const take = toasts.add(Button, { skin: 'btn_yellow_png', label: '领取' });
  take.onTap(() => {
    const gains = [
      { id: PropId.coin, count: 1000 },
      { id: PropId.mnx, count: 3 },
    ];
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, {
      x: toasts.width / 2,
      y: 160,
      root: toasts,
      icons: gains.map(({ id }) => getToastPropItem(id)),
      text: gains.map(({ count }) => `+${count}`),
    });
  });
}

function cards(chapter: VBox): void {
  const row = sample(
    chapter,
    'GuestItem(id, showName, status)',
    'The card of a hero. The status is how far he has been promoted.',
  ).add(HBox, { space: 10 });
  for (const [i, id] of [1001, 1005, 1019, 1031, 1043].entries()) {
    const card = row.add(new GuestItem(id, i % 2 === 0, i + 1));
    card.itemWidth = 180;
    card.onTap(() => card.showTipsImg(!card.tipImg.visible));
  }
  const sizes = sample(chapter, 'GuestItem: itemWidth, itemHeight', 'Everything but the letters takes the size of the slot.');
  for (const width of [342, 171, 140, 100]) sizes.add(new GuestItem(1002, width > 150)).itemWidth = width;
}

/** A standing figure in a slot of its size. */
function stand(row: Box, text: string, scale = 0.32): StandRoleUI {
  const slot = captioned(row, new Box().set({ width: 510 * scale, height: 770 * scale }), text);
  return slot.add(StandRoleUI, { scale });
}

function figures(chapter: VBox): void {
  const row = sample(
    chapter,
    'StandRoleUI: headID, bodyID, titleID',
    'A player at full height, in the robe of the rank or the costume of a title. It fades in when all its pictures are there.',
  );
  const figure = stand(row, 'headID 3, bodyID 5', 0.6);
  figure.headID = 3;
  figure.bodyID = 5;
  const king = stand(row, 'titleID 9', 0.6);
  king.headID = 5;
  king.titleID = 9;

  const all = { bodyID: [1, 17, 18, StandRoleBodyID.Buyi], titleID: Array.from({ length: 20 }, (_, i) => i + 1) } as const;
  for (const [part, ids] of Object.entries(all)) {
    const lines = sample(chapter, `StandRoleUI: every head with ${part}`, ids.join(', ')).add(VBox, { space: 10 });
    for (const id of ids) {
      const line = lines.add(HBox, { space: -20 });
      for (const { id: headID } of [...StandRoleUI.FEMALE_ID, ...StandRoleUI.MALE_ID]) {
        const one = line.add(Box, { width: 112, height: 170 }).add(StandRoleUI, { centerX: 0, top: 0, scale: 0.22 });
        one.headID = headID;
        one[part as keyof typeof all] = id;
      }
    }
  }
}

function pieces(chapter: VBox): void {
  const row = sample(chapter, 'CircleItemUI, StoreActivityBtnUI', "A child's vigour, and the way to a running store activity.");
  const vigor = row.add(HBox, { space: 5 });
  for (let i = 0; i < 5; i++) vigor.add(CircleItemUI).fill.visible = i < 3;
  const button = row.add(StoreActivityBtnUI);
  button.onTap(() => (button.tip.visible = !button.tip.visible));
}

/** What the features place on their screens. */
export function common(chapter: VBox): void {
  icons(chapter);
  cards(chapter);
  pages(chapter);
  figures(chapter);
  pieces(chapter);
}
