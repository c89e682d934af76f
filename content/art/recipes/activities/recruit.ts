/*
 * Composes one comic scene as an SVG string: a recruit in a rice vat with its lid on his head, the
 * soles of another in a haystack, and a hen that gives them away. hidingPlaces() is the only
 * export and fixes the order of painting, on which the illusion of depth rests: back of the vat,
 * head, lid, front of the vat, then the hands. The helpers draw around an origin of their own and
 * are moved, turned or mirrored into place. Loose rice comes from grains(), with a separate seed
 * for each patch.
 */
import { Chance } from '../../kit/chance.ts';
import { layers, type Traits } from '../../kit/figure/figure.ts';
import { gleam } from '../../kit/items/paint.ts';
import { letters } from '../../kit/lettering.ts';
import { lighten, mix, ramps } from '../../kit/palette.ts';
import { haystack } from '../../kit/scene/rice.ts';
import { sack } from '../../kit/scene/stores.ts';
import { blur, box, clip, dot, group, line, linear, mirror, move, n, oval, path, type Point } from '../../kit/svg.ts';

const { cinnabar, gold, ink, paper, sandal } = ramps;
/**
 * The shared outline for wood, clay and feathers. The hen's wing spreads it and sets a thinner
 * stroke after the spread, which is the order that lets the override win.
 */
const edge = { stroke: sandal.deep, 'stroke-width': 3, 'stroke-linejoin': 'round' } as const;
const shade = '#1d0f0b';

/** A recruit who hides. He looks to the right, where the steamed buns are. */
const recruit: Traits = {
  role: 'scholar',
  seed: 'recruit',
  wears: 'ranger',
  robe: 'indigo',
  jewel: 'cinnabar',
  hat: 'headband',
  shape: 'round',
  eyes: 'round',
  glance: 0.8,
  brows: 'worried',
  nose: 'broad',
  beard: 'none',
  mark: 'rosy',
  tan: 0.35,
  turn: 0.6,
  age: 0.25,
  look: { eyes: 3.4, apart: 1, jaw: 0, brows: 3, mouth: 0 },
};

/** Grains of rice about a point, as they fall. */
const grains = (count: number, [x, y]: Point, wide: number, tall: number, seed: string) => {
  // A fresh Chance for each call keeps the patches independent: more grains on the lid don't shift
  // those on his nose.
  const chance = new Chance(seed);
  return Array.from({ length: count }, () => {
    // The spreads are half widths: 60 grains about (320, 416) with 136 and 20 fall between 184 and
    // 456 across and 396 and 436 down. That is a rectangle, so vat.back() clips it to the round
    // mouth. The draws run across, down, then turn; another order would rearrange every patch.
    const [a, b] = [x + chance.between(-wide, wide), y + chance.between(-tall, tall)];
    return group(
      `translate(${n(a)} ${n(b)}) rotate(${n(chance.between(-70, 70))})`,
      oval(0, 0, 5.4, 2.8, paper.light, { stroke: paper.deep, 'stroke-width': 1.3 }),
    );
  }).join('');
};

/** Four fingers hold on to the rim; the hand lies behind it. */
const clinging = (x: number, y: number, turn: number, skin: string) => {
  const [fill, rim] = [linear([mix(skin, '#ffffff', 0.35), skin, mix(skin, '#c8714f', 0.3)]), mix(skin, '#5a2a1e', 0.78)];
  return group(
    `translate(${x} ${y}) rotate(${turn})`,
    path('M-36 4C-40 -22 -22 -32 0 -32C24 -32 38 -20 34 6Z', fill, { stroke: rim, 'stroke-width': 2.6 }),
    [-25, -8, 9, 25]
      .map((at, i) => {
        // Lengths belong to the offsets above by position, so both lists need four entries. The
        // box starts at -12, over the palm, and is 12 taller than the length, so the fingertip
        // ends exactly at this value: 19, 25, 24 or 17. The nail is measured back from there and
        // stops 2 short of the tip.
        const long = [19, 25, 24, 17][i]!;
        return (
          box(at - 8.5, -12, 17, long + 12, 8.5, fill, { stroke: rim, 'stroke-width': 2.6 }) +
          line(`M${at - 4} -1Q${at} 2 ${at + 4} -1`, rim, 1.6, { opacity: 0.6 }) +
          path(
            `M${at - 4.4} ${long - 8}Q${at} ${long - 13} ${at + 4.4} ${long - 8}V${long - 4}Q${at} ${long} ${at - 4.4} ${long - 4}Z`,
            mix(skin, '#ffffff', 0.6),
          )
        );
      })
      .join(''),
  );
};

/** The vat's wooden lid from above, as a hat. */
const lid = () => {
  // The same ellipse is filled and then used as the clip for the planks. Their seams are drawn too
  // long and cut to the curve: the one at 112 runs to 50, but the lid ends at about 38 there. The
  // crossbar and handle come after the clip because they stand on top of the lid.
  const top = 'M-172 0A172 50 0 0 1 172 0A172 50 0 0 1 -172 0Z';
  return (
    path('M-172 0V15A172 50 0 0 0 172 15V0A172 50 0 0 1 -172 0Z', linear([sandal.mid, sandal.dark, sandal.deep], 0), edge) +
    path(top, linear([lighten(sandal.light, 0.35), sandal.light, mix(sandal.light, sandal.mid, 0.5)], 30), edge) +
    clip(
      path(top, '#000'),
      line('M-112 -50V50M-56 -52V52M0 -52V52M56 -52V52M112 -50V50', sandal.dark, 2.6, { opacity: 0.75 }),
      line(
        'M-150 -12Q-146 4 -150 20M-84 -34Q-78 -10 -86 14M-28 -44Q-34 -20 -26 8M30 10Q24 26 32 44M84 -28Q90 0 82 24',
        sandal.mid,
        2,
        { opacity: 0.6 },
      ),
    ) +
    path('M-150 -9L-144 -24L146 -8L152 8Z', linear([sandal.light, sandal.mid]), edge) +
    path('M-150 -9L152 8V19L-150 2Z', linear([sandal.mid, sandal.dark]), edge) +
    path(
      'M-26 -16C-30 -44 28 -44 26 -12L14 -13C14 -28 -14 -30 -14 -15Z',
      linear([sandal.light, sandal.mid, sandal.dark], 60),
      edge,
    )
  );
};

/** A hen that picks up the grains of rice beside his hiding place; (0, 0) is the ground below her. */
const hen = () =>
  oval(6, 2, 62, 8, shade, { opacity: 0.3 }) +
  line('M4 -16V-2M26 -14V0M-6 0L4 -3L12 1M16 2L26 -1L34 3', gold.deep, 7) +
  line('M4 -16V-2M26 -14V0M-6 0L4 -3L12 1M16 2L26 -1L34 3', gold.mid, 3.4) +
  path('M40 -62C50 -96 74 -112 88 -98C100 -104 106 -84 92 -70C98 -58 82 -40 58 -36Z', linear([sandal.mid, sandal.deep]), edge) +
  path(
    'M-62 -12C-70 -26 -62 -44 -46 -54C-30 -68 -16 -74 8 -72C34 -72 60 -66 66 -44C68 -22 40 -8 14 -10C-10 -10 -24 -22 -34 -32C-42 -30 -42 -18 -46 -10C-50 -4 -58 -6 -62 -12Z',
    linear([gold.light, mix(gold.mid, sandal.light, 0.5), sandal.mid], 60),
    edge,
  ) +
  path('M0 -56C24 -64 50 -56 56 -40C42 -24 10 -24 0 -56Z', linear([sandal.light, sandal.dark]), {
    ...edge,
    'stroke-width': 2.4,
  }) +
  line('M14 -48Q30 -36 48 -40M12 -40Q24 -30 38 -31', sandal.deep, 2, { opacity: 0.7 }) +
  path('M-60 -36C-72 -44 -76 -32 -68 -28C-80 -28 -78 -16 -66 -18Z', linear([cinnabar.light, cinnabar.mid]), {
    stroke: cinnabar.deep,
    'stroke-width': 2.2,
  }) +
  path('M-63 -14L-66 2L-52 -6Z', gold.mid, { stroke: gold.deep, 'stroke-width': 2 }) +
  path('M-48 -8Q-42 4 -40 -8Q-42 -14 -48 -8Z', cinnabar.mid, { stroke: cinnabar.deep, 'stroke-width': 1.8 }) +
  dot(-55, -22, 3.4, ink.deep) +
  dot(-56, -23, 1.2, '#ffffff');

/** The sole of a second recruit, whose feet stick out of the hay. The big toe is on the right. */
const sole = (x: number, y: number, turn: number, skin: string) => {
  // The rim is an attribute object for the outlines, and its stroke alone also colours the crease.
  // The toes are painted before the sole, which hides their roots; from left to right they grow
  // from 5.6 to 6.8 and climb by 2.4 each.
  const [pale, rim] = [mix(skin, '#ffffff', 0.3), { stroke: mix(skin, '#5a2a1e', 0.78), 'stroke-width': 2.2 }];
  return group(
    `translate(${x} ${y}) rotate(${turn})`,
    [-15, -8, 0, 8].map((a, i) => dot(a, -46 - i * 2.4, 5.6 + i * 0.4, pale, rim)).join(''),
    oval(18, -54, 8.4, 9.6, pale, rim),
    path(
      'M-13 2C-19 -12 -10 -20 -19 -32C-24 -46 -8 -48 4 -49C20 -52 28 -44 25 -32C22 -20 14 -14 14 0C12 14 -8 14 -13 2Z',
      linear([pale, skin], 60),
      rim,
    ),
    oval(8, -36, 12, 7, cinnabar.light, { opacity: 0.28 }) + oval(0, 1, 8, 6, cinnabar.light, { opacity: 0.28 }),
    line('M-2 -22Q4 -18 3 -12', rim.stroke, 1.6, { opacity: 0.5 }),
  );
};

/** The hole in the hay. */
const hollow = () => {
  // Stroked twice along the same path, 6.4 dark and then 4 bright, so each straw keeps a dark edge
  // of 1.2 on both sides. The hen's legs are made the same way.
  const straws =
    'M52 546l-4 26M62 534l-3 30M74 526l1 24M88 522l-2 30M100 520l3 22M113 522l-1 30M126 524l4 24M140 532l1 28M152 546l5 24';
  return (
    path('M44 596C36 556 66 524 104 526C144 524 170 556 160 598Q104 612 44 596Z', sandal.deep, {
      stroke: gold.deep,
      'stroke-width': 2.6,
    }) +
    line(straws, gold.deep, 6.4) +
    line(straws, gold.mid, 4)
  );
};

/**
 * Split in two because whoever hides in it has to be painted between back and front. Both halves
 * and the clip in hidingPlaces() repeat the same ellipses, 164 x 46 at (320, 404) outside and 143
 * x 36 at (320, 401) inside; change one and the others must follow.
 */
const vat = {
  /** What lies behind whoever is in it. */
  back: () =>
    oval(320, 404, 164, 46, linear([sandal.mid, sandal.dark], 0), edge) +
    oval(320, 401, 143, 36, linear([sandal.deep, mix(sandal.deep, shade, 0.6)])) +
    clip(
      oval(320, 401, 143, 36, '#000'),
      oval(320, 432, 150, 40, linear([paper.light, paper.mid, paper.dark])),
      grains(60, [320, 416], 136, 20, 'full'),
    ),
  front: () => {
    // The upper edge of the belly dips to 447 in the middle. The two rim bands are painted later
    // and cover 437 to 464 there, so that edge doesn't show.
    const belly = 'M166 414C120 456 118 552 216 624Q320 654 424 624C522 552 520 456 474 414Q320 480 166 414Z';
    // Wider than the belly on purpose of the clip, which trims it to the pot; only the wavy lower
    // edge, where the glaze has run, is seen. A faint copy moved by (3, 5) goes first as the
    // shadow of the drips.
    const glaze =
      'M100 380H540V520C500 520 500 566 476 566C452 566 456 528 430 530C404 532 410 588 382 588C354 588 362 540 330 542C300 544 306 574 282 574C258 574 264 534 238 534C212 534 214 556 190 552C166 548 160 512 100 512Z';
    return (
      path(belly, linear([lighten(sandal.light, 0.25), sandal.light, mix(sandal.light, sandal.dark, 0.6)], 15)) +
      clip(
        path(belly, '#000'),
        move(3, 5, path(glaze, sandal.deep, { opacity: 0.35 })),
        path(glaze, linear([mix(sandal.mid, cinnabar.mid, 0.25), sandal.dark, sandal.deep], 15)),
        blur(12, path('M400 400C500 470 490 580 400 640H540V400Z', shade, { opacity: 0.4 })),
        line('M150 448Q320 516 490 448', gold.dark, 3, { opacity: 0.55 }),
      ) +
      path(belly, 'none', { stroke: ink.deep, 'stroke-width': 3.4 }) +
      gleam('168 452 150 490 164 540', 13, 0.42) +
      path('M156 404A164 46 0 0 0 484 404V418A164 46 0 0 1 156 418Z', linear([sandal.dark, sandal.mid, sandal.deep], 0), edge) +
      path(
        'M156 404A164 46 0 0 0 484 404L463 401A143 36 0 0 1 177 401Z',
        linear([sandal.mid, lighten(sandal.light, 0.3), sandal.mid], 0),
        edge,
      ) +
      path('M320 484L380 544L320 604L260 544Z', linear([cinnabar.light, cinnabar.mid, cinnabar.dark], 60), {
        stroke: gold.mid,
        'stroke-width': 3,
      }) +
      letters('米', 320, 542, 70, { face: 'brush', fill: ink.deep })
    );
  },
};

/** Where recruits have thought themselves hidden: 640 x 640, with the vat's foot near the lower edge. */
export const hidingPlaces = (): string => {
  // Just the parts above the collar are taken, as the vat hides the rest. The skin colour also
  // goes to the hands and to the soles in the hay, so a new tan in the traits reaches them too.
  const { plume, hairBack, head, skin } = layers(recruit);
  // The clip lets the head show freely above 401 and below that only inside the mouth of the vat;
  // its straight upper cut at 272 lies under the lid. The hands follow the front so that the
  // fingers lie over the rim, which at x = 212 runs from about 425 to 439, around their 432.
  // mirror() flips across x = 0, so -428 ends up at 428, as far from the middle at 320 as 212 is.
  // The mirrored sole is therefore drawn at the origin and moved afterwards.
  return (
    haystack(120, 590, 156) +
    move(6, 0, hollow(), sole(78, 598, -12, skin), move(128, 600, mirror(sole(0, 0, -10, skin)))) +
    sack(534, 600, 130) +
    oval(330, 634, 176, 20, shade, { opacity: 0.4 }) +
    vat.back() +
    // The lid keeps the light from him.
    clip(
      path('M100 272H540V401H463A143 36 0 0 1 177 401H100Z', '#000'),
      group('translate(320 388) scale(1.42)', plume, hairBack, head),
      grains(8, [258, 366], 16, 26, 'left temple'),
      grains(7, [392, 350], 16, 24, 'right temple'),
      grains(4, [326, 338], 50, 10, 'brow'),
      grains(2, [336, 414], 8, 3, 'nose'),
      blur(8, path('M220 270H420V322Q320 346 220 320Z', shade, { opacity: 0.4 })),
    ) +
    group('translate(330 272) rotate(-8)', lid()) +
    grains(9, [250, 278], 56, 14, 'lid') +
    vat.front() +
    clinging(212, 432, 12, skin) +
    mirror(clinging(-428, 432, 12, skin)) +
    grains(18, [438, 648], 40, 9, 'spilt') +
    group('translate(496 650) scale(0.84)', hen())
  );
};
