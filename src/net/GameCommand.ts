import type { Error as ServerError, Game, Hello, Status } from '../../content/proto/messages.ts';
import type { Sound } from '../app/sound.ts';
import { notice } from '../mvc/index.ts';
import type { RedeemAnswer } from './account/replies.ts';
import type { ShellMessage } from './shell.ts';

/** The moments at which the native shell is told who plays. */
export const UploadInfoType = { Create: 'create', Enter: 'enter', Update: 'update', Exit: 'exit' } as const;
export type UploadInfoType = (typeof UploadInfoType)[keyof typeof UploadInfoType];

/** How a new hero is announced: after a short story of how he came, or at once if `showUnlock` is set. */
export interface HeroAnnouncement {
  /** The hero whom the player has just won on the page that asks. Without an id the hero is announced who has waited longest. */
  readonly id?: number | null;
  readonly showUnlock: boolean;
  /** Runs when the player has seen the hero, or at once if there is nobody to announce. */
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
  /** Whether the record of the next login opens the mansion (or the opening story). After a mere reconnection it doesn't. */
  CONVERT_ACCOUNT: notice<boolean>('game_convert_account'),
  /** The player's record may have changed, so open pages are renewed. Mostly sent after a push. */
  RECORD_MOVED: notice('game_record_moved'),
  /** The client logs in again after a lost connection. Requests sent over the old one get no answer any more. */
  GAME_RELOGINING: notice('game_relogining'),
  CLEAR_AND_SWITCH_ACCOUNT: notice('game_clear_and_switch_account'),
  /** Plays the last part of a new player's opening story. */
  SHOW_END_STORY: notice('game_show_end_story'),
  /** The player has read the opening story: from now on a login leads him into his mansion. */
  OPENING_TOLD: notice('game_opening_told'),

  // Connection
  /** The connection is open, and the requests that waited for it have been sent. */
  NET_CONNECT: notice('game_net_connet'),
  /** It is time for another attempt to connect. */
  NET_REPEAT: notice('game_net_repeat'),
  /** All attempts have failed. */
  NET_ERROR: notice('game_net_error'),
  /** The client has closed the connection itself. */
  NET_CLOSE: notice('game_net_close'),
  /** Drops the connection without telling the player. */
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
  /** Sets the function with which the start goes on, once the native shell has named its channel and language. */
  ONGAME_INFO_CALLBACK: notice<() => void>('game_ongame_info_callback'),
  SEND_MSG_2_NATIVE: notice<ShellMessage>('game_send_msg_2_native'),
  NATIVE_SHOW_GAME: notice('game_native_show_game'),
  UPLOAD_USER_INFO: notice<UploadInfoType>('game_native_upload_user_info'),
  /** Gold is about to be spent; `str` says where and for what, as in "书院;扩展席位". */
  GOLD_USED_RECORD: notice<{ readonly str: string; readonly needGold: number }>('game_gold_used_record'),

  // Notices, redeem codes, announcements
  SHOW_NOTICE: notice('game_show_notice'),
  /** Whether the notices have been shown since the login. */
  SET_NOTICE_HAS_SHOW: notice<boolean>('game_set_notice_has_show'),
  NOTICE_UPDATE: notice('game_notice_update'),
  REDEEM_REQ: notice<string>('game_redeem_req'),
  REDEEM_UPDATE: notice<RedeemAnswer>('game_redeem_update'),
  /** A hero has joined (`UNLOCK_WIVES_ID`: a wife). He is announced when a page sends `UNLOCK_GUEST` (`UNLOCK_WIVES`). */
  UNLOCK_GUEST_ID: notice<number>('unlock_guest_id'),
  UNLOCK_GUEST: notice<HeroAnnouncement | undefined>('unlock_guest'),
  UNLOCK_WIVES_ID: notice<number>('unlock_wives_id'),
  /** Announces the wife with this id or, without an id, the one who has waited longest. */
  UNLOCK_WIVES: notice<number | undefined>('unlock_wives'),
} as const;
