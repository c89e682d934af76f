import type { PageHooks } from '../../../app/AppContainer.ts';
import { Mark, PropType } from '../../../app/constants.ts';
import type { BodyOf } from '../../../app/pages.ts';
import { tables } from '../../../app/tables.ts';
import { qvConcatText } from '../../../app/text.ts';
import { ItemInfoDialogUI as Layout } from '../../../layouts/ui/common/dialogs/ItemInfoDialogLayout.ts';
import { PropItem } from '../PropItem.ts';

type ItemInfo = BodyOf<'ITEM_INFO_DIALOG'>;

/** The name and the explanation of what an icon shows, for each kind of icon. */
function describe({ id, type, value, count }: ItemInfo): { name?: string | undefined; effect: string } | undefined {
  const item = tables.itemConfig[id ?? 0];
  const gain = `${qvConcatText('所属角色')} ${item?.name ?? ''}${Mark.plus}${count ?? 0}`;
  if (type === PropType.prop) return { name: item?.name, effect: item?.desc ?? '' };
  if (type === PropType.guest_attr) return { name: tables.guestConfig[Number(value)]?.name, effect: gain };
  if (type === PropType.wife_attr) return { name: tables.girlConfig[Number(value)]?.name, effect: gain };
  if (type !== PropType.guest) return undefined;
  const name = tables.guestConfig[id ?? 0]?.name ?? '';
  return { name, effect: `${qvConcatText('获得')}${name}` };
}

/** Tells what an item, a hero or an attribute is good for. */
export class ItemInfoDialogUI extends Layout implements PageHooks {
  onUpdate(info: ItemInfo): void {
    const told = describe(info);
    if (!told) return;
    this.iconTitleLab.text = told.name ?? '';
    this.infoLab.text = told.effect;
    const { id, type, value } = info;
    this.iconG.removeChildren();
    const icon = this.iconG.add(new PropItem(id, 0, { type, owner: value }));
    icon.itemWidth = this.iconG.width;
  }

  onDismiss(): void {
    this.iconG.removeChildren();
  }
}
