/*
 * Paints the round emblem of luck as separate layers, and a small button with a plus sign. Each
 * layer is drawn around the middle of its own square, so they fit when centred on one another and
 * the turning one doesn't wobble. The fishes reach 114.5 from their middle, rim included, just
 * inside the ring of the trigrams, whose inner edge is at about 115.4.
 */
import { knob, plus } from '../../kit/buttons.ts';
import { halo, softRays } from '../../kit/effects.ts';
import { folders } from '../../kit/folder.ts';
import { ramps } from '../../kit/palette.ts';
import { gilt } from '../../kit/surfaces.ts';
import { dot, fade, group, line, linear, move, n, path, radial } from '../../kit/svg.ts';

const { cinnabar, gold, indigo, paper } = ramps;

/** The two fishes that chase each other, dark and light; the client turns them. */
const fishes = (r: number) => {
  // Outlines the light fish: down the right side of the rim, then back up in two half circles, the
  // lower bulging left and the upper right. Its head is therefore below and the dark one's above,
  // and with r at 110 the eyes sit at 55 and -55.
  const half = `M0 ${-r}A${r} ${r} 0 0 1 0 ${r}A${r / 2} ${r / 2} 0 0 1 0 0A${r / 2} ${r / 2} 0 0 0 0 ${-r}Z`;
  return (
    dot(0, 0, r, linear([indigo.mid, indigo.deep], 60)) +
    path(half, linear(['#ffffff', paper.light, paper.mid], 60)) +
    dot(0, -r / 2, r * 0.15, linear([cinnabar.light, cinnabar.dark])) +
    dot(0, r / 2, r * 0.15, linear([gold.light, gold.mid])) +
    dot(0, 0, r, 'none', { stroke: gold.deep, 'stroke-width': 9 }) +
    dot(0, 0, r, 'none', { stroke: gilt(60), 'stroke-width': 5.4 })
  );
};

/** Eight trigrams on a disc of lacquer. */
const trigrams = (r: number) =>
  dot(0, 0, r, linear([cinnabar.mid, cinnabar.dark, cinnabar.deep], 60), { stroke: gold.deep, 'stroke-width': 9 }) +
  dot(0, 0, r, 'none', { stroke: gilt(60), 'stroke-width': 5 }) +
  dot(0, 0, r * 0.72, 'none', { stroke: gold.mid, 'stroke-width': 2.4 }) +
  [0b111, 0b110, 0b101, 0b100, 0b000, 0b001, 0b010, 0b011]
    .map((sign, i) =>
      group(
        `rotate(${i * 45}) translate(0 ${n(-r * 0.86)})`,
        [0, 1, 2]
          .map((row) => {
            const y = (row - 1) * r * 0.06;
            // The lowest bit is the outermost line. A set bit gives a whole line, a clear one a
            // line with a gap, so 0b110 is broken only on the outside. Signs that face each other
            // across the disc are complements, such as 0b110 and 0b001; keep that when changing
            // their order.
            return line(
              (sign >> row) & 1
                ? `M${n(-r * 0.13)} ${n(y)}H${n(r * 0.13)}`
                : `M${n(-r * 0.13)} ${n(y)}H${n(-r * 0.03)}M${n(r * 0.03)} ${n(y)}H${n(r * 0.13)}`,
              gold.light,
              r * 0.032,
            );
          })
          .join(''),
      ),
    )
    .join('');

/** The emblem of luck, in layers: light behind, trigrams that stand, fishes that turn, and a shine that stays above them. */
export const luck = folders({
  'def/assets/world/search': {
    'btn_search_add.png': [52, 55, () => knob(52, 55, 'jade', plus)],
    'gd_icon_taijiLight.png': [460, 460, () => halo(460) + fade(0.7, softRays(460, 20)), 0.5],
    'gd_icon_taijiButtom.png': [340, 340, () => move(170, 170, trigrams(162))],
    'gd_icon_taiji.png': [232, 232, () => move(116, 116, fishes(110))],
    'gd_icon_taijizhezhao.png': [
      340,
      340,
      () =>
        dot(
          170,
          170,
          164,
          radial(
            [
              [0, '#ffffff', 0.3],
              [0.4, '#ffffff', 0.06],
              [0.7, '#1d0f0b', 0],
              [1, '#1d0f0b', 0.34],
            ],
            0.36,
            0.3,
            0.75,
          ),
        ),
    ],
  },
});
