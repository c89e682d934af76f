import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { Box, Image, List } from '../../kit/index.ts';
import { WivesOneKeyPlayItemUI } from './WivesOneKeyPlayItemUI.ts';
import { SceneryUI } from './SceneryUI.ts';

const [cardHeight, spaceY] = [390, 20];
const margins = { top: 350, bottom: 50 } as const;

/** Congratulates on what several heroes or wives have gained at once, a card for each. */
export class WindfallPageUI extends Box {
  readonly shape = this.add(Box, { left: 0, right: 0, height: 2400, color: '#000000' });
  readonly scenery = this.add(SceneryUI, { skin: 'def/assets/windfall/bg_windfall.jpg' });
  readonly titleImg = this.add(Image, { centerX: 0, top: 60, skin: 'zhs/assets/basic/gd_bg_wives_onekey_title.png' });
  readonly descLab = this.add(ConvertLabel, { centerX: 0, top: 270, fontSize: 42, color: '#fff3cf', stroke: 8 });
  readonly list = this.add(new List(WivesOneKeyPlayItemUI), {
    ...margins,
    centerX: 0,
    width: 826,
    repeatX: 2,
    spaceX: 150,
    spaceY,
    centersLast: true,
  });

  /** Places a few cards in the light above the palace, and many from the top of the page. */
  arrange(cards: number): void {
    const free = this.height - margins.top - margins.bottom - Math.ceil(cards / 2) * (cardHeight + spaceY);
    this.list.top = margins.top + Math.max(0, free * 0.2);
    this.list.scroll = 0;
  }
}
