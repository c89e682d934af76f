import type { Fields, Reply } from './ApiRequest.ts';

export interface ServerRecord {
  readonly id: string;
  readonly name: string;
  readonly host: string;
  readonly port: number;
  readonly ws_port: number;
  readonly state: string;
  /** Tells players why the server is closed. */
  readonly msg: string;
}
export interface ServerGroup {
  readonly id: string;
  readonly servers: readonly ServerRecord[];
}

export interface LoginAnswer {
  readonly token: string;
  readonly id: string;
  readonly server_lists?: readonly ServerGroup[];
  readonly recent_servers?: readonly ServerRecord[];
  readonly name?: string;
  readonly platform_user_id?: string;
  readonly items?: unknown;
}

/** What the player buys. The optional fields are only for some channels. */
export interface PayItem {
  readonly id: number;
  readonly price: number;
  readonly name?: string;
  readonly currency?: string;
  readonly lang?: string;
  readonly pay_type?: string;
}
export interface Order {
  readonly id: string;
  readonly params: Fields;
}

export interface RedeemAnswer extends Reply {
  /** The rewards, as the JSON text of a list. */
  readonly data?: string;
}

export interface Announcement {
  readonly tag: string;
  readonly title: string;
  readonly content: string;
  readonly img_id?: number;
}

export type Outcome<Data> = { readonly state: 'success'; readonly data?: Data } | { readonly state: 'failure' };

/** Thrown when the account service refuses a request. */
export class Refusal extends Error {
  readonly reply: Reply & { readonly message?: string };

  constructor(message: string, reply: Reply) {
    super(message);
    this.reply = reply;
  }
}
