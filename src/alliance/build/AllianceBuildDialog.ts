import { Code, type UnionConstruction } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { PropId } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StateTween } from '../../app/StateTween.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { AllianceBuildDialogUI } from '../../layouts/alliance/build/AllianceBuildDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { AllianceUIMediator } from '../main/AllianceUIMediator.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';

const construction = (id: number) => tables.unionDailyConstructionConfig[id]!;

function gainsOf(id: number): string[] {
  const { union_exp, union_wealth, contribution } = construction(id).effect;
  const gains = { 联盟经验: union_exp, 联盟财富: union_wealth, 个人贡献: contribution };
  return Object.entries(gains).map(([key, gain]) => `${qvConcatText(key)}+${gain}`);
}

/** Here a member can build for the alliance once a day, and pays with gold or a token. */
export class AllianceBuildDialog extends AllianceBuildDialogUI implements PageHooks {
  readonly #rows = this.list.of<UnionConstruction.ID>({
    build: (cell, id) => cell.itemBuildBtn.onTap(() => this.#offer(id())),
    render: (cell, id, index) => {
      const { title, cost_item_id: item, cost_item_num: count } = construction(id);
      cell.itemImg.skin = item === PropId.gold ? `gd_icon_alliance_list_item_gold${index + 1}_png` : `item_${item}_png`;
      cell.itemTitleLabel.text = title;
      cell.itemConsumeLabel.text = caption('费用', `${PropItem.getPropName(item)}×${count}`);
      cell.itemEffectLabel.text = caption('效果', gainsOf(id).join(qvConcatText('、')));
      cell.itemBuildBtn.visible = !this.#today;
      cell.itemHasBuildImg.visible = this.#today === id;
    },
  });

  get #today(): number {
    return retrieveProxy(UnionProxy).data?.constructionData?.today ?? 0;
  }

  onRenew(): void {
    this.onUpdate();
  }
  onUpdate(): void {
    this.wingLabel.text = ownAmount('gold');
    this.#rows.array = Object.keys(tables.unionDailyConstructionConfig).map((id) => Number(id) as UnionConstruction.ID);
  }

  #offer(buildID: UnionConstruction.ID): void {
    const { cost_item_id: id, cost_item_num: needNum } = construction(buildID);
    const fun = (): void => {
      if (id === PropId.gold) sendNotification(GameCommand.GOLD_USED_RECORD, { str: '联盟;每日建设', needGold: needNum });
      void this.#build(buildID);
    };
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id, needNum, fun, desc: qvConcatText('进行每日建设') });
  }

  async #build(buildID: UnionConstruction.ID): Promise<void> {
    const status = await ask(this.list, UnionCommand.UNION_CONSTRUCT_UNION_REQ, { buildID });
    if (!succeeded(status)) return toastFailure('建设失败', status, this, { [Code.UNION_CONSTRUCT_LIMIT]: '建设次数已达上限' });
    this.onUpdate();
    sendNotification(AllianceUIMediator.UPDATE_DATA);
    const id = this.#today;
    const cell = this.list.cells.find(({ itemHasBuildImg }) => itemHasBuildImg.visible && this.isPopup);
    if (!cell) return;
    const middle = cell.toStage(cell.width / 2, cell.height / 2);
    await StateTween(cell.itemHasBuildImg);
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { ...this.toLocal(middle.x, middle.y), root: this, text: gainsOf(id) });
  }
}
