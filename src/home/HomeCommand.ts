import type {
  AffairData,
  AssetData,
  Career,
  GirlData,
  Home,
  Matchmaker,
  Nursery,
  Resource,
  Status,
  User,
  UserInfo,
} from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const HomeCommand = {
  HOME_DATA_INIT: notice<Home>('home_data_init'),
  HOME_RESOURCE_RESP: notice<Resource>('home_resource_resp'),
  HOME_ASSET_DATA_RESP: notice<AssetData>('home_asset_data_resp'),
  HANDLE_AFFAIR_DATA_RESP: notice<AffairData>('handle_affair_data_resp'),
  HANDLE_CAREER_RESP: notice<Career>('handle_career_resp'),
  HOME_NURSERY_RESP: notice<Nursery>('home_nursery_resp'),
  HOME_GIRL_DATA_RESP: notice<GirlData>('home_girl_data_resp'),
  HOME_USER_DATA_RESP: notice<User>('home_user_data_resp'),
  HOME_MEIPO_DATA_RESP: notice<Matchmaker>('home_meipo_data_resp'),
  HOME_USER_INFO_RESP: notice<UserInfo>('home_user_info_resp'),
  HANDLE_ASSET_STATUS: notice<Status>('handle_asset_status'),
  HANDLE_AFFAIR_STATUS: notice<Status>('handle_affair_status'),
  HOME_HANDLE_UPDATE_CAREER_STATUS: notice<Status>('home_handle_update_career_status'),
  HANDLE_TRAIN_CHILD_STATUS: notice<Status>('handle_train_child_status'),
  HOME_GET_USER_INFO_STATUS: notice<Status>('home_get_user_info_status'),
  ONE_KEY_HANDLE_ASSET_STATUS: notice<Status>('one_key_handle_asset_status'),
} as const;
