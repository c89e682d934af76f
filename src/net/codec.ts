import type { Codec } from '../../content/proto/codec.ts';

let loaded: Codec | undefined;

/** Fetches the message codec. The first screen does without; the first request to the game server needs it. */
export async function loadCodec(): Promise<void> {
  const [{ createCodec }, { default: schema }] = await Promise.all([
    import('../../content/proto/codec.ts'),
    import('../../content/proto/merged.proto?raw'),
  ]);
  loaded ??= createCodec(schema);
}

export function codec(): Codec {
  if (!loaded) throw new Error('A message was sent or received before loadCodec() had ended');
  return loaded;
}
