import type { Codec } from '../../content/proto/codec.ts';
import { getRes } from '../app/resources.ts';

let loaded: Codec | undefined;

/** Fetches the message codec, once the schema has come. The first screen does without; the first request to the game server needs it. */
export async function loadCodec(schema = getRes('merged_proto') as string): Promise<void> {
  const { createCodec } = await import('../../content/proto/codec.ts');
  loaded ??= createCodec(schema);
}

export function codec(): Codec {
  if (!loaded) throw new Error('A message was sent or received before loadCodec() had ended');
  return loaded;
}
