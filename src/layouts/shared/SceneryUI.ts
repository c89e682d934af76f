import { Image } from '../../kit/index.ts';

/** A painting behind a whole page. It keeps its proportions on every screen, and loses more of its foot than of its head. */
export class SceneryUI extends Image {
  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0 });
    Object.assign(this.el.style, { backgroundSize: 'cover', backgroundPosition: 'center 30%' });
  }
}

/** A painting within a field's rim. It stands on the field's foot, and a low field cuts off its sky. */
export class FieldSceneryUI extends SceneryUI {
  constructor() {
    super();
    this.set({ left: 6, right: 6, top: 6, bottom: 6 });
    this.el.style.backgroundPosition = 'center bottom';
  }
}
