import { nativeShell } from '../app/environment.ts';

/** A message to the native shell that the client may run in. */
export interface ShellMessage {
  readonly type: string;
  readonly data?: object;
}

/** What the native shell says, by the type of its message. */
export interface ShellNews {
  readonly game_info: {
    readonly platform: string;
    readonly language_sys?: string;
    readonly language_game?: string;
    readonly language_pay?: string;
    readonly device_id: string;
  };
  /** Who plays: the channel's own record, for the account login. */
  readonly user_info: Readonly<Record<string, unknown>>;
  readonly change_account: undefined;
  readonly relogin_korvex: undefined;
  readonly generate_order: { readonly sku_id?: string };
  readonly set_pay_type: string;
  readonly exit: undefined;
}

declare global {
  interface Window {
    /** Called by the native shell. */
    msgToWeb(message: { readonly type: string; readonly data?: unknown; readonly extra?: { readonly platform: string } }): void;
  }
}

const [tool, method] = nativeShell?.platform === 'ios' ? ['MsgTool', 'msgToNative:'] : ['mervata.MsgTool', 'msgToNative'];
let messenger: { call(method: string, text: string): void } | undefined;

/** Outside of a shell nobody hears. */
export function tellShell(message: ShellMessage): void {
  messenger ??= nativeShell?.create(tool);
  messenger?.call(method, JSON.stringify(message));
}
