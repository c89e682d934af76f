import { Chance } from '../art/kit/chance.ts';
import { prologue } from '../story/opening.ts';
import { hum } from './instruments/breath.ts';
import { bell, block, drum, strike, type Partial } from './instruments/struck.ts';
import { zither } from './instruments/strings.ts';
import { bend, ease, hiss, rate, type Instrument } from './instruments/wave.ts';

/** One sound within an effect: the second at which it starts, its loudness, and its samples. */
type Cue = readonly [at: number, loud: number, sound: Float32Array];

export interface Effect {
  readonly seconds: number;
  /** The average loudness. Set only for sounds that should be quieter than the others. */
  readonly loudness?: number;
  readonly cues: () => readonly Cue[];
}

const chance = new Chance('effects');
const tone = (instrument: Instrument, pitch: number, seconds = 0.2, force = 0.8) => instrument({ pitch, seconds, force }, chance);
const each = (count: number, cue: (i: number) => Cue): Cue[] => Array.from({ length: count }, (_, i) => cue(i));

/** The noise of moving air. Its pitch glides from `from` to `to`, and it is loudest at `peakAt`, a share of its duration. */
function rush(seconds: number, from: number, to: number, peakAt: number): Float32Array {
  const out = new Float32Array(Math.ceil(seconds * rate));
  const air = hiss(chance, 0.35);
  return out.map((_, i) => {
    const share = i / out.length;
    return air(from * (to / from) ** share) * ease(share / peakAt) * ease((1 - share) / (1 - peakAt));
  });
}

const silver: readonly Partial[] = [
  [1, 1, 0.4],
  [1.52, 0.7, 0.34],
  [2.21, 0.5, 0.22],
  [2.83, 0.3, 0.15],
];
const steel: readonly Partial[] = [
  [1, 0.5, 0.5],
  [1.71, 0.6, 0.42],
  [2.43, 0.5, 0.34],
  [3.67, 0.35, 0.22],
];
const coin = (pitch: number) => strike(pitch, chance, silver, { click: 0.2 });

/** The notes C, D, G and A. They fit the music of every place where a hero can rise. */
const climb = [523, 587, 784, 880, 1047, 1175];

/** A newborn's cry. Its pitch rises and falls in one breath. Every other wave is weaker, which makes the voice sound strained. */
function wail(seconds: number, pitch: number): Float32Array {
  const even = tone(hum('o', 'a', 1.7), pitch, seconds * 1.2, 0.9);
  const strained = even.map((value, i) => {
    const strain = ease((4 * i) / even.length) * (0.75 + 0.25 * Math.sin((2 * Math.PI * 9 * i) / rate));
    return value * (1 - 0.55 * strain * (0.5 + 0.5 * Math.cos((Math.PI * pitch * i) / rate)));
  });
  const arc = (t: number) => 0.45 * Math.sin(Math.PI * Math.min(1, t / seconds) ** 0.8);
  return bend(strained, (t) => 0.95 + arc(t) * (1 + 0.04 * Math.sin(2 * Math.PI * 31 * t)));
}

/** The prologue appears character by character, one every 70 ms. The sound of the brush lasts exactly as long. */
const signSeconds = 0.07;
const typedSigns = prologue.flatMap(({ sections }) => sections.flatMap(({ pieces = [] }) => pieces)).join('').length;

/** Short sounds by file name. */
export const effects: Readonly<Record<string, Effect>> = {
  /** A button: a fingernail on wood. */
  sf_dianji: {
    seconds: 0.16,
    cues: () => [
      [0, 0.6, tone(block, 1150)],
      [0.004, 0.03, tone(zither, 784)],
    ],
  },
  /** Business is done: the beads of an abacus, and silver coins. */
  sf_btn_jingying: {
    seconds: 0.9,
    cues: () => [
      ...each(5, (i): Cue => [i * 0.055, 0.35 + i * 0.05, tone(block, 1500 + 90 * i)]),
      [0.34, 0.35, coin(3100)],
      [0.4, 0.25, coin(3700)],
    ],
  },
  /** A hero rises: a run up the strings, faster and faster, into a bell and its fifth. */
  sf_hero_levelup: {
    seconds: 1.7,
    loudness: 0.11,
    cues: () => [
      ...climb.map((pitch, i): Cue => [0.07 * i ** 0.85, 0.26 + i * 0.04, tone(zither, pitch, 0.6)]),
      [0.35, 0.34, tone(bell, 1047)],
      [0.35, 0.2, tone(zither, 523, 0.6)],
      [0.47, 0.14, tone(bell, 1568)],
    ],
  },
  /** A reward: two bells, the second higher. */
  sf_reward_toast: {
    seconds: 1.3,
    cues: () => [
      [0, 0.4, tone(bell, 784)],
      [0.12, 0.5, tone(bell, 1047)],
      [0.12, 0.2, tone(zither, 523, 0.5)],
    ],
  },
  /** The ladies of the house, all at once. */
  wife_all: {
    seconds: 2,
    cues: () => [
      ...each(4, (i): Cue => [i * 0.14, 0.3, tone(hum('u', 'a', 1.17), [349, 392, 440, 523][i]!, 1.25 - i * 0.12, 0.6)]),
      [0.56, 0.15, tone(bell, 1047)],
    ],
  },
  /**
   * A blade hits. The game plays this at the moment of the hit, so the steel sounds at once, together with the end of the swing.
   */
  sf_dao_2: {
    seconds: 0.6,
    loudness: 0.1,
    cues: () => [
      [0, 0.12, rush(0.16, 4200, 900, 0.05)],
      [0, 0.4, strike(2350, chance, steel, { click: 0.6 })],
    ],
  },
  /**
   * A sleeve is thrown back and a great seal comes down. It lands after half a second, at the same moment as the stamp's picture.
   */
  bgm_gaizhang: {
    seconds: 0.95,
    cues: () => [
      [0, 0.5, rush(0.06, 1500, 700, 0.05)],
      [0, 0.2, rush(0.5, 300, 1300, 0.9)],
      [0.49, 1, tone(drum, 88)],
      [0.49, 0.5, tone(block, 300)],
      [0.5, 0.25, rush(0.12, 2600, 900, 0.05)],
    ],
  },
  /** The guards of the yamen (the magistrate's court) call "wei-wu" for silence, and beat the floor with their staffs. */
  sf_weiwu: {
    seconds: 2.7,
    cues: () => [
      ...[98, 110, 123, 131, 147].flatMap((pitch, i): Cue[] => [
        [0.02 * i, 0.15, tone(hum('u', 'i', 1), pitch, 0.85)],
        [0.95 + 0.025 * i, 0.16, tone(hum('o', 'u', 1), pitch * 0.94, 1.3)],
      ]),
      ...each(13, (i): Cue => [i * 0.18, 0.4, tone(drum, i % 2 ? 132 : 118, 0.2, 0.6)]),
      ...each(13, (i): Cue => [i * 0.18 + chance.between(0, 0.015), 0.9, tone(block, 420)]),
    ],
  },
  /** A newborn cries, draws breath and cries again. */
  sf_baby_cry: {
    seconds: 2.5,
    loudness: 0.1,
    cues: () => [
      [0, 0.4, wail(0.95, 400)],
      [1, 0.2, rush(0.26, 1300, 2900, 0.7)],
      [1.29, 0.4, wail(1.1, 385)],
    ],
  },
  /** A brush on paper: one stroke for each character of the prologue. */
  keyboard: {
    seconds: typedSigns * signSeconds + 0.1,
    loudness: 0.04,
    cues: () =>
      each(typedSigns, (i): Cue => [
        i * signSeconds,
        chance.between(0.25, 0.5),
        rush(0.065, chance.between(900, 1500), chance.between(500, 900), 0.3),
      ]),
  },
  /** One coin falls onto others. It is short and quiet, because the game plays many of these in a row. */
  trade_coin: {
    seconds: 0.15,
    loudness: 0.05,
    cues: () => [
      [
        0,
        0.5,
        strike(
          1850,
          chance,
          [
            [1, 1, 0.15],
            [1.27, 0.6, 0.12],
            [2.6, 0.08, 0.05],
          ],
          { click: 0.2 },
        ),
      ],
    ],
  },
};
