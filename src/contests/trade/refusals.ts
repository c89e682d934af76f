import { Code } from '../../../content/proto/messages.ts';

/** What is no failure, though the server says no. */
export const tradeRefusals: Readonly<Record<number, string>> = { [Code.END]: '今日已与各国通商，明日再来' };
