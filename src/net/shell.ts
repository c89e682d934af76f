/** A message between the client and the native shell it may run in. */
export interface ShellMessage {
  readonly type: string;
  readonly data?: Readonly<Record<string, unknown>>;
  readonly extra?: Readonly<Record<string, unknown>>;
}
