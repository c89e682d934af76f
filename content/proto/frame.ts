/** The content of a frame: the number of a request or push, and the encoded message. */
export interface Frame {
  readonly id: number;
  readonly params: Uint8Array;
}

export function writeFrame({ id, params }: Frame): Uint8Array<ArrayBuffer> {
  const bytes = new Uint8Array(2 + params.length);
  new DataView(bytes.buffer).setUint16(0, id);
  bytes.set(params, 2);
  return bytes;
}

/** Splits a frame. The message is copied, so that it stays valid without the buffer of the frame. */
export function readFrame(bytes: Uint8Array): Frame {
  if (bytes.length < 2) throw new Error(`A frame of ${bytes.length} bytes has no number`);
  return { id: (bytes[0]! << 8) | bytes[1]!, params: bytes.slice(2) };
}
