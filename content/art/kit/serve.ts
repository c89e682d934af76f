import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname } from 'node:path';
import { make, type Catalogue } from './workshop.ts';

const types: Record<string, string> = { '.png': 'image/png', '.webp': 'image/webp' };

/** Handler for the dev server: paints a picture when the page first asks for it. `load` gives the newest recipes. */
export function pictures(load: () => Promise<Catalogue>, store: string) {
  return async (request: IncomingMessage, response: ServerResponse, next: (cause?: unknown) => void): Promise<void> => {
    try {
      const path = decodeURIComponent(new URL(request.url ?? '/', 'http://local').pathname).slice(1);
      const recipe = (await load()).get(path);
      if (!recipe) return next();
      const bytes = await make(recipe, store);
      response.writeHead(200, {
        'content-type': types[extname(path)] ?? 'application/octet-stream',
        'cache-control': 'no-cache',
      });
      response.end(bytes);
    } catch (cause) {
      next(cause);
    }
  };
}
