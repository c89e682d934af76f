import { readdir, readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, relative, sep } from 'node:path';
import { send } from '../content/send.ts';

const types: Readonly<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.woff2': 'font/woff2',
  '.txt': 'text/plain; charset=utf-8',
};

/**
 * Serves the built client, and no other files. All are read into memory at the start, because the next build may replace them on the
 * disk while people play.
 */
export async function builtPages(folder: string) {
  const found = await readdir(folder, { recursive: true, withFileTypes: true });
  const paths = found.filter((file) => file.isFile()).map((file) => join(file.parentPath, file.name));
  const files = new Map<string, Uint8Array>();
  for (const path of paths) files.set(`/${relative(folder, path).replaceAll(sep, '/')}`, await readFile(path));
  return async (request: IncomingMessage, response: ServerResponse, next: (cause?: unknown) => void): Promise<void> => {
    const { pathname } = new URL(request.url ?? '/', 'http://pages');
    const path = pathname === '/' ? '/index.html' : pathname;
    const bytes = files.get(path);
    if (!bytes) return next();
    // Files in `assets` have a hash of their content in their names, so they never change. `index.html` does.
    const cache = pathname.startsWith('/assets/') ? 'public, max-age=31536000, immutable' : 'no-cache';
    await send(request, response.setHeader('cache-control', cache), types[extname(path)] ?? 'application/octet-stream', bytes);
  };
}
