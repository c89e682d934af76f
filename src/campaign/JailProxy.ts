import { Action, type Jail, type Status } from '../../content/proto/messages.ts';
import { logOutcome, succeeded } from '../app/answers.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { request, requestOf } from '../net/requests.ts';
import { JailCommand } from './JailCommand.ts';

/** Holds the prisoners, who are bosses that the player has beaten, and the fame that he spends to question them. */
export class JailProxy extends RecordProxy<Jail> {
  /** Whether there is a new prisoner whom the player hasn't seen yet. */
  haveNewPrisoner = false;
  isCellUIOnShow = false;

  override initData(jail: Jail): void {
    this.haveNewPrisoner = this.isCellUIOnShow = false;
    super.initData(jail);
  }

  override updateData(pushed: Jail): void {
    const held = this.data?.prisoners.map(({ id }) => id);
    if (held && pushed.prisoners.length) this.haveNewPrisoner = !pushed.prisoners.some(({ id }) => held.includes(id));
    super.updateData(pushed);
  }

  protected override checkData(): void {
    sendNotification(JailCommand.UPDATE_DATA);
  }

  /** Writes the new setting into the record, because the server may send nothing but the status. */
  setOneKeyPunishStatus(status: Status): void {
    logOutcome('设置一键惩罚', status);
    const asked = requestOf(Action.SET_ONE_KEY_PUNISH, status);
    if (asked && succeeded(status) && this.data) this.data.oneKeyPunishOn = !!asked.on;
  }
}

export function registerJailCommand(): void {
  const on = routesTo(JailProxy);
  on(JailCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(JailCommand.JAIL_DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(JailCommand.PUNISH_PRISONER, () => request({ id: Action.PUNISH_PRISONER }));
  on(JailCommand.SET_ONE_KEY_PUNISH, (_, on) => request({ id: Action.SET_ONE_KEY_PUNISH, on }));
  on(JailCommand.HANDLE_PUNISH_PRISONER_STATUS, (_, status) => logOutcome('惩罚犯人', status));
  on(JailCommand.HANDLE_SET_ONE_KEY_PUNISH_STATUS, (proxy, status) => proxy.setOneKeyPunishStatus(status));
  on(JailCommand.CELL_SHOW_FLAG, (proxy, isShown) => void (proxy.isCellUIOnShow = isShown));
  on(JailCommand.RESET_NEW_PRISONER_FLAG, (proxy) => void (proxy.haveNewPrisoner = false));
}
