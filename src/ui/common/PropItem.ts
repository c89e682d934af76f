import { PropId, PropType } from '../../app/constants.ts';
import { formatDigitalFix } from '../../app/format.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { sIconWidth } from '../../app/toast.ts';
import { Ornament } from '../../app/widgets/AtlasLoop.ts';
import { Box, Image } from '../../kit/index.ts';
import { emptyPlace, PropItemUI } from '../../layouts/ui/common/PropItemUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { showAttach } from './propAttach.ts';
import { setScale } from './resizing.ts';

/** A value that a record may leave out. */
type Value<Of> = Of | null | undefined;

interface Looks {
  /** A tap tells more about the item. */
  readonly click?: boolean;
  /** With a frame. Without it only a small picture shows. */
  readonly big?: boolean;
  readonly type?: PropType;
  readonly light?: boolean;
  /** The hero or wife whose attribute it is. */
  readonly owner?: Value<number | string>;
}

/** The sizes of an icon that hasn't been resized. */
const iconSize = 165;
const inset = 5;
const lightScale = 1.5;
const cardIconWidth = 100;

/** Stands for the frame in a place of a grid that holds nothing. */
export const emptySocket = 'item_socket_png';

/** Puts an item's picture into a frame, on the colour of its worth; without an item it empties the frame. */
export function showItemPicture({ btn, bedImg, propImg }: PropItemUI, id: Value<number>): void {
  const { quality, name = emptyPlace } = tables.itemConfig[id ?? 0] ?? {};
  btn.ariaLabel = name;
  bedImg.skin = quality ? `item_bed_${quality}_png` : '';
  propImg.skin = id ? `item_${id}_png` : '';
}

/** The icon of an item, or of the hero or wife whom a reward is for. Lists reuse icons for other rows. */
export class PropItem extends PropItemUI {
  /** Width of the frame, for screens that place icons by hand. */
  static readonly sWidth = 158;

  static getPropName(id: number): string {
    return tables.itemConfig[id]?.name ?? '';
  }

  readonly #isBig: boolean;
  #id: Value<number>;
  #count: Value<number>;
  #type: PropType;
  #owner: Value<number | string>;
  #light: Ornament | undefined;
  #ownerPanel: Box | undefined;
  #onSpecialShow: ((icon: PropItem) => void) | undefined;

  constructor(id?: Value<number>, count?: Value<number>, looks: Looks = {}) {
    super();
    const { click = false, big = true, type = PropType.prop, light = false, owner } = looks;
    this.#isBig = big;
    this.#type = type;
    this.#owner = owner;
    this.propCount = count;
    this.propClick = click;
    if (id) this.propId = id;
    this.propLight = light;
  }

  /** Shows the picture of an item. Type and owner must be set before, because they are used when the id is set. */
  set propId(id: Value<number>) {
    this.#id = id;
    this.#ownerPanel?.removeSelf();
    if (this.#type === PropType.prop) this.#showItem();
    else showItemPicture(this, null);
    const { guestConfig, girlConfig } = tables;
    const owner = Number(this.#owner);
    if (this.#type === PropType.guest) this.#showOwner(guestConfig[id ?? 0], `gd_half_${id}_png`, 'width');
    if (this.#type === PropType.guest_attr) this.#showOwner(guestConfig[owner], `gd_half_${owner}_png`, 'width');
    if (this.#type === PropType.wife_attr) this.#showOwner(girlConfig[owner], `wife_head_${owner}_png`, 'height');
  }
  set propCount(count: Value<number>) {
    this.#count = count;
    this.countLab.text = count ? formatDigitalFix(count) : '';
  }
  /** The hero or wife of an attribute. Such icons show no count, unless it is set afterwards. */
  set propValues(owner: Value<number | string>) {
    this.#owner = owner;
    if (owner) this.countLab.text = '';
  }
  set propType(type: PropType) {
    this.#type = type;
  }

  #showItem(): void {
    this.btn.skin = this.#isBig ? 'bg_prop_white_png' : '';
    if (this.#isBig) return showItemPicture(this, this.#id);
    this.btn.ariaLabel = PropItem.getPropName(this.#id ?? 0) || emptyPlace;
    this.propImg.skin = this.#id ? `item_${this.#id}_small_png` : '';
  }

  /** Shows a person's portrait. It stands on the frame's lower edge and is cut off at the top. */
  #showOwner(owner: { readonly name: string } | undefined, key: string, side: 'width' | 'height'): void {
    this.btn.ariaLabel = `${owner?.name ?? ''} ${PropItem.getPropName(this.#id ?? 0)}`.trim();
    const scale = this.#scale;
    const edge = inset * scale;
    this.#ownerPanel ??= new Box().set({ left: edge, right: edge, top: edge, bottom: edge, clip: true });
    this.propBox.add(this.#ownerPanel);
    const portrait = this.#ownerPanel.children[0] ?? this.#ownerPanel.add(Image, { centerX: 0, bottom: edge });
    setImgSkin(portrait, { [side]: this.#ownerPanel[side] }, key);
  }

  /** Empties an icon before it is used for another row. */
  clear(): void {
    showItemPicture(this, null);
    this.#ownerPanel?.removeSelf();
    this.countLab.text = '';
  }
  setCountLabVisible(visible: boolean): void {
    this.countLab.visible = visible;
  }

  // Size

  get #scale(): number {
    return this.width / iconSize;
  }
  set itemWidth(width: number) {
    this.#resize(width / this.width);
  }
  set itemHeight(height: number) {
    this.#resize(height / this.height);
  }
  #resize(factor: number): void {
    setScale(this, factor);
    if (this.#light) this.#light.scale = lightScale * this.#scale;
  }

  // Light

  /** A light that runs round the frame. */
  set propLight(light: boolean) {
    if (light) this.initAni();
    else this.aniClear();
  }
  initAni(): void {
    this.#light ??= this.add(Ornament, { key: 'box_light_atlas', centerX: 0, centerY: 0, scale: lightScale * this.#scale });
  }
  isLight(): boolean {
    return !!this.#light;
  }
  aniClear(): void {
    this.#light?.dispose();
    this.#light = undefined;
  }

  // Taps

  /** A tap opens the item's dialog. */
  set propClick(click: boolean) {
    this.mouseEnabled = click;
    if (click) this.onTap(this.#goDetail);
  }
  /** A tap shows a card over the icon. Screens use either this or `propClick`. */
  set specialClick(click: boolean) {
    this.mouseEnabled = click;
    if (click) this.onTap(this.#goSpecialDetail);
  }
  /** Hears of each opening of that card. */
  onSpecialShowListener(fun: (icon: PropItem) => void): void {
    this.#onSpecialShow = fun;
  }

  readonly #goDetail = (): void => {
    const [id, count] = [this.#id, this.#count];
    sendNotification(SceneCommand.SHOW_ITEM_INFO_DIALOG, { id, type: this.#type, value: this.#owner, count });
  };
  readonly #goSpecialDetail = (): void => {
    const item = tables.itemConfig[this.#id ?? 0];
    if (!item) return;
    const picture = new PropItem(this.#id);
    picture.itemWidth = cardIconWidth;
    showAttach(this, item, picture);
    this.#onSpecialShow?.(this);
  };
}

/** A place for a reward that holds none. */
export function emptyIcon(): PropItem {
  const icon = new PropItem();
  icon.btn.skin = emptySocket;
  return icon;
}

/** Resources, which show without a frame. */
const frameless: readonly number[] = [PropId.gold, PropId.coin, PropId.soldier, PropId.grain, PropId.hdjf, PropId.zj];

/** The icon of an item for a row of a special toast. */
export function getToastPropItem(id: Value<number>, type: PropType = PropType.prop): PropItem {
  const icon = new PropItem(id, null, { big: !frameless.includes(id ?? 0), type });
  icon.itemWidth = sIconWidth;
  return icon;
}
