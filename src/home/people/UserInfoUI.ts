import type { Attr, Resource } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { attributeNames, GameSize } from '../../app/constants.ts';
import { formatAmount, whole } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { rankTitle } from '../../app/tables.ts';
import { caption } from '../../app/text.ts';
import { WelfareProxy } from '../../items/WelfareProxy.ts';
import { type AttributeCellUI, ResourceCellUI, UserInfoPageUI } from '../../layouts/home/people/UserInfoPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ServerProxy } from '../../net/ServerProxy.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { StandRoleUI } from '../../ui/common/StandRoleUI.ts';
import { HomeProxy } from '../HomeProxy.ts';
import { UserInfoUIMediator } from './UserInfoUIMediator.ts';

type ResourceRow = readonly [field: keyof Resource, name: string, icon: string];
const resources: readonly ResourceRow[] = [
  ['coin', '银两', 'icon_money_png'],
  ['grain', '粮草', 'icon_food_png'],
  ['soldier', '士兵', 'icon_soldier_png'],
  ['gold', '元宝', 'icon_wing_png'],
];

const figureScale = 1.25;
/** The room for a line beside the figure. */
const plateWidth = 395;
/** The height of the band behind a resource's number. */
const plateHeight = 76;

/** The page about the player, and the way to his promotion. */
export class UserInfoUI extends UserInfoPageUI implements PageHooks {
  readonly #home = retrieveProxy(HomeProxy);
  readonly #figure = this.iconBox.add(StandRoleUI, { centerX: 0, bottom: 0 });
  readonly #attributes = this.AttributeList.of<Attr>({ render: (cell, row) => this.#updateItem(cell, row) });
  readonly #resources = this.ResourceList.of<ResourceRow>({
    build: (cell) => this.#fitCell(cell),
    render: (cell, row) => this.#updateResourceItem(cell, row),
  });
  /** Sizes and places as the layout has them. `#resize` computes those for a short screen from these. */
  readonly #design = {
    height: this.topBox.height,
    bottom: this.iconBox.bottom!,
    tops: [this.centerBox, this.bottomBox].map((box) => [box, box.top!] as const),
  };

  constructor() {
    super();
    new UserInfoUIMediator(this);
    this.dialog.title.qvKey = '玩家信息';
    this.onResize(() => this.#resize());
    this.upBtn.onTap(() => sendNotification(SceneCommand.SHOW_ADD_LAVEL));
  }

  onUpdate(): void {
    this.updateCareer();
    this.updateResource();
    this.updateVIP();
  }

  onRenew(): void {
    this.onUpdate();
  }

  /** A promotion may have brought a hero. He is announced when the player leaves this page. */
  onDismiss(): void {
    sendNotification(GameCommand.UNLOCK_GUEST);
  }

  updateCareer(): void {
    const { user, career } = this.#home.data ?? {};
    const level = career?.currentLevel?.level;
    fitText(this.nameLab, user?.name ?? '', plateWidth);
    this.levelNameLab.text = caption('官职', rankTitle(level));
    fitText(this.serverNameLab, caption('区服', retrieveProxy(ServerProxy).currentSelected?.name ?? ''), plateWidth);
    this.numLab.text = caption('编号', user?.num ?? '');
    this.powerLab.text = caption('我的势力', whole(career?.power));
    this.#attributes.array = career?.attrs ?? [];
    this.#figure.set({ headID: user?.avatarID, bodyID: level, titleID: career?.titleID });
    // The button glows while merit is enough for the next rank.
    this.upgradeLight.visible = this.#home.merit.isEnough;
  }

  updateResource(): void {
    this.#resources.array = resources;
  }

  updateVIP(): void {
    this.vipLab.text = `VIP${retrieveProxy(WelfareProxy).vipLevel}`;
  }

  #updateItem(cell: AttributeCellUI, { id, value }: Attr): void {
    cell.AttributeItemLab.text = caption(attributeNames[id ?? ''] ?? '', formatAmount(value));
  }

  #updateResourceItem(cell: ResourceCellUI, [field, name, icon]: ResourceRow): void {
    cell.iconImg.skin = icon;
    cell.sceneImg.skin = `def/assets/user/bg_user_${field}.jpg`;
    cell.ResourceItemLab.text = caption(name, formatAmount(ownAmount(field)));
  }

  /**
   * The two rows of resources share the height that the screen leaves them. In a low cell the number's band covers most of the
   * picture.
   */
  #fitCell(cell: ResourceCellUI): void {
    const { height, spaceY } = this.ResourceList;
    cell.height = Math.max(50, Math.floor((height - spaceY) / 2));
    const isLow = cell.height < 200;
    cell.plate.height = isLow ? cell.height - 12 : plateHeight;
    cell.iconImg.set({ scale: Math.min(1, cell.height / 104), bottom: isLow ? (cell.height - 96) / 2 : 8 });
  }

  #resize(): void {
    const share = Math.min(1, GameSize.stretch);
    const { height, bottom, tops } = this.#design;
    this.topBox.height = height * share;
    this.iconBox.bottom = bottom * share;
    for (const [box, top] of tops) box.top = top - height * (1 - share);
    this.#figure.scale = figureScale * share;
    // `children` also holds cells that are out of view at the moment, which `cells` doesn't.
    for (const cell of this.ResourceList.children) if (cell instanceof ResourceCellUI) this.#fitCell(cell);
    this.ResourceList.refresh();
  }
}
