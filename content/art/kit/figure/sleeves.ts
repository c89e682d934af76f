import { blob, smooth } from '../brush.ts';
import { contour, mix, ramps, type Ramp } from '../palette.ts';
import { line, linear, path, polygon, type Point } from '../svg.ts';
import { band, cloth, type Weave } from './cloth.ts';
import { gestures, type GestureName } from './gestures.ts';
import { hand } from './hands.ts';
import { piece } from './line.ts';

export interface SleeveCloth {
  robe: Ramp;
  trim: Ramp;
  weave: Weave;
  skin: string;
}

/** Draws a dressed arm at the right of the picture. A held thing brings its own hand; `reach` tells where if not at the gesture's end. */
export type Sleeve = (gesture: GestureName, holding: boolean, reach?: Point) => string;

const butt = { 'stroke-linecap': 'butt' } as const;

interface Edges {
  /** The inner side of the curve as it leaves the body, then the outer side on the way back. */
  under: Point[];
  over: Point[];
}

/** Both edges of a limb: a curve through its joints, with a width at each of them. */
function edges(joints: readonly Point[], widths: readonly number[]): Edges {
  const steps = 8;
  const spine = smooth(joints, steps);
  const under: Point[] = [];
  const over: Point[] = [];
  spine.forEach(([x, y], i) => {
    const [ax, ay] = spine[Math.max(0, i - 1)]!;
    const [bx, by] = spine[Math.min(spine.length - 1, i + 1)]!;
    const length = Math.hypot(bx - ax, by - ay) || 1;
    const at = i / steps;
    const [from, to] = [widths[Math.floor(at)]!, widths[Math.min(widths.length - 1, Math.floor(at) + 1)]!];
    const half = (from + (to - from) * (at % 1)) / 2;
    under.push([x - ((by - ay) / length) * half, y + ((bx - ax) / length) * half]);
    over.unshift([x + ((by - ay) / length) * half, y - ((bx - ax) / length) * half]);
  });
  return { under, over };
}

/** Half a circle that closes a limb from one edge to the other. */
const bend = ([ax, ay]: Point, [bx, by]: Point): Point[] =>
  [0.25, 0.5, 0.75].map((t) => {
    const [c, k] = [Math.cos(t * Math.PI), Math.sin(t * Math.PI)];
    const [mx, my, dx, dy] = [(ax + bx) / 2, (ay + by) / 2, (ax - bx) / 2, (ay - by) / 2];
    return [mx + dx * c + dy * k, my + dy * c - dx * k] as const;
  });

export function limb(joints: readonly Point[], widths: readonly number[]): string {
  const { under, over } = edges(joints, widths);
  return polygon([...under, ...over]);
}

/** Where the forearm leaves the wide sleeve, where the white one beneath ends, and where the hand begins. */
type Arm = readonly [Point, Point, Point];

/** How a wide sleeve hangs from the arm. */
export interface Drape {
  outline: string;
  /** The dark opening from which the hand comes; without one the sleeve opens towards us, within its cuff. */
  mouth?: string;
  /** The edge of the opening. */
  cuff: string;
  folds: readonly string[];
  ridges: readonly string[];
  wrist?: Arm;
}

/** Drapes by what the arm does; a full hand shows its wrist, an empty one hides in the sleeve. */
export type Drapes = Partial<Record<GestureName | 'lift', Drape>>;

const full: Partial<Record<GestureName, keyof Drapes>> = { fold: 'rest', raise: 'lift' };
export const drapeOf = (drapes: Drapes, gesture: GestureName, holding: boolean): Drape | undefined =>
  drapes[(holding && full[gesture]) || gesture];

/** The white sleeve under a wide one, and the wrist that comes out of it. */
const forearm = (skin: string, [from, cuff, to]: Arm, width: number) =>
  path(limb([cuff, to], [width * 0.66, width * 0.6]), linear([mix(skin, '#ffffff', 0.2), mix(skin, '#c8714f', 0.3)]), {
    stroke: mix(skin, '#5a2a1e', 0.72),
    'stroke-width': 1.5,
  }) + piece(limb([from, cuff], [width * 1.16, width]), { ...ramps.paper, mid: '#f4ead4' }, 80, 1.6);

export interface Hanging {
  ramp: Ramp;
  weave: Weave;
  pale?: number;
  /** The border of the opening and its width. */
  border: Ramp;
  wide: number;
  skin: string;
}

/** The white sleeve bends towards a hand that is held elsewhere. */
const towards = ([from, cuff, to]: Arm, [x, y]: Point): Arm => [
  from,
  [cuff[0] + (x - to[0]) * 0.6, cuff[1] + (y - to[1]) * 0.6],
  [x, y],
];

export function hanging(
  { outline, mouth, cuff, folds, ridges, wrist }: Drape,
  dress: Hanging,
  holding: boolean,
  reach?: Point,
): string {
  const { border, wide, skin, ...dyed } = dress;
  const dark = linear([mix(dyed.ramp.deep, ramps.ink.deep, 0.5), dyed.ramp.deep, mix(dyed.ramp.deep, dyed.ramp.dark, 0.6)]);
  const end = wrist && (reach ?? (holding ? wrist[2] : ([wrist[2][0], wrist[2][1] + 9] as const)));
  const arm = end
    ? forearm(skin, towards(wrist, end), wide > 18 ? 27 : 23) + (holding ? '' : hand('rest', end[0] - 6, end[1] + 1, 88, skin))
    : '';
  // Without a dark opening the cuff's whole edge shows, and a broad border would look like a ring.
  if (!mouth) return cloth(outline, { ...dyed, folds, ridges, inside: path(cuff, dark) }) + arm + band(cuff, 10, border);
  const edge = band(cuff, wide, border);
  return (
    path(mouth, dark, { stroke: contour(border.deep), 'stroke-width': 2 }) +
    arm +
    cloth(outline, { ...dyed, folds, ridges, inside: edge })
  );
}

const drapes: Drapes = {
  fold: {
    outline:
      'M74 100C98 112 118 168 122 218C124 266 110 330 96 408C72 420 40 414 22 398C24 330 16 280 4 236L2 196C32 194 56 174 63 138C66 122 70 110 74 100Z',
    mouth: 'M96 408C72 420 40 414 22 398C14 380 4 300 4 236Z',
    cuff: 'M98 398C72 410 40 404 20 388C22 330 14 280 2 226',
    folds: ['88 150 96 210 40 214', '112 210 84 250 24 232', '104 250 88 320 76 400', '62 250 58 320 50 404'],
    ridges: ['84 112 108 160 114 216', '84 260 74 330 66 400'],
  },
  rest: {
    outline:
      'M74 100C98 112 120 168 124 218C127 270 120 330 110 402C94 412 70 410 54 400C70 340 78 280 74 232C73 214 70 204 62 194C64 176 62 156 63 138C66 122 70 110 74 100Z',
    mouth: 'M62 194C52 216 56 260 52 300C48 340 42 366 36 386Q44 396 54 400C84 330 90 240 62 194Z',
    cuff: 'M52 408C70 344 80 280 74 232C73 212 68 200 56 188',
    folds: ['84 140 104 200 72 206', '118 206 96 226 76 216', '116 240 104 300 88 404', '82 222 96 270 98 404'],
    ridges: ['84 112 110 160 116 216', '92 234 98 300 84 390'],
    wrist: [
      [80, 212],
      [55, 212],
      [36, 212],
    ],
  },
  raise: {
    outline:
      'M74 100C100 110 122 162 127 214C130 262 124 318 112 372C92 386 64 380 50 362C54 306 54 252 47 210C45 192 42 178 36 168L40 143C48 147 57 146 63 139C66 122 70 110 74 100Z',
    mouth: 'M112 372C92 386 64 380 50 362C44 320 40 230 36 168Z',
    cuff: 'M116 361C92 375 64 369 47 351C52 300 52 248 46 208C44 190 40 176 33 166',
    folds: ['90 150 108 196 66 186', '118 206 88 226 50 204', '116 246 100 310 92 370', '74 230 72 300 66 368'],
    ridges: ['86 114 112 164 118 214', '96 250 90 310 82 372'],
  },
  lift: {
    outline:
      'M74 100C100 110 124 162 129 214C132 262 128 318 118 370C102 380 80 378 66 368C78 316 84 268 80 226C78 206 72 194 60 184L58 154C62 150 64 146 65 139C66 122 70 110 74 100Z',
    mouth: 'M60 156C48 176 54 210 60 240C64 290 58 330 48 354Q56 364 66 368C90 300 96 200 60 156Z',
    cuff: 'M64 376C78 316 84 268 80 226C77 204 66 188 56 150',
    folds: ['88 146 112 196 76 186', '120 206 98 222 80 206', '120 240 110 300 98 374', '86 214 98 262 100 372'],
    ridges: ['86 114 114 164 120 214', '94 230 102 300 88 360'],
    wrist: [
      [84, 190],
      [60, 173],
      [44, 162],
    ],
  },
  hang: {
    outline: 'M74 100C100 112 122 170 126 228C130 300 128 370 120 430C100 440 74 438 58 428C62 350 60 300 58 236L62 150Z',
    mouth: 'M120 430C100 440 74 438 58 428Z',
    cuff: 'M126 418C100 428 74 426 52 416',
    folds: ['92 150 100 230 98 420', '72 170 82 260 78 424'],
    ridges: ['86 112 114 180 116 400'],
  },
  staff: {
    outline: 'M74 100C100 108 128 150 134 196C140 246 142 310 136 366C118 382 92 380 76 364C80 318 78 282 82 250L68 196L62 150Z',
    cuff: 'M108 222C92 240 84 310 90 346C100 358 120 356 128 344C134 310 130 240 108 222Z',
    folds: ['88 150 112 190 104 222', '122 206 118 216 112 224', '80 250 82 310 84 366'],
    ridges: ['86 112 118 160 122 204'],
    wrist: [
      [112, 216],
      [110, 236],
      [109, 246],
    ],
  },
  hip: {
    outline:
      'M74 100C104 108 134 150 136 196C138 240 132 292 120 338C102 350 78 346 62 334C68 300 70 272 68 248L74 222C88 214 96 200 94 182C90 150 80 118 74 100Z',
    mouth: 'M120 338C102 350 78 346 62 334C60 300 64 272 68 222Z',
    cuff: 'M124 327C104 340 80 336 58 323C66 292 68 264 70 236',
    folds: ['94 148 120 196 84 226', '126 214 120 280 104 338', '94 246 92 300 84 340'],
    ridges: ['86 112 122 156 128 206'],
  },
};

/** The wide sleeve of robes; for a lifted or stretched arm it slips back and shows the close one beneath. */
export function wideSleeve(dress: SleeveCloth): Sleeve {
  const { robe, trim, weave, skin } = dress;
  return (gesture, holding, reach) => {
    const drape = drapeOf(drapes, gesture, holding);
    if (!drape) return closeSleeve(dress, 74, 1.15)(gesture, holding);
    return hanging(drape, { ramp: robe, weave, border: trim, wide: 22, skin }, holding, reach);
  };
}

/** A close sleeve, bound at the wrist: for work, travel and war. */
export function closeSleeve({ robe, trim, weave, skin }: SleeveCloth, shoulder = 70, full = 1): Sleeve {
  return (gesture, holding) => {
    const { elbow, wrist } = gestures[gesture];
    const [dx, dy] = [wrist[0] - elbow[0], wrist[1] - elbow[1]];
    const length = Math.hypot(dx, dy);
    const along = (t: number): Point => [elbow[0] + dx * t, elbow[1] + dy * t];
    const half = along(0.5);
    const [ux, uy] = [elbow[0] - shoulder, elbow[1] - 110];
    // A sharply bent arm folds over itself, so the forearm is a piece of its own.
    const bent = (ux * dx + uy * dy) / (Math.hypot(ux, uy) * length) < 0.35;
    const joints: Point[] = [[shoulder - 2, 124], [(shoulder + elbow[0]) / 2 + 4, (120 + elbow[1]) / 2], elbow];
    const upper = bent
      ? edges(joints, [44 * full, 43 * full, 41 * full])
      : edges([...joints, half], [44 * full, 43 * full, 41 * full, 32]);
    // The seam of the armhole runs from the shoulder down to the armpit.
    const outline = blob([
      [shoulder - 15, 92],
      [shoulder - 14, 122],
      [shoulder - 12, 154],
      ...upper.under.slice(6),
      ...(bent ? bend(upper.under.at(-1)!, upper.over[0]!) : []),
      ...upper.over.slice(0, -3),
      [shoulder + 5, 98],
    ]);
    const lower = edges([elbow, along(0.25), half], [41 * full, 37 * full, 32]);
    const forearm = polygon([...lower.under, ...lower.over, ...bend(lower.over.at(-1)!, lower.under[0]!)]);
    const crease = `${elbow[0]} ${elbow[1] + 4} ${elbow[0] + dx * 0.3} ${elbow[1] + dy * 0.3 + 3} ${half[0]} ${half[1]}`;
    const cuff = limb([along(0.42), along(0.68), along(0.92)], [31, 28, 25]);
    const ring = ([x, y]: Point, width: number) => {
      return `M${x - (dy / length) * width} ${y + (dx / length) * width}L${x + (dy / length) * width} ${y - (dx / length) * width}`;
    };
    const turn = (Math.atan2(dy, dx) * 180) / Math.PI - 90;
    const bare = path(limb([along(0.86), along(1.06)], [19, 16]), mix(skin, '#c8714f', 0.2), {
      stroke: mix(skin, '#5a2a1e', 0.72),
      'stroke-width': 1.5,
    });
    return (
      bare +
      (holding ? '' : hand(gesture === 'hip' ? 'fist' : 'rest', ...along(1.12), gesture === 'hip' ? 0 : turn, skin)) +
      cloth(outline, {
        ramp: robe,
        weave,
        folds: [`${shoulder} 128 ${(shoulder + elbow[0]) / 2 + 6} ${(elbow[1] + 120) / 2} ${elbow[0]} ${elbow[1]}`],
      }) +
      (bent ? cloth(forearm, { ramp: robe, weave, folds: [crease] }) : '') +
      piece(cuff, trim, 60, 2) +
      [0.48, 0.88]
        .map(
          (t) =>
            line(ring(along(t), t > 0.8 ? 12.6 : 15), contour(trim.deep), 5.4, butt) +
            line(ring(along(t), t > 0.8 ? 11.6 : 14), ramps.gold.mid, 3.2, butt),
        )
        .join('') +
      line(ring(along(0.7), 10), mix(trim.light, trim.mid, 0.5), 1.4, { opacity: 0.5 })
    );
  };
}
