import { writeFileSync } from 'node:fs';
import { groups } from '../../content/groups.ts';
import { isOneOfMany, resourceList } from '../../content/resources.ts';
import { Ornament } from '../../src/app/widgets/AtlasLoop.ts';
import { type Box, stage } from '../../src/kit/index.ts';

const list = resourceList();
const urlOf = new Map(list.resources.map(({ name, url }) => [name, url]));
const keysOf = new Map(list.groups.map(({ name, keys }) => [name, keys.split(',')]));
const keysIn = (...names: readonly string[]): string[] => names.flatMap((name) => keysOf.get(name) ?? []);

const isInSight = ({ stageArea: { x, y, width, height } }: Box): boolean =>
  x < stage.width && x + width > 0 && y < stage.height && y + height > 0;
/** No page waits for what only adorns it. */
const skinsOf = (node: Box): string[] =>
  node.visible && !(node instanceof Ornament)
    ? [...(node.skin && isInSight(node) ? [node.skin] : []), ...node.children.flatMap(skinsOf)]
    : [];

/** What each group was found to show first, in the order in which it was met. What pages share has none of its own. */
const sights = new Map<string, Set<string>>([['shared', new Set()]]);

const isOpening = new Set(groups.flatMap((group) => (group.isOpening ? [group.name] : [])));
const isGrouped = new Set([...keysOf.values()].flat());
const isThere = new Set(keysIn('preload', 'basic'));

/** Portraits come when they show; but on his first day everybody meets the same people. Hats and heads are his own choice. */
function belongs(key: string, group: string): boolean {
  const url = urlOf.get(key);
  if (!url || isThere.has(key) || (group !== 'home' && sights.get('home')?.has(key))) return false;
  return isOpening.has(group) ? !/user_(hat|head)/.test(url) : isGrouped.has(key) && !isOneOfMany(url);
}

/** Notes what a group's page shows at this moment. */
export function note(group: string, ...shown: readonly Box[]): void {
  const sight = sights.get(group) ?? new Set();
  sights.set(group, sight);
  const keys = shown.flatMap(skinsOf).map((skin) => skin.slice(skin.lastIndexOf('/') + 1).replaceAll('.', '_'));
  for (const key of keys) if (belongs(key, group)) sight.add(key);
}

/** `npm run sights` writes down what was found, unless that is only of some pages. */
const isWriting = import.meta.env.MODE === 'sights' && !process.env['PAGES'];

/** Pictures that were seen, though their page doesn't wait for them. */
export const lateOnes = (): string[] =>
  [...sights].flatMap(([group, sight]) => {
    const awaited = isWriting ? sight : new Set(keysIn(group));
    return [...sight].filter((key) => !awaited.has(key)).map((key) => `${group} ${key}`);
  });

const title = '# What the pages of each group open with, and in "...Later" what they do not: written by `npm run sights`.';

/** Beside what was seen the list names what wasn't: a page waits for a picture that is newer than the list. */
export function writeSights(): void {
  if (!isWriting) return;
  const lines = groups.flatMap(({ name, keys = [] }) => {
    const sight = sights.get(name);
    if (!sight) return [];
    const others = [...sights].flatMap(([other, pictures]) => (isOpening.has(other) ? [] : [...pictures]));
    const seen = new Set([...sight, ...others].flatMap((key) => [key, key.replace(/_png$/, '_atlas')]));
    const unseen = keysIn(name, `${name}Later`).filter(
      (key) => !seen.has(key) && (key.endsWith('_atlas') || (/_(png|jpg)$/.test(key) && !keys.includes(key))),
    );
    return [...Array.from(sight, (key) => `${name} ${key}`), ...unseen.map((key) => `${name}Later ${key}`)];
  });
  writeFileSync(new URL('../../content/sights.txt', import.meta.url), `${[title, ...lines].join('\n')}\n`);
}
