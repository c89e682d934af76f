/*
 * Draws each wife as a whole figure, a head and, where eveningLooks has an entry, an evening
 * scene, then gathers the rows under one folder. The three start from the same look, which who
 * builds. The whole figure and the evening scene pass through cut, which sizes the canvas and
 * tells the drawing where the figure stands. Each row carries a function, so building the table
 * draws nothing yet.
 */
import { bust, figure, type Traits } from '../../kit/figure/figure.ts';
import { brush, golden, piece } from '../../kit/figure/line.ts';
import { Chance } from '../../kit/chance.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { ramps } from '../../kit/palette.ts';
import { blur, dot, group, line, oval, radial, silhouette } from '../../kit/svg.ts';
import { eveningLooks, wifeLooks } from './wifeLooks.ts';

const { gold, sandal, indigo, cinnabar, rose } = ramps;

/** Furniture of her trade, its foot at (0, 0). It fills the side to which the evening scene moves the picture. */
const beside = {
  // The lines between the stars repeat the coordinates of the dots, so a star that moves must move
  // in both lists.
  globe: () =>
    piece('M-70 0L-40 -150H40L70 0H48L24 -120H-24L-48 0Z', sandal, 80, 3) +
    piece('M-62 -150H62V-168H-62Z', sandal, 80, 3) +
    golden('M-12 -168H12V-214H-12Z') +
    dot(0, -330, 116, radial([indigo.light, indigo.mid, indigo.deep], 0.35, 0.3, 0.8), {
      stroke: indigo.deep,
      'stroke-width': 3,
    }) +
    [
      [-60, -380],
      [-20, -420],
      [34, -396],
      [62, -340],
      [10, -330],
      [-48, -310],
      [-70, -290],
      [26, -268],
      [60, -272],
    ]
      .map(([x, y]) => dot(x!, y!, 5, '#fff6df'))
      .join('') +
    line('M-60 -380L-20 -420L34 -396L62 -340M10 -330L-48 -310L-70 -290M26 -268L60 -272', '#fff6df', 1.8, { opacity: 0.7 }) +
    group(
      'translate(0 -330) rotate(24)',
      oval(0, 0, 134, 42, 'none', { stroke: gold.deep, 'stroke-width': 11 }),
      oval(0, 0, 134, 42, 'none', { stroke: gold.mid, 'stroke-width': 6 }),
    ),
  // Ten strings stand 11 apart; the square root lifts their tops quickly at first and then slowly,
  // from -412 at the first to -493 at the last, to follow the curved neck.
  harp: () =>
    piece('M-60 0H70L58 -22H-48Z', sandal, 80, 3) +
    [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((i) => line(`M${-46 + i * 11} ${-412 - 27 * Math.sqrt(i)}V-62`, gold.dark, 2)).join('') +
    brush('-52 -20 -66 -200 -60 -380 -20 -470 60 -500', 34, sandal.deep, 1, 0.7, 0.3) +
    brush('-52 -22 -66 -200 -60 -380 -20 -470 58 -498', 25, sandal.mid, 1, 0.7, 0.3) +
    brush('-56 -40 -72 -200 -66 -370 -26 -458', 6, gold.mid) +
    piece('M-58 -66H118L104 -30H-50Z', sandal, 80, 3) +
    dot(64, -500, 13, gold.mid, { stroke: gold.deep, 'stroke-width': 3 }) +
    line('M-40 -300V-230', cinnabar.mid, 5) +
    piece('M-48 -232H-32L-28 -180H-52Z', cinnabar, 90, 2),
  incense: () =>
    piece('M-46 0L-20 -210H20L46 0H28L8 -180H-8L-28 0Z', sandal, 80, 3) +
    piece('M-44 -210H44V-226H-44Z', sandal, 80, 3) +
    golden('M-46 -286H46L38 -236Q0 -222 -38 -236Z', 60) +
    golden('M-38 -288Q0 -340 38 -288Z', 60) +
    ['0 -318 -34 -370 22 -420 -16 -490 20 -560', '6 -318 40 -380 0 -440 36 -500 4 -590']
      .map((smoke) => brush(smoke, 15, rose.light, 0.65, 0.2, 0.1))
      .join(''),
} as const;

interface Place {
  /** How far the evening scene moves the picture, at its scale of 1.2: the figure stands as far to the other side. */
  full?: number;
  evening?: number;
  beside?: keyof typeof beside;
}
/**
 * A wife without an entry stands in the middle of a plain canvas. Whoever has something beside her
 * needs a full shift other than 0, because its sign chooses the side.
 */
const places: Readonly<Record<number, Place>> = {
  2007: { full: -150, evening: 50, beside: 'harp' },
  2014: { full: 150, evening: 100, beside: 'globe' },
  2020: { full: -50, beside: 'incense' },
  2021: { evening: -60 },
};

const scale = 1.36;
const [wide, high, feet] = [640, 1150, 1128];

/**
 * Widens the canvas by twice the offset and sets the figure one offset from the middle, so the
 * nearer edge stays 320 away. A shift of -150 gives away 125, a width of 890 and x 570; once the
 * scene moves the picture 150 left at 1.2, the figure is back in the centre.
 */
const cut = (shift: number, draw: (x: number) => string): Row => {
  const away = -shift / 1.2;
  const width = wide + 2 * Math.abs(away);
  return [Math.round(width), high, () => draw(width / 2 + away)];
};

/** Petals that drift through the room; its window and moon are on the ground behind. */
function petals(x: number, seed: string): string {
  // All petals draw from one generator, seeded by the caller with the wife's number, so no two
  // wives share a seed.
  const chance = new Chance(seed);
  return Array.from({ length: 16 }, () =>
    group(
      `translate(${chance.between(x - 290, x + 290)} ${chance.between(120, 1040)}) rotate(${chance.between(0, 360)}) scale(${chance.between(0.7, 1.4)})`,
      piece('M0 -9C7 -6 7 5 0 10C-7 5 -7 -6 0 -9Z', rose, 60, 0.8),
    ),
  ).join('');
}

/** Adds light along the left side of a figure, where the lamp stands. */
const lamplit = (drawing: string) => group('translate(-3.5 -1.5)', silhouette('#ffdf95', drawing)) + drawing;

const who = (id: number): Traits => ({ role: 'wife', seed: id, ...wifeLooks[id] });

/**
 * The furniture comes first so that the figure overlaps it. It stands 290 from her towards the
 * shift, its foot 34 above hers: at -150 she is at 570 and it is at 280.
 */
function full(id: number): Row {
  const { full: shift = 0, beside: thing } = places[id] ?? {};
  return cut(
    shift,
    (x) =>
      (thing
        ? group(
            `translate(${x + Math.sign(shift) * 290} ${feet - 34})`,
            blur(8, oval(8, 0, 96, 12, '#2b1b17', { opacity: 0.4 })),
            beside[thing](),
          )
        : '') + figure(who(id), x, feet, scale),
  );
}

const evening = (id: number): Row =>
  cut(places[id]?.evening ?? 0, (x) => {
    // The evening look only overrides what it names; the rest stays from the day. That is why some
    // entries clear extras with an empty list or set stout to false.
    const look = { ...who(id), ...eveningLooks[id] };
    return petals(x, `evening ${id}`) + lamplit(figure(look, x, feet, scale));
  });

/**
 * Hands are emptied and arms folded after the spread, so they replace whatever her own look gives.
 */
const head = (id: number): Row => [420, 340, () => bust({ ...who(id), holds: 'none', arms: ['fold', 'fold'] }, 210, 261, 1.02)];

/**
 * Object keys are strings, so they are turned back into the numbers that who and places expect.
 */
const ids = Object.keys(wifeLooks).map(Number);
const rows = (name: string, from: readonly number[], row: (id: number) => Row) =>
  Object.fromEntries(from.map((id) => [`${name}_${id}.png`, row(id)]));

export const wives = folders({
  'def/assets/people/wife': {
    ...rows('wife_full', ids, full),
    ...rows('wife_head', ids, head),
    ...rows('wife_special', Object.keys(eveningLooks).map(Number), evening),
  },
});
