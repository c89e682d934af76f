import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';

const smallPrint = { right: 30, color: '#ffffff', stroke: 4, strokeColor: '#2b1b17' };
const cornerButton = { width: 260, height: 66, top: 25, visible: false };

/** The first page of the game: the chosen server and the button to enter. */
export class ServerPageUI extends Box {
  readonly bgImg = this.add(Image, { centerX: 0, centerY: 0 });
  readonly iconImg = this.add(Image, { centerX: 0, skin: 'bg_game_icon_png' });
  readonly logoImg = this.add(Image, { centerX: 0, anchorX: 0.5 });

  readonly serverBtn = this.add(ScaleButton, {
    centerX: 0,
    width: 680,
    height: 215,
    skin: 'bg_server_info_png',
    qvClickScale: 0.95,
  });
  readonly serverLab = this.serverBtn.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    anchorX: 0.5,
    anchorY: 0.5,
    fontSize: 45,
    color: '#ffffff',
  });

  readonly startBox = this.add(Box, { left: 0, right: 0, height: 123 });
  readonly startBg = this.startBox.add(Image, { left: 0, right: 0, height: 123, skin: 'bg_server_btn_png' });
  readonly startBtn = this.startBox.add(ScaleButton, {
    centerX: 0,
    centerY: 0,
    skin: 'btn_server_start_png',
    qvClickScale: 0.95,
    ariaLabel: '进入丹墀',
  });
  readonly statusLab = this.startBox.add(ConvertLabel, { centerX: 0, centerY: 0, fontSize: 36, color: '#ffffff' });

  readonly serviceBtn = this.add(ScaleButton, { ...cornerButton, skin: 'text_server_service_png', ariaLabel: '联系客服' });
  readonly changeBtn = this.add(ScaleButton, { ...cornerButton, skin: 'text_server_change_png', ariaLabel: '切换账号' });

  readonly versionLab = this.add(ConvertLabel, { ...smallPrint, bottom: 50, fontSize: 36 });
  readonly creditLab = this.add(ConvertLabel, { ...smallPrint, bottom: 10, fontSize: 28, text: '画由码绘 · 乐由码奏' });

  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0, color: '#000000' });
  }
}
