import type { Item } from '../../../content/proto/messages.ts';
import { LotteryActivityId } from '../../app/constants.ts';
import { qvConcatText, verticalText } from '../../app/text.ts';
import { alive } from '../../app/widgets/alive.ts';
import { AtlasAnimation } from '../../app/widgets/AtlasAnimation.ts';
import { Box, HBox, Image, Label, pause, tween } from '../../kit/index.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import './lantern.css';

interface Festival {
  /** The festival's part in the names of its pictures. */
  readonly art: string;
  readonly font: string;
  readonly greetings: readonly string[];
}
const festivals: Readonly<Record<number, Festival>> = {
  [LotteryActivityId.zhongqiu]: {
    art: 'zq',
    font: 'zhongqiu_font',
    greetings: ['中秋快乐', '花好月圆', '阖家团圆', '吉祥如意', '平安喜乐', '福寿安康'],
  },
  [LotteryActivityId.guoqing]: {
    art: 'gq',
    font: 'guoqing_font',
    greetings: ['国庆快乐', '心想事成', '普通同庆', '天下太平', '风调雨顺', '国泰民安'],
  },
};

const [width, bodyHeight] = [156, 179];
const [rolledUp, unrolled] = [18, 184];
const starMs = 100;
/** A lantern rises 50 pixels a second. From where it can be caught it takes `departMs` to leave the map. */
const [msPerPixel, departMs] = [20, 13_200];
const [brightY, farY] = [635, 400];

/**
 * A sky lantern. A player who catches it gets the prize that it carries, and a greeting. The animations in lantern.css move it:
 * if a script moved a dozen lanterns, the phone would get hot.
 */
export class FestivalLantern extends Box {
  item: Item | undefined;
  readonly #festival: Festival;
  readonly #body = this.add(Box, { width, height: bodyHeight });
  #way = { name: '', ms: 0, begin: 0 };

  constructor(item: Item | undefined, activityID: number) {
    super();
    this.item = item;
    this.#festival = festivals[activityID]!;
    this.set({ width, height: 237, anchorX: 0.5, anchorY: 0.5, y: farY, scale: 0.9 });
    // The kit calls `returned` for nodes of this class when they are back on the display.
    this.el.classList.add('looping');
    this.#body.add(Image, { width, height: bodyHeight, skin: `ic_festival_${this.#festival.art}_png` });
  }

  /** Rises from the streets to where it can be caught. */
  ascend(from: number): Promise<void> {
    this.el.style.setProperty('--depth', `${from - farY}px`);
    return this.#fly('ascend', Math.max(0, from - brightY) * msPerPixel);
  }
  /** Rises on over the mountains, until it has left the map. */
  depart(): Promise<void> {
    return this.#fly('depart', departMs);
  }
  #fly(name: string, ms: number): Promise<void> {
    this.#way = { name, ms, begin: performance.now() };
    this.returned();
    return pause(this, ms);
  }
  /**
   * A browser restarts the animation when the lantern is back on the display. The negative delay puts it where it would be by
   * then.
   */
  protected override returned(): void {
    const { name, ms, begin } = this.#way;
    this.style('animation', `${name} ${ms}ms linear ${begin - performance.now()}ms forwards`);
  }

  /** The flame flares up: from then on the lantern can be caught. */
  startFlashLantern(): void {
    this.el.role = 'button';
    this.ariaLabel = '孔明灯';
    const skin = `ic_festival_${this.#festival.art}_spark_png`;
    alive(this.#body.add(Image, { width, height: bodyHeight, skin }), 'flash');
  }

  /** Settles when nothing of the lantern is left. */
  async open(): Promise<void> {
    this.mouseEnabled = false;
    void tween(this.#body, { alpha: 0 }, 100);
    void this.#showPrize();
    void this.#unrollGreeting();
    await this.#burst();
  }

  async #showPrize(): Promise<void> {
    const { item, scale } = this;
    if (!item) return;
    const row = this.add(HBox, { centerX: 0, y: bodyHeight / 2 - 20 * scale, height: 100 * scale, space: 8, align: 'middle' });
    const icon = row.add(new PropItem(item.id));
    icon.itemHeight = 100 * scale;
    row.add(Label, { text: `x ${item.count}`, fontSize: 32 * scale, color: '#ffffff', stroke: 3, strokeColor: '#000000' });
    await tween(row, { alpha: 0 }, 200, { delay: 750 });
  }

  /** A paper scroll falls open below the lantern. */
  async #unrollGreeting(): Promise<void> {
    const { font, greetings } = this.#festival;
    const top = (bodyHeight / 2) * (1 + this.scale) + 10;
    const scroll = this.add(Box, { centerX: 0, top, width: 67, height: rolledUp, clip: true });
    const paper = scroll.add(Image, { width: 67, height: unrolled, skin: 'ic_festival_roll_paper_png' });
    const greeting = greetings[Math.floor(Math.random() * greetings.length)]!;
    paper.add(Label, { centerX: 0, centerY: 0, font, fontSize: 32, text: verticalText(qvConcatText(greeting)) });
    scroll.add(Image, { bottom: 0, skin: 'ic_festival_roll_paper_handle_png' });
    await tween(scroll, { height: unrolled }, 250);
    await tween(scroll, { alpha: 0 }, 200, { delay: 200 });
    scroll.dispose();
  }

  #burst(): Promise<void> {
    const star = this.add(AtlasAnimation, {
      centerX: 0,
      y: bodyHeight / 2 + 30 * this.scale,
      anchorY: 0.5,
      scale: this.scale,
      key: 'festival_star_atlas',
      frameTime: starMs,
    });
    return new Promise((resolve) => {
      star.onPlayComplete(resolve);
      star.play(0, false);
    });
  }
}
