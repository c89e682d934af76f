import type { Stage } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { LevelCommand } from './LevelCommand.ts';

/** Where the player stands in the campaign. */
export class LevelProxy extends RecordProxy<Stage> {
  protected override changed(): void {
    sendNotification(LevelCommand.LEVEL_DATA_CHANGE);
  }
}

export function registerLevelCommand(): void {
  const on = routesTo(LevelProxy);
  on(LevelCommand.LEVEL_DATA_INIT, (proxy, data) => proxy.dataInit(data));
  on(LevelCommand.LEVEL_DATA_RESP, (proxy, data) => proxy.dataResp(data));
}
