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
 * Serves the built client. Only files that the build has made can be asked for, and they are held as they are now: the next build may
 * be made in this one's place while people play.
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
    // Built files have their content's hash in their names; the page itself hasn't.
    const cache = pathname.startsWith('/assets/') ? 'public, max-age=31536000, immutable' : 'no-cache';
    await send(request, response.setHeader('cache-control', cache), types[extname(path)] ?? 'application/octet-stream', bytes);
  };
}
