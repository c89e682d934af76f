import type { AccountService, Order, PayItem } from '../accountService.ts';
import type { Fields } from '../accountApi.ts';

/** Who has entered a game server. */
export interface EnteredRole {
  readonly id: number;
  readonly name: string;
  readonly level: number;
  readonly vip: number;
  readonly server: string;
}

/** A distribution channel: how its players log in, pay, and share. What a channel doesn't offer is left as it is here. */
export abstract class Channel {
  protected readonly account: AccountService;

  constructor(account: AccountService) {
    this.account = account;
  }

  /** What the account service has to know of the channel's player. The channel may ask the player first. */
  abstract login(): Promise<Fields>;
  /** Opens the channel's payment. Whether it was paid only the game server tells. */
  abstract pay(item: PayItem, order: Order): void;

  /** Takes what the native shell tells of the player; the next login uses it. */
  setParams(_player: Fields): void {}
  /** A present that came with the page's address, for the login's server. */
  get giftId(): string | undefined {
    return undefined;
  }

  /** Some channels want to hear of new roles, and of roles that enter. */
  reportCreation?(name: string): Promise<void>;
  reportEntry?(role: EnteredRole): Promise<void>;

  get haveShare(): boolean {
    return false;
  }
  /** `onShared` runs once the player has shared. */
  share(_onShared: () => void): void {}

  get haveFollow(): boolean {
    return false;
  }
  /** Opens the page where players follow the game. */
  follow(): void {}
  /** A channel without following never answers. */
  isFollow(_answer: (follows: boolean) => void): void {}
}
