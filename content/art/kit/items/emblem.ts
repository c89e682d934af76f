import { createRequire } from 'node:module';
import svgpath from 'svgpath';
import { contour, lighten, mix, ramps, type RampName } from '../palette.ts';
import { group, line, linear, path, relief } from '../svg.ts';

/** Emblems start from the single-colour set of game-icons.net (CC BY 3.0) and are painted in the game's materials. */
const set = createRequire(import.meta.url)('@iconify-json/game-icons/icons.json') as { icons: Record<string, { body: string }> };

function outline(name: string): string {
  const icon = set.icons[name];
  if (!icon) throw new Error(`No emblem is called ${name}`);
  return [...icon.body.matchAll(/ d="([^"]+)"/g)].map(([, d]) => svgpath(d!).abs().toString()).join('');
}

/**
 * An emblem, 128 x 128. The holes of the drawing are filled with a second material, which turns a flat silhouette
 * into an object with painted parts.
 */
export function emblem(name: string, material: RampName, second: RampName = material): string {
  const d = outline(name);
  const [ramp, under] = [ramps[material], ramps[second]];
  const filled = d
    .split(/(?=M)/)
    .map((part) => path(part, linear(second === material ? [ramp.dark, ramp.deep] : [under.light, under.mid, under.dark], 65)))
    .join('');
  return group(
    'translate(12 12) scale(0.203)',
    line(d, contour(ramp.deep), 26),
    filled,
    relief(
      7,
      lighten(ramp.light, 0.5),
      path(
        d,
        linear(
          [
            [0, lighten(ramp.light, 0.2)],
            [0.5, ramp.mid],
            [1, mix(ramp.mid, ramp.dark, 0.8)],
          ],
          65,
        ),
        { 'fill-rule': 'evenodd' },
      ),
    ),
  );
}
