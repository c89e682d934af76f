import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { Box } from '../../kit/index.ts';

/** The close button that hangs at the right edge of a page. */
export class CloseBtnUI extends Box {
  readonly btn = this.add(ScaleButton, {
    width: 129,
    height: 181,
    skin: 'def/assets/home/btn_close_large.png',
    ariaLabel: '关闭',
  });

  constructor() {
    super();
    this.set({ width: 129, height: 181, top: 65, right: 0 });
    // While it is pressed it shrinks towards the knot at its top.
    this.btn.face.el.style.transformOrigin = '65px 20px';
  }
}
