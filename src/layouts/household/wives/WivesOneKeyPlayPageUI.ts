import { WindfallPageUI } from '../../shared/WindfallPageUI.ts';

/** The results of all wives who were summoned at once. */
export class WivesOneKeyPlayPageUI extends WindfallPageUI {
  constructor() {
    super();
    this.descLab.qvKey = '一键传唤不触发生子';
  }
}
