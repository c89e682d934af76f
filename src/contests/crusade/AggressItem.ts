import type { Aggress, Item } from '../../../content/proto/messages.ts';
import { PropId, PropType } from '../../app/constants.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { AggressItemUI } from '../../layouts/contests/crusade/AggressItemUI.ts';
import { emptyIcon, PropItem } from '../../ui/common/PropItem.ts';
import { figureOf, foeOf } from './wave.ts';

const cells = 5;
const [words, gain] = ['#fff2a9', '#24ff00'];

/** Rewards whose icon shows the hero or wife who gets them. */
const types: Readonly<Record<number, PropType>> = {
  [PropId.hymlz]: PropType.wife_attr,
  [PropId.hyqmd]: PropType.wife_attr,
  [PropId.sjjy]: PropType.guest_attr,
  [PropId.jnjy]: PropType.guest_attr,
};

function iconOf(reward: Item | undefined): PropItem {
  if (!reward) return emptyIcon();
  const { id, count, values } = reward;
  // `values` names the hero or wife. It is empty if the server chooses one only after the win.
  const type = values.length ? types[id ?? 0] : undefined;
  const icon = new PropItem(id, count, { click: true, type, light: true, owner: values[0] });
  icon.propValues = values[0];
  return icon;
}

/** A row with one enemy of the wave. Without an enemy it is hidden. */
export class AggressItem extends AggressItemUI {
  enemyID: number | null = null;

  show(enemy: Aggress.Enemy | undefined): void {
    for (const icon of this.list.children) icon.dispose();
    this.visible = !!enemy;
    if (!enemy) return;
    this.enemyID = enemy.id;
    this.npcNameLab.text = foeOf(enemy).name;
    this.iconImg.skin = figureOf(enemy);
    this.soliderLab.text = enemy.soldiers ?? 0;
    this.itemDescBox.pieces = [
      { text: caption('奖励', qvConcatText('分数')), color: words, size: 30 },
      { text: `+${enemy.score ?? 0}`, color: gain },
      { text: qvConcatText('、') + qvConcatText('政绩'), color: words },
      { text: `+${enemy.exp ?? 0}`, color: gain },
    ];
    for (let cell = 0; cell < cells; cell++) this.list.add(iconOf(enemy.rewards[cell])).itemHeight = this.list.height;
  }
}
