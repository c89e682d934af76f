import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, VBox } from '../../../kit/index.ts';
import { caption } from '../../shared/frames.ts';
import { SceneryUI } from '../../shared/SceneryUI.ts';
import { picture, wordPicture } from '../members/parts.ts';

/** One of the ways into an alliance. */
class Way extends ScaleButton {
  constructor(key: string, tone: 'red' | 'blue' = 'blue') {
    super();
    this.set({ width: 620, height: 130, skin: picture(`btn_alliance_wide_${tone}.png`) });
    this.qvClickScale = 0.94;
    this.add(ConvertLabel, { ...caption, centerY: -5, fontSize: 52, qvKey: key });
  }
}

/** The page of a player without an alliance: all ways to join or found one. */
export class NoAlliancePageUI extends Box {
  readonly bg = this.add(SceneryUI, { skin: picture('bg_no_alliance.jpg') });
  readonly titleImg = this.add(Image, { centerX: 0, top: 230, skin: wordPicture('bg_no_alliance_title.png') });
  readonly closeBtn = this.add(ScaleButton, { right: 30, top: 70, skin: 'btn_exit_png', ariaLabel: '退出' });

  readonly panel = this.add(Image, { centerX: 0, bottom: 230, skin: picture('bg_alliance_ways.png') });
  readonly #ways = this.panel.add(VBox, { centerX: 0, centerY: 0, space: 22 });
  readonly createBtn = this.#ways.add(new Way('创建联盟', 'red'));
  readonly randJoinBtn = this.#ways.add(new Way('随机入盟'));
  readonly searchBtn = this.#ways.add(new Way('查询联盟'));
  readonly rankBtn = this.#ways.add(new Way('联盟榜单'));

  readonly tipImg = this.add(Image, { centerX: 0, bottom: 90, skin: wordPicture('bg_no_alliance_tip_1.png') });
  readonly timeBox = this.add(HBox, { centerX: 0, bottom: 90, align: 'middle' });
  readonly timeImg = this.timeBox.add(Image, { skin: wordPicture('bg_no_alliance_tip_2.png') });
  readonly label = this.timeBox.add(Label, {
    width: 220,
    fontSize: 46,
    color: '#fffaf0',
    stroke: 8,
    strokeColor: '#2b1b17',
    text: '00:00:00',
  });
}
