import { ramps, type Ramp } from '../palette.ts';
import { line, mirror } from '../svg.ts';
import { band, cloth } from './cloth.ts';
import type { Dress } from './dress.ts';
import { horse } from './horse.ts';
import { both, brush, golden, piece } from './line.ts';
import { limb } from './sleeves.ts';

/** A body from the belt down, and what it rests on. */
export interface Stance {
  /** Behind the body: a chair, a horse. */
  behind?: string;
  legs: string;
  before?: string;
  /** Where the figure meets the ground. */
  floor: number;
  /** How a cloak falls: its width, blown to the other side if below 0, and its length. */
  cloak: readonly [number, number];
  /** Thigh guards would hide the rider's leg. */
  bare?: boolean;
}

const { ink, sandal } = ramps;

/** A foot seen from its side, pointing to the right; the sole stands at y + 6. */
const boot = (x: number, y: number, { mid, dark, deep }: Ramp) =>
  piece(
    `M${x - 21} ${y - 66}H${x + 21}L${x + 19} ${y - 26}C${x + 26} ${y - 18} ${x + 44} ${y - 16} ${x + 52} ${y - 4}Q${x + 54} ${y + 6} ${x + 44} ${y + 6}H${x - 20}Q${x - 25} ${y - 10} ${x - 21} ${y - 66}Z`,
    { light: mid, mid: dark, dark: deep, deep },
    80,
    2,
  ) +
  line(`M${x - 20} ${y + 3}H${x + 48}`, '#f7ecd2', 3.8) +
  golden(`M${x - 23} ${y - 68}H${x + 23}V${y - 59}H${x - 23}Z`);

const stances = {
  /** In a chair with round arms. */
  sit: ({ robe, trim, weave }) => {
    const arm =
      piece('M78 250C112 236 132 246 136 262L128 274C112 262 98 266 82 272Z', sandal, 60, 2) +
      piece('M112 268H126V520H112Z', sandal, 0, 2);
    return {
      behind:
        piece('M-118 60C-60 36 60 36 118 60L108 76C60 58 -60 58 -108 76Z', sandal, 60, 2.2) +
        both(piece('M92 70H108L118 268H104Z', sandal, 0, 2) + golden('M112 52L130 44L126 64Z')) +
        piece('M-34 66H34V270H-34Z', { ...sandal, light: sandal.mid }, 90, 2) +
        both(piece('M88 262H104V520H88Z', { ...sandal, light: sandal.dark, mid: sandal.dark }, 0, 2)),
      legs:
        both(piece('M14 498H62Q74 520 46 524L16 522Z', ink, 80, 2)) +
        cloth(
          'M-66 222C-104 244 -124 286 -120 330C-126 400 -122 456 -116 500Q-60 518 0 510Q60 518 116 500C122 456 126 400 120 330C124 286 104 244 66 222Z',
          {
            ramp: robe,
            weave,
            folds: [
              '-58 250 -92 300 -98 504',
              '-20 250 -44 318 -50 508',
              '8 260 -4 330 2 512',
              '30 250 52 318 56 508',
              '62 250 96 300 102 504',
            ],
            ridges: ['-40 262 -76 300 -82 330', '46 262 80 300 84 330'],
            inside: band('M-124 488Q-60 506 0 498Q60 506 124 488', 20, trim),
          },
        ) +
        brush('-112 322 -70 346 -36 326', 5, robe.deep, 0.4, 0.1, 0.1) +
        brush('112 322 70 346 36 326', 5, robe.deep, 0.4, 0.1, 0.1) +
        both(arm),
      floor: 520,
      cloak: [1, 0.8],
    };
  },
  /** Sitting on the heels, the robe spread around. */
  kneel: ({ robe, trim, weave }) => ({
    legs:
      cloth(
        'M-64 222C-110 250 -152 300 -168 352Q-172 384 -120 388Q-60 398 0 392Q60 398 120 388Q172 384 168 352C152 300 110 250 64 222Z',
        {
          ramp: robe,
          weave,
          folds: [
            '-56 246 -104 310 -140 384',
            '-24 250 -50 330 -62 392',
            '6 260 4 330 2 394',
            '30 250 58 330 70 392',
            '58 246 108 310 144 384',
          ],
          ridges: ['-40 256 -80 300 -96 340', '44 256 84 300 98 340'],
          inside: band('M-180 366Q-150 380 -60 384Q0 378 60 384Q150 380 180 366', 18, trim),
        },
      ) + both(brush('30 330 74 346 112 326', 5, robe.deep, 0.4, 0.1, 0.1)),
    floor: 390,
    cloak: [1, 0.6],
  }),
  /** On horseback. */
  ride: ({ robe, trim, weave, accent }) => {
    const mount = horse(ramps.sandal, accent);
    return {
      behind: mount.behind,
      legs:
        cloth('M-62 220C-76 270 -84 300 -84 330Q-40 352 0 338Q44 352 88 326C84 300 76 266 62 220Z', {
          ramp: robe,
          weave,
          folds: ['-30 236 -44 340', '24 236 40 340'],
          inside: band('M-88 318Q-40 340 0 326Q44 340 92 314', 14, trim),
        }) +
        cloth(
          limb(
            [
              [-14, 300],
              [-34, 350],
              [-30, 392],
            ],
            [58, 50, 40],
          ),
          { ramp: ink, folds: ['-20 310 -34 350 -30 392'] },
        ) +
        piece('M-50 376H-10L-12 420L-20 430H-70Q-78 418 -62 410L-48 404Z', ink, 80, 2) +
        golden('M-51 374H-9V383H-51Z'),
      before: mount.before,
      floor: 610,
      cloak: [-0.9, 0.6],
      bare: true,
    };
  },
  /** Feet apart, ready to strike. */
  lunge: ({ robe, trim, weave }) => ({
    legs:
      mirror(
        cloth(
          limb(
            [
              [34, 240],
              [84, 350],
              [104, 450],
              [112, 556],
            ],
            [72, 66, 50, 44],
          ),
          { ramp: ink, folds: ['40 260 88 360 108 540'] },
        ) + boot(114, 606, ink),
      ) +
      cloth(
        limb(
          [
            [34, 240],
            [78, 360],
            [92, 460],
            [98, 556],
          ],
          [72, 66, 50, 44],
        ),
        { ramp: ink, folds: ['40 260 82 370 96 540'] },
      ) +
      boot(100, 606, ink) +
      cloth('M-64 214C-92 290 -122 350 -146 400Q-100 426 -58 414L-10 330L30 420Q90 430 134 396C114 350 88 290 64 214Z', {
        ramp: robe,
        weave,
        folds: ['-38 236 -72 330 -104 412', '-8 250 -16 300 -14 340', '30 236 62 330 92 420'],
        ridges: ['-50 240 -88 320 -126 400'],
        inside: band('M-152 386Q-102 412 -56 400L-10 316L34 406Q92 416 140 382', 16, trim),
      }),
    floor: 612,
    cloak: [1, 0.94],
  }),
} satisfies Record<string, (dress: Dress) => Stance>;

export type Pose = 'stand' | keyof typeof stances;

export const stance = (pose: Exclude<Pose, 'stand'>, dress: Dress): Stance => stances[pose](dress);
