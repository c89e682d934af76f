import type { TitleOwner } from '../../../content/proto/messages.ts';
import { isAllRoundScreen } from '../../app/constants.ts';
import { qvConcatText } from '../../app/text.ts';
import { backOut, stopTweens, tween } from '../../kit/index.ts';
import { PalacePeopleItemUI } from '../../layouts/home/palace/PalacePeopleItemUI.ts';
import { StandRoleUI } from '../../ui/common/StandRoleUI.ts';

/** Milliseconds in which the slogan appears, stays and fades. */
const [sSloganEnterTime, sSloganWaitTime, sSloganDismissTime] = [500, 3000, 1000];
/** The height of an unscaled figure, from its hat to its boots. */
const figureHeight = 540;
/** The largest scales of a holder and of the empty throne, on usual screens and on very tall ones. */
const scales = { usual: { figure: 1.35, throne: 1.1 }, tall: { figure: 1.7, throne: 1.4 } };

/** The holder of a title, or an empty throne if nobody holds it. */
export class Holder extends PalacePeopleItemUI {
  readonly #figure = this.peopleContentBox.add(StandRoleUI, { name: 'standRole', centerX: 0, top: 0 });

  constructor() {
    super();
    // Title and slogan lie in front of the figure.
    for (const part of [this.titleBox, this.peopleSloganBox]) this.peopleContentBox.addChildAt(part, Infinity);
    this.peopleContentBox.onResize(() => this.#fit());
  }

  show(titleID: number | null, owner: TitleOwner | undefined): void {
    const { avatarID, careerLevel } = owner?.info ?? {};
    this.peopleTitileImg.skin = `icon_title_text_${titleID}_png`;
    this.peopleSloganLabel.text = owner?.slogon || qvConcatText('tindrel');
    this.peopleImg.visible = !owner;
    if (owner) this.#figure.set({ headID: avatarID, bodyID: careerLevel, titleID });
    else this.#figure.clear();
  }

  async speak(): Promise<void> {
    const bubble = this.peopleSloganBox;
    stopTweens(bubble);
    bubble.set({ scale: 0, alpha: 1 });
    await tween(bubble, { scale: 1 }, sSloganEnterTime, { ease: backOut });
    await tween(bubble, { alpha: 0 }, sSloganDismissTime, { delay: sSloganWaitTime });
  }

  hush(): void {
    stopTweens(this.peopleSloganBox);
    this.peopleSloganBox.alpha = 0;
  }

  /** Makes the figure as large as the screen allows, and puts its feet on the floor. */
  #fit(): void {
    const { height } = this.peopleContentBox;
    const full = isAllRoundScreen() ? scales.tall : scales.usual;
    const scale = Math.min(full.figure, height / figureHeight);
    const top = height - figureHeight * scale;
    this.#figure.set({ top, scale });
    this.peopleSloganBox.y = top;
    this.titleBox.scale = scale / full.figure;
    this.peopleImg.scale = (full.throne * scale) / full.figure;
  }
}
