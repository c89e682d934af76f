import { createServer, get, type IncomingMessage, type OutgoingHttpHeaders, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { gunzipSync } from 'node:zlib';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { animation } from '../../content/art/kit/workshop.ts';
import { paths, serveContent } from '../../content/host.ts';

let server: Server;
beforeAll(async () => {
  server = createServer((request, response) => void serveContent(request, response, () => response.writeHead(404).end()));
  // Otherwise the server closes idle connections after some seconds. On a busy machine that could hit the next request.
  server.keepAliveTimeout = 0;
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
});
afterAll(() => void server.close());

interface Answer extends Pick<IncomingMessage, 'statusCode' | 'headers'> {
  bytes: Buffer;
}
const ask = (path: string, headers: OutgoingHttpHeaders = {}) =>
  new Promise<Answer>((resolve, reject) => {
    const { port } = server.address() as AddressInfo;
    get({ port, path, headers }, (response) => {
      const parts: Buffer[] = [];
      response.on('data', (part: Buffer) => parts.push(part));
      response.on('end', () =>
        resolve({ statusCode: response.statusCode, headers: response.headers, bytes: Buffer.concat(parts) }),
      );
    }).on('error', reject);
  });

test('a picture is sent as WebP under its own name, and not again while it is unchanged', async () => {
  const path = '/def/assets/basic/btn_add.png';
  const { headers, bytes } = await ask(path);
  expect(headers['content-type']).toBe('image/webp');
  expect(bytes.toString('latin1', 8, 12)).toBe('WEBP');
  expect((await ask(path, { 'if-none-match': headers.etag })).statusCode).toBe(304);
});

test('any version folder leads to what there is now, and browsers may keep it for good below the current one', async () => {
  const path = 'zhs/config/item.json';
  const versions = JSON.parse(String((await ask('/manifest.v1.json')).bytes)) as Record<string, string>;
  const folders = ['', `${versions[path]}/`, '0123456789/'];
  const [plain, current, older] = await Promise.all(folders.map((folder) => ask(`/${folder}${path}`)));
  for (const { bytes } of [current!, older!]) expect(bytes).toEqual(plain!.bytes);
  expect(current!.headers['cache-control']).toContain('immutable');
  for (const { headers } of [plain!, older!]) expect(headers['cache-control']).toBe('no-cache');
});

test('texts travel compressed, and sounds in the parts that are asked for', async () => {
  const [plain, packed] = await Promise.all(['', 'gzip'].map((way) => ask('/zhs/config/item.json', { 'accept-encoding': way })));
  expect(gunzipSync(packed!.bytes)).toEqual(plain!.bytes);
  const sound = paths().find((path) => path.endsWith('.mp3') && !path.includes('bgm_'));
  const [whole, part] = [await ask(`/${sound}`), await ask(`/${sound}`, { range: 'bytes=2-5' })];
  expect([part.statusCode, part.bytes]).toEqual([206, whole.bytes.subarray(2, 6)]);
});

test.each(['/package.json', '/../package.json', '/..%2fpackage.json', '/host.ts', '/%E0%A4%A', '/constructor', '//'])(
  '%s is no content',
  async (path) => {
    expect((await ask(path)).statusCode).toBe(404);
  },
);

test('the frames of an animation lie side by side without touching', () => {
  const { width, height, frames = [] } = animation(60, 40, 5, () => '');
  expect(frames).toHaveLength(5);
  for (const [i, a] of frames.entries()) {
    expect(a.x + a.w).toBeLessThanOrEqual(width);
    expect(a.y + a.h).toBeLessThanOrEqual(height);
    for (const b of frames.slice(i + 1)) expect(a.x + a.w < b.x || b.x + b.w < a.x || a.y + a.h < b.y).toBe(true);
  }
});
