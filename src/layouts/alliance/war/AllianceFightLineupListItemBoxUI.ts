/*
 * Lays out one row with three texts at fixed distances from the left. The constructor puts sample
 * values in two of them.
 */
import { Box, Image, Label } from '../../../kit/index.ts';
import { rankRule } from '../../shared/CopyRankItemUI.ts';
import { Fact, value } from '../members/parts.ts';

/** A member in the line-up, and the hero whom he sends. */
export class AllianceFightLineupListItemBoxUI extends Box {
  readonly nameLab = this.add(Label, { ...value, left: 30, centerY: 0 });
  readonly heroLab = this.add(new Fact('门客'), { left: 280, centerY: 0 }).lab;
  readonly powerLab = this.add(new Fact('势力'), { left: 550, centerY: 0 }).lab;
  /**
   * `bottom: undefined` cancels any such value from `rankRule`, so the line lies at the row's
   * upper edge.
   */
  readonly lineImg = this.add(Image, { ...rankRule, bottom: undefined, top: 0 });

  constructor() {
    super();
    this.set({ width: 830, height: 120 });
    this.heroLab.text = '康来';
    this.powerLab.text = 128_000;
  }
}
