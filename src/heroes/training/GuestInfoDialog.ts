import type { Attr } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { attributeNames } from '../../app/constants.ts';
import { caption } from '../../app/text.ts';
import { GuestInfoDialogUI } from '../../layouts/heroes/training/GuestInfoDialogUI.ts';
import type { GuestInfoDialogItemUI } from '../../layouts/heroes/training/GuestInfoDialogItemUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { GuestProxy } from '../GuestProxy.ts';
import { GuestInfoDialogMediator } from './GuestInfoDialogMediator.ts';

/** Shows what the attributes of the selected hero are made up of. */
export class GuestInfoDialog extends GuestInfoDialogUI implements PageHooks {
  readonly #rows = this.list.of<Attr>({
    render: (cell, row) => this.#showAttribute(cell, row),
  });

  constructor() {
    super();
    new GuestInfoDialogMediator(this);
  }

  onUpdate(): void {
    const { totalAttr, attrs = [] } = retrieveProxy(GuestProxy).infoData ?? {};
    this.lab.text = caption('总属性', totalAttr ?? 0);
    this.#rows.array = attrs;
  }

  #showAttribute(row: GuestInfoDialogItemUI, attribute: Attr): void {
    const name = attributeNames[attribute.id ?? ''];
    row.topLab.text = caption(name ? `${name}属性` : '', attribute.value ?? 0);
    row.left1Lab.text = caption('资质加成', attribute.talentCtb ?? 0);
    row.left2Lab.text = caption('红颜加成', attribute.girlCtb ?? 0);
    row.right1Lab.text = caption('丹丸加成', attribute.elixirCtb ?? 0);
    row.right2Lab.text = caption('光环加成', attribute.haloCtb ?? 0);
  }
}
