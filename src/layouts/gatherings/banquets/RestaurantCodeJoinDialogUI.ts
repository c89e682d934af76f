import { FactUI } from '../../shared/FactUI.ts';
import { CodeJoinDialogUI } from '../CodeJoinDialogUI.ts';

const size = 40;

/** Finds a banquet by its host's number. */
export class RestaurantCodeJoinDialogUI extends CodeJoinDialogUI {
  readonly contentBox = this.addFacts();
  readonly nameLab = this.contentBox.add(new FactUI('举办人', size)).lab;
  readonly typeLab = this.contentBox.add(new FactUI('宴会类型', size)).lab;
  readonly numLab = this.contentBox.add(new FactUI('席位', size)).lab;
  readonly timeLab = this.contentBox.add(new FactUI('宴会倒计时', size)).lab;

  constructor() {
    super('编号赴宴');
  }
}
