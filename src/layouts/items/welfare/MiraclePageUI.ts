import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, List } from '../../../kit/index.ts';
import { MiracleItemUI } from './MiracleItemUI.ts';

/** The miracles, a tab of the welfare page. */
export class MiraclePageUI extends Box {
  readonly list = this.add(new List(MiracleItemUI), { left: 0, right: 0, top: 90, bottom: 100 });
  readonly bottomLab = this.add(ConvertLabel, {
    right: 25,
    bottom: 25,
    fontSize: 32,
    color: '#ffffff',
    stroke: 7,
    qvKey: '*提升VIP等级可额外获得次数',
  });

  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0, skin: 'def/assets/welfare/bg_welfare_miracle.jpg' });
  }
}
