import type { IncomingMessage, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

/** Whether a file is already compressed, as pictures, sounds and fonts are. */
const isPacked = (type: string): boolean => /^(image|audio|font)\//.test(type);

const compressed = new WeakMap<Uint8Array, Promise<Uint8Array>>();
/** Compresses a file. The result is remembered for as long as the host holds the file, so each is compressed only once. */
function compress(whole: Uint8Array): Promise<Uint8Array> {
  const bytes = compressed.get(whole) ?? promisify(gzip)(whole);
  compressed.set(whole, bytes);
  return bytes;
}

/** Sends a file: compressed where that helps, and in part where the browser asks so, as Safari does for every sound. */
export async function send(request: IncomingMessage, response: ServerResponse, type: string, whole: Uint8Array): Promise<void> {
  const { range = '', 'accept-encoding': accepted = '' } = request.headers;
  let [status, bytes] = [200, whole];
  if (isPacked(type)) {
    const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
    const [from, to] = [Number(first), Math.min(Number(last || Infinity), whole.length - 1)];
    response.setHeader('accept-ranges', 'bytes');
    if (from <= to) {
      [status, bytes] = [206, whole.subarray(from, to + 1)];
      response.setHeader('content-range', `bytes ${from}-${to}/${whole.length}`);
    }
  } else {
    response.setHeader('vary', 'accept-encoding');
    if (accepted.includes('gzip')) {
      bytes = await compress(whole);
      response.setHeader('content-encoding', 'gzip');
    }
  }
  response.writeHead(status, { 'content-type': type, 'content-length': bytes.length }).end(bytes);
}
