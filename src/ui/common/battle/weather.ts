import type { Air } from '../../../../content/config/lands.ts';

interface Fall {
  readonly count: number;
  /** From one end of the field to the other. */
  readonly ms: number;
  /** How far it is driven sideways on its way, in heights of the field. */
  readonly drift: number;
  readonly colour: string;
  readonly alpha: number;
  readonly width: number;
  readonly height: number;
  /** In radians: the angle at the start, and by how much it turns while it falls. */
  readonly tilt: number;
  readonly spin: number;
}

const leaf = { count: 9, ms: 6500, drift: 0.35, alpha: 0.95, width: 9, height: 5, tilt: 0, spin: 9 } as const;

/** What falls on a battle. It is drawn on the soldiers' canvas, because moving pictures above it would take much more time. */
const falls: Partial<Record<Air, Fall>> = {
  petals: { ...leaf, colour: '#f2a9a0' },
  leaves: { ...leaf, colour: '#d9763a' },
  dusk: { ...leaf, colour: '#a8481f' },
  rain: { count: 26, ms: 620, drift: 0.17, colour: '#eef6f8', alpha: 0.5, width: 1.3, height: 34, tilt: 0.17, spin: 0 },
  snow: { count: 30, ms: 5200, drift: 0.2, colour: '#ffffff', alpha: 0.9, width: 4, height: 4, tilt: 0, spin: 0 },
  sand: { count: 16, ms: 1900, drift: 3, colour: '#f3dca6', alpha: 0.6, width: 30, height: 1.6, tilt: -0.2, spin: 0 },
};

interface Area {
  readonly width: number;
  readonly height: number;
}

/** A number between 0 and 1. Neighbouring `i` get numbers that are far apart. */
const scattered = (i: number): number => (0.618 * i) % 1;

export function drawWeather(paper: CanvasRenderingContext2D, air: Air, now: number, area: Area): void {
  const fall = falls[air];
  if (!fall) return;
  const { count, ms, drift, colour, alpha, width, height, tilt, spin } = fall;
  paper.fillStyle = colour;
  paper.globalAlpha = alpha;
  for (let i = 0; i < count; i++) {
    const size = 0.7 + 0.6 * scattered(3 * i);
    const way = ((now / ms) * size + scattered(2 * i + 1)) % 1;
    // What leaves the field on the left comes in again on the right.
    const across = (1 + scattered(i) - ((way * drift) % 1)) % 1;
    paper.beginPath();
    const [x, y] = [across * area.width, way * area.height];
    paper.ellipse(x, y, width * size, height * size, tilt + spin * way, 0, 2 * Math.PI);
    paper.fill();
  }
  paper.globalAlpha = 1;
}
