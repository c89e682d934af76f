import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { alive } from '../../../app/widgets/alive.ts';
import { Box, Image, Label, VBox } from '../../../kit/index.ts';
import { StandRoleUI } from '../../../ui/common/StandRoleUI.ts';
import { PageTopBoxUI } from '../../shared/PageTopBoxUI.ts';

const panelHeight = 560;

/** One of the two opponents. */
class SideUI extends Box {
  /** It reaches 40 pixels below the edge of the speech, so that the cut-off edge of a leaning figure stays hidden. */
  readonly panel = this.add(Box, { left: 0, right: 0, top: 0, bottom: -40, clip: true, anchorX: 0.5, anchorY: 1 });
  readonly figure = this.panel.add(StandRoleUI, { centerX: 0, top: 0, scale: 1.55 });
  /** An angry face over the figure's own, which always smiles. */
  readonly rage = this.figure.content.add(Image, { centerX: 0, top: 0 });
  readonly plate = this.add(Image, { centerX: 0, bottom: 50, width: 340, height: 124, skin: 'bg_academy_name_png' });
  readonly nameLabel = this.plate.add(Label, { centerX: 0, centerY: -23, fontSize: 36 });
  readonly levelLabel = this.plate.add(Label, { centerX: 0, centerY: 22, fontSize: 36, color: '#ffffff' });

  constructor(color: string, lean: number) {
    super();
    this.panel.rotation = lean;
    this.set({ width: 540, height: 840, bottom: panelHeight - 10 });
    this.nameLabel.color = color;
  }
}

/** Two officials argue about a seat. */
export class AcademySuppressPageUI extends Box {
  readonly bgImg = this.add(Image, { left: 0, top: 0, skin: 'bg_academy_site_jpg' });
  readonly mySide = this.add(new SideUI('#119bdd', 4), { left: 0 });
  readonly opponentSide = this.add(new SideUI('#ff2800', -4), { right: 0 });
  readonly glareImg = alive(
    this.add(Image, { centerX: 0, bottom: panelHeight + 576, width: 340, height: 138, skin: 'icon_academy_glare_png' }),
    'pulse',
  );
  readonly vsImgBox = this.add(Image, {
    centerX: 0,
    bottom: panelHeight + 440,
    scale: 0.8,
    skin: 'icon_academy_suppress_vs_png',
  });
  readonly topBox = this.add(PageTopBoxUI);
  readonly tipsBox = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: panelHeight,
    skin: 'bg_academy_bar_png',
    sizeGrid: '30,0,10,0',
  });
  readonly titleImg = this.tipsBox.add(Image, { centerX: 0, top: -36, skin: 'def/assets/basic/bg_dialog_title_red.png' });
  readonly titleLab = this.titleImg.add(ConvertLabel, {
    centerX: 0,
    centerY: -4,
    fontSize: 40,
    font: 'title_font',
    qvKey: '官斗信息',
  });
  readonly contentVBox = this.tipsBox.add(VBox, { left: 35, right: 35, top: 84, space: 25 });

  constructor() {
    super();
    this.topBox.title.qvKey = '翰林院';
  }
}
