import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { render, type Output } from './render.ts';
import { picture } from './svg.ts';

/** What the client asks for by path: a size, a drawing, and how to store it. */
export interface Recipe extends Output {
  width: number;
  height: number;
  draw: () => string;
}
export type Catalogue = ReadonlyMap<string, Recipe>;

/** Raise this when the renderer or its settings change, so that stored pictures are made anew. */
const press = 'resvg-js 2.6.2, sharp 0.35.6, 1';

/**
 * Drawing the SVG takes about a millisecond, turning it into pixels takes most of the time. So the SVG is always drawn, and its
 * hash decides whether stored pixels still hold: no list of dependencies, nothing to invalidate by hand.
 */
export async function make({ width, height, draw, ...output }: Recipe, store: string): Promise<Buffer> {
  const drawn = picture(width, height, draw);
  const key = createHash('sha256')
    .update(JSON.stringify([press, output, drawn.svg]))
    .digest('hex');
  const file = join(store, key.slice(0, 2), key);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;
  const made = await render(drawn, output);
  await mkdir(dirname(file), { recursive: true });
  const draft = `${file}.${process.pid}.${Math.random().toString(36).slice(2)}`;
  await writeFile(draft, made);
  await rename(draft, file);
  return made;
}

/** Writes every picture of the catalogue below `target`, several at a time. */
export async function makeAll(catalogue: Catalogue, target: string, store: string, hands = 8): Promise<void> {
  const waiting = [...catalogue];
  await Promise.all(
    Array.from({ length: hands }, async () => {
      for (let next = waiting.pop(); next; next = waiting.pop()) {
        const [path, recipe] = next;
        const file = join(target, path);
        const made = await make(recipe, store).catch((cause: unknown) => {
          throw new Error(`The picture ${path} could not be made`, { cause });
        });
        await mkdir(dirname(file), { recursive: true });
        await writeFile(file, made);
      }
    }),
  );
}
