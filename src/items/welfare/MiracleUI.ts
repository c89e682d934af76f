import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { MiraclePageUI } from '../../layouts/items/welfare/MiraclePageUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { WelfareProxy } from '../WelfareProxy.ts';

/** The item that stands for what each miracle brings. */
const signs = [19901, 19912, 19904, 10665, 19900, 19910];

/** Tells which miracles may happen, and how often in a day. */
export class MiracleUI extends MiraclePageUI {
  constructor() {
    super();
    this.list.renderHandler = (cell, index) => {
      const { vipLevel } = retrieveProxy(WelfareProxy);
      const times = tables.vipConfig[vipLevel]?.miracle_times;
      cell.titleImg.skin = `bg_welfare_miracle_item_title${index + 1}_png`;
      cell.signImg.skin = `item_${signs[index]}_png`;
      cell.topLab.text = times ? `${times}${qvConcatText('次')}` : qvConcatText('1次');
      cell.bottomLab.text = tables.miracleConfig[index + 1]!.desc;
    };
  }

  onUpdate(): void {
    this.list.array = Object.values(tables.miracleConfig);
  }
}
