import type { MainTask } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo } from '../mvc/index.ts';
import { MainTaskCommand } from './MainTaskCommand.ts';

/** The task of the main line that the player is on. */
export class MainTaskProxy extends RecordProxy<MainTask> {}

export function registerMainTaskCommand(): void {
  const on = routesTo(MainTaskProxy);
  on(MainTaskCommand.DATA_INIT, (proxy, data) => proxy.dataInit(data));
}
