import type { Achievement } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { AchieveCommand } from './AchieveCommand.ts';
import { HomeCommand } from './HomeCommand.ts';

/** What the player has achieved, and the stages that are rewarded. */
export class AchieveProxy extends RecordProxy<Achievement[]> {
  /** A stage is reached whose reward isn't taken. */
  get hasTip(): boolean {
    return (this.data ?? []).some(({ progress, targets }) =>
      targets.some(({ value, gotten }) => (progress ?? 0) >= (value ?? 0) && !gotten),
    );
  }

  protected override changed(): void {
    sendNotification(HomeCommand.HOME_ACHIEVE_UPDATE);
  }
}

export function registerAchieveCommand(): void {
  const on = routesTo(AchieveProxy);
  on(AchieveCommand.ACHIEVE_DATA_INIT, (proxy, data) => proxy.dataInit(data));
  on(AchieveCommand.Receive_Achievement, (proxy, achievement) => proxy.dataResp([achievement]));
}
