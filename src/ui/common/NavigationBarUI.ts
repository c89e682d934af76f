import { AttrType } from '../../app/constants.ts';
import { formatAmount } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { TweenLoopUtil } from '../../kit/index.ts';
import { NavigationBarUI as Layout } from '../../layouts/ui/common/NavigationBarLayout.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { fitText } from './fitText.ts';
import { NavigationBarUIMediator } from './NavigationBarUIMediator.ts';
import { StandRoleUI } from './StandRoleUI.ts';

/** Room for the power before the silver begins. */
const powerWidth = 255;
const portraitScale = 1.5;
/**
 * The y of the robe's collar in the portrait. With it all faces have the same place in the ring, and the highest hat fits on the screen.
 */
const collarTop = 204;

/**
 * The top bar of a page: who the player is and what he has, or on the campaign page what he fights with. The page hands its own
 * show and dismiss hooks on to it.
 */
export class NavigationBarUI extends Layout {
  readonly bodyBox = this.avatarMask.add(StandRoleUI, { centerX: 0, scale: portraitScale, isTw: false, isFramed: true });
  readonly #glow = new TweenLoopUtil(this.effectLightImg, { alpha: 1 }, { alpha: 0 }, 500);

  /** The owner's name tells the bars of several pages apart. */
  constructor(owner: string, isShowAttack = false) {
    super();
    new NavigationBarUIMediator(this, owner);
    for (const box of [this.attackG, this.zhengjiG]) box.visible = isShowAttack;
    for (const box of [this.goldG, this.foodG, this.wingG]) box.visible = !isShowAttack;
    this.effectLightImg.alpha = 0;
    this.updateCareer();
    this.updateResource();
    this.avatarBox.onTap(() => this.goUserInfo());
    this.addBtn.onTap(() => this.goRecharge());
  }

  get #home(): HomeProxy {
    return retrieveProxy(HomeProxy);
  }

  onShow(): void {
    this.startEffectLight();
  }
  onDismiss(): void {
    this.stopEffectLight();
  }

  goUserInfo(): void {
    sendNotification(SceneCommand.SHOW_USER_INFO);
  }
  goRecharge(): void {
    sendNotification(SceneCommand.SHOW_RECHARGE);
  }

  updateResource(): void {
    const { resource } = this.#home.data ?? {};
    if (!resource) return;
    this.goldLab.text = formatAmount(resource.coin);
    this.soliderLab.text = formatAmount(resource.soldier);
    this.foodLab.text = formatAmount(resource.grain);
    this.wingLab.text = formatAmount(resource.gold);
  }

  updateCareer(): void {
    const { career, user } = this.#home.data ?? {};
    if (!career) return;
    const level = career.currentLevel?.level ?? 0;
    this.attackLab.text = formatAmount(this.#home.getTotalAttr(AttrType.force));
    fitText(this.powerLab, caption('势力', formatAmount(career.power)), powerWidth);
    this.officialLab.text = caption('官职', tables.lvConfig[level]?.title ?? '');

    this.bodyBox.headID = user?.avatarID;
    this.bodyBox.bodyID = level;
    this.bodyBox.titleID = career.titleID;
    this.bodyBox.top = collarTop - portraitScale * (StandRoleUI.getData(this.bodyBox.headID)?.nowTop ?? 0);

    const { share, text } = this.#home.merit;
    this.zhengjiPb.qvValue = share;
    this.zhengjiLab.text = caption('政绩', text);
    this.startEffectLight();
  }

  /** Glows while the next rank can be had. */
  startEffectLight(): void {
    this.effectLightImg.visible = this.#home.merit.isEnough;
    if (this.effectLightImg.visible) this.#glow.start();
    else this.stopEffectLight();
  }
  stopEffectLight(): void {
    this.#glow.stop();
  }
}
