/*
 * Lays out the full-screen wedding scene: a darkened ground, the hall, the two portraits, and a
 * band at the bottom with a column of texts for each partner. The portraits and the columns share
 * the offsets -210 and 210, so each column stays under its portrait. Pictures, names and values
 * are not set here.
 */
import { BlackView } from '../../../app/widgets/BlackView.ts';
import { EffectParticles } from '../../../app/widgets/EffectParticles.ts';
import { Box, Image, Label, VBox } from '../../../kit/index.ts';
import { SceneryUI } from '../../shared/SceneryUI.ts';
import { light } from './looks.ts';

/**
 * The anchor is the middle of the lower edge, so a vertical position given to such a picture says
 * where its feet stand, whatever its height.
 */
const standing = { anchorX: 0.5, anchorY: 1 } as const;
/**
 * With centres at -210 and 210 and a width of 360, the columns span -390 to -30 and 30 to 390. The
 * 60 left between them hold the dividing line.
 */
const column = { centerY: 0, width: 360, space: 24, align: 'center' } as const;
const name = { fontSize: 48 } as const;

/** A wedding. */
export class MarriageSuccessPageUI extends Box {
  readonly blackView = this.add(BlackView, { alpha: 0.8 });
  readonly bgImg = this.add(SceneryUI, { skin: 'def/assets/marriage/bg_marriage_hall.jpg', mouseEnabled: false });
  readonly screenImg = this.add(Image, { ...standing, centerX: 0, skin: 'def/assets/marriage/bg_marriage_wedding.png' });
  readonly flowerParticle = this.add(EffectParticles, { centerX: 0, bottom: 0, key: 'FlowerRedParticle_part' });
  readonly topImg = this.add(Image, {
    centerX: 0,
    anchorX: 0.5,
    anchorY: 0.5,
    skin: 'zhs/assets/marriage/bg_marriage_success.png',
    ariaLabel: '喜结连理',
  });
  readonly leftIconImg = this.add(Image, { ...standing, centerX: -210 });
  readonly rightIconImg = this.add(Image, { ...standing, centerX: 210 });
  readonly bottomBox = this.add(Image, {
    ...standing,
    centerX: 0,
    width: 1080,
    height: 330,
    skin: 'bg_toast_png',
    sizeGrid: '53,0,53,0',
  });
  readonly lineImg = this.bottomBox.add(Image, {
    centerX: 0,
    centerY: 0,
    height: 240,
    skin: 'def/assets/marriage/icon_marriage_line.png',
  });
  readonly ownBox = this.bottomBox.add(VBox, { ...column, centerX: -210 });
  readonly leftNameLab = this.ownBox.add(Label, name);
  readonly leftCharmLab = this.ownBox.add(Label, light);
  readonly leftAttrLab = this.ownBox.add(Label, light);
  readonly objBox = this.bottomBox.add(VBox, { ...column, centerX: 210 });
  readonly rightNameLab = this.objBox.add(Label, name);
  readonly rightCharmLab = this.objBox.add(Label, light);
  readonly rightAttrLab = this.objBox.add(Label, light);
}
