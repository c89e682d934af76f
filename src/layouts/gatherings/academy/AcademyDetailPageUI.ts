import { GameSize } from '../../../app/constants.ts';
import { Box, HBox, Image, Label, List } from '../../../kit/index.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { FactUI } from '../../shared/FactUI.ts';
import { PageTopBoxUI } from '../../shared/PageTopBoxUI.ts';
import { AcademyDetailListItemUI } from './AcademyDetailListItemUI.ts';
import { AcademyDetailSiteUI, AcademyGuestSiteUI } from './AcademyDetailSiteUI.ts';

const [newsHeight, newsLine, buttonRoom] = [360, 50, 90];
/** The guests' seats may cover the host's seat only below this height. */
const hostShown = 600;

/** The room of one study group. */
export class AcademyDetailPageUI extends Box {
  readonly bgImg = this.add(Image, { left: 0, top: 0, skin: 'bg_academy_site_jpg' });
  readonly plantsImg = this.add(Image, { left: 0, top: 630, skin: 'bg_academy_plants_png' });
  readonly ownerDetailSite = this.add(new AcademyDetailSiteUI('host'), { centerX: 0 });
  readonly siteBox = this.add(HBox, { centerX: 0, space: 30, height: 540 });
  readonly sites = [1, 2, 3].map(() => this.siteBox.add(AcademyGuestSiteUI));

  readonly infoBox = this.add(Image, { left: 0, right: 0, top: 170, height: 130, skin: 'bg_academy_info_png' });
  readonly ownerLabel = this.infoBox.add(Label, { centerX: 0, top: 20, fontSize: 36, color: '#f98b00' });
  readonly effectBox = this.infoBox.add(HBox, { centerX: 0, top: 72, space: 40 });
  readonly effectLabel = this.effectBox.add(new FactUI('效果', 32, '#f96300')).lab;
  readonly countDownLabel = this.effectBox.add(Label, { fontSize: 32, width: 270 });
  readonly topBox = this.add(PageTopBoxUI);

  readonly bottomBox = this.add(Image, { left: 0, right: 0, bottom: 0, skin: 'bg_academy_bar_png', sizeGrid: '30,0,10,0' });
  readonly list = this.bottomBox.add(new List(AcademyDetailListItemUI), { centerX: 0, centerY: 8, width: 1040 });
  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.topBox.title.qvKey = '翰林院';
    this.topBox.ruleBtn.visible = true;
    this.ownerDetailSite.addChildAt(new Image().set({ centerX: 0, top: 450, skin: 'icon_academy_rug_png' }), 0);
    this.onResize(() => this.#arrange());
  }

  /** On a short screen first the news get less room, and then the seats get smaller. */
  #arrange(): void {
    const { stretch } = GameSize;
    this.bottomBox.height = newsHeight * Math.min(1, stretch) ** 3;
    this.list.height = newsLine * Math.floor((this.bottomBox.height - 40) / newsLine);
    this.siteBox.set({
      bottom: this.bottomBox.height + buttonRoom * Math.max(1, stretch ** 5),
      scale: Math.min(1, stretch / 0.9),
    });
    const top = Math.max(290, 320 * stretch);
    this.ownerDetailSite.set({ top, scale: Math.min(1, (this.siteBox.y + 20 - top) / hostShown) });
  }
}
