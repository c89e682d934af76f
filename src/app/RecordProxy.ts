import { Proxy } from '../mvc/index.ts';
import { merged } from './merge.ts';

/** A proxy that holds one record of the player's: it comes whole with the login, and the server's pushes are merged into it. */
export abstract class RecordProxy<Data extends object> extends Proxy {
  /** None before the first login. */
  data: Data | undefined;

  initData(data: Data): void {
    this.data = data;
    this.checkData();
  }

  updateData(pushed: Data): void {
    this.data = merged(this.data, pushed);
    this.checkData();
  }

  /** The record has been filled or has changed: tell whoever shows it. */
  protected checkData(): void {}
}
