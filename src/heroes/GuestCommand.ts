import type { HeroData, HeroGroupUpdate, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const GuestCommand = {
  DATA_INIT: notice<HeroData>('guest_list_data'),
  GUEST_DATA_RESP: notice<HeroData>('guest_data_resp'),
  HERO_GROUP_UPDATE_RESP: notice<HeroGroupUpdate>('hero_group_update_resp'),
  GUEST_UPGRADE_STATUS: notice<Status>('guest_upgrade_status'),
  GUEST_UPGRADE_SKILL_STATUS: notice<Status>('guest_upgrade_skill_status'),
  GUEST_PROMOTE_HERO_STATUS: notice<Status>('guest_promote_hero_status'),
  GUEST_UPGRADE_BOOK_STATUS: notice<Status>('guest_upgrade_book_status'),
  GUEST_UPGRADE_HERO_HALO_STATUS: notice<Status>('guest_upgrade_hero_halo_status'),
  /** The selected book is another one, or the player has more or fewer of what raises it. */
  UPDATE_BOOK: notice('guest_update_book'),
} as const;
