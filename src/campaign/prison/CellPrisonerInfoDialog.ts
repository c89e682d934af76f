import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { setImgSkin } from '../../app/resources.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { CellPrisonerInfoDialogUI } from '../../layouts/campaign/prison/CellPrisonerInfoDialogUI.ts';
import { prisonerOf } from './prisoners.ts';

export class CellPrisonerInfoDialog extends CellPrisonerInfoDialogUI implements PageHooks {
  onUpdate({ id, punishNeedFame, punishLimit, rewards }: BodyOf<'CELL_PRISONER_INFO_DIALOG'>): void {
    const { name, title, figure, isLimitless } = prisonerOf(id);
    setImgSkin(this.prisonerImg, { height: 550 }, figure);
    this.nameLab.text = name;
    this.nameLab.top = isLimitless ? 30 : 10;
    this.titleLab.text = title;
    this.costLab.text = caption('惩罚消耗', `${punishNeedFame ?? 0}${qvConcatText('名望')}`);
    this.limitLab.text = caption('惩罚上限', isLimitless ? qvConcatText('无') : (punishLimit ?? 0));
    this.rewardTitleLab.text = caption('有几率获得', '');
    this.rewardLab.text = rewards.map((reward) => tables.itemConfig[reward.id ?? 0]?.name ?? '').join('、');
  }
}
