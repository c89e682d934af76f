import type { ParticleEffect } from '../src/kit/index.ts';

/** Petals whirled up over the whole width of a page; the emitter stands in the middle of its lower edge. */
const petals = (skin: string): ParticleEffect => ({
  skin,
  width: 1080,
  height: 3000,
  rate: 9,
  life: [4, 7],
  spreadX: [-540, 540],
  spreadY: [0, 60],
  angle: [-115, -65],
  speed: [180, 460],
  gravity: 34,
  scale: [0.5, 1.1],
  spin: [-160, 160],
});

/** Lights that rise around a figure. */
const rising = (skin: string): ParticleEffect => ({
  skin,
  width: 900,
  height: 1000,
  rate: 16,
  life: [1.6, 3],
  spreadX: [-320, 320],
  spreadY: [-80, 320],
  angle: [-100, -80],
  speed: [60, 190],
  scale: [0.3, 0.9],
  glows: true,
});

/** Stars that come and go in their places. */
const twinkling = (skin: string): ParticleEffect => ({
  ...rising(skin),
  rate: 7,
  life: [0.7, 1.4],
  spreadY: [-380, 320],
  speed: [0, 24],
  scale: [0.4, 1.3],
  spin: [-40, 40],
});

const effects: Readonly<Record<string, ParticleEffect>> = {
  /** A victory: golden sparks burst out of the title. */
  Ball: {
    skin: 'def/particles/star_gold.png',
    width: 1080,
    height: 900,
    rate: 60,
    life: [0.7, 1.5],
    spreadX: [-160, 160],
    angle: [0, 360],
    speed: [120, 460],
    gravity: 260,
    scale: [0.3, 0.9],
    spin: [-120, 120],
    glows: true,
  },
  /** An evening by candlelight. */
  ChongXing: {
    ...rising('def/particles/light_pink.png'),
    width: 1080,
    height: 1700,
    rate: 12,
    life: [3, 5],
    spreadX: [-520, 520],
    spreadY: [0, 700],
  },
  FlowerRed: petals('def/particles/petal_red.png'),
  FlowerYellow: petals('def/particles/petal_yellow.png'),
  /** A skill gains a level: light around its picture, and flames behind. */
  Light: {
    ...twinkling('def/particles/star_gold.png'),
    width: 300,
    height: 300,
    rate: 14,
    spreadX: [-80, 80],
    spreadY: [-80, 80],
  },
  Light1: {
    ...rising('def/particles/light_gold.png'),
    width: 300,
    height: 400,
    rate: 40,
    life: [0.5, 1],
    spreadX: [-60, 60],
    spreadY: [20, 60],
    speed: [90, 200],
    scale: [0.5, 1.1],
  },
  GreenLight: rising('def/particles/light_green.png'),
  GreenStar: twinkling('def/particles/star_green.png'),
  PinkLight: rising('def/particles/light_pink.png'),
  PinkStar: twinkling('def/particles/star_pink.png'),
};

/** Particle effects by path. */
export const particleFiles = Object.entries(effects).map(
  ([name, effect]) => [`def/particles/${name === 'Light1' ? 'LightParticle1' : `${name}Particle`}.part`, effect] as const,
);
