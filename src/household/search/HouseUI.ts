import type { Person } from '../../../content/config/place.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { setImgSkin } from '../../app/resources.ts';
import { tables } from '../../app/tables.ts';
import { caption } from '../../app/text.ts';
import type { HouseInfoItemUI } from '../../layouts/household/search/HouseInfoItemUI.ts';
import { HouseDialogUI } from '../../layouts/household/search/HouseDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { WivesProxy } from '../WivesProxy.ts';

const figureHeight = 350;
/** The number of rows that fill the dialog. With fewer people a picture shows below them. */
const peopleInView = 3;

/** Lists the people whom the player may meet at a place. */
export class HouseUI extends HouseDialogUI implements PageHooks {
  readonly #rows = this.houseInfoList.of<[id: string, person: Person]>({ render: (cell, row) => this.#showPerson(cell, ...row) });

  onUpdate({ id }: BodyOf<'HOUSE'>): void {
    const place = tables.searchConfig[id];
    this.dialog.qvTitle = place?.name ?? '';
    this.#rows.array = Object.entries(place?.npcs ?? {});
    this.dialog.qvHasScene = this.#rows.array.length < peopleInView;
    this.houseInfoList.scroll = 0;
  }

  #showPerson(cell: HouseInfoItemUI, id: string, { name, title, desc, girl_id }: Person): void {
    cell.nameLab.text = name;
    cell.titleLab.text = title;
    cell.descLab.text = desc;
    const unlock = tables.girlConfig[girl_id]?.unlock;
    cell.unlockLab.text = unlock ? caption('解锁条件', retrieveProxy(WivesProxy).getUnlockStr(unlock.type, unlock.value)) : '';
    setImgSkin(cell.iconImg, { height: figureHeight }, girl_id ? `wife_full_${girl_id}_png` : `gd_search_npc_${id}_png`);
  }
}
