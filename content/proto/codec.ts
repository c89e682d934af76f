import protobuf from 'protobufjs';
import type { Draft, Messages } from './messages.ts';

// No message has 64-bit numbers.
protobuf.util.Long = undefined as never;
protobuf.configure();

type Plain = Record<string, unknown>;

/** Turns messages into bytes and back. Decoded ones are plain records with every field: absent ones are null, absent lists []. */
export interface Codec {
  encode<Name extends keyof Messages>(name: Name, message: Draft<Messages[Name]>): Uint8Array;
  decode<Name extends keyof Messages>(name: Name, bytes: Uint8Array): Messages[Name];
}

export function createCodec(schema: string): Codec {
  const space = protobuf.parse(schema, { keepCase: true }).root.resolveAll().lookup('msg') as protobuf.Namespace;
  return {
    encode(name, message) {
      const type = space.lookupType(name);
      const problem = type.verify(message);
      if (problem) throw new Error(`${name} can't be encoded: ${problem}`);
      return type.encode(message).finish();
    },
    decode: (name, bytes) => {
      const type = space.lookupType(name);
      try {
        return record(type, type.decode(bytes) as unknown as Plain) as unknown as Messages[typeof name];
      } catch (cause) {
        throw new Error(`${bytes.length} bytes are no ${name}`, { cause });
      }
    },
  };
}

/**
 * Turns a message of the library into a plain record. The library returns defaults for absent fields, which would look like sent values.
 */
function record(type: protobuf.Type, message: Plain): Plain {
  return Object.fromEntries(
    type.fieldsArray.map((field) => {
      const value = Object.hasOwn(message, field.name) ? message[field.name] : field.repeated ? [] : null;
      const inner = field.resolvedType;
      if (!(inner instanceof protobuf.Type) || value === null) return [field.name, value];
      return [field.name, Array.isArray(value) ? value.map((one) => record(inner, one)) : record(inner, value as Plain)];
    }),
  );
}
