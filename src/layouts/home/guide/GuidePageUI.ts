import { AtlasLoop } from '../../../app/widgets/AtlasLoop.ts';
import { Color } from '../../../app/constants.ts';
import { Box, Image, Label, RichText, VBox } from '../../../kit/index.ts';
import { Veil } from '../../../app/widgets/Veil.ts';
import { SpeechBandUI } from '../../shared/SpeechBandUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/** The tutorial: everything but one control is darkened, a finger points at it, and somebody explains. */
export class GuidePageUI extends Box {
  readonly shapeBox = this.add(Veil, { ...fill, alpha: 0.6 });
  readonly guideBox = this.add(Box, { width: 300, height: 300, visible: false });
  readonly guideImg = this.guideBox.add(Image, {
    left: -20,
    right: -20,
    top: -23,
    bottom: -23,
    skin: 'def/assets/story/guide_shadow.png',
    sizeGrid: '52,44,56,36',
  });
  readonly finger = this.guideBox.add(AtlasLoop, {
    name: 'finger',
    anchorX: 0.5,
    anchorY: 0.5,
    frameTime: 300,
    mouseEnabled: false,
    key: 'guide_finger_atlas',
  });
  /** Keeps the page's own texts from shining through the explanation. */
  readonly centerBg = this.add(Box, { color: 'rgb(12 8 6 / .85)' });
  readonly centerLab = this.add(Label, { centerX: 0, fontSize: 32, leading: 8, color: Color.green, align: 'center' });

  readonly imgPanel = this.add(Box, { left: 20, bottom: 348, width: 700, height: 1000, clip: true });
  readonly roleImg = this.imgPanel.add(Image, { centerX: 0, bottom: -58 });
  readonly bottomBox = this.add(SpeechBandUI);
  readonly contentBox = this.bottomBox.add(VBox, { left: 40, right: 40, top: 30, space: 20 });
  readonly nameLab = this.contentBox.add(Label, { fontSize: 46, color: '#ffe9a8' });
  readonly contentLab = this.contentBox.add(RichText, { left: 0, right: 0, leading: 8, wordWrap: true });
  readonly contentTipsLab = this.bottomBox.add(Label, { centerX: 0, bottom: 30, fontSize: 30 });

  /** Covers the whole page and takes every tap. */
  readonly tapBox = this.add(Box, fill);

  constructor() {
    super();
    this.set(fill);
    this.centerBg.el.style.borderRadius = '16px';
  }
}
