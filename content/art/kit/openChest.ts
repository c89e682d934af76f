import { glint } from './effects.ts';
import { chest } from './items/goodsBoxes.ts';
import { ramps } from './palette.ts';
import { box, clip, dot, group, line, linear, move, n, path, radial } from './svg.ts';

const { cinnabar, gold } = ramps;
const closed = chest(cinnabar, gold, 4);
/** Where the lid is hinged. */
const hinge = 58;
const body = clip(box(0, hinge - 4, 128, 80, 0, '#000'), closed);

/** The lid from its front, while it is on its way up. */
const front = (height: number) =>
  group(`translate(0 ${n(hinge * (1 - height))}) scale(1 ${n(height)})`, clip(box(0, 0, 128, hinge - 4, 0, '#000'), closed));

/** The lid's lining, once it has gone over. */
function lining(height: number): string {
  const top = hinge - 44 * height;
  return (
    path(
      `M14 ${hinge}L20 ${n(top + 8)}Q22 ${n(top)} 32 ${n(top)}H96Q106 ${n(top)} 108 ${n(top + 8)}L114 ${hinge}Z`,
      linear([cinnabar.dark, cinnabar.deep]),
      { stroke: gold.mid, 'stroke-width': 5 },
    ) + line(`M27 ${hinge}L32 ${n(top + 8)}H96L101 ${hinge}`, gold.deep, 2)
  );
}

const light = (strength: number) =>
  dot(
    64,
    hinge - 8,
    58,
    radial([
      [0, '#fff6d0', 0.95 * strength],
      [0.5, '#ffd25e', 0.55 * strength],
      [1, '#ffd25e', 0],
    ]),
  ) + [26, 58, 88].map((x, i) => move(x, 10 + 14 * (i % 2), glint(10 + 18 * strength))).join('');

/** A lacquered chest, opened by a share of the whole way, with as much light as comes out of it. */
export const openChest = (share: number, shine = 0) =>
  (share < 0.4 ? front(1 - share / 0.4) : lining((share - 0.4) / 0.6)) + (shine ? light(shine) : '') + body;
