import { catalogues } from '../art/catalogue.ts';
import { groupFiles, isOneOfMany, resourceList } from '../resources.ts';
import type { Report } from './report.ts';
import { series, soldierPictures, type Series } from './series.ts';
import { sourceTexts } from './source.ts';
import { table } from './tables.ts';

const { resources, groups } = resourceList();
const keys = new Set(resources.map(({ name }) => name));
const paths = new Set(resources.map(({ url }) => url));
export const isRegistered = (name: string): boolean => keys.has(name) || paths.has(name);

/** A path or a resource key, as code writes it. */
const looksLikeFile = /^((def|zhs)\/[\w/*-]+\.(png|jpg|part)|[\w*-]+_(png|jpg|atlas|swf|mp3|ogg|fnt|part))$/;
/** Whether a template begins with a value, so that its text doesn't tell which files it names. */
const isOpen = (text: string) => /^\w{0,2}\*/.test(text);

/** A picture with at least so many pixels may be the background of a page. */
const leastGround = 1_000_000;

export function checkKeys(report: Report): void {
  const painted = new Set<string>();
  for (const path of catalogues.flatMap((catalogue) => [...catalogue.keys()])) {
    if (painted.has(path)) report('content/art/catalogue.ts', path, 'has two recipes, and only the last one shows');
    painted.add(path);
  }
  const seen = new Map<string, string>();
  for (const { name, url } of resources) {
    const other = seen.get(name);
    if (other) report(url, name, `is also the key of ${other}, so the client finds only one of them`);
    seen.set(name, url);
  }
  const awaited = new Set([...groupFiles.values()].flat());
  for (const { url, size: [width, height] = [0, 0] } of resources) {
    if (width * height < leastGround || awaited.has(url) || isOneOfMany(url)) continue;
    report(url, 'the picture', 'is in no group of content/groups.ts, so its page opens before it has come');
  }
}

/** Whether any file fits a template. Used for templates whose values come from code and are in no table. */
function hasAny(pattern: string): boolean {
  const shape = new RegExp(`^${pattern.replaceAll('*', '\\w+')}$`);
  return [...keys, ...paths].some((name) => shape.test(name));
}

/** Reports files that tables or code ask for and that don't exist. The player would see a gap in their place. */
export function checkNeeds(report: Report): void {
  const all = series();
  const known = new Map(all.map((one) => [one.key, one]));
  const need = (source: string, key: string, files: readonly string[]): void => {
    const missing = files.filter((file) => !isRegistered(file));
    const some = missing.slice(0, 5).join(', ') + (missing.length > 5 ? ', ...' : '');
    if (missing.length) report(source, key, `has no file${key === some ? '' : ` for ${missing.length}: ${some}`}`);
  };
  const needSeries = (source: string, { key, ids }: Series): void =>
    need(
      source,
      key,
      ids.flatMap((id) => {
        const name = key.replace('*', String(id));
        return [name, ...soldierPictures(name)];
      }),
    );

  for (const group of groups) {
    const lost = group.keys.split(',').filter((key) => key && !keys.has(key));
    if (lost.length) report('content/groups.ts', group.name, `has no file for ${lost.join(', ')}`);
  }
  // All series are checked, and not just `known`, because several tables may have series with the same key.
  for (const one of all) if (one.of && table(one.of)) needSeries(one.of, one);
  for (const [text, source] of sourceTexts) {
    if (!looksLikeFile.test(text) || isOpen(text)) continue;
    const one = known.get(text);
    if (!text.includes('*')) need(source, text, [text, ...soldierPictures(text)]);
    else if (one && !one.of) needSeries(source, one);
    else if (!one && !hasAny(text)) report(source, text, 'has no file at all');
  }
}
