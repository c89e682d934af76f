import { SceneCommand } from '../../app/SceneCommand.ts';
import { TweenLoopUtil } from '../../kit/index.ts';
import { TradeItemUI } from '../../layouts/contests/trade/TradeItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { TradeProxy } from '../TradeProxy.ts';

/** The pictures for the ten places of a sheet, from a trading post to a capital. */
const BUILD_ID = [1, 1, 2, 2, 3, 3, 4, 4, 5, 6] as const;
/** The width of the ornaments at both ends of the name's banner, and the least distance of the banner from the map's edge. */
const [ends, margin] = [100, 10];

export const buildingOf = (index: number): string => `ic_trade_build_${BUILD_ID[index % BUILD_ID.length]}_png`;

/** A place of the trade route. Until `finish` is called it is the next one, and can be tapped. */
export class TradeItem extends TradeItemUI {
  constructor(index: number, x: number, y: number, mapWidth: number) {
    super();
    this.set({ x, y });
    this.iconImg.skin = buildingOf(index);
    this.btn.ariaLabel = this.nameLabel.text = retrieveProxy(TradeProxy).getPlaceTitle(index + 1);
    const width = this.nameLabel.width + ends;
    const left = Math.min(Math.max(x + (this.width - width) / 2, margin), mapWidth - margin - width);
    this.nameBox.set({ x: left - x, width });
    for (const part of [this.btn, this.arrowImg, this.nameBox]) {
      part.onTap(() => sendNotification(SceneCommand.SHOW_TRADE_BUILD_INFO_DIALOG));
    }
    new TweenLoopUtil(this.arrowImg, { y: -20 }, { y: 0 }, 400).start();
  }

  finish(): void {
    this.tipImg.visible = true;
    this.arrowImg.visible = this.nameBox.visible = this.mouseEnabled = false;
  }
}
