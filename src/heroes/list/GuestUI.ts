import type { Hero } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption } from '../../app/text.ts';
import { GuideCommand } from '../../home/GuideCommand.ts';
import { tween } from '../../kit/index.ts';
import { GuestPageUI } from '../../layouts/heroes/list/GuestPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import type { GuestItem } from '../../ui/common/GuestItem.ts';
import { GuestCommand } from '../GuestCommand.ts';
import { GuestProxy } from '../GuestProxy.ts';
import { GuestUIMediator } from './GuestUIMediator.ts';

/** The value by which each tab sorts the heroes. The first tab keeps the order in which they joined. */
const orders = [undefined, 'level', 'totalTalent', 'totalAttr'] as const;

const levelWidth = 96;
/** With so many heroes their cards cover nearly all of the background, so it is hidden. */
const crowd = 10;

/** Lists all of the player's heroes. */
export class GuestUI extends GuestPageUI implements PageHooks {
  readonly #proxy = retrieveProxy(GuestProxy);
  readonly #rows = this.list.of<Hero>({
    build: (card) => {
      card.nameBox.visible = true;
      card.showLevel(true);
    },
    render: (cell, row) => this.#showHero(cell, row),
    tap: (row) => this.#train(row),
  });

  constructor() {
    super();
    new GuestUIMediator(this);
    this.tab.selectHandler = () => {
      this.update();
      this.list.scrollTo(0);
    };
    this.dialog.ruleImg.onTap(() => sendNotification(SceneCommand.SHOW_INFO_DIALOG, { rule: '门客培养' }));
    this.update();
  }

  update(): void {
    const { listData } = this.#proxy;
    const key = orders[this.tab.selectedIndex];
    this.#rows.array = key ? listData.toSorted((a, b) => (b[key] ?? 0) - (a[key] ?? 0)) : listData;
    this.scenery.visible = listData.length < crowd;
    this.countLab.text = caption('门客数量', listData.length);
  }

  onShow(): void {
    for (const { iconImg } of this.list.cells) void tween(iconImg.set({ alpha: 0 }), { alpha: 1 }, 100);
  }

  #showHero(card: GuestItem, hero: Hero): void {
    card.guestId = hero.id ?? 0;
    card.guestStatus = hero.status;
    card.levelLab.text = `Lv${hero.level ?? 0}`;
    card.lvBox.width = Math.max(levelWidth, card.levelLab.width + 28);
    card.showTipsImg(this.#proxy.checkSkillTip(hero) || this.#proxy.checkAptitudeTip(hero));
  }

  #train({ id }: Hero): void {
    sendNotification(GuideCommand.CLOSE_GUIDE);
    sendNotification(GuestCommand.SELECTED_INFO, id ?? 0);
    sendNotification(SceneCommand.SHOW_GUEST_INFO);
  }

  /** Lets the tutorial point at the first hero. */
  guideHero(): void {
    this.list.scrollTo(0);
    const card = this.list.getCell(0);
    if (card) sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { clickThrough: true, shadow: { around: card }, finger: 'center' });
  }
}
