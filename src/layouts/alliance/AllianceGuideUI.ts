import { alive } from '../../app/widgets/alive.ts';
import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../kit/index.ts';
import { fill, picture } from './members/parts.ts';

/** The usher of the alliance, with a bubble that asks for a tap. */
export class AllianceGuideUI extends Box {
  readonly btn = this.add(ScaleButton, { ...fill, qvClickScale: 1, ariaLabel: '执事' });
  readonly figure = alive(this.btn.add(Image, { ...fill, skin: picture('gd_alliance_guide.png') }), 'breathe');
  readonly guideTipsBox = this.add(Image, {
    left: 320,
    top: 20,
    anchorX: 0.14,
    anchorY: 0.9,
    skin: picture('bg_alliance_tips.png'),
  });
  readonly guideTipsLabel = this.guideTipsBox.add(ConvertLabel, {
    left: 36,
    right: 30,
    top: 10,
    bottom: 36,
    fontSize: 36,
    leading: 10,
    color: '#4f2d1b',
    valign: 'middle',
    wordWrap: true,
  });

  constructor(text: string) {
    super();
    this.set({ width: 420, height: 728 });
    this.guideTipsLabel.qvKey = text;
    // Makes the bubble take taps. They are passed on to the usher, whose child it is.
    this.guideTipsBox.onTap(() => {});
  }
}
