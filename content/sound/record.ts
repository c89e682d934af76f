import { createMp3Encoder, createOggEncoder } from 'wasm-media-encoders';
import { effects, type Effect } from './effects.ts';
import { rate } from './instruments/wave.ts';
import { music } from './music.ts';
import { perform } from './perform.ts';
import { Tape } from './studio.ts';
import { heroVoice, wifeVoice } from './voices.ts';

function mix({ seconds, loudness = 0.13, cues }: Effect): Float32Array {
  const tape = new Tape(seconds);
  for (const [at, loud, sound] of cues()) tape.lay(sound, { at, loud, hall: 0.1 });
  return tape.develop(loudness, Math.min(0.25, seconds / 4));
}

/** Makes a sound, given the name of its file without the ending. */
export function play(name: string): Float32Array {
  const score = music[name.replace('bgm_', '')];
  if (score) return perform(name, score);
  const [kind, id] = name.split('_');
  const effect = effects[name] ?? (kind === 'wife' ? wifeVoice(Number(id)) : heroVoice(Number(id)));
  return mix(effect);
}

async function encode(sound: Float32Array, format: string): Promise<Uint8Array> {
  const common = { sampleRate: rate, channels: 1 } as const;
  const encoder = await (format === 'ogg' ? createOggEncoder() : createMp3Encoder());
  // A steady bit rate, since players guess the length of a file from it.
  encoder.configure({ ...common, ...(format === 'ogg' ? { vbrQuality: 2 } : { bitrate: 48 }) });
  // The encoder owns what it returns and reuses it.
  return Buffer.concat([Buffer.from(encoder.encode([sound])), Buffer.from(encoder.finalize())]);
}

/** Plays a sound into a file of the given name, "sf_dianji.mp3". */
export async function record(file: string): Promise<Uint8Array> {
  const [name = '', format = ''] = file.split('.');
  return encode(play(name), format);
}
