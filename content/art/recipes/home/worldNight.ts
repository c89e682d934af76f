import { smooth } from '../../kit/brush.ts';
import { Chance } from '../../kit/chance.ts';
import { ramps } from '../../kit/palette.ts';
import { shining } from '../../kit/scene/hall.ts';
import { mountains } from '../../kit/scene/land.ts';
import { blur, box, dot, group, linear, masked, move, n, oval, path, type Point, radial } from '../../kit/svg.ts';
import { streams, streets } from './worldLand.ts';
import { bridges, standingTown } from './worldMap.ts';

const { cinnabar, rose } = ramps;
const [width, height] = [2366, 1920];
/** Between the mountains and the land. */
const haze = '#4d6191';
/** Where the land begins. */
const horizon = 470;

/** What stands on the map, without its shadows and lines. */
const bareTown = (): string =>
  standingTown()
    .replaceAll(/ filter="[^"]*"/g, ' display="none"')
    .replaceAll(/<\w+ [^>]*fill="none"[^>]*\/>| stroke[^=]*="[^"]*"/g, '');

/** The town in two colours: one for all that shines by night, one for what hides it. */
const inColours = (town: string, lit: string, dark: string): string =>
  town.replaceAll(/ fill="([^"]*)"/g, (_, fill: string) => ` fill="${shining.has(fill) ? lit : dark}"`);

const shine = (x: number, y: number, reach: number, colour: string, strength: number): string =>
  dot(
    x,
    y,
    reach,
    radial([
      [0, colour, strength],
      [0.4, colour, strength * 0.35],
      [1, colour, 0],
    ]),
  );

/** A full moon comes up behind the mountains. */
function sky(): string {
  const chance = new Chance('festival night');
  const [x, y] = [1467, 378];
  const stars = Array.from({ length: 260 }, () =>
    dot(width * chance.next(), horizon * chance.next(), chance.between(1, 2.8), chance.pick(['#ffffff', '#fff0c8', '#cfe0ff']), {
      opacity: chance.between(0.35, 1),
    }),
  );
  return (
    box(0, 0, width, horizon, 0, linear(['#0b1636', '#142a5c', '#2f4a88', '#6478a8'])) +
    stars.join('') +
    shine(x, y, 300, '#ffe9c0', 0.6) +
    dot(x, y, 64, '#fff4d6') +
    dot(x - 22, y - 14, 14, '#f1dcb0', { opacity: 0.7 }) +
    dot(x + 18, y + 20, 9, '#f1dcb0', { opacity: 0.7 }) +
    move(
      0,
      horizon,
      mountains({ seed: 'festival night', width, height: 84, colour: '#2a4376', mist: haze, peaks: 19, texture: 0.2 }),
    ) +
    box(
      0,
      horizon - 1,
      width,
      150,
      0,
      linear([
        [0, haze, 0.9],
        [0.4, haze, 0.4],
        [1, haze, 0],
      ]),
    )
  );
}

/** Lotus lamps that people have set on the water, each with its light below it. */
function riverLamps(): string {
  const chance = new Chance('river lamps');
  const lamp = (x: number, y: number, size: number): string =>
    shine(x, y, size * 3.2, '#ffb45a', 0.75) +
    // Its light on the water.
    oval(
      x,
      y + size * 1.5,
      size * 0.9,
      size * 2,
      radial([
        [0, '#ffdca0', 0.7],
        [1, '#ff9a4a', 0],
      ]),
    ) +
    move(
      x,
      y,
      group(
        `scale(${n(size / 10)})`,
        path('M-12 -3Q-10 7 0 7Q10 7 12 -3Q7 -4 5 1Q4 -7 0 -9Q-4 -7 -5 1Q-7 -4 -12 -3Z', linear(['#fff0e0', rose.mid]), {
          stroke: rose.dark,
          'stroke-width': 1.2,
        }),
        path('M0 -14Q5 -6 0 -2Q-5 -6 0 -14Z', '#fffbe0'),
      ),
    );
  const [river] = streams[1]!;
  return smooth(river, 14)
    .slice(20)
    .filter(([, y]) => chance.next() < 0.75 && bridges.every(([, at]) => Math.abs(y - at) > 46))
    .map(([x, y]): Point => [x + chance.between(-30, 30), y + chance.between(-12, 12)])
    .sort(([, a], [, b]) => a - b)
    .map(([x, y]) => lamp(x, y, chance.between(8, 11)))
    .join('');
}

/** Lanterns along both sides of the streets, as far as no house hides them. */
function streetLamps(): string {
  const lamps = streets.flatMap((street) => {
    const way = smooth(street, 40);
    let walked = 0;
    return way.flatMap(([x, y], i): Point[] => {
      const [px, py] = way[i - 1] ?? [x, y];
      const step = Math.hypot(x - px, y - py);
      walked += step;
      if (!step || walked < 84) return [];
      walked = 0;
      const [ax, ay] = [((py - y) / step) * 25, ((x - px) / step) * 25];
      return [
        [x + ax, y + ay],
        [x - ax, y - ay],
      ];
    });
  });
  return lamps
    .map(
      ([x, y]) =>
        shine(x, y, 30, '#ff9a4a', 0.62) + oval(x, y, 4.6, 5.6, '#ffdca8', { stroke: cinnabar.mid, 'stroke-width': 2.2 }),
    )
    .join('');
}

/** What a night of lanterns lays over the map of the capital: all sinks into blue but the lights of the houses. */
export function worldNight(): string {
  // Masks reach equally far to both sides of 0.
  const [half, everywhere] = [width / 2, box(0, 0, width, height, 0, '#ffffff')];
  const within = (mask: string, drawing: string) => move(half, 0, masked(move(-half, 0, mask), move(-half, 0, drawing)));
  const town = bareTown();
  const glow = within(inColours(town, '#ffffff', '#000000'), box(0, 0, width, height, 0, '#ffa848'));
  return (
    within(
      everywhere + inColours(town, '#000000', '#ffffff'),
      box(
        0,
        0,
        width,
        height,
        0,
        linear([
          [0, '#122a68', 0.66],
          [1, '#0a1a50', 0.74],
        ]),
      ),
    ) +
    blur(26, glow) +
    blur(8, glow) +
    sky() +
    within(everywhere + inColours(town, '#000000', '#000000'), streetLamps()) +
    riverLamps()
  );
}
