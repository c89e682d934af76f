import { BlackView } from '../../../app/widgets/BlackView.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, List } from '../../../kit/index.ts';
import { blueFrame, caption, inlay } from '../../shared/frames.ts';
import { FactUI } from '../../shared/FactUI.ts';
import { RestaurantHoldResultItemUI } from './RestaurantHoldResultItemUI.ts';

const head = { color: '#ffe9a8' } as const;

/** The result of the player's own banquet. */
export class RestaurantHoldResultPageUI extends Box {
  readonly veil = this.add(BlackView, { alpha: 0.8 });
  readonly board = this.add(Image, {
    centerX: 0,
    centerY: 50,
    width: 980,
    height: 1260,
    skin: blueFrame.qvBgImg,
    sizeGrid: blueFrame.qvBgImgGrid,
  });
  readonly titleImg = this.board.add(Image, { centerX: 0, top: -110, skin: 'text_restaurant_hold_result_png' });
  readonly tipLab = this.board.add(ConvertLabel, { centerX: 0, top: 80, fontSize: 44, color: '#ffdc39' });
  readonly topLab = this.board.add(Label, { centerX: 0, top: 148, fontSize: 36, color: '#f0e9de' });
  readonly rewardImg = this.board.add(Image, { centerX: 0, top: 220, skin: 'text_restaurant_reward_png' });
  readonly leftLab = this.board.add(new FactUI('宴会分数', 40), { centerX: -210, top: 305 }).lab;
  readonly rightLab = this.board.add(new FactUI('宴会积分', 40), { centerX: 210, top: 305 }).lab;
  readonly recordImg = this.board.add(Image, { centerX: 0, top: 385, skin: 'text_restaurant_record_png' });
  readonly field = this.board.add(Image, { ...inlay, left: 60, right: 60, top: 465, bottom: 165 });
  readonly heads = this.field.add(RestaurantHoldResultItemUI, { centerX: 0, top: 6 });
  readonly list = this.field.add(new List(RestaurantHoldResultItemUI), { centerX: 0, top: 84, bottom: 12, width: 830 });
  readonly btn = this.board.add(ScaleButton, { centerX: 0, bottom: 50, skin: 'btn_yellow_big_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '确定' });

  constructor() {
    super();
    this.heads.rankLab.set({ ...head, qvKey: '序号' });
    this.heads.nameLab.set({ ...head, qvKey: '玩家昵称' });
    this.heads.scoreLab.set({ ...head, qvKey: '宴会分数' });
  }
}
