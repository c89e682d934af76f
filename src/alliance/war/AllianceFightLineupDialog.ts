import { AllianceFightLineupDialogUI } from '../../layouts/alliance/war/AllianceFightLineupDialogUI.ts';
import { AllianceFightLineupListItemBoxUI } from '../../layouts/alliance/war/AllianceFightLineupListItemBoxUI.ts';
import { AllianceFightLineupListItemUI } from '../../layouts/alliance/war/AllianceFightLineupListItemUI.ts';

const groups = {
  leader: ['盟主'],
  deputyLeaders: ['副盟主1', '副盟主2'],
  elites: ['精英1', '精英2', '精英3'],
  ordinaryMembers: ['成员1', '成员2', '成员3', '成员4'],
};

/** Shows sample names in place of the members who would fight in a war between alliances. */
export class AllianceFightLineupDialog extends AllianceFightLineupDialogUI {
  constructor() {
    super();
    for (const [type, names] of Object.entries(groups)) {
      const row = this.itemVBox.add(AllianceFightLineupListItemUI);
      row.itemBg.height = 120 * (names.length + 1) + 50;
      row.height = row.itemBg.height + 40;
      row.jobImg.skin = `gd_bg_alliance_tip_${type}_png`;
      for (const name of names) row.memberInfoBox.add(AllianceFightLineupListItemBoxUI).nameLab.text = name;
    }
  }
}
