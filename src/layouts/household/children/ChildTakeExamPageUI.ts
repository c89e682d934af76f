/*
 * Stacks the layers of a festive full page: a dark view, scenery, a light and petals, then the
 * title, the child's picture and a panel of text. The panel's text is a column in a column, so
 * that the name is centred by itself while the facts share one left edge. The title, the child and
 * the panel get no vertical position here, so the code that uses the page has to place them.
 */
import { BlackView } from '../../../app/widgets/BlackView.ts';
import { EffectParticles } from '../../../app/widgets/EffectParticles.ts';
import { Box, Image, Label, VBox } from '../../../kit/index.ts';
import { SceneryUI } from '../../shared/SceneryUI.ts';

/**
 * The name spreads this too and then overrides the colour, which works only because its `color`
 * comes after the spread.
 */
const line = { fontSize: 40, color: '#f0e9de' } as const;

/** A child has passed the examination and is grown up. */
export class ChildTakeExamPageUI extends Box {
  readonly blackView = this.add(BlackView, { alpha: 0.8 });
  readonly bgImg = this.add(SceneryUI, { skin: 'def/assets/children/bg_children_exam.jpg', mouseEnabled: false });
  readonly lightImg = this.add(Image, {
    centerX: 0,
    centerY: -180,
    width: 1400,
    height: 1400,
    mouseEnabled: false,
    skin: 'def/assets/basic/gd_guest_unlock_light.png',
  });
  readonly flowerParticle = this.add(EffectParticles, { centerX: 0, bottom: 0, key: 'FlowerYellowParticle_part' });
  readonly titleImg = this.add(Image, {
    centerX: 0,
    anchorX: 0.5,
    scale: 1.2,
    skin: 'zhs/assets/children/bg_children_take_exam_title.png',
  });
  /**
   * With `anchorY` 1 the position counts from the lower edge, so pictures of different heights
   * stand on the same line.
   */
  readonly iconImg = this.add(Image, { centerX: 0, anchorX: 0.5, anchorY: 1 });
  readonly bottomBox = this.add(Image, {
    centerX: 0,
    anchorX: 0.5,
    anchorY: 1,
    width: 1080,
    height: 700,
    skin: 'bg_toast_png',
    sizeGrid: '53,0,53,0',
  });
  readonly statusImg = this.bottomBox.add(Image, { centerX: 0, top: 10 });
  readonly lines = this.bottomBox.add(VBox, { centerX: 0, top: 136, space: 30, align: 'center' });
  readonly nameLab = this.lines.add(Label, { ...line, color: '#fff401' });
  /** All captions are as wide as the longest one, so that their colons are aligned. */
  readonly facts = this.lines.add(VBox, { space: 30 });
  readonly motherLab = this.facts.add(Label, line);
  readonly allAttrLab = this.facts.add(Label, line);
  readonly forceLab = this.facts.add(Label, line);
  readonly intelligenceLab = this.facts.add(Label, line);
  readonly politicLab = this.facts.add(Label, line);
  readonly charmLab = this.facts.add(Label, line);
}
