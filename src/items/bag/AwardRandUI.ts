import type { HeroGain, WifeGain } from '../../../content/proto/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { PropId } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import type { WivesOneKeyPlayItemUI } from '../../layouts/shared/WivesOneKeyPlayItemUI.ts';
import { AwardRandPageUI } from '../../layouts/items/bag/AwardRandPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { gainsOf } from '../ItemUseOutcome.ts';
import { PropProxy } from '../PropProxy.ts';

const wifeValues = { Intimacy: '红颜亲密', Charm: '红颜魅力' } satisfies Record<Exclude<keyof WifeGain, 'GirlID'>, string>;
const bookItems: readonly number[] = [PropId.sjjys, PropId.du];

/**
 * Shows what the player has got from items that choose a hero or a wife at random: whom they have chosen, and what it has
 * brought.
 */
export class AwardRandUI extends AwardRandPageUI implements PageHooks {
  constructor() {
    super();
    this.onTap(() => sendNotification(SceneCommand.CLOSE_AWARD_RAND));
    this.list.cellHandler = ({ iconImg, labBox, miracleBox }) => {
      // A figure that is too tall for its cell loses its feet, not its head.
      iconImg.set({ bottom: undefined, top: 10 });
      labBox.centerY = 0;
      miracleBox.visible = false;
    };
  }

  onShow({ lastUseItemData: { itemID, count }, data }: BodyOf<'AWARD_RAND'>): void {
    outlastDoubleTap(this);
    this.descLab.text = qvConcatText('共使用_any_个', count) + PropItem.getPropName(itemID);
    const strokes = gainsOf<HeroGain | WifeGain>(data, this);
    this.list.renderHandler = (cell, index) => this.#updateItem(cell, strokes[index]!, itemID);
    this.list.array = strokes;
    this.arrange(strokes.length);
  }

  #updateItem(cell: WivesOneKeyPlayItemUI, stroke: HeroGain | WifeGain, itemID: number): void {
    if ('HeroID' in stroke) {
      const isBook = retrieveProxy(PropProxy).isJfxzProp(itemID) ? stroke.ExpType === 'book' : bookItems.includes(itemID);
      cell.titleLab.qvKey = isBook ? '书籍经验' : '技能经验';
      cell.iconImg.set({ skin: `gd_full_${stroke.HeroID}_png`, scale: 0.35 });
      cell.numLab.text = `+${stroke.Exp}`;
    } else {
      // The answer may hold both values, but each item raises only one of them.
      const value = itemID === PropId.mlxn ? 'Charm' : 'Intimacy';
      cell.titleLab.qvKey = wifeValues[value];
      cell.iconImg.set({ skin: `wife_full_${stroke.GirlID}_png`, scale: 0.23 });
      cell.numLab.text = `+${stroke[value] ?? 0}`;
    }
  }
}
