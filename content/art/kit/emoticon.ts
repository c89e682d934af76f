import { letters } from './lettering.ts';
import { ramps } from './palette.ts';
import { dot, group, line, linear, move, n, oval, path, radial } from './svg.ts';

const { cinnabar, gold, indigo, ink, rose, silver } = ramps;

const dark = '#4a2416';
const skins = {
  plain: ['#fff3e2', '#fbdcbc', '#e3a983'],
  hot: ['#ffe0cc', '#f5a584', '#d4604c'],
  cold: ['#eef3df', '#cfdcbb', '#93ab8c'],
};
const mark = (d: string, width = 2.6, colour: string = dark) => line(d, colour, width);
const heart = (x: number, y: number, size: number, colour: string = cinnabar.mid) =>
  group(
    `translate(${n(x)} ${n(y)}) scale(${n(size / 10)})`,
    path('M0 9C-14 -1 -9 -10 -4 -10C-1 -10 0 -7 0 -6C0 -7 1 -10 4 -10C9 -10 14 -1 0 9Z', colour, {
      stroke: cinnabar.deep,
      'stroke-width': 1.4,
    }),
  );
const drop = (x: number, y: number, size: number) =>
  group(
    `translate(${n(x)} ${n(y)}) scale(${n(size / 10)})`,
    path('M0 -9C5 -2 7 1 5 5C3 9 -3 9 -5 5C-7 1 -5 -2 0 -9Z', linear(['#d8f0ff', '#6fb7e8']), {
      stroke: '#3a7fb5',
      'stroke-width': 1.2,
    }),
  );

/** Both eyes around (0, 0), 15 apart; `k` is the moment of the round, 0 to 1. */
export const eyes = {
  open: () => [-7.5, 7.5].map((x) => oval(x, 0, 2.6, 3.6, dark) + dot(x - 0.9, -1.4, 0.9, '#ffffff')).join(''),
  big: () =>
    [-7.5, 7.5]
      .map(
        (x) =>
          dot(x, 0, 4.9, '#ffffff', { stroke: dark, 'stroke-width': 1.6 }) +
          dot(x, 0.4, 2.6, dark) +
          dot(x - 0.8, -0.9, 0.9, '#ffffff'),
      )
      .join(''),
  happy: () => mark('M-11.5 1.4Q-7.5 -5 -3.5 1.4M3.5 1.4Q7.5 -5 11.5 1.4', 2.8),
  shut: () => mark('M-11.5 -1Q-7.5 3.6 -3.5 -1M3.5 -1Q7.5 3.6 11.5 -1', 2.6),
  tight: () => mark('M-11 -3.4L-4.4 0L-11 3.4M11 -3.4L4.4 0L11 3.4', 2.6),
  wink: () => oval(-7.5, 0, 2.6, 3.6, dark) + dot(-8.4, -1.4, 0.9, '#ffffff') + mark('M3.5 0.6Q7.5 -4 11.5 0.6', 2.8),
  angry: () => mark('M-12 -5.4L-3.4 -2.4M12 -5.4L3.4 -2.4', 2.6) + [-7, 7].map((x) => oval(x, 1.6, 2.4, 2.8, dark)).join(''),
  sad: () =>
    mark('M-12 -3L-5 -5.6M12 -3L5 -5.6', 2.2) +
    [-7, 7].map((x) => oval(x, 1.4, 2.5, 3.2, dark) + dot(x - 0.8, 0.2, 0.8, '#ffffff')).join(''),
  flat: () => mark('M-11.5 0H-3.5M3.5 0H11.5', 2.8),
  aside: (k: number) => {
    const look = Math.sin(k * Math.PI * 2) > 0 ? 1.9 : -1.9;
    return (
      [-7.5, 7.5]
        .map((x) => oval(x, 0, 4.6, 3.8, '#ffffff', { stroke: dark, 'stroke-width': 1.4 }) + dot(x + look, 0.3, 2.1, dark))
        .join('') + mark('M-12.4 -3.6H-2.8M2.8 -3.6H12.4', 1.8)
    );
  },
  hearts: (k: number) => [-7.5, 7.5].map((x) => heart(x, 0, 5.4 + Math.sin(k * Math.PI * 2) * 0.9)).join(''),
  coins: () =>
    [-7.5, 7.5]
      .map(
        (x) =>
          dot(x, 0, 4.9, gold.light, { stroke: gold.deep, 'stroke-width': 1.6 }) + path(`M${x - 1.5} -1.5h3v3h-3Z`, gold.deep),
      )
      .join(''),
  dizzy: (k: number) =>
    [-7.5, 7.5]
      .map((x) =>
        group(
          `translate(${x} 0) rotate(${n(k * 360)})`,
          mark('M0 0C2 -1.6 3.4 1 1.2 2.4C-1.6 4 -4.4 1.4 -3.6 -1.6C-2.6 -5 2.4 -5.2 4.4 -2.4', 1.7),
        ),
      )
      .join(''),
} satisfies Record<string, (k: number) => string>;

export const mouths = {
  smile: () => mark('M-5.6 0Q0 6 5.6 0', 2.6),
  grin: () =>
    path('M-8 -1.4H8Q7 8 0 8Q-7 8 -8 -1.4Z', '#ffffff', { stroke: dark, 'stroke-width': 2 }) + mark('M-7.4 2.4H7.4', 1.2),
  laugh: (k: number) => {
    const open = 7 + Math.sin(k * Math.PI * 2) * 1.8;
    return (
      path(`M-7.4 -2H7.4Q7 ${n(open)} 0 ${n(open + 0.6)}Q-7 ${n(open)} -7.4 -2Z`, cinnabar.deep, {
        stroke: dark,
        'stroke-width': 2,
      }) + oval(0, open - 1.4, 3.8, 2, rose.mid)
    );
  },
  frown: () => mark('M-5.6 4Q0 -2.6 5.6 4', 2.6),
  oh: () => oval(0, 2, 3, 4, cinnabar.deep, { stroke: dark, 'stroke-width': 1.6 }),
  flat: () => mark('M-5 1.4H5', 2.6),
  wavy: () => mark('M-7 1.6q2.4 -4 4.7 0t4.7 0t4.7 0', 2.2),
  smirk: () => mark('M-4 2Q2 4 6.4 -1.6', 2.6),
  kiss: () => mark('M-1 -2.4Q3.4 -1.6 0 0.8Q3.6 2 -1 4.4', 2),
  tongue: () =>
    path('M-7 -1.4H7Q6 5 0 5Q-6 5 -7 -1.4Z', cinnabar.deep, { stroke: dark, 'stroke-width': 1.8 }) +
    path('M-1 3H6Q7 10 3 10.6Q-1 10.6 -1 3Z', rose.mid, { stroke: cinnabar.dark, 'stroke-width': 1.4 }),
  teeth: () =>
    path('M-7.4 -1.6H7.4V4.6H-7.4Z', '#ffffff', { stroke: dark, 'stroke-width': 1.8 }) +
    mark('M-3.6 -1V4M0 -1V4M3.6 -1V4M-7 1.6H7', 1),
  none: () => '',
} satisfies Record<string, (k: number) => string>;

const locks = (colour: string = ink.dark) =>
  path('M-22.6 2C-26 -20 -12 -25 0 -25C12 -25 26 -20 22.6 2C20 -6 14 -13 1 -14C-13 -13 -20 -6 -22.6 2Z', colour, {
    stroke: ink.deep,
    'stroke-width': 1.4,
  });
const bead = (x: number, y: number, r: number, colour: string = cinnabar.mid) =>
  dot(x, y, r, colour, { stroke: gold.mid, 'stroke-width': 1.2 });

/** The hats: they tell who the face is. */
const wearers = {
  official: () =>
    path('M-24 -10C-32 -17 -19 -19 -15 -13M24 -10C32 -17 19 -19 15 -13', 'none', { stroke: ink.deep, 'stroke-width': 4 }) +
    path('M-21.6 -5C-22 -20 -14 -27 0 -27C14 -27 22 -20 21.6 -5Q0 -14 -21.6 -5Z', linear([ink.light, ink.deep]), {
      stroke: ink.deep,
      'stroke-width': 1.6,
    }) +
    mark('M-17 -14Q0 -21 17 -14', 1.4, ink.light) +
    bead(0, -18.4, 2.8),
  scholar: () =>
    dot(0, -25.5, 5, ink.dark, { stroke: ink.deep, 'stroke-width': 1.4 }) +
    locks() +
    mark('M-9 -26.5L10 -23.5', 2, gold.mid) +
    path('M-6 -25H6L7 -20H-7Z', indigo.mid, { stroke: indigo.deep, 'stroke-width': 1.2 }),
  lady: () =>
    oval(0, -24.5, 9, 5.4, ink.dark, { stroke: ink.deep, 'stroke-width': 1.4 }) +
    locks() +
    mark('M-17 -16Q0 -25 17 -16', 2.4, gold.mid) +
    bead(0, -20.6, 2.6) +
    [-18, 18].map((x) => mark(`M${x} -14v6`, 1.4, gold.mid) + dot(x, -6.6, 1.7, rose.mid)).join(''),
  maid: () =>
    [-15, 15].map((x) => dot(x, -20, 6.6, ink.dark, { stroke: ink.deep, 'stroke-width': 1.4 })).join('') +
    locks() +
    [-15, 15].map((x) => mark(`M${x - 5} -16.4Q${x} -13 ${x + 5} -16.4`, 2.2, cinnabar.mid)).join(''),
  elder: () =>
    dot(0, -25, 4.6, silver.mid, { stroke: silver.deep, 'stroke-width': 1.4 }) +
    locks(silver.mid) +
    mark('M-8 -26L9 -23', 2, ramps.jade.mid) +
    path('M-13 11Q-6 15 0 14.6Q6 15 13 11Q12 25 0 28Q-12 25 -13 11Z', '#ffffff', { stroke: silver.dark, 'stroke-width': 1.2 }),
} satisfies Record<string, () => string>;

/** What stands beside or on the face; (0, 0) is the middle of the face, whose radius is 22. */
export const extras = {
  blush: () => [-14, 14].map((x) => oval(x, 5.4, 4.2, 2.6, '#ff8a7a', { opacity: 0.65 })).join(''),
  tears: (k: number) =>
    [-8, 8].map((x, i) => [0, 0.5].map((at) => drop(x * 1.2, 2 + ((k + at + i * 0.25) % 1) * 18, 4.6)).join('')).join(''),
  streams: () => [-8, 8].map((x) => path(`M${x - 3} 1H${x + 3}V18Q${x} 21 ${x - 3} 18Z`, '#8fd0f5', { opacity: 0.9 })).join(''),
  sweat: (k: number) => drop(16, -12 + Math.sin(k * Math.PI * 2) * 2, 6.6),
  anger: (k: number) =>
    group(
      `translate(16 -15) scale(${n(1 + Math.sin(k * Math.PI * 2) * 0.16)})`,
      mark('M-2 -6V-2H-6M2 -6V-2H6M-2 6V2H-6M2 6V2H6', 2.2, cinnabar.mid),
    ),
  sleep: (k: number) =>
    [0, 0.5]
      .map((at) => {
        const t = (k + at) % 1;
        return group(
          `translate(${n(14 + t * 9)} ${n(-10 - t * 14)}) scale(${n(0.5 + t * 0.5)})`,
          mark('M-4 -4H4L-4 4H4', 2.6, indigo.dark),
        );
      })
      .join(''),
  question: (k: number) =>
    group(
      `translate(17 -16) rotate(${n(Math.sin(k * Math.PI * 2) * 14)})`,
      letters('?', 0, 0, 17, { face: 'heavy', fill: indigo.mid, edge: '#ffffff', edgeWidth: 1.6 }),
    ),
  shock: () => letters('!', 17, -16, 17, { face: 'heavy', fill: cinnabar.mid, edge: '#ffffff', edgeWidth: 1.6 }),
  love: (k: number) =>
    [0, 0.5]
      .map((at) => {
        const t = (k + at) % 1;
        return heart(15 + Math.sin(t * 6) * 3, -6 - t * 18, 4 + t * 3);
      })
      .join(''),
  glasses: () =>
    [-7.5, 7.5]
      .map((x) => dot(x, -3, 6, '#1d1413', { stroke: gold.mid, 'stroke-width': 1.6 }) + mark(`M${x - 3} -6l3 -1`, 1.6, '#ffffff'))
      .join('') + mark('M-2 -3.6H2', 2, gold.mid),
  hands: (k: number) =>
    [-1, 1]
      .map((side) =>
        dot(side * (6 + Math.abs(Math.sin(k * Math.PI * 2)) * 6), 17, 5, skins.plain[1]!, { stroke: dark, 'stroke-width': 1.6 }),
      )
      .join(''),
  salute: () =>
    path('M-9 12Q0 8 9 12L7 21Q0 25 -7 21Z', skins.plain[1]!, { stroke: dark, 'stroke-width': 1.8 }) +
    mark('M-6 14L6 19M6 14L-6 19', 1.2),
  steam: (k: number) =>
    [-1, 1]
      .map((side) =>
        [0, 0.5]
          .map((at) => {
            const t = (k + at) % 1;
            return dot(side * (20 + t * 8), -12 - t * 8, 2 + t * 3.4, '#ffffff', {
              opacity: 0.9 - t * 0.7,
              stroke: silver.dark,
              'stroke-width': 0.8,
            });
          })
          .join(''),
      )
      .join(''),
  spittle: (k: number) => drop(5, 12 + (k % 1) * 8, 4.4),
  beads: () => [0, 1, 2].map((i) => mark(`M${-16 + i * 5} -15V${-7 + i * 2}`, 1.8, indigo.mid)).join(''),
} satisfies Record<string, (k: number) => string>;

export type Face = readonly [
  who: keyof typeof wearers,
  eyes: keyof typeof eyes,
  mouth: keyof typeof mouths,
  move: keyof typeof moves,
  ...extras: (keyof typeof extras)[],
];

/** How the whole face moves in a round. */
const moves = {
  still: () => '',
  nod: (k: number) => `translate(0 ${n(Math.sin(k * Math.PI * 2) * 2.4)})`,
  sway: (k: number) => `rotate(${n(Math.sin(k * Math.PI * 2) * 9)})`,
  shake: (k: number) => `translate(${n(Math.sin(k * Math.PI * 4) * 2.2)} 0)`,
  hop: (k: number) => `translate(0 ${n(-Math.abs(Math.sin(k * Math.PI)) * 5)})`,
  swell: (k: number) => `scale(${n(1 + Math.sin(k * Math.PI * 2) * 0.06)})`,
} satisfies Record<string, (k: number) => string>;

/** A small round face on a canvas of 64 x 60, at one moment of its round. */
export function emoticon([who, eye, mouth, way, ...more]: Face, k: number): string {
  const skin = more.includes('anger') || more.includes('steam') ? skins.hot : more.includes('beads') ? skins.cold : skins.plain;
  const covered = more.includes('glasses');
  return move(
    32,
    33.5,
    group(
      `scale(0.92) ${moves[way](k)}`,
      oval(0, 22.6, 15, 2.4, '#1d0f0b', { opacity: 0.2 }),
      dot(0, 0, 22, radial(skin, 0.4, 0.34, 0.8), {
        stroke: dark,
        'stroke-width': 2,
      }),
      wearers[who](),
      covered ? '' : move(0, -1.4, eyes[eye](k)),
      move(0, 9, mouths[mouth](k)),
      more.map((name) => extras[name](k)).join(''),
    ),
  );
}

/** Emoticons that show a thing instead of a face, on the same canvas. */
export const things = {
  heart: (k: number) => group(`translate(32 30) scale(${n(1 + Math.sin(k * Math.PI * 2) * 0.1)})`, heart(0, 0, 24)),
  broken: (k: number) =>
    group(
      `translate(32 30) rotate(${n(Math.sin(k * Math.PI * 2) * 4)})`,
      heart(0, 0, 24, '#9a4a50'),
      mark('M2 -16L-5 -6L4 2L-3 12', 3.4, '#fff3cf'),
    ),
  flower: (k: number) =>
    group(
      `translate(32 30) rotate(${n(Math.sin(k * Math.PI * 2) * 7)})`,
      mark('M0 4Q3 16 0 28', 3.4, ramps.moss.dark) +
        path('M1 18Q12 8 15 16Q10 22 1 20Z', ramps.moss.mid, { stroke: ramps.moss.deep, 'stroke-width': 1.4 }),
      [0, 72, 144, 216, 288]
        .map((turn) =>
          group(
            `translate(0 -6) rotate(${turn})`,
            oval(0, -9, 6.4, 8.4, linear([rose.light, rose.mid]), { stroke: rose.deep, 'stroke-width': 1.4 }),
          ),
        )
        .join(''),
      dot(0, -6, 4.6, gold.light, { stroke: gold.deep, 'stroke-width': 1.4 }),
    ),
  thumb: (k: number) =>
    group(
      `translate(32 32) translate(0 ${n(-Math.abs(Math.sin(k * Math.PI)) * 4)})`,
      path('M-18 -2H-8L0 -20Q8 -22 7 -12L5 -4H16Q21 -2 19 4Q21 8 18 11Q18 16 14 17Q13 22 7 22H-8L-18 18Z', linear(skins.plain), {
        stroke: dark,
        'stroke-width': 2.2,
      }),
      mark('M18 4H8M17 11H8M14 17H7', 1.4),
      path('M-24 -4H-16V20H-24Z', cinnabar.mid, { stroke: cinnabar.deep, 'stroke-width': 1.8 }),
    ),
  fist: (k: number) =>
    group(
      `translate(32 32) scale(${n(1 + Math.sin(k * Math.PI * 2) * 0.08)})`,
      path('M-16 -10Q-14 -18 -6 -16Q0 -20 6 -16Q14 -18 17 -10Q21 0 16 10Q12 20 0 20Q-14 20 -17 8Z', linear(skins.plain), {
        stroke: dark,
        'stroke-width': 2.2,
      }),
      mark('M-8 -15V-2M0 -17V-2M8 -15V-2M-14 0Q-4 -6 6 2Q2 10 -8 8', 1.8),
    ),
  tea: (k: number) =>
    move(
      32,
      34,
      [-7, 0, 7].map((x, i) => mark(`M${x} -12q${n(Math.sin(k * 6.3 + i) * 4)} -6 0 -12`, 2, silver.mid)).join(''),
      path('M-17 -8H17Q16 14 0 16Q-16 14 -17 -8Z', linear(['#ffffff', indigo.light]), { stroke: indigo.deep, 'stroke-width': 2 }),
      oval(0, -8, 17, 4.6, '#a8763a', { stroke: indigo.deep, 'stroke-width': 1.8 }),
      path('M-12 18H12L9 22H-9Z', indigo.light, { stroke: indigo.deep, 'stroke-width': 1.6 }),
    ),
  envelope: (k: number) =>
    group(
      `translate(32 31) rotate(${n(Math.sin(k * Math.PI * 4) * 6)})`,
      path('M-16 -24H16V24H-16Z', linear([cinnabar.light, cinnabar.mid, cinnabar.dark]), {
        stroke: cinnabar.deep,
        'stroke-width': 2,
      }),
      path('M-16 -24H16V-12Q0 -2 -16 -12Z', cinnabar.dark, { stroke: gold.mid, 'stroke-width': 1.4 }),
      dot(0, 4, 8.6, linear([gold.light, gold.mid]), { stroke: gold.deep, 'stroke-width': 1.6 }),
      letters('福', 0, 4, 11, { face: 'heavy', fill: cinnabar.dark }),
    ),
} satisfies Record<string, (k: number) => string>;
export type Thing = keyof typeof things;
