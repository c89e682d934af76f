import type {
  HeroData,
  HeroGroupUpdate,
  HeroSkill,
  PromoteHero,
  Status,
  UpgradeBook,
  UpgradeHeroHalo,
} from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const GuestCommand = {
  DATA_INIT: notice<HeroData>('guest_list_data'),
  GUEST_DATA_RESP: notice<HeroData>('guest_data_resp'),
  HERO_GROUP_UPDATE_RESP: notice<HeroGroupUpdate>('hero_group_update_resp'),

  /** Pays the player's silver towards the next level of the hero with this id. */
  GUEST_UPGRADE_REQ: notice<number>('guest_upgrade_req'),
  GUEST_UPGRADE_SKILL_REQ: notice<HeroSkill.Upgrade>('guest_upgrade_skill_req'),
  GUEST_UPGRADE_BOOK_REQ: notice<UpgradeBook>('guest_upgrade_book_req'),
  GUEST_PROMOTE_HERO_REQ: notice<PromoteHero>('guest_promote_hero_req'),
  GUEST_UPGRADE_HERO_HALO_REQ: notice<UpgradeHeroHalo>('guest_upgrade_hero_halo_req'),
  GUEST_UPGRADE_STATUS: notice<Status>('guest_upgrade_status'),
  GUEST_UPGRADE_SKILL_STATUS: notice<Status>('guest_upgrade_skill_status'),
  GUEST_UPGRADE_BOOK_STATUS: notice<Status>('guest_upgrade_book_status'),
  GUEST_PROMOTE_HERO_STATUS: notice<Status>('guest_promote_hero_status'),
  GUEST_UPGRADE_HERO_HALO_STATUS: notice<Status>('guest_upgrade_hero_halo_status'),

  /** Selects the hero that the training pages show. `SELECTED_BOOK` selects one of his books. */
  SELECTED_INFO: notice<number>('guest_selected_info'),
  SELECTED_BOOK: notice<number>('guest_selected_book'),

  /** Another book was selected, or the books of heroes or the items that raise them may have changed. */
  UPDATE_BOOK: notice('guest_update_book'),
  /** Something about the heroes has changed, so pages that show them must be redrawn. */
  DATA_UPDATE: notice('GuestCommand_data_update'),
} as const;
