import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, VBox } from '../../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/** A day of the calendar, one leaf of a folding screen: `stateImg` marks it as signed, `shape` as still to come. */
export class SignInItemUI extends Box {
  readonly btn = this.add(Image, { ...fill, skin: 'zhs/assets/welfare/bg_signIn_item.png', sizeGrid: '600,0,200,0' });
  readonly viewBox = this.add(Box, { left: 10, right: 10, top: 22, bottom: 22, clip: true });
  readonly viewImg = this.viewBox.add(Image, { bottom: 0, skin: 'def/assets/calendar/bg_signIn_view.jpg' });
  /** Marks the days with the best rewards. */
  readonly feastImg = this.add(Image, { centerX: 0, top: 62, skin: 'zhs/assets/welfare/icon_signIn_feast.png' });
  readonly dueImg = this.add(Image, { ...fill, skin: 'def/assets/welfare/bg_signIn_due.png', sizeGrid: '40,40,40,40' });
  readonly dayImg = this.add(Image, { centerX: 0, top: 334, skin: 'zhs/assets/welfare/bg_signIn_day.png' });
  readonly titleLab = this.add(ConvertLabel, { centerX: 0, top: 400, fontSize: 80, color: '#861f1c', bold: true });
  readonly itemG = this.add(VBox, { centerX: 0, bottom: 265, width: 120, space: 30 });
  readonly stateImg = this.add(Image, {
    centerX: 0,
    bottom: 335,
    width: 130,
    height: 129,
    anchorX: 0.5,
    anchorY: 0.5,
    skin: 'zhs/assets/welfare/icon_signIn_state.png',
  });
  readonly signImg = this.add(Image, {
    centerX: 0,
    bottom: 110,
    anchorX: 0.5,
    anchorY: 0.5,
    skin: 'zhs/assets/welfare/btn_signIn.png',
    ariaLabel: '签到',
  });
  readonly shape = this.add(Image, { ...fill, alpha: 0.2, skin: 'def/assets/basic/blank.png' });

  constructor() {
    super();
    this.set({ top: 0, bottom: 0, width: 187 });
  }
}
