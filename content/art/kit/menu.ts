import { gilded, letters } from './lettering.ts';
import { ramps, type RampName } from './palette.ts';
import { gilt, medallion, notched } from './surfaces.ts';
import { dot, fade, group, line, linear, move, n, path, radial, shadow } from './svg.ts';

const { cinnabar, gold, sandal } = ramps;

/** An icon of the bottom menu with its name in gilded brush letters; icons are drawn 128 x 128. */
export const menuEntry = (width: number, height: number, icon: string, name: string) =>
  shadow(4, group(`translate(${n(width / 2 - 56)} 2) scale(0.875)`, icon)) +
  gilded(name, width / 2, height - 31, 46, { edgeWidth: 3.8, spacing: 2 });

/** A round side button: lacquer medallion, icon, and its name on a small silk band. */
export function sideEntry(width: number, height: number, icon: string, name: string, tone: RampName): string {
  const [x, y, r] = [width / 2, height / 2 - 13, Math.min(width, height) * 0.385];
  const long = [...name].length * 30 + 34;
  const bandTop = height - 46;
  const band = `M${n(x - long / 2)} ${bandTop}H${n(x + long / 2)}L${n(x + long / 2 - 9)} ${bandTop + 19}L${n(x + long / 2)} ${bandTop + 38}H${n(x - long / 2)}L${n(x - long / 2 + 9)} ${bandTop + 19}Z`;
  return (
    medallion(x, y, r, ramps[tone]) +
    shadow(3, group(`translate(${n(x - r * 0.76)} ${n(y - r * 0.86)}) scale(${n((r * 1.52) / 128)})`, icon)) +
    shadow(2, path(band, linear([cinnabar.mid, cinnabar.dark, cinnabar.deep]), { stroke: gold.deep, 'stroke-width': 4.4 })) +
    line(band, gold.mid, 2) +
    letters(name, x, bandTop + 18, 29, { face: 'brush', fill: '#ffefbe', spacing: 1 })
  );
}

/** A board on two cords, as it hangs from the beam at the screen's edge. */
export function hangingBoard(width: number, height: number, words: string, sign: string): string {
  const d = notched(8, 20, width - 16, height - 32, 14);
  return (
    line(`M${width * 0.24} 0V24M${width * 0.76} 0V24`, gold.deep, 7) +
    line(`M${width * 0.24} 0V24M${width * 0.76} 0V24`, cinnabar.mid, 4) +
    shadow(4, path(d, linear([cinnabar.mid, cinnabar.dark, cinnabar.deep]), { stroke: gold.deep, 'stroke-width': 6 })) +
    line(d, gilt(80), 3.8) +
    line(notched(17, 29, width - 34, height - 50, 10), gold.mid, 1.4, { opacity: 0.75 }) +
    move(44, height / 2 + 4, shadow(2, sign)) +
    gilded(words, width / 2 + 22, height / 2 + 3, 54, { spacing: 4 })
  );
}

/** The frame round the player's figure: open above, so that hats may rise over it. `size` is its diameter. */
export const avatarRing = (size: number) =>
  move(
    size / 2,
    size / 2,
    shadow(
      3,
      dot(0, 0, size / 2 - 5, gilt(60), { stroke: gold.deep, 'stroke-width': 2.6 }),
      dot(0, 0, size / 2 - 13, radial(['#fff0c8', gold.mid, sandal.mid, sandal.deep], 0.5, 0.4, 0.62), {
        stroke: gold.deep,
        'stroke-width': 2.4,
      }),
    ),
    fade(0.5, dot(0, 0, size / 2 - 19, 'none', { stroke: gold.light, 'stroke-width': 1.4 })),
  );
