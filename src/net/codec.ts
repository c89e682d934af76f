import type { Codec } from '../../content/proto/codec.ts';
import { runPart } from '../app/parts.ts';
import { getRes } from '../app/resources.ts';

let make: (() => Codec) | undefined;
let made: Codec | undefined;

/**
 * Fetches the message codec. The first screen works without it. The first request to the game server needs it, and the schema.
 */
export async function loadCodec(schema?: string): Promise<void> {
  const { createCodec } = await runPart('codec', () => import('../../content/proto/codec.ts'));
  make = () => createCodec(schema ?? (getRes('merged_proto') as string));
}

/** The first call reads the schema, which takes a while. */
export function codec(): Codec {
  if (!make) throw new Error('A message was sent or received before loadCodec() had ended');
  return (made ??= make());
}
