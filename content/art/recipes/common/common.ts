/*
 * Draws hero cards, the light that runs round an item, name strips, toast silk and small round
 * marks, and lists them by folder and file name. Two groups of rows are computed instead of
 * written out: the cards from the list of ranks, and the toast titles from the configured
 * miracles, so a new miracle gets its picture without a change here. frameLight is the one drawing
 * that depends on a frame number; the others give a still picture.
 */
import { miracles } from '../../../config/miracle.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { gilded } from '../../kit/lettering.ts';
import { darken, lighten, mix, qualities, type RampName, ramps } from '../../kit/palette.ts';
import { band, plate, speechBand } from '../../kit/panels.ts';
import { mountains } from '../../kit/scene/land.ts';
import { gilt, notched, watermark } from '../../kit/surfaces.ts';
import { blur, box, clip, dot, line, linear, masked, move, oval, path, radial } from '../../kit/svg.ts';
import { animation } from '../../kit/workshop.ts';

const { gold, jade, sandal } = ramps;

/** The hero card behind the portrait, in the colour of the hero's nobility. */
function heroCard(tone: RampName): string {
  const [width, height] = [342, 356];
  const { light, mid, dark, deep } = ramps[tone];
  // The frames lie 12 apart, which is the width of the metal band. The inner one is also the clip
  // for all that lies on the card: the mountains begin at 190 and are 160 high, so they reach 350,
  // while the inner frame ends at 341.
  const [outer, inner] = [notched(3, 3, width - 6, height - 6, 18), notched(15, 15, width - 30, height - 30, 12)];
  return (
    path(outer, linear([lighten(light, 0.4), mid, dark, light], 65), { stroke: darken(deep, 0.3), 'stroke-width': 3 }) +
    path(inner, linear([mix(light, '#fff6df', 0.62), mix(light, '#f0dfb6', 0.3), mix(mid, dark, 0.4)])) +
    clip(
      path(inner, '#000'),
      move(
        0,
        190,
        mountains({
          seed: tone,
          width,
          height: 160,
          colour: mix(mid, '#8aa5a0', 0.5),
          mist: mix(light, '#f0dfb6', 0.3),
          peaks: 5,
        }),
      ),
      dot(
        171,
        150,
        150,
        radial([
          [0, '#fffbe8', 0.9],
          [0.6, '#fffbe8', 0.35],
          [1, '#fffbe8', 0],
        ]),
      ),
      blur(5, line(inner, deep, 10, { opacity: 0.55 })),
    ) +
    line(inner, gilt(70), 3)
  );
}

/**
 * The position in this list becomes the number in the file name, with 'sandal' as 0 and the
 * qualities from 1 on. A tone put in between would shift the pictures of all that follow.
 */
const ranks: readonly RampName[] = ['sandal', ...qualities];

/** Two lights that chase each other round an item's frame; after half a round they look the same. */
function frameLight(size: number, frame: number, frames: number): string {
  const [reach, bite, steps] = [size * 0.4, size * 0.07, 30];
  /** A point of the frame; `turn` goes from 0 to 1 round it. */
  const at = (turn: number): readonly [number, number] => {
    // The whole part of turn * 4 picks the side and the remainder the place on it: 0.375 gives
    // side 1, the right one, and its middle. The sides run clockwise from the top.
    const side = Math.floor(turn * 4) % 4;
    // Goes from -reach to reach along the side. At size 120 that is -48 to 48, and within 8.4 of
    // either end the depth sinks from 48 to 39.6.
    const way = (((turn * 4) % 1) * 2 - 1) * reach;
    // The frame's corners are bitten inwards.
    const depth = reach - Math.max(0, bite - (reach - Math.abs(way)));
    const [x, y] = [
      [way, -depth],
      [depth, way],
      [-way, depth],
      [-depth, -way],
    ][side]! as [number, number];
    return [size / 2 + x, size / 2 + y];
  };
  const lights = [0, 0.5].flatMap((start) =>
    Array.from({ length: steps }, (_, i) => {
      // A light moves half a round in all the frames together, to where the other one started,
      // which closes the loop. The tail lies up to 0.232 of a round behind; the 1 is added because
      // % keeps the sign, and a negative turn would find no side.
      const [x, y] = at((start + frame / frames / 2 - (i * 0.24) / steps + 1) % 1);
      // Sinks from 1 to 1/30 and shrinks and fades the dot together; the 0.4 in the radius keeps
      // the last dots from vanishing.
      const share = 1 - i / steps;
      return dot(x, y, size * 0.028 * share + 0.4, i < 2 ? '#ffffff' : '#ffd25e', { opacity: share });
    }),
  );
  // The blurred copy goes beneath the sharp dots as their glow.
  return blur(size * 0.03, ...lights) + lights.join('');
}

const pip = (inside: string): Row => [
  49,
  48,
  () =>
    dot(24.5, 24, 20, linear([sandal.deep, sandal.dark]), { stroke: gold.deep, 'stroke-width': 5 }) +
    dot(24.5, 24, 20, 'none', { stroke: gilt(70), 'stroke-width': 3 }) +
    inside,
];
const bead =
  dot(24.5, 24, 14.5, radial([jade.light, jade.mid, jade.dark], 0.4, 0.35, 0.75), { stroke: jade.deep, 'stroke-width': 1.6 }) +
  dot(19.5, 18.5, 3.6, '#ffffff', { opacity: 0.85 });

/** Red silk with gold hems that comes out of nowhere; a light lies in its middle. As a nine-grid cut at 200 at the sides. */
function luckySilk(width: number, height: number): string {
  const { mid, dark, deep, light } = ramps.cinnabar;
  const [top, hem] = [16, height - 16];
  const silk = `M0 ${top}H${width}V${hem}H0Z`;
  // As a mask, black hides and white shows. The fade takes 0.16 of the width, 136 of 850, and so
  // stays inside the side pieces of 200 that the nine-grid doesn't stretch.
  const ends = linear(
    [
      [0, '#000000'],
      [0.16, '#ffffff'],
      [0.84, '#ffffff'],
      [1, '#000000'],
    ],
    0,
  );
  // The hems come last, over silk and light. They are centred on the silk's edges, so half of
  // their 7 lies in the margin of 16.
  return masked(
    box(0, 0, width, height, 0, ends),
    path(silk, linear([mid, dark, deep])),
    watermark(silk, light, 0.16),
    oval(
      width / 2,
      height / 2,
      width * 0.36,
      height * 0.44,
      radial([
        [0, '#ffb96b', 0.55],
        [1, '#ffb96b', 0],
      ]),
    ),
    ...[top, hem].map((y) => box(0, y - 3.5, width, 7, 0, gilt(90), { stroke: gold.deep, 'stroke-width': 1.6 })),
    ...[top + 10, hem - 10].map((y) => box(0, y - 0.8, width, 1.6, 0, gold.mid, { opacity: 0.7 })),
  );
}

/** The lower edge of a card, darkened for a name. */
const nameStrip = (width: number, height: number) =>
  box(
    0,
    0,
    width,
    height,
    0,
    linear([
      [0, '#1d0f0b', 0],
      [0.45, '#1d0f0b', 0.7],
      [1, '#1d0f0b', 0.85],
    ]),
  );

/**
 * frameLight needs the same number of frames as animation gets, or its loop won't close. The two
 * parts of the miracle title share the height 110, the line at 52 and the size 70, so that they
 * match when set side by side.
 */
export const common = folders({
  'def/assets/basic': {
    'box_light.png': animation(120, 120, 10, (frame) => frameLight(120, frame, 10)),
    ...Object.fromEntries(
      ranks.map((tone, rank): [string, Row] => [`bg_guest_item${rank}.png`, [342, 356, () => heroCard(tone)]]),
    ),
    'bg_guest_item_info.png': [298, 53, () => nameStrip(298, 53)],
    'bg_guest_item_level.png': [
      96,
      40,
      () => path(notched(2, 2, 92, 36, 8), sandal.deep, { stroke: gold.mid, 'stroke-width': 2 }),
    ],

    'bg_game_tip.png': [1080, 550, () => box(0, 16, 1080, 522, 0, sandal.deep) + speechBand(1080, 550)],
    'bg_game_tip_title.png': [363, 90, () => plate(363, 90, 'cinnabar')],

    'bg_item_miracle_toast_title.png': [850, 150, () => luckySilk(850, 150)],
    'bg_item_miracle_toast_content.png': [500, 100, () => band(500, 100, 'sandal', 30)],
  },
  'def/assets/children': {
    'gd_icon_children_circle_default.png': pip(''),
    'gd_icon_children_circle_fill.png': pip(bead),
  },
  'zhs/assets/basic': {
    'text_game_tip.png': [230, 60, () => gilded('温馨提示', 115, 28, 46, { spacing: 4 })],
    'bg_item_miracle_toast_title_left.png': [150, 110, () => gilded('神迹', 75, 52, 70)],
    ...Object.fromEntries(
      Object.entries(miracles).map(([id, { name }]): [string, Row] => [
        `bg_item_miracle_toast_title_right${id}.png`,
        [300, 110, () => gilded(name, 150, 52, 70)],
      ]),
    ),
  },
});
