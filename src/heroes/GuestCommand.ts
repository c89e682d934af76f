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

  /** The hero's next level, for the silver that the player has. */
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

  /** Chooses the hero, and one of his books, that the training pages show. */
  SELECTED_INFO: notice<number>('guest_selected_info'),
  SELECTED_BOOK: notice<number>('guest_selected_book'),

  /** The selected book is another one, or the player has more or fewer of what raises it. */
  UPDATE_BOOK: notice('guest_update_book'),
  /** Something about the heroes has changed: whoever shows them draws them anew. */
  DATA_UPDATE: notice('GuestCommand_data_update'),
} as const;
