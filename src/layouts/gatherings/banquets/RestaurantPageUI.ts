import { alive } from '../../../app/widgets/alive.ts';
import { Ornament } from '../../../app/widgets/AtlasLoop.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, List, Panel } from '../../../kit/index.ts';
import { caption } from '../../shared/frames.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { FactUI } from '../../shared/FactUI.ts';
import { PageTopBoxUI } from '../../shared/PageTopBoxUI.ts';
import { nothingHere, StewardNoteUI } from '../../shared/StewardNoteUI.ts';
import { RestaurantListItemUI } from './RestaurantListItemUI.ts';

const entry = { width: 216, height: 206 } as const;

/** The banquet house: a table for each open banquet, and buttons for everything else. */
export class RestaurantPageUI extends Box {
  readonly panel = this.add(Panel, { left: 0, right: 0, top: 0, bottom: 148, isScene: true });
  /** The hall with its floor. It is as high as the rows of tables need; the floor in the picture is stretched or cut off. */
  readonly hall = this.panel.add(Box, { left: 0, top: 0, width: 1080, clip: true });
  readonly bgImg = this.hall.add(Image, { left: 0, top: 0, width: 1080, skin: 'bg_restaurant_jpg', sizeGrid: '800,0,10,0' });
  /** Ordinary guests, who sit at the places without a banquet. */
  readonly everyday = Array.from({ length: 10 }, (_, i) =>
    this.hall.add(Image, {
      left: 55 + (i % 2) * 610,
      top: 440 + Math.floor(i / 2) * 440,
      skin: `icon_restaurant_everyday_${i % 6}_png`,
    }),
  );
  /** The waiter, who walks down the carpet again and again. */
  readonly waiter = alive(this.hall.add(Box, { left: 450, top: 730, width: 180, height: 290 }), 'serve', {
    seconds: 24,
    ahead: 5,
  });
  readonly waiterImg = alive(this.waiter.add(Image, { skin: 'icon_restaurant_waiter_png' }), 'nod', { seconds: 0.5 });
  readonly list = this.panel.add(new List(RestaurantListItemUI), {
    centerX: 0,
    top: 420,
    width: 970,
    repeatX: 2,
    spaceX: 250,
    touchScroll: false,
  });
  /** The buttons on the wall. They scroll away together with it. */
  readonly entries = this.panel.add(HBox, { left: 50, top: 200 });
  readonly rankBtn = this.entries.add(ScaleButton, { ...entry, skin: 'btn_restaurant_rank_png', ariaLabel: '排行榜' });
  readonly exchangeBtn = this.entries.add(ScaleButton, { ...entry, skin: 'btn_restaurant_exchange_png', ariaLabel: '积分兑换' });
  readonly msgBtn = this.entries.add(ScaleButton, { ...entry, skin: 'btn_restaurant_msg_png', ariaLabel: '宴会消息' });
  readonly flowers = this.add(Ornament, {
    key: 'flower_atlas',
    frameTime: 200,
    scale: 2,
    right: 0,
    top: 215,
    mouseEnabled: false,
  });

  readonly emptyNote = this.add(StewardNoteUI, {
    ...nothingHere,
    bottom: 300,
    qvKey: '酒楼里还没有人设宴，大人何不先做东，宴请同僚一番？',
  });

  readonly topBox = this.add(PageTopBoxUI);

  readonly holdBtn = this.add(ScaleButton, { centerX: 0, bottom: 150, skin: 'btn_restaurant_hold_png', qvClickScale: 0.92 });
  readonly holdLab = this.holdBtn.add(ConvertLabel, { ...caption, centerY: -8, color: '#ffffff' });

  readonly bottomBox = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: 148,
    skin: 'bg_restaurant_bar_png',
    sizeGrid: '30,0,10,0',
  });
  readonly timesLab = this.bottomBox.add(new FactUI('赴宴次数', 36, '#14ff00'), { left: 36, centerY: 4 }).lab;
  readonly addBtn = this.bottomBox.add(ScaleButton, {
    left: 300,
    centerY: 4,
    width: 70,
    height: 74,
    skin: 'def/assets/basic/btn_add.png',
    ariaLabel: '增加次数',
  });
  readonly searchTip = this.bottomBox.add(ConvertLabel, {
    right: 290,
    centerY: 4,
    fontSize: 32,
    color: '#d3b98a',
    qvKey: '通过玩家编号查询宴会',
  });
  readonly searchBtn = this.bottomBox.add(ScaleButton, { width: 244, height: 92, right: 30, centerY: 6, skin: 'btn_yellow_png' });
  readonly searchLab = this.searchBtn.add(ConvertLabel, { ...caption, fontSize: 36, qvKey: '编号赴宴' });

  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.topBox.title.qvKey = '宴会';
  }
}
