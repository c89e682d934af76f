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
/** The pictures that a node shows, except ornaments, because no page waits for these. */
const skinsOf = (node: Box): string[] =>
  node.visible && !(node instanceof Ornament)
    ? [...(node.skin && isInSight(node) ? [node.skin] : []), ...node.children.flatMap(skinsOf)]
    : [];

/** The pictures with which the pages of each group open, in the order in which they were found. No page belongs to "shared". */
const sights = new Map<string, Set<string>>([['shared', new Set()]]);

const isOpening = new Set(groups.flatMap((group) => (group.isOpening ? [group.name] : [])));
const isGrouped = new Set([...keysOf.values()].flat());
const isThere = new Set(keysIn('preload', 'basic'));

/**
 * Whether a page of the group should wait for a picture. Portraits load when they show, except those of the first day, on which all
 * players meet the same people. The player's own hat and head differ from player to player.
 */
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

/** Whether the list is written: by `npm run sights`, unless `PAGES` has chosen only some pages. */
const isWriting = import.meta.env.MODE === 'sights' && !process.env['PAGES'];

/** Pictures that were seen, though their page doesn't wait for them. */
export const lateOnes = (): string[] =>
  [...sights].flatMap(([group, sight]) => {
    const awaited = isWriting ? sight : new Set(keysIn(group));
    return [...sight].filter((key) => !awaited.has(key)).map((key) => `${group} ${key}`);
  });

const title = '# What the pages of each group open with, and in "...Later" what they do not: written by `npm run sights`.';

/**
 * Writes the list. It also names pictures that no page opens with, in the groups with "Later". Pages wait for pictures that aren't on the
 * list at all, because these are new.
 */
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
