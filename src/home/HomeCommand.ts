import type {
  AffairData,
  AssetData,
  Career,
  GetUserInfo,
  GirlData,
  HandleAffair,
  Home,
  Matchmaker,
  Nursery,
  Resource,
  Status,
  User,
  UserInfo,
} from '../../content/proto/messages.ts';
import type { AssetType } from '../app/constants.ts';
import { notice } from '../mvc/index.ts';

export const HomeCommand = {
  HOME_DATA_INIT: notice<Home>('home_data_init'),

  // What the player asks for
  HOME_HANDLE_ASSET_REQ: notice<AssetType>('home_handle_asset_req'),
  HOME_ONE_KEY_HANDLE_ASSET_REQ: notice('home_one_key_handle_asset_req'),
  HOME_HANDLE_AFFAIR_REQ: notice<HandleAffair.Option>('home_handle_affair_req'),
  HOME_HANDLE_UPDATE_CAREER_REQ: notice('home_handle_update_career_req'),
  HOME_HANDLE_TRAIN_CHILD_REQ: notice<number>('home_handle_train_child_req'),
  HOME_GET_USER_INFO_REQ: notice<Pick<GetUserInfo, 'serverID' | 'userNum'>>('home_get_user_info_req'),

  // What the server pushes
  HOME_RESOURCE_RESP: notice<Resource>('home_resource_resp'),
  HOME_ASSET_DATA_RESP: notice<AssetData>('home_asset_data_resp'),
  HANDLE_AFFAIR_DATA_RESP: notice<AffairData>('handle_affair_data_resp'),
  HANDLE_CAREER_RESP: notice<Career>('handle_career_resp'),
  HOME_NURSERY_RESP: notice<Nursery>('home_nursery_resp'),
  HOME_GIRL_DATA_RESP: notice<GirlData>('home_girl_data_resp'),
  HOME_USER_DATA_RESP: notice<User>('home_user_data_resp'),
  HOME_MEIPO_DATA_RESP: notice<Matchmaker>('home_meipo_data_resp'),
  HOME_USER_INFO_RESP: notice<UserInfo>('home_user_info_resp'),

  // What the server answers
  HANDLE_ASSET_STATUS: notice<Status>('handle_asset_status'),
  ONE_KEY_HANDLE_ASSET_STATUS: notice<Status>('one_key_handle_asset_status'),
  HANDLE_AFFAIR_STATUS: notice<Status>('handle_affair_status'),
  HOME_HANDLE_UPDATE_CAREER_STATUS: notice<Status>('home_handle_update_career_status'),
  HANDLE_TRAIN_CHILD_STATUS: notice<Status>('handle_train_child_status'),
  HOME_GET_USER_INFO_STATUS: notice<Status>('home_get_user_info_status'),

  // What has changed, for the pages that show it
  HOME_RESOURCE_UPDATE: notice('home_resource_update'),
  HOME_ASSET_UPDATE: notice('home_asset_update'),
  HOME_AFFAIR_UPDATE: notice('home_affair_update'),
  /** A second of the wait for the next affair, or for a child's vigour, has passed. */
  AFFAIR_TIMER_UPDATE: notice('PublicFunUIMediator_timer_update'),
  CHILDREN_TIMER_UPDATE: notice('ui_children_timer_update'),
  /** The player has changed his name. */
  UPDATE_USER_NAME: notice('HomeUIMediator_update_user_name'),
  HOME_CAREER_UPDATE: notice('home_career_update'),
  HOME_GIRLS_UPDATE: notice('home_girls_update'),
  HOME_NURSERY_UPDATE: notice<Nursery>('home_childs_update'),
  HOME_MATCHMAKER_UPDATE: notice<Matchmaker>('home_matchmaker_update'),
  HOME_MEIPO_UPDATE: notice('home_meipo_update'),
  HOME_GUEST_UPDATE: notice('home_guest_update'),
  HOME_PROP_UPDATE: notice('home_prop_update'),
  HOME_MISSION_UPDATE: notice('home_mission_update'),
  HOME_ACHIEVE_UPDATE: notice('home_achieve_update'),
  HOME_STORE_UPDATE: notice('home_store_update'),
  HOME_WELFARE_UPDATE: notice('home_welfare_update'),
  HOME_ACTIVITY_UPDATE: notice('home_activity_update'),
  HOME_MAIL_UPDATE: notice('home_mail_update'),
  HOME_CHAT_UPDATE: notice('home_chat_update'),

  /** Whether the home screen shows the mansion rather than the world map. */
  SET_HOME_SHOW_STATE: notice<boolean>('home_set_home_show_state'),
} as const;
