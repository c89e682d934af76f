import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption } from '../../app/text.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { ChildTakeExamPageUI } from '../../layouts/household/children/ChildTakeExamPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ChildrenProxy } from '../ChildrenProxy.ts';
import { tellExam } from './tellExam.ts';
import { adultPicture, attributeOf, motherOf, totalOf } from './child.ts';

const [titleTop, figureBottom, cardBottom, figureScale] = [200, 696, 65, 1.2];

/** Shows a child's result in the examination. When the page closes, the child leaves the nursery. */
export class ChildTakeExamUI extends ChildTakeExamPageUI implements PageHooks {
  readonly #nursery = retrieveProxy(ChildrenProxy);

  constructor() {
    super();
    this.blackView.onTap(() => this.#close());
    this.onResize(() => this.#fit());
  }

  #fit(): void {
    const { stretch } = GameSize;
    this.titleImg.top = titleTop * stretch;
    this.iconImg.set({ bottom: figureBottom * stretch, scale: figureScale * stretch });
    this.bottomBox.set({ bottom: cardBottom * stretch, scale: stretch });
  }

  onUpdate(): void {
    const child = this.#nursery.getChildByID(this.#nursery.takeExamChildID);
    if (!child) return;
    const { status, name } = child;
    this.iconImg.skin = adultPicture(child);
    this.statusImg.skin = `bg_children_status${status}_png`;
    this.nameLab.text = name ?? '';
    this.motherLab.text = caption('母    亲', motherOf(child));
    this.allAttrLab.text = caption('总属性', totalOf(child));
    this.forceLab.text = caption('武    力', attributeOf(child, 'force'));
    this.intelligenceLab.text = caption('智    力', attributeOf(child, 'intelligence'));
    this.politicLab.text = caption('政    治', attributeOf(child, 'politics'));
    this.charmLab.text = caption('魅    力', attributeOf(child, 'charm'));
  }

  onShow(): void {
    outlastDoubleTap(this);
    this.flowerParticle.play();
  }

  onDismiss(): void {
    this.flowerParticle.stop();
  }

  #close(): void {
    sendNotification(SceneCommand.CLOSE_CHILD_TAKE_EXAM);
    this.#nursery.deleteChild();
    tellExam();
  }
}
