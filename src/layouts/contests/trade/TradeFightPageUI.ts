import { Box, Image, Label } from '../../../kit/index.ts';

const plate = { y: 54, pivotX: 160, pivotY: 14, skin: 'ic_trade_balance_plate_png' } as const;
const drop = { y: 690 } as const;
const card = { top: 340, width: 440, height: 230 } as const;
const name = { centerX: 0, centerY: -62, fontSize: 40, bold: true } as const;
const line = { left: 36, fontSize: 32, color: '#fff3cf' } as const;

/** The height at the top of the scene that may be cut off without cutting the board with the title. */
const spare = 110;

/** A trade: two purses on a balance. The scene stands in the middle of the page, and lower on a low one. */
export class TradeFightPageUI extends Box {
  readonly bgImg = this.add(Image, { centerX: 0, centerY: 0, skin: 'bg_trade_fight_jpg' });
  readonly scene = this.add(Box, { centerY: 0, width: 1080, height: 1920 });
  /** The title, on the board over the gate. */
  readonly title = this.scene.add(Image, { centerX: 0, top: 129, skin: 'zhs/assets/world/trade/bg_trade_title.png' });

  readonly footImg = this.scene.add(Image, { centerX: 0, top: 1000, skin: 'ic_trade_balance_bottom_png' });
  readonly balanceBox = this.scene.add(Box, { x: 540, y: 1020, width: 800, height: 90, pivotX: 400, pivotY: 40 });
  readonly poleImg = this.balanceBox.add(Image, { skin: 'ic_trade_balance_pole_png' });
  readonly leftIcon = this.balanceBox.add(Image, { ...plate, x: 20 });
  readonly leftBalanceBox = this.leftIcon.add(Box);
  readonly rightIcon = this.balanceBox.add(Image, { ...plate, x: 780 });
  readonly rightBalanceBox = this.rightIcon.add(Box);

  readonly leftDropBox = this.scene.add(Box, drop);
  readonly rightDropBox = this.scene.add(Box, drop);
  readonly handImg = this.scene.add(Image, { y: 590 });

  readonly myCard = this.scene.add(Image, { ...card, left: 20, skin: 'bg_trade_fight_left_item_png' });
  readonly myName = this.myCard.add(Label, { ...name, color: '#ff0400' });
  readonly myIntelligence = this.myCard.add(Label, { ...line, top: 102 });
  readonly myCoin = this.myCard.add(Label, { ...line, top: 156 });
  readonly otherCard = this.scene.add(Image, { ...card, right: 20, skin: 'bg_trade_fight_right_item_png' });
  readonly otherName = this.otherCard.add(Label, { ...name, color: '#5a9cff' });
  readonly otherIntelligence = this.otherCard.add(Label, { ...line, top: 102 });
  readonly otherCoin = this.otherCard.add(Label, { ...line, top: 156 });
  /** Turned round, because here the player's side is the red one. */
  readonly vsImg = this.scene.add(Image, {
    centerX: 0,
    top: 370,
    width: 192,
    height: 168,
    skin: 'icon_academy_suppress_vs_png',
    anchorX: 0.5,
    scaleX: -1,
  });

  constructor() {
    super();
    this.clip = true;
    this.onResize(() => {
      this.bgImg.centerY = this.scene.centerY = Math.max(0, (this.scene.height - this.height) / 2 - spare);
    });
  }
}
