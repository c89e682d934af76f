import { readFileSync } from 'node:fs';
import protobuf from 'protobufjs';
import type { Chance } from '../content/art/kit/chance.ts';
import { items } from '../content/config/items/all.ts';
import { writeFrame } from '../content/proto/frame.ts';

/** How many frames a test sends. For a longer run: `NOISE=100000 npx vitest run noise`. */
export const FRAMES = Number(process.env['NOISE'] ?? 2000);

const { root } = protobuf.parse(readFileSync('content/proto/merged.proto', 'utf8'), { keepCase: true });
root.resolveAll();
const numbers = [0, 1, 1, 2, 3, 5, 1000, 10_203, 2018, 4_294_967_295, -1, 0.5, 1e300, NaN, -Infinity];
const texts = ['business', 'military', '', '甲', '__proto__', '<b>', '0'.repeat(3000), '\u0000'];
export const itemIDs = Object.values(items).map(([id]) => id);
const deepest = 4;

/** A message as a broken or malicious peer might send it: its form is right, its content random. */
function wild(chance: Chance, type: protobuf.Type, depth = 0): object {
  const value = (field: protobuf.Field): unknown => {
    if (field.resolvedType instanceof protobuf.Type) return wild(chance, field.resolvedType, depth + 1);
    if (field.type === 'string') return chance.pick(texts);
    if (field.type === 'bool') return chance.next() < 0.5;
    return field.name === 'itemID' && chance.next() < 0.7 ? chance.pick(itemIDs) : chance.pick(numbers);
  };
  const chosen = type.fieldsArray.filter((field) => field.required || (depth < deepest && chance.next() < 0.8));
  return Object.fromEntries(chosen.map((field) => [field.name, field.repeated ? [value(field)] : value(field)]));
}

/** A frame with a random message. Often some of its bytes are changed as well, or its end is missing. */
export function wildFrame(chance: Chance, id: number, message: string): Uint8Array<ArrayBuffer> {
  const type = root.lookupType(`msg.${message}`);
  const frame = writeFrame({ id, params: type.encode(wild(chance, type)).finish() });
  if (chance.next() < 0.6) return frame;
  for (let hits = 1 + chance.next() * 3; hits > 0; hits--) frame[Math.floor(chance.next() * frame.length)] = chance.next() * 256;
  return frame.slice(0, Math.ceil(chance.next() * 1.5 * frame.length));
}
