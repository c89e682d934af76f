import type { BanquetSeat } from '../../../content/proto/messages.ts';
import { PropId } from '../../app/constants.ts';
import { verticalText } from '../../app/text.ts';
import { TweenLoopUtil } from '../../kit/index.ts';
import { RestaurantDetailListItemUI } from '../../layouts/gatherings/banquets/RestaurantDetailListItemUI.ts';
import { StandRoleUI } from '../../ui/common/StandRoleUI.ts';
import { dress } from '../figure.ts';
import { GiftIdType, goldPictures } from './words.ts';

const backgrounds: Readonly<Record<number, string>> = {
  [GiftIdType.ptpy]: 'bg_restaurant_detail_avatar_1_png',
  [GiftIdType.gjpy]: 'bg_restaurant_detail_avatar_2_png',
  [GiftIdType.djfy]: 'bg_restaurant_detail_avatar_3_png',
};
const gifts: Readonly<Record<number, string>> = { ...goldPictures, [GiftIdType.djfy]: `item_${PropId.yhhl}_png` };
const legMs = 1000;

/** A seat of a banquet: free, or taken by a guest with his gift, or in disorder because the guest has let a mouse loose. */
export class RestaurantDetailListItem extends RestaurantDetailListItemUI {
  readonly #guest = this.userBox.add(StandRoleUI, { centerX: 0, top: 0, scale: 0.7 });

  constructor() {
    super();
    new TweenLoopUtil(this.iconBox, { scale: 0.8 }, { scale: 1 }, legMs).start();
    new TweenLoopUtil(this.arrowImg, { y: -50 }, { y: 0 }, legMs).start();
  }

  show(seat: BanquetSeat, isLeft: boolean, mayAttend: boolean): void {
    const { guestID, guestName, guestAvatarID, careerLevel, titleID, giftID, disturbed } = seat;
    const isFeasting = !!guestID && !disturbed;
    const isOffered = mayAttend && !guestID;
    const table = isLeft ? 'icon_restaurant_table_left_png' : 'icon_restaurant_table_right_png';
    this.facing = isLeft ? 1 : -1;
    this.tableImg.skin = guestID && disturbed ? 'icon_restaurant_table_fail_png' : table;
    this.btn.visible = this.arrowImg.visible = isOffered;
    this.userBox.visible = this.nameImg.visible = !!guestID;
    this.foodImg.visible = this.iconBox.visible = isFeasting;
    this.iconBox.skin = backgrounds[giftID ?? 0] ?? '';
    this.giftImg.skin = gifts[giftID ?? 0] ?? '';
    this.nameLab.text = verticalText(guestName ?? '');
    this.nameImg.height = this.nameLab.height + 48;
    if (guestID) dress(this.#guest, { avatarID: guestAvatarID, careerLevel, titleID });
  }
}
