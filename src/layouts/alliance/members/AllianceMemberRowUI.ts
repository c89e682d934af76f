/*
 * Serves as the base of the member rows: a subclass passes its background and height, then adds
 * its own parts to `strip` and `body`. Those two are therefore public, and their places must stay
 * fixed for the buttons in the subclasses.
 */
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, VBox } from '../../../kit/index.ts';
import { Fact, fill, picture, Portrait } from './parts.ts';

/** A member: name and job in a strip, and below it his figure beside what he has achieved. */
export class AllianceMemberRowUI extends Box {
  readonly bg = this.add(Image);
  readonly strip = this.add(Box, { left: 14, right: 14, top: 13, height: 66, color: 'rgb(20 12 10 / .55)', corners: 10 });
  readonly itemName = this.strip.add(Label, { left: 24, centerY: 0, fontSize: 38, color: '#ffc62d' });
  /**
   * Starts at 79, where the strip ends (13 + 66). `top` and `bottom` must follow the spread, or
   * `fill` would set them back to 0.
   */
  readonly body = this.add(Box, { ...fill, top: 79, bottom: 14 });
  readonly portraitBtn = this.body.add(ScaleButton, { left: 40, centerY: 4, width: 180, height: 200, qvClickScale: 0.94 });
  readonly portrait = this.portraitBtn.add(Portrait);
  readonly facts = this.body.add(VBox, { left: 256, centerY: 0 });
  readonly itemFightLabel = this.facts.add(new Fact('势力')).lab;
  readonly itemLevelLabel = this.facts.add(new Fact('官品')).lab;
  readonly itemConstrLabel = this.facts.add(new Fact('贡献')).lab;
  readonly itemLoginTimeLabel = this.facts.add(new Fact('登录时间')).lab;

  constructor(skin: string, height: number) {
    super();
    this.set({ width: 890, height });
    this.bg.skin = picture(skin);
    // The gap grows with the row: 320 gives 7.5 and 375 gives 21.25. A height below 290 would make
    // it negative.
    this.facts.space = (height - 290) / 4;
  }
}
