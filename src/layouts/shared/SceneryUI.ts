import { Image } from '../../kit/index.ts';

/** A picture that fills a page. It keeps its proportions; on a low screen more is cut off at its bottom than at its top. */
export class SceneryUI extends Image {
  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0 });
    Object.assign(this.el.style, { backgroundSize: 'cover', backgroundPosition: 'center 30%' });
  }
}

/** A picture within a field. It is aligned to the bottom, so a low field cuts off the sky. */
export class FieldSceneryUI extends SceneryUI {
  constructor() {
    super();
    this.set({ left: 6, right: 6, top: 6, bottom: 6 });
    this.el.style.backgroundPosition = 'center bottom';
  }
}
