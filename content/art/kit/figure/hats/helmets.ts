import { lighten, mix, ramps, type Ramp } from '../../palette.ts';
import { dot, group, line, linear, oval, path } from '../../svg.ts';
import { fur } from '../fur.ts';
import { combed, mane, topknot } from '../hair/man.ts';
import { gem } from '../hair/jewels.ts';
import { both, brush, golden, piece } from '../line.ts';
import { plume as feather } from './crowns.ts';
import type { Headgear, HatDress } from './hat.ts';

const { gold, cinnabar, ink } = ramps;

/** A helmet is cast in one metal; `jewel` colours plume and lining. */
interface HelmetDress extends HatDress {
  metal: Ramp;
}

const sheen = (metal: Ramp) =>
  linear(
    [
      [0, lighten(metal.light, 0.5)],
      [0.38, metal.mid],
      [0.78, metal.dark],
      [1, mix(metal.dark, metal.deep, 0.7)],
    ],
    65,
  );
const cast = (d: string, metal: Ramp, edge = 2) =>
  path(d, sheen(metal), { stroke: mix(metal.deep, ink.deep, 0.55), 'stroke-width': edge, 'stroke-linejoin': 'round' });

const bowl = 'M-47 -28C-50 -84 -30 -112 0 -120C30 -112 50 -84 47 -28Q0 -52 -47 -28Z';
const ribs = (metal: Ramp) =>
  [-24, 0, 24]
    .map((x) => line(`M${x * 1.15} -40Q${x * 1.1} -86 ${x * 0.2} -116`, mix(metal.deep, ink.deep, 0.4), 1.6, { opacity: 0.5 }))
    .join('');
const lining = (ramp: Ramp) =>
  piece(
    'M-48 -20C-58 20 -56 44 -46 62L46 62C56 44 58 20 48 -20Z',
    { ...ramp, light: ramp.mid, mid: ramp.dark, dark: ramp.deep },
    80,
    1.6,
  );
const cheeks = (metal: Ramp) =>
  both(
    cast('M38 -34C54 -24 58 14 46 44C38 46 34 40 35 30C40 8 38 -10 34 -24Z', metal, 1.8) +
      [0, 16, 32].map((y) => dot(46 - y * 0.1, y - 8, 1.7, gold.light, { stroke: gold.deep, 'stroke-width': 0.6 })).join(''),
  );
const browplate =
  golden('M-50 -24C-44 -56 -20 -56 0 -46C20 -56 44 -56 50 -24C34 -40 14 -38 0 -26C-14 -38 -34 -40 -50 -24Z') +
  gem(0, -44, 6.4, cinnabar);
const horsetail = (ramp: Ramp) =>
  piece(
    'M0 -116C-8 -138 12 -145 32 -141C76 -131 94 -84 84 -14C82 4 75 14 68 19C69 4 65 -10 58 -22C64 -78 42 -110 0 -118Z',
    ramp,
    50,
    1.8,
  ) +
  brush('10 -127 48 -126 68 -82 68 -12', 2.8, ramp.light, 0.7) +
  brush('14 -134 36 -133 70 -100 77 -16', 2.2, ramp.deep, 0.5);
const spike = golden('M-7 -116L0 -141L7 -116Z');

export const helmets = {
  helmet: ({ metal, jewel }) => ({
    plume: horsetail(jewel),
    back: lining(jewel),
    front: cast(bowl, metal) + ribs(metal) + spike + cheeks(metal) + browplate,
  }),
  winged: ({ metal, jewel }) => ({
    plume: horsetail(jewel),
    back:
      both(
        [0, 1, 2, 3]
          .map((i) => group(`rotate(${i * 13 - 8} 42 -48)`, golden('M40 -46C62 -62 84 -86 96 -112C96 -82 80 -54 48 -38Z', 40)))
          .join(''),
      ) + lining(jewel),
    front: cast(bowl, metal) + ribs(metal) + spike + cheeks(metal) + browplate,
  }),
  /** Two pheasant feathers over a crest of flames: the vanguard's pride. */
  feathered: ({ metal, jewel }) => ({
    plume: both(feather),
    back: lining(jewel),
    front:
      cast(bowl, metal) +
      ribs(metal) +
      [-1, 1, 0]
        .map((i) =>
          golden(
            `M${i * 15 - 9} -72C${i * 22 - 12} -100 ${i * 20} -112 ${i * 22} -136C${i * 22 + 10} -112 ${i * 22 + 14} -98 ${i * 15 + 9} -72Z`,
            60,
          ),
        )
        .join('') +
      cheeks(metal) +
      browplate,
  }),
  /** A tiger's face cast over the brow. */
  tiger: ({ metal, jewel }) => ({
    plume: piece('M-14 -108C-34 -120 -22 -138 0 -143C22 -138 34 -120 14 -108Z', jewel, 60, 1.8),
    back: lining(jewel),
    front:
      cast(bowl, metal) +
      both(
        cast('M16 -92C20 -112 38 -116 44 -102C46 -88 36 -78 26 -78Z', metal) +
          oval(33, -96, 5, 6, cinnabar.dark) +
          line('M24 -66L44 -72M26 -54L47 -54M28 -80L42 -86', ink.dark, 4) +
          path('M7 -68Q20 -82 32 -68Q20 -60 7 -68Z', gold.light, { stroke: ink.deep, 'stroke-width': 1.6 }) +
          dot(19, -69, 4, ink.deep) +
          path('M8 -38L13 -22L19 -40Z', '#fffaf0', { stroke: ink.dark, 'stroke-width': 1.2 }),
      ) +
      line('M-9 -92H9M-7 -101H7M-5 -110H5', ink.dark, 4) +
      cast('M-9 -60C-9 -68 9 -68 9 -60L0 -48Z', gold) +
      cheeks(metal) +
      golden('M-48 -26Q0 -56 48 -26L48 -35Q0 -65 -48 -35Z'),
  }),
  /** Plain iron bowl with a brim, as the ranks wear it. */
  kettle: ({ tone, metal, jewel }) => ({
    back: lining(jewel),
    front:
      combed(tone) +
      cast('M-42 -44C-44 -88 -24 -104 0 -106C24 -104 44 -88 42 -44Z', metal) +
      ribs(metal) +
      piece('M-8 -102C-22 -122 -12 -136 0 -130C12 -136 22 -122 8 -102Z', jewel) +
      cast('M-66 -24C-52 -52 -26 -60 0 -60C26 -60 52 -52 66 -24Q0 -50 -66 -24Z', metal) +
      line('M-60 -27Q0 -52 60 -27', gold.mid, 1.8),
  }),
  /** Scales and fur, from the northern marches. */
  furred: ({ metal, jewel }) => ({
    plume: piece('M-3 -118C-15 -128 -8 -140 2 -145C14 -139 16 -128 5 -118Z', jewel),
    back: lining(jewel),
    front:
      cast('M-44 -40C-42 -88 -20 -106 0 -126C20 -106 42 -88 44 -40Z', metal) +
      [-72, -58, -86]
        .map((y) =>
          line(`M${-44 - y * 0.05} ${y}Q0 ${y - 16} ${44 + y * 0.05} ${y}`, mix(metal.deep, ink.deep, 0.4), 1.6, {
            opacity: 0.7,
          }),
        )
        .join('') +
      both(
        cast('M36 -30C54 -20 58 18 48 48C38 50 33 42 35 30C40 8 38 -10 32 -24Z', metal, 1.8) +
          line('M38 -6H54M38 10H55M37 26H53', mix(metal.deep, ink.deep, 0.4), 1.4, { opacity: 0.7 }),
      ) +
      golden('M-6 -118L0 -138L6 -118Z') +
      fur('-46 -20 -33 -42 0 -51 33 -42 46 -20', 22, ramps.sandal),
  }),
  /** Open circlet of wings and flames for women who lead armies. */
  phoenix: ({ tone, metal, jewel }) => ({
    plume: both(feather),
    back: mane(tone, 140),
    front:
      combed(tone) +
      topknot(tone) +
      both(
        [0, 1, 2]
          .map((i) =>
            group(`rotate(${i * 15 - 4} 40 -46)`, cast('M38 -44C54 -58 70 -74 78 -98C82 -72 70 -50 46 -36Z', metal, 1.5)),
          )
          .join(''),
      ) +
      cast(
        'M-46 -22C-46 -50 -34 -66 -22 -76L-11 -62L0 -98L11 -62L22 -76C34 -66 46 -50 46 -22C32 -42 14 -44 0 -30C-14 -44 -32 -42 -46 -22Z',
        metal,
      ) +
      line('M-42 -30C-32 -46 -14 -46 0 -34C14 -46 32 -46 42 -30', gold.light, 1.8) +
      gem(0, -58, 7, jewel),
  }),
  /** Boiled leather with studs: scouts and hunters. */
  leather: ({ tone, jewel }) => ({
    back: mane(tone, 70),
    front:
      combed(tone) +
      piece('M-46 -26C-50 -78 -30 -100 0 -104C30 -100 50 -78 46 -26Q0 -52 -46 -26Z', ramps.sandal, 70, 2) +
      line('M0 -103V-44M-40 -62Q0 -86 40 -62', ramps.sandal.deep, 2) +
      [-30, -15, 0, 15, 30]
        .map((x) => dot(x, -52 + x * x * 0.012, 2.6, gold.mid, { stroke: gold.deep, 'stroke-width': 0.8 }))
        .join('') +
      both(piece('M38 -32C52 -20 54 14 46 38L36 34C41 8 38 -10 32 -24Z', ramps.sandal, 80, 1.8) + dot(45, 4, 2.2, gold.mid)) +
      piece('M-6 -100C-16 -120 -4 -128 4 -118C14 -124 16 -110 6 -100Z', jewel),
  }),
} satisfies Record<string, (dress: HelmetDress) => Headgear>;
