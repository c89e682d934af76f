import { readdir, readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, relative } from 'node:path';
import { serveContent } from '../content/host.ts';
import { send } from '../content/send.ts';

const types: Readonly<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.woff2': 'font/woff2',
  '.txt': 'text/plain; charset=utf-8',
};

/** Serves the built client, and the game's content below it. Only files that the build has made can be asked for. */
export async function builtPages(folder: string) {
  const found = await readdir(folder, { recursive: true, withFileTypes: true });
  const files = new Map<string, string>(
    found.flatMap((file) => {
      const path = join(file.parentPath, file.name);
      return file.isFile() ? [[`/${relative(folder, path)}`, path] as const] : [];
    }),
  );
  return async (request: IncomingMessage, response: ServerResponse, next: (cause?: unknown) => void): Promise<void> => {
    const { pathname } = new URL(request.url ?? '/', 'http://pages');
    if (pathname.startsWith('/content/')) {
      request.url = request.url!.slice('/content'.length);
      return serveContent(request, response, next);
    }
    const path = files.get(pathname === '/' ? '/index.html' : pathname);
    if (!path) return next();
    // Built files have their content's hash in their names; the page itself hasn't.
    const cache = pathname.startsWith('/assets/') ? 'public, max-age=31536000, immutable' : 'no-cache';
    // First: a browser would keep an empty answer for as long as the file.
    const bytes = await readFile(path);
    await send(request, response.setHeader('cache-control', cache), types[extname(path)] ?? 'application/octet-stream', bytes);
  };
}
