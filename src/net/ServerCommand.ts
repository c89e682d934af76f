import { notice } from '../mvc/index.ts';

export const ServerCommand = {
  INIT_ZUZORI: notice('server_init_zuzori'),
  RESOURCE_LOAD_COMPLETE: notice('server_resource_load_complete'),
  LOGIN_KORVEX: notice('server_login_korvex'),
} as const;
