/*
 * Checks what becomes of a request between the client's code and the server. Each body goes
 * through `requestMessage` and is then encoded and decoded with a codec made from the schema file,
 * so the comparison covers what survives the wire and not the object before it. The last test
 * covers an id that has no request.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { createCodec } from '../../content/proto/codec.ts';
import { requestMessage, type SocketRequest } from '../../src/net/requests.ts';

const codec = createCodec(readFileSync('content/proto/merged.proto', 'utf8'));

/** What the server reads of a request: the fields that were sent. */
function sent(body: SocketRequest): object {
  const [name, message] = requestMessage(body);
  const read = codec.decode(name, codec.encode(name, message));
  // A field that is null or whose text is empty counts as not sent; `String([])` is empty too, so
  // this drops empty lists. A `false` stays, as request 108 shows. Only the top level is sifted,
  // which is why request 217 still expects `values: []` inside its item.
  return Object.fromEntries(Object.entries(read).filter(([, value]) => value !== null && String(value) !== ''));
}

// On the left `id` is the number of the request, on the right a field of the message. Request 98
// shows a field whose target depends on another: `typeID` becomes `newsID` for type 2, `enemyID`
// for type 3, and is dropped for type 4.
test.each<[SocketRequest, object]>([
  [{ id: 0 }, {}],
  [
    { id: 2, name: '甲', sex: 2, avatarID: 3 },
    { name: '甲', sex: 2, avatarID: 3, lang: 'zhs' },
  ],
  [
    { id: 7, itemID: 10000, count: 1, targetID: 0 },
    { itemID: 10000, count: 1 },
  ],
  [
    { id: 7, itemID: 10622, count: 1, params: ['乙'] },
    { itemID: 10622, count: 1, params: ['乙'] },
  ],
  [
    { id: 59, copyID: 2, heroID: 1000 },
    { id: 2, heroID: 1000 },
  ],
  [{ id: 63, mailID: 9 }, { id: 9 }],
  [
    { id: 90, storeID: 4, count: 2 },
    { id: 4, count: 2 },
  ],
  [
    { id: 92, activityType: 'rank', activityID: 1 },
    { activityType: 'rank', activityID: 1, type: 1 },
  ],
  [
    { id: 92, activityType: 'rank', activityID: 1, type: 2, unionID: 5 },
    { activityType: 'rank', activityID: 1, type: 2, unionID: 5 },
  ],
  [
    { id: 98, type: 2, typeID: 12, heroID: 1000 },
    { type: 2, newsID: 12, heroID: 1000 },
  ],
  [
    { id: 98, type: 3, typeID: 12 },
    { type: 3, enemyID: 12 },
  ],
  [{ id: 98, type: 4, typeID: 12 }, { type: 4 }],
  [{ id: 108, allowRandomJoin: false }, { allowRandomJoin: false }],
  [{ id: 114, buildID: 3 }, { id: 3 }],
  [
    { id: 127, type: 1, childID: 1, userNum: '1000000001' },
    { type: 1, childID: 1, userNum: '1000000001' },
  ],
  [
    { id: 127, type: 2, childID: 1, userNum: '1000000001' },
    { type: 2, childID: 1 },
  ],
  [
    { id: 166, activityType: 'store', activityID: 7, goodID: 3 },
    { activityType: 'store', activityID: 7, id: 3 },
  ],
  [
    { id: 217, activityID: 1, item: { id: 5, count: 2 } },
    { activityID: 1, item: { id: 5, count: 2, values: [] } },
  ],
])('%j sends %j', (body, message) => expect(sent(body)).toEqual(message));

test('an unknown request is refused', () => {
  expect(() => requestMessage({ id: 74 } as never)).toThrow('Request 74');
});
