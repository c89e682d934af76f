import { contour, mix, ramps } from '../../palette.ts';
import { dot, line, linear, path } from '../../svg.ts';
import { combed, forelocks, mane, topknot } from '../hair/man.ts';
import { gem } from '../hair/jewels.ts';
import { both, brush, piece } from '../line.ts';
import { lacquer, type HatMaker } from './hat.ts';

const { gold, sandal, paper, cinnabar } = ramps;

export const folk = {
  straw: ({ tone, jewel }) => ({
    back: piece('M-96 -34Q0 -66 96 -34Q0 -2 -96 -34Z', { ...paper, light: paper.dark, mid: paper.deep }),
    front:
      combed(tone) +
      piece(
        'M-98 -36C-50 -54 -18 -90 0 -118C18 -90 50 -54 98 -36Q0 -62 -98 -36Z',
        { ...paper, light: paper.mid, mid: paper.dark, dark: paper.deep },
        60,
        2,
      ) +
      [-76, -52, -28, -8, 12, 32, 54, 78]
        .map((x) => brush(`${x} ${-41 - (90 - Math.abs(x)) * 0.1} ${x * 0.5} ${-70} ${x * 0.08} -110`, 1.8, sandal.dark, 0.55))
        .join('') +
      line('M-72 -46Q0 -74 72 -46M-44 -61Q0 -84 44 -61', sandal.dark, 1.4, { opacity: 0.6 }) +
      both(line('M44 -36C50 0 40 40 14 62', jewel.mid, 2.4)) +
      gem(0, -118, 3, jewel),
  }),
  /** Months without a comb: nobody could tell who is under it. */
  unkempt: ({ tone }) => ({
    back: tone.lock('M-52 -30C-74 10 -70 56 -84 92L-60 80L-52 96H52L62 80L86 92C70 56 74 10 52 -30Z'),
    front:
      tone.lock(
        'M0 -76C-40 -78 -60 -50 -58 -10C-58 20 -62 44 -68 64L-48 44L-44 68L-32 30L-24 52L-13 22L-4 38L4 20L15 46L24 26L36 62L44 38L64 66C58 40 58 20 58 -10C60 -50 40 -78 0 -76Z',
      ) +
      [-48, -36, -23, -9, 7, 20, 34, 47]
        .map((x, i) => tone.strand(`${x * 0.15} -70 ${x * 0.95} -36 ${x * 1.05} ${16 + (i % 3) * 12}`, 2.2))
        .join('') +
      ['-6 -74 -20 -92 -38 -90', '4 -75 12 -96 28 -98', '30 -68 54 -76 66 -62']
        .map((wisp) => brush(wisp, 4, tone.colour, 1))
        .join('') +
      line('M14 -52L52 -70M-44 -22L-72 -36', gold.mid, 2.4),
  }),
  /** Six panels and a button: merchants and stewards of means. */
  melon: ({ tone, jewel }) => ({
    front:
      combed(tone) +
      piece('M-45 -36C-50 -82 -28 -102 0 -104C28 -102 50 -82 45 -36Z', lacquer, 80, 2) +
      [-24, 0, 24].map((x) => line(`M${x * 1.3} -46Q${x * 1.4} -82 0 -103`, '#0f0808', 1.5, { opacity: 0.8 })).join('') +
      brush('-33 -62 -30 -82 -14 -95', 4, '#b5a696', 0.45) +
      piece('M-47 -28Q0 -56 47 -28L46 -42Q0 -70 -46 -42Z', jewel, 80, 1.8) +
      gem(0, -104, 5.4, cinnabar) +
      gem(0, -55, 4.6, ramps.jade),
  }),
  felt: ({ tone, jewel }) => ({
    front:
      combed(tone) +
      piece('M-42 -44C-44 -88 -20 -112 4 -116C22 -108 44 -84 42 -44Z', jewel, 70, 2) +
      brush('-24 -60 -22 -88 0 -108', 2.4, jewel.deep, 0.5) +
      piece(
        'M-50 -26C-46 -48 -20 -54 0 -54C20 -54 46 -48 50 -26C56 -40 50 -58 38 -62Q0 -74 -38 -62C-50 -58 -56 -40 -50 -26Z',
        { ...jewel, light: jewel.mid, mid: jewel.dark, dark: jewel.deep },
        70,
        2,
      ),
  }),
  /** A small cloth cap with a knot: servants and shop boys. */
  servant: ({ tone, jewel }) => ({
    front:
      combed(tone) +
      piece('M-41 -44C-46 -82 -24 -96 0 -96C24 -96 46 -82 41 -44Z', jewel, 70, 2) +
      piece(
        'M-46 -28Q0 -54 46 -28L45 -44Q0 -70 -45 -44Z',
        { ...jewel, light: jewel.mid, mid: jewel.dark, dark: jewel.deep },
        70,
        1.8,
      ) +
      piece('M-8 -94C-20 -108 -8 -114 0 -102C8 -114 20 -108 8 -94Z', jewel) +
      brush('-28 -60 -28 -78 -12 -90', 2.2, jewel.deep, 0.4),
  }),
  /** Headscarf of boatmen and bandits, knotted at the side. */
  scarf: ({ tone, jewel }) => ({
    back: mane(tone, 84) + piece('M40 -38C64 -46 84 -30 92 -8C78 -16 66 -16 52 -22C68 -8 72 8 70 24C58 6 48 -10 38 -24Z', jewel),
    front:
      combed(tone) +
      piece('M-47 -18C-54 -58 -34 -82 0 -82C34 -82 54 -58 47 -18C38 -40 20 -46 0 -46C-20 -46 -38 -40 -47 -18Z', jewel, 70, 2) +
      brush('-40 -32 -14 -58 28 -64', 2.6, jewel.deep, 0.55) +
      brush('-42 -44 -10 -70 18 -76', 2.4, jewel.deep, 0.45) +
      brush('38 -32 16 -52 -8 -56', 2.2, jewel.light, 0.6) +
      piece('M36 -42C48 -46 54 -36 48 -26C40 -24 34 -32 36 -42Z', jewel),
  }),
  /** Shaven, for monks. */
  bald: ({ skin }) => ({
    front:
      path(
        'M-43 -4C-52 -44 -36 -71 0 -71C36 -71 52 -44 43 -4C40 -26 24 -34 0 -34C-24 -34 -40 -26 -43 -4Z',
        linear([mix(skin, '#fffaf0', 0.55), mix(skin, '#fffaf0', 0.25), skin], 80),
      ) +
      line('M-43 2C-52 -44 -36 -71 0 -71C36 -71 52 -44 43 2', mix(skin, '#5a2a1e', 0.78), 2.2) +
      brush('-30 -44 -18 -60 2 -64', 7, '#fffaf0', 0.6, 0.1, 0.1),
  }),
  /** Unkempt hair, for those whom the law has caught. */
  wild: ({ tone }) => ({
    back: mane(tone, 118),
    front:
      combed(tone) +
      tone.lock('M-14 -66C-34 -84 -24 -104 -6 -98C4 -114 26 -104 20 -90C34 -84 26 -70 14 -64Z') +
      forelocks(tone) +
      ['-40 -50 -56 -58 -64 -48', '40 -52 58 -62 66 -50', '-20 -68 -32 -86 -44 -84', '22 -68 34 -86 46 -80']
        .map((hair) => brush(hair, 6, tone.colour, 1, 0.7, 0.02))
        .join(''),
  }),
  /** A physician's cap, flat on top with a stiff hem. */
  flat: ({ tone, jewel }) => ({
    front:
      combed(tone) +
      piece('M-44 -40L-40 -96Q0 -106 40 -96L44 -40Q0 -62 -44 -40Z', jewel, 70, 2) +
      path('M-40 -96Q0 -84 40 -96Q0 -106 -40 -96Z', jewel.light, { stroke: contour(jewel.deep), 'stroke-width': 1.3 }) +
      piece('M-46 -32Q0 -58 46 -32L45 -47Q0 -74 -45 -47Z', { ...jewel, light: jewel.mid, mid: jewel.dark, dark: jewel.deep }) +
      dot(0, -60, 4, gold.mid, { stroke: gold.deep, 'stroke-width': 1 }),
  }),
  /** Sweatband on a plain topknot: farmers and smiths. */
  headband: ({ tone, jewel }) => ({
    back: piece('M38 -28C58 -26 70 -10 72 12C60 0 50 -6 38 -14Z', jewel),
    front:
      combed(tone) +
      topknot(tone) +
      piece('M-45 -20Q0 -54 45 -20L45 -33Q0 -67 -45 -33Z', jewel, 70, 1.6) +
      line('M-43 -30Q0 -62 43 -30', jewel.light, 1.4, { opacity: 0.6 }),
  }),
} satisfies Record<string, HatMaker>;
