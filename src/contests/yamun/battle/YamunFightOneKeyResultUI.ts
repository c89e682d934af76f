import type { PageHooks } from '../../../app/AppContainer.ts';
import { Color, PropId } from '../../../app/constants.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { parseToHtmlString, qvConcatText } from '../../../app/text.ts';
import { type Box, HBox, Image, Label } from '../../../kit/index.ts';
import { YamunFightOneKeyResultPageUI } from '../../../layouts/contests/yamun/battle/YamunFightOneKeyResultPageUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';
import { YamunProxy } from '../../YamunProxy.ts';
import { heroName } from '../words.ts';

const [columnWidth, lineHeight, footHeight] = [344, 60, 50];

const word = (text: string, color: string = Color.white): Label => new Label().set({ text, color, fontSize: 36 });

/** Shows what a dispatch has brought whose debates the server has held all at once. */
export class YamunFightOneKeyResultUI extends YamunFightOneKeyResultPageUI implements PageHooks {
  constructor() {
    super();
    this.shape.onTap(() => {
      retrieveProxy(YamunProxy).isFightView = false;
      sendNotification(SceneCommand.CLOSE_YAMUN_FIGHT_ONEKEY_RESULT);
      sendNotification(SceneCommand.CLOSE_YAMUN_FIGHT_START);
    });
  }

  onShow(): void {
    const yamen = retrieveProxy(YamunProxy);
    const { winNum, score, bookExp, orbs, lotteryRewards } = yamen.getOnekeyResult()!;
    this.title.show(winNum ? 'text_level_success_png' : 'text_level_fail_png', !!winNum);
    this.titleHtml.pieces = parseToHtmlString([
      { text: qvConcatText('大人属下门客_any_战胜敌方', heroName(yamen.getCurrentHero()?.heroID ?? 0)) },
      { text: String(winNum ?? 0), color: Color.green },
      { text: qvConcatText('名门客') },
    ]);

    const { sjjy, jnjy } = PropId;
    const drawn = (item: number): number =>
      lotteryRewards.reduce((sum, { id, count }) => sum + (id === item ? (count ?? 0) : 0), 0);
    for (const row of this.infoBox.children) row.dispose();
    this.#addToInfoBox(word(qvConcatText('衙门分数')), score);
    this.#addToInfoBox(word(PropItem.getPropName(sjjy)), (bookExp ?? 0) + drawn(sjjy));
    this.#addToInfoBox(word(PropItem.getPropName(jnjy)), drawn(jnjy));
    for (const { id, count } of lotteryRewards) {
      if (id !== sjjy && id !== jnjy) this.#addToInfoBox(word(PropItem.getPropName(id ?? 0)), count);
    }
    this.#addToInfoBox(new Image().set({ width: 50, height: 50, skin: 'gd_icon_dan_png' }), orbs);
    this.resultBox.height = this.infoBox.y + Math.ceil(this.infoBox.children.length / 2) * lineHeight + footHeight;
  }

  onDismiss(): void {
    this.title.hide();
  }

  #addToInfoBox(what: Box, count: number | null): void {
    const index = this.infoBox.children.length;
    const place = { x: (index % 2) * columnWidth, y: Math.floor(index / 2) * lineHeight };
    const row = this.infoBox.add(HBox, { ...place, height: 36, space: 10, align: 'middle' });
    row.add(what);
    row.add(word(String(count ?? 0), Color.green));
  }
}
