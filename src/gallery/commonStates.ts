import { PropId, PropType } from '../app/constants.ts';
import { tables } from '../app/tables.ts';
import { Box, HBox, Label, List, VBox } from '../kit/index.ts';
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
  const add = (caption: string, icon: PropItem): PropItem => {
    const column = looks.add(VBox, { space: 6, align: 'center' });
    column.add(icon);
    column.add(Label, { text: caption, fontSize: 22 });
    icon.itemWidth = 120;
    return icon;
  };
  const { guest, guest_attr, wife_attr } = PropType;
  add('nothing', new PropItem());
  add('not big', new PropItem(PropId.gold, 9999, true, false));
  add('guest', new PropItem(1003, 0, true, true, guest));
  add('guest_attr', new PropItem(PropId.sjjy, 0, true, true, guest_attr, false, 1010)).propCount = 50;
  add('wife_attr', new PropItem(PropId.hymlz, 0, true, true, wife_attr, false, 2018));
  add('gray', new PropItem(PropId.lp, 350_000_000)).gray = true;
  add('specialClick', new PropItem(PropId.tld, 3)).specialClick = true;

  example(chapter, 'PropItem in a list', 'Cells pass from row to row, so each row sets everything: the id last.', (row) => {
    const rewards = Object.keys(tables.itemConfig).flatMap((id, i) => [
      { id: Number(id), count: 10 ** (i % 12), values: [] },
      { id: PropId.sjjy, count: i, values: [`${1001 + (i % 40)}`] },
    ]);
    const list = row.add(new List(PropItem), { width: 900, height: 350, spaceX: 15, spaceY: 15 });
    list.renderHandler = (icon, index) => {
      const { id, count, values } = rewards[index]!;
      icon.propType = values.length ? PropType.guest_attr : PropType.prop;
      icon.propValues = values[0];
      icon.propCount = count;
      icon.propClick = true;
      icon.propId = id;
    };
    list.array = rewards;
  });
}

/** Every head on every kind of robe and costume. */
export function figures(chapter: VBox): void {
  const all = { bodyID: [1, 16, 17, 18, StandRoleBodyID.Buyi], titleID: Array.from({ length: 20 }, (_, i) => i + 1) } as const;
  for (const [part, ids] of Object.entries(all)) {
    const lines = sample(chapter, `StandRoleUI: every head with ${part}`, ids.join(', ')).add(VBox);
    for (const id of ids) {
      const line = lines.add(HBox);
      for (const { id: headID } of [...StandRoleUI.FEMALE_ID, ...StandRoleUI.MALE_ID]) {
        const figure = line.add(Box, { width: 93, height: 155 }).add(StandRoleUI, { centerX: 0, scale: 0.22 });
        figure.headID = headID;
        figure[part as keyof typeof all] = id;
      }
    }
  }
}
