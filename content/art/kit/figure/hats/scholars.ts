import { lighten, ramps } from '../../palette.ts';
import { line, oval, path, linear } from '../../svg.ts';
import { combed, forelocks, mane, topknot } from '../hair/man.ts';
import { gem, needle } from '../hair/jewels.ts';
import { both, brush, giltEdge, golden, piece } from '../line.ts';
import type { HatMaker } from './hat.ts';

const { gold, jade } = ramps;

export const scholars = {
  /** Soft square cap of a man of letters. */
  scholar: ({ tone, jewel }) => ({
    back: both(piece('M22 -58C44 -40 56 0 58 52L48 56C44 10 34 -24 14 -50Z', jewel)),
    front:
      combed(tone) +
      path(
        'M-40 -50L-34 -122Q0 -134 34 -122L40 -50Q0 -66 -40 -50Z',
        linear([lighten(jewel.dark, 0.16), jewel.dark, jewel.deep], 60),
        { stroke: jewel.deep, 'stroke-width': 2 },
      ) +
      piece('M-46 -34L-42 -86Q0 -104 42 -86L46 -34Q0 -58 -46 -34Z', { ...jewel, light: jewel.mid }, 70, 2) +
      line('M-45 -40Q0 -64 45 -40', gold.mid, 1.8) +
      line('M0 -95L0 -54', jewel.deep, 1.4, { opacity: 0.5 }) +
      path('M-7 -66h14v12h-14z', linear(['#f4fff2', jade.mid]), giltEdge),
  }),
  /** Silk wound in ridges, a strategist's cap; two ribbons behind. */
  turned: ({ tone, jewel }) => ({
    back: both(piece('M20 -60C50 -50 64 -10 62 48L52 52C52 8 40 -28 12 -48Z', jewel)),
    front:
      combed(tone) +
      piece('M-44 -34C-50 -80 -40 -112 -22 -122Q0 -114 22 -122C40 -112 50 -80 44 -34Q0 -60 -44 -34Z', jewel, 70, 2) +
      [-30, -18, -6, 6, 18, 30]
        .map((x) =>
          brush(`${x * 1.2} ${-47 - (30 - Math.abs(x)) * 0.3} ${x * 1.22} -82 ${x * 0.72} -117`, 2.6, jewel.deep, 0.6, 0.4, 0.1),
        )
        .join('') +
      piece('M-46 -32Q0 -62 46 -32L45 -45Q0 -74 -45 -45Z', { ...jewel, light: jewel.mid, mid: jewel.dark, dark: jewel.deep }) +
      gem(0, -59, 5, jade),
  }),
  /** A small gold coronet around the topknot, held by a long pin. */
  coronet: ({ tone, jewel }) => ({
    front:
      combed(tone) +
      topknot(tone) +
      needle(2, -83, 78, -4, jewel) +
      golden('M-20 -64C-28 -82 -22 -96 -14 -102L-9 -90L0 -108L9 -90L14 -102C22 -96 28 -82 20 -64Q0 -72 -20 -64Z') +
      oval(0, -81, 5, 6.4, linear([jewel.light, jewel.mid, jewel.dark]), giltEdge),
  }),
  ribbon: ({ tone, jewel }) => ({
    back: both(piece('M10 -74C40 -66 62 -30 60 30L50 34C50 -14 34 -48 6 -64Z', jewel)),
    front:
      combed(tone) +
      topknot(tone) +
      piece('M-19 -62Q0 -74 19 -62L18 -78Q0 -88 -18 -78Z', jewel) +
      piece('M-43 -28Q0 -56 43 -28L43 -21Q0 -48 -43 -21Z', jewel, 70, 1.3),
  }),
  /** Half of the hair tied up, the rest loose: poets and wandering swordsmen. */
  loose: ({ tone, jewel }) => ({
    back: mane(tone, 128),
    front:
      combed(tone) +
      topknot(tone) +
      forelocks(tone) +
      piece('M-17 -64Q0 -74 17 -64L16 -76Q0 -85 -16 -76Z', jewel) +
      needle(0, -78, 60, 8, jewel),
  }),
  /** Tall cap with a lower wall around it, worn by retired poets. */
  recluse: ({ tone, jewel }) => ({
    front:
      combed(tone) +
      piece('M-31 -58L-29 -128L0 -134L29 -128L31 -58Z', jewel, 60, 2) +
      line('M0 -134V-90', jewel.deep, 1.4, { opacity: 0.6 }) +
      piece(
        'M-46 -32L-44 -98L-6 -88V-66L0 -60L6 -66V-88L44 -98L46 -32Q0 -58 -46 -32Z',
        { ...jewel, light: jewel.mid, mid: jewel.dark, dark: jewel.deep },
        70,
        2,
      ) +
      line('M-45 -39Q0 -64 45 -39', gold.mid, 1.6),
  }),
  /** Lotus of gilt bronze on the topknot: a man of the Way. */
  lotus: ({ tone, jewel }) => ({
    front:
      combed(tone) +
      topknot(tone) +
      needle(0, -74, 70, 0, jewel) +
      [-2, 2, -1, 1, 0]
        .map((i) =>
          golden(
            `M${i * 8} -62C${i * 17 - 11} -78 ${i * 17 - 7} -94 ${i * 14} -104C${i * 17 + 7} -94 ${i * 17 + 11} -78 ${i * 8} -62Z`,
            60,
          ),
        )
        .join('') +
      gem(0, -70, 4.4, jewel),
  }),
  /** Nothing but a topknot and a wooden pin. */
  pin: ({ tone, jewel }) => ({
    front:
      combed(tone) +
      topknot(tone) +
      piece('M-16 -64Q0 -72 16 -64L15 -72Q0 -80 -15 -72Z', jewel, 70, 1.3) +
      brush('-30 -82 0 -86 32 -92', 5, ramps.sandal.mid, 1, 0.7, 0.5),
  }),
} satisfies Record<string, HatMaker>;
