import { alive } from '../../../app/widgets/alive.ts';
import { Ornament } from '../../../app/widgets/AtlasLoop.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { StandRoleUI } from '../../../ui/common/StandRoleUI.ts';

/** The sizes of the host's seat and of the guests' seats. */
const seats = {
  host: { width: 470, height: 700, figure: 1, desk: 'icon_academy_desk_owner_png', deskTop: 360, font: 32, bubbleFont: 32 },
  guest: { width: 307, height: 540, figure: 0.78, desk: 'icon_academy_desk_png', deskTop: 322, font: 28, bubbleFont: 26 },
} as const;

/** A seat of a study group: the desk, and the player who studies there. */
export class AcademyDetailSiteUI extends Box {
  /** Cuts the figure off behind the desk. */
  readonly userBox = this.add(Box, { centerX: 0, top: 84, width: 510, clip: true, mouseEnabled: false });
  readonly figure = this.userBox.add(StandRoleUI, { centerX: 0, top: 0 });
  readonly siteImg = this.add(Image, { centerX: 0 });
  readonly bookBox = this.add(Ornament, { frameTime: 120, key: 'book_effect_atlas', centerX: 0, mouseEnabled: false });
  readonly userInfoBox = this.add(Image, { centerX: 0, skin: 'bg_academy_name_png' });
  readonly userLabel = this.userInfoBox.add(Label, { centerX: 0, color: '#ffdc39' });
  readonly nameLab = this.userInfoBox.add(Label, { centerX: 0, color: '#ffffff' });
  readonly expBox = this.add(Image, { centerX: 0, top: 40, skin: 'bg_academy_exp_png' });
  readonly expHBox = this.expBox.add(HBox, { centerX: 0, centerY: -7, space: 6 });
  readonly expLab = this.expHBox.add(Label, { color: '#f0e9de' });
  readonly bonusLab = this.expHBox.add(Label, { color: '#24ff00' });
  readonly attendBtn = this.add(ScaleButton, { left: 0, right: 0, top: 120, bottom: 40, ariaLabel: '入席' });
  readonly arrowImg = alive(
    this.attendBtn.add(Image, { centerX: 0, top: 30, width: 152, height: 160, skin: 'ic_yellow_arrow_down_png' }),
    'bob',
  );

  constructor(kind: keyof typeof seats) {
    super();
    const { width, height, figure, desk, deskTop, font, bubbleFont } = seats[kind];
    this.set({ width, height });
    this.userBox.height = deskTop - 40;
    this.figure.scale = figure;
    this.siteImg.set({ top: deskTop, skin: desk });
    this.bookBox.set({ top: deskTop - 84 * figure, scale: 1.45 * figure });
    this.userInfoBox.set({ top: deskTop + 0.27 * width, width: 8.6 * font, height: 3.3 * font });
    this.userLabel.set({ fontSize: font, centerY: -0.62 * font });
    this.nameLab.set({ fontSize: font, centerY: 0.58 * font });
    this.expBox.set({ width: 12.7 * bubbleFont, height: 2.7 * bubbleFont });
    this.expLab.fontSize = this.bonusLab.fontSize = bubbleFont;
  }
}

/** A guest's seat. It has a button, to attack it or to protect the player's own. */
export class AcademyGuestSiteUI extends AcademyDetailSiteUI {
  readonly btnImg = this.add(ScaleButton, { centerX: 0, bottom: -84, width: 210, height: 84 });
  readonly protectedBox = this.add(Image, {
    centerX: 0,
    bottom: -70,
    width: 300,
    height: 56,
    skin: 'bg_resource_png',
    sizeGrid: '0,25,0,25',
  });
  readonly protectedTimeLab = this.protectedBox.add(Label, { centerX: 0, centerY: 0, fontSize: 28, color: '#0aff00' });
  readonly badgeImg = this.protectedBox.add(Image, {
    centerX: 0,
    top: -64,
    width: 66,
    height: 72,
    skin: 'icon_academy_protected_png',
  });

  constructor() {
    super('guest');
  }
}
