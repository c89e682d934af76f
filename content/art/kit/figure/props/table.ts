/*
 * Draws food, drink and their vessels as SVG strings and matches them to a way of holding. Most
 * entries draw around a local origin and leave the placing to carried, raised, lowered or tall;
 * wine and soup need two different hands, so they return a full pose and put everything in figure
 * coordinates themselves. The bowl and steam helpers are shared between entries, and the sword
 * beside the wine is the same blade string that weapons.ts uses. Order within a string decides
 * what covers what: contents come before the vessel that hides their lower part, and hands come
 * last.
 */
import { ramps } from '../../palette.ts';
import { dot, group, line, linear, oval, path } from '../../svg.ts';
import { both, brush, gilt, giltEdge, golden, piece } from '../line.ts';
import { hand } from '../hands.ts';
import { carried, leftHand, lowered, raised, tall, type HeldMaker } from './held.ts';
import { blade } from './weapons.ts';

/**
 * Several pieces mix ramps by spreading one and overriding some shades, and the spread has to
 * stand first because later keys win. The censer's lid, for example, takes light, mid and dark
 * from jade but keeps gold's deep shade, so it still belongs to the golden body beneath it. The
 * teapot and the wine jar replace only sandal's light shade, with the same literal colour in both,
 * so a change to one needs the same change in the other.
 */
const { gold, cinnabar, sandal, jade, paper, ink, moss, silver, indigo, rose } = ramps;

/**
 * A wisp starts at the given point and climbs 34 units while swaying left, right and left again; y
 * grows downwards in SVG, hence the subtraction. steam(-10, -46) runs through (-15, -58) and (-7,
 * -68) to end at (-12, -80). Callers give the foot of the wisp, usually just above the rim or, for
 * the teapot, at the mouth of the spout. Inside a group, as in soup, the wisp moves with the bowl.
 */
const steam = (x: number, y: number) =>
  brush(`${x} ${y} ${x - 5} ${y - 12} ${x + 3} ${y - 22} ${x - 2} ${y - 34}`, 4, '#ffffff', 0.6, 0.2, 0.1);
/**
 * One outline for all the porcelain: the bowls, the tea saucer and lid, the soup's surface and the
 * white jar with its mouth. The same object is passed to each of them, so an edit here changes
 * them together. A piece that needs another width should spread it into a new object and not alter
 * this one.
 */
const china = { stroke: indigo.dark, 'stroke-width': 1.8 };
/**
 * The foot stands on y = 0 and is fixed at 20 units across, while the rim lies at y = -deep and
 * reaches wide to either side; wide should therefore stay above 10, or the bowl narrows upwards.
 * bowl(24, 30) has its rim from -24 to 24 at y = -30. The blue line is a wave: it starts at
 * (-17.76, -16.2), arches up to the middle, and T mirrors the control point so the right half dips
 * by the same amount. The rim is flat, with no opening drawn, so soup and noodles are painted
 * before the bowl and vanish behind it.
 */
const bowl = (wide: number, deep: number) =>
  path(
    `M${-wide} ${-deep}H${wide}Q${wide * 0.9} ${-deep * 0.2} 10 0H-10Q${-wide * 0.9} ${-deep * 0.2} ${-wide} ${-deep}Z`,
    linear(['#ffffff', silver.mid], 30),
    china,
  ) +
  line(
    `M${-wide * 0.74} ${-deep * 0.54}Q${-wide * 0.37} ${-deep * 0.8} 0 ${-deep * 0.54}T${wide * 0.74} ${-deep * 0.54}`,
    indigo.mid,
    2.4,
  );

/** Food and drink. */
export const table = {
  /** Tea in a covered bowl. */
  tea: carried(
    (accent) =>
      oval(0, 0, 40, 9, linear([silver.light, silver.mid]), china) +
      bowl(24, 30) +
      path('M-26 -29Q0 -48 26 -29Q0 -22 -26 -29Z', linear(['#ffffff', silver.mid], 60), china) +
      dot(0, -41, 4, accent.mid, { stroke: accent.deep, 'stroke-width': 1.2 }) +
      steam(-10, -46) +
      steam(8, -48),
  ),
  teapot: carried(
    () =>
      line('M26 -22C46 -26 46 -4 24 -8', sandal.deep, 7) +
      line('M26 -22C46 -26 46 -4 24 -8', sandal.light, 3) +
      piece('M-22 -14C-34 -16 -40 -30 -46 -34L-38 -36C-32 -30 -26 -26 -20 -26Z', { ...sandal, light: '#c98a5c' }, 60, 2) +
      piece('M-26 -30Q-34 -4 -16 0H16Q34 -4 26 -30Q0 -42 -26 -30Z', { ...sandal, light: '#c98a5c' }, 60, 2) +
      piece('M-15 -34Q0 -46 15 -34Q0 -29 -15 -34Z', sandal, 60, 1.6) +
      dot(0, -44, 4.4, sandal.mid, { stroke: sandal.deep, 'stroke-width': 1.6 }) +
      steam(-44, -38),
  ),
  /** A copper pot whose spout reaches two tables further. */
  spout: raised(
    () =>
      brush('-8 16 -60 -10 -130 -70 -166 -96', 10, gold.deep, 1, 0.9, 0.3) +
      brush('-8 16 -60 -10 -130 -70 -165 -95', 6, gold.mid, 1, 0.9, 0.3) +
      line('M-14 -6C-14 -34 30 -34 30 -4', gold.deep, 6) +
      line('M-14 -6C-14 -34 30 -34 30 -4', gold.light, 2.6) +
      golden('M-18 -4H34L42 34Q10 46 -24 34Z', 60) +
      piece('M-6 -4Q8 -18 22 -4Z', cinnabar, 90, 1.5),
    'fist',
    4,
  ),
  /** Wine in one hand, the sword in the other: never drunk, only thirsty. */
  wine: ({ accent, skin }) => ({
    left: 'raise',
    right: 'staff',
    reach: { left: [42, 134] },
    front:
      piece('M-58 140H-18C-6 156 -6 186 -20 198H-56C-70 186 -70 156 -58 140Z', { ...sandal, light: '#c98a5c' }, 60, 2) +
      piece('M-54 128H-22L-18 142H-58Z', accent, 80, 1.8) +
      piece('M-48 156H-28V182H-48Z', cinnabar, 80, 1.4) +
      line('M-38 161V178', gold.light, 3) +
      leftHand('fist', -38, 128, 0, skin) +
      group('translate(110 240) rotate(10)', blade) +
      hand('fist', 108, 266, 10, skin),
  }),
  /** Ladle and steaming bowl. */
  soup: ({ skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      group('translate(-24 206)', oval(0, -33, 27, 6, gold.light, china), bowl(30, 34), steam(-10, -38), steam(8, -40)) +
      group(
        'translate(37 156) rotate(22)',
        line('M0 22V-66', sandal.deep, 6.4),
        line('M0 22V-66', sandal.light, 3),
        piece('M-15 -84H15Q14 -62 0 -62Q-14 -62 -15 -84Z', silver, 60, 2),
      ) +
      leftHand('palm', -38, 212, 0, skin) +
      hand('fist', 37, 158, 22, skin),
  }),
  /** A ladle with the reach of a mace. */
  greatLadle: tall(
    () =>
      line('M0 -120V500', ink.deep, 13) +
      line('M0 -120V500', silver.mid, 7) +
      piece('M-34 -160H34Q36 -112 0 -108Q-36 -112 -34 -160Z', silver, 60, 2.2) +
      oval(0, -160, 34, 8, silver.dark, { stroke: silver.deep, 'stroke-width': 2 }) +
      golden('M-9 -112H9V-98H-9Z'),
  ),
  noodles: carried(
    () =>
      [-18, -8, 2, 12].map((x, i) => line(`M${x} -36Q${x + 8} ${-46 - i} ${x + 14} -36`, paper.dark, 3.4)).join('') +
      dot(-8, -40, 8, paper.light, { stroke: paper.deep, 'stroke-width': 1.2 }) +
      dot(-8, -40, 3.6, gold.mid) +
      dot(12, -40, 8, paper.light, { stroke: paper.deep, 'stroke-width': 1.2 }) +
      dot(12, -40, 3.6, gold.mid) +
      bowl(34, 36) +
      line('M10 -36L44 -70M16 -34L50 -66', sandal.dark, 3.4) +
      steam(-18, -48) +
      steam(0, -52),
  ),
  /** Flaky cakes in a flat basket. */
  cakes: carried(
    (accent) =>
      [
        [-24, -24],
        [0, -26],
        [24, -24],
        [-12, -38],
        [12, -38],
      ]
        .map(
          ([x, y]) =>
            dot(x!, y!, 13, linear(['#ffe9b8', gold.mid, gold.dark], 60), { stroke: gold.deep, 'stroke-width': 1.8 }) +
            dot(x!, y!, 4, accent.mid) +
            [-6, 6].map((d) => dot(x! + d, y! - 6, 1.1, '#fffaf0')).join(''),
        )
        .join('') +
      piece('M-46 -20H46L38 4Q0 12 -38 4Z', sandal, 80, 2) +
      [-30, -15, 0, 15, 30].map((x) => line(`M${x * 1.2} -18L${x} 5`, sandal.deep, 1.5, { opacity: 0.7 })).join('') +
      steam(-12, -52) +
      steam(14, -54),
    38,
  ),
  /** A stoppered jar: honey, salt or ink. */
  jar: carried(
    (accent) =>
      piece(
        'M-18 -52H18C34 -42 36 -12 20 0H-20C-36 -12 -34 -42 -18 -52Z',
        { ...sandal, light: gold.light, mid: gold.mid },
        60,
        2,
      ) +
      piece('M-21 -62H21L18 -50H-18Z', accent, 80, 1.8) +
      line('M-19 -51Q0 -46 19 -51', cinnabar.mid, 3.4) +
      oval(-16, -28, 4, 11, '#ffffff', { opacity: 0.5 }),
  ),
  whiteJar: carried(
    () =>
      path(
        'M-18 -52H18C34 -42 36 -12 20 0H-20C-36 -12 -34 -42 -18 -52Z',
        linear(['#ffffff', silver.mid, silver.dark], 60),
        china,
      ) +
      oval(0, -53, 18, 4.4, ink.dark, china) +
      line('M-27 -26Q0 -16 27 -26M-28 -20Q0 -10 28 -20', indigo.mid, 1.8),
  ),
  gourd: lowered(
    (accent) =>
      piece(
        'M-20 -22C-32 -30 -30 -50 -16 -52C-18 -60 -12 -66 -6 -64L-8 -52C6 -50 8 -30 -4 -22C16 -14 16 24 -12 24C-40 24 -42 -14 -20 -22Z',
        { ...gold, light: paper.light },
        60,
        2,
      ) +
      line('M-22 -22Q-12 -16 -2 -22', accent.mid, 5) +
      oval(-26, -2, 4, 10, '#ffffff', { opacity: 0.6 }),
  ),
  cup: raised(() => group('translate(-9 -12)', bowl(15, 20)), 'pinch', 0),
  goblet: raised(
    (accent) =>
      group(
        'translate(-8 -4)',
        path(
          'M-16 -44H16Q16 -20 3 -16V0H10V4H-10V0H-3V-16Q-16 -20 -16 -44Z',
          linear(
            [
              [0, '#ffffff', 0.95],
              [0.5, accent.light, 0.9],
              [1, accent.mid, 0.9],
            ],
            40,
          ),
          { stroke: accent.deep, 'stroke-width': 1.8 },
        ) +
          line('M-10 -38Q-10 -26 -4 -22', '#ffffff', 2.6) +
          oval(0, -44, 16, 3.4, accent.light, { stroke: accent.deep, 'stroke-width': 1.3 }),
      ),
    'pinch',
    0,
  ),
  /** A sheaf of ripe rice. */
  rice: lowered(
    () =>
      [-34, -20, -8, 6, 20, 34]
        .map((turn, i) =>
          group(
            `rotate(${turn})`,
            brush('0 20 0 -40 6 -84', 4, moss.dark),
            [0, 1, 2, 3, 4, 5]
              .map((k) =>
                oval(4 + k * 1.6 + (k % 2 ? 4 : -3), -58 - k * 7, 3.3, 5.4, linear([gold.light, gold.mid]), {
                  stroke: gold.dark,
                  'stroke-width': 0.9,
                }),
              )
              .join(''),
            i % 2 ? brush('0 -10 -14 -40 -10 -70', 5, moss.mid) : '',
          ),
        )
        .join('') + piece('M-11 -8H11V5H-11Z', cinnabar, 90, 1.5),
    10,
  ),
  /** A censer from which the smoke writes. */
  censer: carried(
    () =>
      golden('M-26 -30H26L22 -8Q0 2 -22 -8Z', 60) +
      both(golden('M26 -28C38 -34 40 -14 24 -14L24 -19C32 -19 32 -26 26 -24Z')) +
      both(golden('M10 -6H18L14 4Z')) +
      piece('M-22 -31Q0 -54 22 -31Z', { ...gold, light: jade.light, mid: jade.mid, dark: jade.dark }, 60, 1.8) +
      dot(0, -46, 4.4, gilt(), giltEdge) +
      ['0 -52 -16 -72 10 -88 -8 -112', '4 -52 22 -74 4 -92 20 -118']
        .map((smoke) => brush(smoke, 6, rose.light, 0.7, 0.2, 0.1))
        .join(''),
  ),
} satisfies Record<string, HeldMaker>;
