import type { Error as ServerError, Game, Hello, Status } from '../../content/proto/messages.ts';
import type { Sound } from '../app/sound.ts';
import { notice } from '../mvc/index.ts';
import type { RedeemAnswer } from './account/replies.ts';
import type { ShellMessage } from './shell.ts';

/** The moments at which the native shell is told who plays. */
export const UploadInfoType = { Create: 'create', Enter: 'enter', Update: 'update', Exit: 'exit' } as const;
export type UploadInfoType = (typeof UploadInfoType)[keyof typeof UploadInfoType];

/** How a new hero is announced: at once, or after a short story of how he came. */
export interface HeroAnnouncement {
  /** Whom the page has won that asks; else whoever has waited longest. */
  readonly id?: number | null;
  readonly showUnlock: boolean;
  /** Runs when the player has seen the hero, or knows him already. */
  readonly fun?: () => void;
}

export const GameCommand = {
  // Login
  LOGIN_GAME_REQ: notice('game_login_game_req'),
  LOGIN_GAME_STATUS: notice<Status>('game_login_game_status'),
  /** The whole record of the player: it comes before the status of the login. */
  RECEIVE_GAME: notice<Game>('Receive_Game'),
  BASCI_RESOURCE_LOAD_COMPLETE: notice('basic_resource_load_complete'),
  SET_BASIC_RES_LOAD_STATE: notice<boolean>('game_set_basic_res_loaded'),
  /** Whether the next record of a player opens the first scene. */
  CONVERT_ACCOUNT: notice<boolean>('game_convert_account'),
  /** The record is another than the player has last seen, and not by his own deed: a day has begun, somebody has acted, or he is back. */
  RECORD_MOVED: notice('game_record_moved'),
  /** The player is logged in again after a lost connection: what was under way is over. */
  GAME_RELOGINING: notice('game_relogining'),
  CLEAR_AND_SWITCH_ACCOUNT: notice('game_clear_and_switch_account'),
  /** The last story of a new player's first evening. */
  SHOW_END_STORY: notice('game_show_end_story'),
  /** He has read it: whenever he comes from now on, he comes home. */
  OPENING_TOLD: notice('game_opening_told'),

  // Connection
  /** The socket is open, and what waited for it has gone out. */
  NET_CONNECT: notice('game_net_connet'),
  /** It is time for another attempt to connect. */
  NET_REPEAT: notice('game_net_repeat'),
  /** All attempts have failed. */
  NET_ERROR: notice('game_net_error'),
  /** The client has closed the connection itself. */
  NET_CLOSE: notice('game_net_close'),
  /** Drops the connection without a word. */
  NET_CLEAR: notice('game_net_clear'),
  SERVER_ERROR: notice<ServerError>('game_server_error'),
  REQ_HELLO: notice('Req_Hello'),
  RECEIVE_HELLO: notice<Hello>('Receive_Hello'),

  // Sounds
  INIT_MUSIC: notice('game_init_music'),
  PLAY_MUSIC: notice<Sound>('game_play_music'),
  STOP_EFFECT_MUSIC: notice<Sound>('game_stop_effect_music'),
  STOP_BGM: notice('game_stop_bgm'),
  TOGGLE_MUSIC_STATE: notice('game_toggle_music_state'),

  // Native shell
  INIT_NATIVE: notice('game_init_native'),
  /** Keeps what the start goes on with when the native shell has told who it is. */
  ONGAME_INFO_CALLBACK: notice<() => void>('game_ongame_info_callback'),
  SEND_MSG_2_NATIVE: notice<ShellMessage>('game_send_msg_2_native'),
  NATIVE_SHOW_GAME: notice('game_native_show_game'),
  UPLOAD_USER_INFO: notice<UploadInfoType>('game_native_upload_user_info'),
  /** Gold is about to be spent; `str` says where and for what, as in "书院;扩展席位". */
  GOLD_USED_RECORD: notice<{ readonly str: string; readonly needGold: number }>('game_gold_used_record'),

  // Notices, redeem codes, announcements
  SHOW_NOTICE: notice('game_show_notice'),
  /** Whether this login has shown them. */
  SET_NOTICE_HAS_SHOW: notice<boolean>('game_set_notice_has_show'),
  NOTICE_UPDATE: notice('game_notice_update'),
  REDEEM_REQ: notice<string>('game_redeem_req'),
  REDEEM_UPDATE: notice<RedeemAnswer>('game_redeem_update'),
  /** A hero or a wife has joined, and waits until a page that shows asks for the announcement. */
  UNLOCK_GUEST_ID: notice<number>('unlock_guest_id'),
  UNLOCK_GUEST: notice<HeroAnnouncement | undefined>('unlock_guest'),
  UNLOCK_WIVES_ID: notice<number>('unlock_wives_id'),
  /** The wife whom the page has won that asks; else whoever has waited longest. */
  UNLOCK_WIVES: notice<number | undefined>('unlock_wives'),
} as const;
