/*
 * Draws a garden landscape as an SVG string and sets it into two kinds of frame, a round gate and
 * a lattice window. The landscape fills a rectangle from its top left corner, with nearly
 * everything placed as a share of width and height, so it suits openings of different sizes. Each
 * frame clips it to its opening first and then paints the woodwork over the cut edge.
 */
import { ramps } from '../palette.ts';
import { gilt } from '../surfaces.ts';
import { blur, box, clip, dot, line, linear, move, path, radial } from '../svg.ts';
import { cloud, mist, mountains, rock, tree, type Tree } from './land.ts';

const { gold, sandal, cinnabar } = ramps;

export interface Outlook {
  seed: string;
  /**
   * Trees stand by turns at 0.2 and 0.8 of the width, with sizes cycling through 0.5, 0.6 and 0.7
   * of the height. A third tree therefore shares the first one's spot. An empty list leaves the
   * garden without trees.
   */
  trees?: readonly Tree[];
  sky?: readonly string[];
  night?: boolean;
  /** By night it shines, unless something would cover half of it. */
  moon?: boolean;
}

/** What one sees through a window or a gate: far hills, a garden, a branch before it all. */
export function outlook(
  width: number,
  height: number,
  { seed, trees = ['bamboo', 'plum'], night = false, moon = night, sky }: Outlook,
): string {
  // A given sky replaces only this gradient; hills, haze and grass still follow `night`.
  const colours = sky ?? (night ? ['#152a43', '#284768', '#6d8ba6'] : ['#a9cdd0', '#dbe8d4', '#f7ead0']);
  const far = night ? '#3f6079' : '#9dbfc0';
  const near = night ? '#284a5a' : '#6d9a92';
  const haze = night ? '#6d8ba6' : '#f1ead2';
  return (
    box(0, 0, width, height, 0, linear(colours)) +
    (moon ? dot(width * 0.68, height * 0.24, width * 0.09, '#fff8e0') : '') +
    cloud(width * 0.06, height * 0.2, width * 0.3, '#fffaf0', night ? 0.3 : 0.8) +
    move(0, height * 0.72, mountains({ seed: `${seed} far`, width, height: height * 0.4, colour: far, mist: haze, peaks: 5 })) +
    move(
      0,
      height * 0.84,
      mountains({ seed: `${seed} near`, width, height: height * 0.26, colour: near, mist: haze, peaks: 5 }),
    ) +
    mist(width / 2, height * 0.82, width * 1.4, height * 0.24, haze, 0.9) +
    box(0, height * 0.86, width, height * 0.14, 0, linear(night ? ['#3c5a4c', '#283f2a'] : ['#b7c37c', '#839a58'])) +
    trees
      .map((kind, i) => tree(kind, width * (i % 2 ? 0.8 : 0.2), height * 0.93, height * (0.5 + (i % 3) * 0.1), `${seed}${i}`))
      .join('') +
    rock(width * 0.62, height * 0.95, width * 0.06, seed)
  );
}

/** A round gate in a wall with the garden behind it; (x, y) is its middle. */
export function moonGate(x: number, y: number, r: number, view: Outlook): string {
  // The view is drawn from its corner, so it moves back by r to centre on the gate. The widest
  // ring spans r - 7 to r + 27: a gate of radius 100 shows 93 of garden and takes up 127 in all.
  return move(
    x,
    y,
    clip(
      dot(0, 0, r, '#000'),
      move(-r, -r, outlook(r * 2, r * 2, view)),
      blur(9, dot(0, 0, r, 'none', { stroke: '#1d0f0b', 'stroke-width': 26, opacity: 0.5 })),
    ),
    dot(0, 0, r + 10, 'none', { stroke: sandal.deep, 'stroke-width': 34 }),
    dot(0, 0, r + 10, 'none', { stroke: linear([sandal.light, sandal.mid, sandal.dark], 60), 'stroke-width': 26 }),
    dot(0, 0, r + 1, 'none', { stroke: gilt(60), 'stroke-width': 4 }),
    dot(0, 0, r + 20, 'none', { stroke: gold.mid, 'stroke-width': 2.4 }),
  );
}

/** A tall lattice window; paper glows between the bars, or the garden shows. */
export function latticeWindow(x: number, y: number, width: number, height: number, view?: Outlook): string {
  const pane = box(0, 0, width, height, 6, '#000');
  // Stroked twice, 8 wide and then 4.6, which leaves a dark edge of 1.7 along both sides of each
  // bar.
  const bars =
    [0.2, 0.4, 0.6, 0.8].map((k) => `M${width * k} 0V${height}`).join('') +
    [0.25, 0.5, 0.75].map((k) => `M0 ${height * k}H${width}`).join('');
  // Follows the outermost bars, so its red strokes recolour them instead of adding new ones; a
  // window of 200 by 400 has it from 40, 100 to 160, 300.
  const heart = `M${width * 0.2} ${height * 0.25}H${width * 0.8}V${height * 0.75}H${width * 0.2}Z`;
  // The frame comes after the bars to cover their ends. Its stroke is centred on the pane's edge,
  // so it reaches 10 inwards and 10 beyond the given size.
  return move(
    x,
    y,
    clip(
      pane,
      view
        ? outlook(width, height, view)
        : box(0, 0, width, height, 0, radial(['#fff6d8', '#f9dfa6', '#d9a862'], 0.5, 0.45, 0.8)),
    ),
    line(bars, sandal.deep, 8),
    line(bars, sandal.mid, 4.6),
    path(heart, 'none', { stroke: sandal.deep, 'stroke-width': 9 }),
    path(heart, 'none', { stroke: cinnabar.mid, 'stroke-width': 5 }),
    box(0, 0, width, height, 6, 'none', { stroke: sandal.deep, 'stroke-width': 20 }),
    box(0, 0, width, height, 6, 'none', { stroke: linear([sandal.light, sandal.mid, sandal.dark], 60), 'stroke-width': 13 }),
    box(-4, -4, width + 8, height + 8, 8, 'none', { stroke: gold.mid, 'stroke-width': 2 }),
  );
}
