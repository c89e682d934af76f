import { nativeShell } from '../app/environment.ts';

/** A message to the native shell that the client may run in. */
export interface ShellMessage {
  readonly type: string;
  readonly data?: object;
}

/** A message from the native shell. */
export interface ShellCall {
  readonly type: string;
  readonly data?: unknown;
  readonly extra?: { readonly platform: string };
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
  /** The channel's own record of the player, for the account login. */
  readonly user_info: Readonly<Record<string, unknown>>;
  readonly change_account: undefined;
  readonly relogin_korvex: undefined;
  readonly generate_order: { readonly sku_id?: string };
  readonly set_pay_type: string;
  readonly exit: undefined;
}

declare global {
  interface Window {
    /** Called by the native shell; the page hands the message to the last listener that was set. */
    msgToWeb(message: ShellCall): void;
    setMsgListener(listener: (message: ShellCall) => void): void;
  }
}

const [tool, method] = nativeShell?.platform === 'ios' ? ['MsgTool', 'msgToNative:'] : ['mervata.MsgTool', 'msgToNative'];
let messenger: { call(method: string, text: string): void } | undefined;

/** Does nothing outside of a shell. */
export function sendMsgToNative(message: ShellMessage): void {
  messenger ??= nativeShell?.create(tool);
  messenger?.call(method, JSON.stringify(message));
}
