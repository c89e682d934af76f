import type { UnionData } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo } from '../mvc/index.ts';
import { UnionCommand } from './UnionCommand.ts';

/** The player's alliance: `union` is there exactly while he belongs to one. */
export class UnionProxy extends RecordProxy<UnionData> {}

export function registerUnionCommand(): void {
  const on = routesTo(UnionProxy);
  on(UnionCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(UnionCommand.DATA_RESP, (proxy, data) => proxy.updateData(data));
}
