import { type Child, type Marriage, Sex } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { pause, stopTweens, tween } from '../../kit/index.ts';
import { MarriageSuccessPageUI } from '../../layouts/household/marriage/MarriageSuccessPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ownName } from '../../ui/common/own.ts';
import { rewardRows } from '../../ui/common/rewards.ts';
import { sexColor, weddingPicture } from '../children/child.ts';
import { MatchmakerProxy } from '../MatchmakerProxy.ts';
import { otherSex, showCouple } from './candidate.ts';
import { closeAcceptance } from './closing.ts';
import { explain } from './explain.ts';
import { MarriageSuccessUIMediator } from './MarriageSuccessUIMediator.ts';

const titleMs = 800;
const [topImgTop, iconImgBottom, bottomBoxBottom, iconImgScale, screenBottom] = [200, 531, 200, 1.2, 400];

/** The couple that the tutorial shows as an example. */
const sample = { sex: Sex.MALE, status: 2, attrs: [{ id: 'force', value: 2000 }], spouse: { attr: 2000 } } as Child;

/** Celebrates one marriage after another. */
export class MarriageSuccessUI extends MarriageSuccessPageUI implements PageHooks {
  readonly #matchmaker = retrieveProxy(MatchmakerProxy);
  #marriage: Marriage | undefined;
  #state: 'shown' | 'rising' | 'told' = 'shown';

  constructor() {
    super();
    new MarriageSuccessUIMediator(this);
    this.blackView.onTap(() => this.#tap());
    this.onResize(() => this.#fit());
  }

  #fit(): void {
    const { stretch } = GameSize;
    const figures = { bottom: iconImgBottom * stretch, scale: iconImgScale * stretch };
    this.topImg.top = topImgTop * stretch;
    this.leftIconImg.set(figures);
    this.rightIconImg.set(figures);
    this.screenImg.set({ bottom: screenBottom * stretch, scale: Math.min(1, stretch) });
    this.bottomBox.set({ bottom: bottomBoxBottom * stretch, scale: stretch });
  }

  /** A marriage that comes while another is shown waits for its turn. */
  onUpdate(): void {
    if (this.parent) return;
    this.#state = 'shown';
    this.#marriage = this.#matchmaker.marriageData?.marriages.pop();
    const child = this.#marriage?.child ?? sample;
    const { name, sex, spouse } = child;
    showCouple(this, child, weddingPicture);
    this.leftNameLab.text = name ?? '';
    this.leftNameLab.color = sexColor(sex);
    this.leftCharmLab.text = caption('父亲', ownName());
    this.leftAttrLab.text = caption('属性', this.#matchmaker.getChildAttr(child));
    this.rightNameLab.text = spouse?.name ?? '';
    this.rightNameLab.color = sexColor(otherSex(sex));
    this.rightCharmLab.text = caption('父亲', spouse?.parentName ?? '');
    this.rightAttrLab.text = caption('属性', spouse?.attr ?? 0);
  }

  onShow(): void {
    void pause(this.flowerParticle, 100).then(() => this.flowerParticle.play());
    void this.#swell();
  }

  onDismiss(): void {
    for (const moving of [this.flowerParticle, this.topImg]) stopTweens(moving);
    this.flowerParticle.stop();
    this.#matchmaker.celebrate();
  }

  async #swell(): Promise<void> {
    this.topImg.scale = 1.2;
    await tween(this.topImg, { scale: 0.8 }, titleMs);
    await tween(this.topImg, { scale: 1 }, titleMs);
  }

  async showGuide(): Promise<void> {
    // No tap may close the page before the matchmaker has spoken.
    const breath = pause(this, 150);
    lockUntil(this.blackView, breath);
    await breath;
    explain(this.objBox, 'qv_guide_meipo_当少爷小姐联姻成功', 30);
  }

  #tap(): void {
    if (this.#state === 'rising') return;
    if (this.#state === 'told' || !this.#marriage) return this.#close();
    this.#state = 'rising';
    const fun = (): void => void (this.#state = 'told');
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, {
      x: 540,
      y: 1000,
      root: this,
      ...rewardRows(this.#marriage.rewards),
      fun,
    });
  }

  #close(): void {
    sendNotification(SceneCommand.CLOSE_MARRIAGE_SUCCESS);
    closeAcceptance();
  }
}
