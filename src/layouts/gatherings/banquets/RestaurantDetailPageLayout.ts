import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, Label, List, Panel } from '../../../kit/index.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { FactUI } from '../../shared/FactUI.ts';
import { RestaurantDetailDanceItem } from './RestaurantDetailDanceItem.ts';
import { RestaurantDetailTipsListItemUI } from './RestaurantDetailTipsListItemUI.ts';

const logHeight = 260;

/** The hall of one banquet, with what is known of it above and what its guests have brought below. */
export class RestaurantDetailPageUI<Seat extends Box> extends Box {
  readonly panel = this.add(Panel, { left: 0, right: 0, top: 0, bottom: logHeight, isScene: true });
  readonly hall = this.panel.add(Box, { left: 0, top: 0, width: 1080, clip: true });
  readonly wallImg = this.hall.add(Image, { left: 0, top: 0, skin: 'bg_restaurant_detail_jpg' });
  readonly danceList = this.panel.add(new List(RestaurantDetailDanceItem), {
    centerX: 0,
    top: 550,
    width: 418,
    spaceY: 350,
    touchScroll: false,
    mouseEnabled: false,
  });
  readonly list = this.panel.add(new List<Seat>(), {
    centerX: 0,
    top: 320,
    width: 1230,
    repeatX: 2,
    spaceX: 360,
    spaceY: -100,
    touchScroll: false,
  });

  readonly stripImg = this.add(Image, { left: 0, top: 0, skin: 'bg_restaurant_valance_png', mouseEnabled: false });
  readonly titleImg = this.add(Image, { centerX: 0, top: 18, mouseEnabled: false });
  readonly infoBox = this.add(Image, { centerX: 0, top: 120, skin: 'bg_restaurant_info_png', mouseEnabled: false });
  readonly nameLab = this.infoBox.add(Label, { centerX: 0, top: 20, fontSize: 34, color: '#ffdc39' });
  readonly seatLab = this.infoBox.add(new FactUI('宴会席位', 34, '#f0e9de'), { left: 36, top: 68 }).lab;
  readonly scoreLab = this.infoBox.add(new FactUI('宴会分数'), { left: 470, top: 68 }).lab;
  readonly numLab = this.infoBox.add(new FactUI('玩家编号', 34, '#f0e9de'), { left: 36, top: 114 }).lab;
  readonly timeLab = this.infoBox.add(new FactUI('倒计时', 34, '#d2841e'), { left: 470, top: 114 }).lab;

  readonly bottomBox = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: logHeight,
    skin: 'bg_restaurant_bar_png',
    sizeGrid: '30,0,10,0',
  });
  readonly heading = this.bottomBox.add(ConvertLabel, { centerX: 0, top: 26, fontSize: 36, color: '#ffe9a8', qvKey: '宴会信息' });
  readonly emptyLab = this.bottomBox.add(ConvertLabel, {
    centerX: 0,
    centerY: 30,
    fontSize: 40,
    color: '#d3b98a',
    qvKey: '暂无人前来赴宴',
  });
  readonly tipsList = this.bottomBox.add(new List(RestaurantDetailTipsListItemUI), { left: 30, right: 10, top: 75, bottom: 5 });

  readonly closeBtn = this.add(CloseBtnUI);

  /** The hall goes on, bay by bay, as far as there are tables. */
  set hallHeight(height: number) {
    this.hall.height = height;
    const painted = (): number => 1210 + 670 * (this.hall.children.length - 1);
    while (painted() < height) this.hall.add(Image, { left: 0, top: painted(), skin: 'bg_restaurant_bay_jpg' });
  }
}
