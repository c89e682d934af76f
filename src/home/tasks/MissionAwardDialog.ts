import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { MissionAwardDialogUI } from '../../layouts/home/tasks/MissionAwardDialogUI.ts';
import { PropItem } from '../../ui/common/PropItem.ts';

const columns = 4;
const step = PropItem.sWidth + 20;
const designHeight = 560;

/** Shows what a chest may hold before it can be opened, and afterwards. */
export class MissionAwardDialog extends MissionAwardDialogUI implements PageHooks {
  onUpdate({ points, rewards }: BodyOf<'MISSION_AWARD_DIALOG'>): void {
    this.infoLab.text = caption('解锁条件', qvConcatText('_any_点活跃度', points));
    for (const icon of this.itemBox.children) icon.dispose();
    for (const [index, { id }] of rewards.entries()) {
      const icon = new PropItem(id, 0, { click: true, light: true });
      icon.itemWidth = PropItem.sWidth;
      this.itemBox.add(icon, { x: step * (index % columns), y: step * Math.floor(index / columns) });
    }
    const lines = Math.max(1, Math.ceil(rewards.length / columns));
    this.height = designHeight + step * (lines - 1);
  }
}
