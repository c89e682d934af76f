import { mix, ramps, type Ramp } from '../palette.ts';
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
  /** The width and length of a cloak. With a negative width it is blown to the other side. */
  cloak: readonly [number, number];
  /** Without thigh guards, which would hide a rider's leg. */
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
  /** In a chair with round arms, the knees towards us. */
  sit: ({ robe, trim, weave }) => {
    const far = { ...sandal, light: sandal.mid, mid: sandal.dark };
    const shins =
      'M-128 300C-136 370 -116 440 -118 496Q-88 514 -52 504Q-24 496 0 508Q26 496 54 504Q90 514 118 496C116 440 136 370 128 300Z';
    const lap =
      'M-52 190C-58 214 -88 232 -122 260C-152 290 -146 336 -106 344C-64 350 -28 338 0 312C28 338 64 350 106 344C146 336 152 290 122 260C88 232 58 214 52 190Z';
    return {
      behind:
        piece('M-118 60C-60 36 60 36 118 60L108 76C60 58 -60 58 -108 76Z', sandal, 60, 2.2) +
        both(piece('M92 70H108L118 268H104Z', sandal, 0, 2) + golden('M112 52L130 44L126 64Z')) +
        piece('M-34 66H34V270H-34Z', { ...sandal, light: sandal.mid }, 90, 2) +
        both(piece('M84 300H100V508H84Z', far, 0, 2) + piece('M122 268H138V522H122Z', sandal, 0, 2)) +
        piece('M-138 330H138V352H-138Z', far, 90, 2) +
        both(piece('M88 246C118 234 144 246 148 264L138 278C122 264 104 266 90 272Z', sandal, 60, 2)),
      legs:
        both(piece('M26 494H70Q86 520 58 526L28 524Z', ink, 80, 2) + line('M30 520Q50 526 72 518', '#f7ecd2', 3.4)) +
        cloth(shins, {
          ramp: { ...robe, mid: mix(robe.mid, robe.dark, 0.45) },
          weave,
          folds: [
            '-92 340 -100 420 -102 500',
            '-60 350 -58 430 -60 504',
            '-8 320 -6 420 0 508',
            '56 350 56 430 60 504',
            '90 340 98 420 102 500',
          ],
          ridges: ['-76 350 -80 420 -82 496', '74 350 80 420 82 496'],
          inside:
            brush('-118 340 -60 372 0 342 60 372 118 340', 26, robe.deep, 0.42, 0.4, 0.4) +
            band('M-124 484Q-88 502 -52 492Q-24 484 0 496Q26 484 54 492Q90 502 124 484', 18, trim),
        }) +
        cloth(lap, {
          ramp: { ...robe, mid: mix(robe.mid, robe.light, 0.3) },
          weave,
          folds: ['-20 236 -14 280 -2 318', '22 236 14 280 4 318', '-50 222 -90 262 -110 300', '50 222 90 262 110 300'],
          ridges: ['-40 250 -70 290 -80 326', '44 250 72 290 82 326'],
        }),
      floor: 524,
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
      floor: 694,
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
