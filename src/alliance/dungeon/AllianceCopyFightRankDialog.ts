import type { UnionDungeon } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { qvConcatText } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { AllianceCopyFightRankDialogUI } from '../../layouts/alliance/dungeon/AllianceCopyFightRankDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { showRank } from '../../ui/common/rankRow.ts';
import { UnionProxy } from '../UnionProxy.ts';

/** The members by the damage that they have done to a boss, when the fight is over. */
export class AllianceCopyFightRankDialog extends AllianceCopyFightRankDialogUI implements PageHooks {
  readonly #rows = this.list.of<UnionDungeon.DamageRankUser>({
    render: (cell, { rank, name, damage, contribution }) => {
      showRank(cell, rank);
      cell.userName.text = name ?? '';
      cell.itemValue0.text = damage ?? 0;
      cell.itemValue1.text = contribution ?? 0;
    },
  });

  onUpdate(): void {
    const { id, damageRank } = retrieveProxy(UnionProxy).unionDungeon ?? {};
    const { users = [], killerName, unionExp } = damageRank ?? {};
    this.#rows.array = users;
    this.fightRankingBox.suit(this.list);
    this.#rows.scrollTo(0);
    // A boss who has escaped has no killer.
    this.msgBox.visible = !!killerName;
    this.userNameLab.text = killerName ?? '';
    this.msgLabel.text = qvConcatText('击杀了_any_级BOSS，联盟经验+_any_', { data_1: id ?? 0, data_2: unionExp ?? 0 });
    const { name, num } = retrieveProxy(HomeProxy).data?.user ?? {};
    const own = users.find((user) => user.id === num);
    this.userName.text = name ?? '';
    for (const field of ['rank', 'damage', 'contribution'] as const)
      this[field].text = own ? (own[field] ?? 0) : qvConcatText('无');
  }
}
