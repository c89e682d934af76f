import { ramps, type Ramp } from '../../palette.ts';
import { smooth } from '../../brush.ts';
import { dot, group, line, n, path, type Point } from '../../svg.ts';
import { brush, golden, piece, points } from '../line.ts';
import { beads, blossom, comb, gem, needle, pearl, phoenix, pin } from './jewels.ts';
import type { Tone } from './tone.ts';

export type Coiffure =
  | 'clouds'
  | 'loops'
  | 'crown'
  | 'side'
  | 'lotus'
  | 'butterfly'
  | 'conches'
  | 'ingot'
  | 'knot'
  | 'phoenix'
  | 'tail'
  | 'plaits'
  | 'veil'
  | 'kerchief'
  | 'low'
  | 'sticks'
  | 'falling'
  | 'wrapped'
  | 'sail'
  | 'vase'
  | 'crescent'
  | 'braid'
  | 'arch'
  | 'stones'
  | 'spiral'
  | 'rings'
  | 'burst'
  | 'brushes';

interface Dressing {
  tone: Tone;
  jewel: Ramp;
  flower: Ramp;
}

const sides = (draw: string) => draw + group('scale(-1 1)', draw);
const { gold, cinnabar } = ramps;

/** A plain wooden pin. */
const wood = (way: string) => brush(way, 7, ramps.sandal.deep, 1, 0.8, 0.6) + brush(way, 4, ramps.sandal.light, 1, 0.8, 0.6);

const star = (x: number, y: number, r: number) =>
  path(
    `M${x} ${y - r}L${x + r * 0.26} ${y - r * 0.26}L${x + r} ${y}L${x + r * 0.26} ${y + r * 0.26}L${x} ${y + r}L${x - r * 0.26} ${y + r * 0.26}L${x - r} ${y}L${x - r * 0.26} ${y - r * 0.26}Z`,
    ramps.silver.light,
    { stroke: ramps.silver.dark, 'stroke-width': 1.2 },
  );

/** A plait along a curve, from its root to its end. */
const plaited = (tone: Tone, way: string, size: number) => {
  const spine = smooth(points(way), 12);
  const knots: Point[] = [];
  for (const [x, y] of spine) {
    const [fromX, fromY] = knots.at(-1) ?? [Infinity, 0];
    if (Math.hypot(x - fromX, y - fromY) > size * 1.15) knots.push([x, y]);
  }
  return knots
    .map(([x, y], i) => {
      const [backX, backY] = knots[i - 1] ?? [x, y - 1];
      const turn = (Math.atan2(y - backY, x - backX) * 180) / Math.PI - 90;
      const side = i % 2 ? -1 : 1;
      return group(
        `translate(${n(x)} ${n(y)}) rotate(${n(turn)}) scale(${n((side * size) / 12)} ${n(size / 12)})`,
        tone.lock('M-12 -2C-13 -14 0 -16 11 -3C13 6 6 15 0 16C-8 13 -12 7 -12 -2Z'),
        tone.strand('-7 -6 1 -2 7 5', 2),
      );
    })
    .reverse()
    .join('');
};

/** A writing brush stuck through a knot, its tip in the air. */
const paintbrush = (turn: number) =>
  group(
    `rotate(${turn} 0 -80)`,
    line('M0 -46V-124', ramps.sandal.deep, 6.4),
    line('M0 -46V-124', ramps.moss.light, 3.6),
    piece('M-5 -124H5C6 -136 3 -144 0 -152C-3 -144 -6 -136 -5 -124Z', ramps.ink, 0, 1.3),
    line('M-4 -123H4', gold.mid, 3),
  );

const dressings: Record<Coiffure, (dressing: Dressing) => string> = {
  clouds: ({ tone, jewel, flower }) =>
    tone.lock('M-34 -60C-60 -76 -56 -112 -26 -112C-22 -140 24 -142 28 -112C56 -112 60 -76 34 -60Q0 -76 -34 -60Z') +
    tone.strand('-44 -84 -22 -102 -4 -78', 2.6) +
    tone.strand('44 -84 22 -102 4 -78', 2.6) +
    tone.strand('-16 -116 2 -132 20 -112', 2.6) +
    blossom(-30, -72, 15, flower) +
    blossom(-48, -60, 10, flower) +
    pin(36, -74, 1, jewel, 3) +
    comb(0, -96, 14, jewel),
  loops: ({ tone, jewel, flower }) =>
    sides(
      tone.lock('M6 -62C2 -118 22 -150 44 -142C68 -132 62 -92 30 -62Z M20 -68C20 -104 30 -128 42 -126C54 -120 46 -92 24 -70Z') +
        tone.strand('12 -76 18 -122 42 -138 56 -118', 2.4) +
        blossom(26, -68, 9, flower),
    ) +
    golden('M-24 -60Q0 -98 24 -60Q0 -74 -24 -60Z') +
    gem(0, -74, 5, jewel) +
    pin(-48, -42, -0.4, jewel) +
    pin(48, -42, 0.4, jewel),
  crown: ({ tone, jewel }) =>
    tone.lock('M-36 -58C-52 -92 -26 -122 0 -122C26 -122 52 -92 36 -58Q0 -76 -36 -58Z') +
    sides(
      [0, 1, 2, 3]
        .map((i) =>
          group(
            `rotate(${i * 17 + 6} 0 -70)`,
            golden('M0 -76C-6 -104 0 -124 8 -140C14 -122 12 -100 8 -76Z', 60),
            dot(6.4, -122, 2.4, i % 2 ? jewel.mid : cinnabar.mid),
          ),
        )
        .join('') + pin(50, -44, 0.3, jewel, 3),
    ) +
    golden('M-42 -56Q0 -84 42 -56L39 -46Q0 -70 -39 -46Z') +
    [-28, -14, 14, 28].map((x) => pearl(x, -66 + x * x * 0.011, 3)).join('') +
    gem(0, -66, 5, cinnabar),
  side: ({ tone, jewel, flower }) =>
    tone.lock('M-8 -62C-30 -104 10 -130 42 -112C72 -94 62 -58 34 -52Q16 -66 -8 -62Z') +
    tone.strand('2 -72 6 -104 40 -106 54 -82', 2.8) +
    tone.strand('12 -70 22 -92 42 -84', 2) +
    blossom(-6, -70, 14, flower) +
    blossom(-24, -64, 9, flower) +
    blossom(10, -78, 8, flower) +
    pin(52, -54, 0.8, jewel),
  // Three slender loops rising like petals, as on paintings of flying maidens.
  lotus: ({ tone, jewel, flower }) =>
    sides(
      tone.lock('M2 -62C14 -96 36 -122 54 -112C66 -100 48 -72 24 -56Z M18 -68C28 -90 42 -106 50 -102C54 -94 40 -76 24 -64Z') +
        tone.strand('12 -72 28 -104 50 -108', 2),
    ) +
    tone.lock(
      'M-15 -62C-26 -104 -20 -150 0 -152C20 -150 26 -104 15 -62Z M-5 -70C-12 -104 -10 -132 0 -134C10 -132 12 -104 5 -70Z',
    ) +
    tone.strand('-12 -76 -18 -120 -2 -146', 2.2) +
    comb(0, -70, 18, jewel) +
    sides(blossom(27, -62, 9, flower) + pin(47, -44, 0.4, jewel)),
  // Two flat lobes laid to the sides.
  butterfly: ({ tone, jewel, flower }) =>
    sides(
      tone.lock('M2 -66C12 -96 46 -106 62 -92C76 -76 62 -52 42 -48C30 -50 14 -56 2 -66Z') +
        tone.strand('10 -70 32 -92 58 -82', 2.8) +
        tone.strand('18 -66 36 -78 56 -66', 2) +
        piece('M34 -52Q44 -44 52 -52L58 -22Q50 -16 44 -24Z', flower),
    ) +
    blossom(0, -78, 16, flower, 6) +
    blossom(-19, -70, 8, jewel) +
    blossom(19, -70, 8, jewel),
  conches: ({ tone, jewel, flower }) =>
    sides(
      tone.lock('M4 -60C0 -84 8 -104 16 -116C20 -128 34 -128 36 -114C46 -100 48 -76 36 -58Q20 -68 4 -60Z') +
        tone.strand('8 -70 24 -80 42 -74', 2.6) +
        tone.strand('10 -84 24 -94 41 -90', 2.6) +
        tone.strand('14 -100 26 -108 37 -104', 2.2) +
        piece('M4 -62Q20 -74 38 -60L37 -53Q20 -66 4 -55Z', flower) +
        gem(21, -64, 3.4, jewel),
    ) + blossom(0, -70, 11, flower),
  // A broad bar of hair bent up at both ends.
  ingot: ({ tone, jewel, flower }) =>
    tone.lock(
      'M-30 -58C-46 -70 -66 -92 -56 -116C-44 -124 -38 -104 -26 -98Q0 -90 26 -98C38 -104 44 -124 56 -116C66 -92 46 -70 30 -58Q0 -74 -30 -58Z',
    ) +
    tone.strand('-54 -108 -44 -84 -16 -76', 2.6) +
    tone.strand('54 -108 44 -84 16 -76', 2.6) +
    tone.strand('-30 -92 0 -82 30 -92', 2) +
    comb(0, -84, 22, jewel) +
    blossom(-40, -66, 11, flower) +
    pin(44, -62, 0.6, jewel, 3),
  knot: ({ tone, jewel }) =>
    tone.lock('M-20 -62C-36 -88 -22 -114 2 -114C26 -112 34 -86 20 -62Q0 -74 -20 -62Z') +
    tone.strand('-16 -74 -14 -100 10 -106', 2.6) +
    tone.strand('-4 -70 8 -88 22 -84', 2) +
    piece('M-21 -66Q0 -80 21 -66L20 -57Q0 -70 -20 -57Z', jewel) +
    needle(0, -88, 74, -12, jewel),
  // The crown of an empress or a bride.
  phoenix: ({ tone, jewel }) =>
    tone.lock('M-40 -56C-56 -90 -30 -116 0 -116C30 -116 56 -90 40 -56Q0 -76 -40 -56Z') +
    sides(phoenix(34, -88, 0.62, jewel)) +
    phoenix(0, -92, 0.98, cinnabar) +
    golden('M-47 -42C-44 -66 -20 -74 0 -74C20 -74 44 -66 47 -42Q26 -60 0 -60Q-26 -60 -47 -42Z') +
    [-34, -22, -11, 11, 22, 34].map((x) => pearl(x, -66 + x * x * 0.013, 3.2)).join('') +
    gem(0, -67, 5, jewel) +
    sides([41, 48, 55].map((x, i) => beads(x, -40 + i * 5, 46 - i * 6, 1, jewel)).join('')),
  // High ponytail of a woman who rides and fights.
  tail: ({ tone, jewel, flower }) =>
    tone.lock('M-6 -78C-20 -112 30 -134 52 -104C74 -76 66 -26 78 22C60 6 50 -24 44 -50C40 -74 28 -84 10 -76Z') +
    tone.strand('4 -86 34 -110 54 -72 64 -14', 3) +
    tone.strand('8 -80 34 -92 46 -60 56 -22', 2.2) +
    piece('M-4 -92C16 -88 24 -72 14 -62C-2 -60 -12 -70 -12 -82Z', flower) +
    golden('M-17 -66C-20 -82 -12 -94 -2 -100L4 -88L16 -94C20 -82 18 -70 12 -64Q-2 -72 -17 -66Z') +
    gem(1, -79, 4, jewel),
  // Braids laid round the head, coins on the brow.
  plaits: ({ tone, jewel }) =>
    Array.from({ length: 11 }, (_, i) => {
      const a = Math.PI * (0.04 + (i / 10) * 0.92);
      const [x, y] = [-Math.cos(a) * 46, -30 - Math.sin(a) * 46];
      return group(
        `translate(${x} ${y}) rotate(${(i - 5) * 16})`,
        tone.lock('M-10 5C-10 -9 4 -12 11 -4C11 6 0 11 -10 5Z'),
        tone.strand('-6 2 2 -3 8 -2', 1.8),
      );
    }).join('') +
    golden('M-40 -32Q0 -66 40 -32L39 -26Q0 -58 -39 -26Z') +
    [-30, -20, -10, 0, 10, 20, 30]
      .map((x) => dot(x, -42 + x * x * 0.018, 4, gold.mid, { stroke: gold.deep, 'stroke-width': 1 }))
      .join('') +
    gem(0, -54, 5, jewel),
  // Bride of the western lands: a coronet that holds a veil.
  veil: ({ tone, jewel, flower }) =>
    tone.lock('M-38 -54C-40 -84 -18 -92 0 -92C18 -92 40 -84 38 -54Q0 -72 -38 -54Z') +
    sides(
      golden('M2 -100L10 -82L20 -92L26 -74L38 -78L42 -48Q24 -64 0 -66V-84Z', 60) +
        gem(14, -74, 3, jewel) +
        gem(30, -66, 2.6, flower) +
        beads(44, -44, 40, 1, jewel),
    ) +
    gem(0, -78, 6, jewel),
  kerchief: ({ tone, flower }) =>
    tone.lock('M-16 -66C-26 -92 -8 -104 6 -100C22 -96 26 -78 18 -64Z') +
    piece('M-47 -10C-54 -52 -34 -80 0 -80C34 -80 54 -52 47 -10C40 -40 22 -54 0 -54C-22 -54 -40 -40 -47 -10Z', flower) +
    piece('M38 -34C56 -40 62 -24 52 -16C62 -8 54 6 44 0C42 -10 38 -20 38 -34Z', flower) +
    line('M-40 -44Q0 -84 40 -44', flower.light, 1.6, { opacity: 0.7 }) +
    [-26, -9, 9, 26].map((x) => blossom(x, -66 + x * x * 0.012, 4.6, ramps.paper)).join(''),
  // A soft knot at the nape; only its pins are seen from the front.
  low: ({ tone, jewel, flower }) =>
    tone.lock('M-34 -58C-30 -78 -14 -84 0 -84C14 -84 30 -78 34 -58Q0 -72 -34 -58Z') +
    tone.strand('-26 -66 0 -78 26 -66', 2.4) +
    blossom(-39, -44, 13, flower) +
    blossom(-48, -28, 9, flower) +
    pin(44, -40, 0.5, jewel),
  // Rolled up and held by wooden sticks.
  sticks: ({ tone, flower }) =>
    wood('-46 -112 -4 -86 36 -58') +
    tone.lock('M-34 -58C-50 -86 -32 -112 -6 -106C24 -110 36 -82 24 -58Q-4 -72 -34 -58Z') +
    tone.strand('-34 -72 -24 -98 4 -98 20 -80', 2.8) +
    tone.strand('-22 -68 -12 -86 8 -82', 2) +
    wood('34 -108 2 -84 -40 -62') +
    piece('M-24 -66Q-4 -78 16 -66L15 -57Q-4 -69 -23 -57Z', flower, 70, 1.3),
  // The knot slides to one side, as if its wearer had just dismounted.
  falling: ({ tone, jewel, flower }) =>
    tone.lock('M20 -66C14 -100 -26 -124 -60 -104C-88 -86 -86 -42 -62 -28C-50 -24 -46 -38 -44 -48C-38 -64 -12 -70 20 -66Z') +
    tone.strand('8 -74 -24 -104 -62 -92 -74 -56', 3) +
    tone.strand('-10 -74 -40 -88 -62 -72 -64 -42', 2.2) +
    comb(-34, -88, 15, jewel) +
    sides(blossom(30, -66, 9, flower)) +
    pin(48, -44, 0.5, jewel, 3),
  // A knot in a cloth, its ends in the wind.
  wrapped: ({ tone, flower }) =>
    piece('M14 -84C44 -112 66 -100 88 -112C84 -88 62 -76 24 -72Z', flower, 40, 1.7) +
    piece('M14 -76C44 -84 60 -68 80 -72C70 -54 46 -52 20 -64Z', flower, 60, 1.7) +
    tone.lock('M-20 -66C-34 -96 -20 -116 0 -116C20 -116 34 -96 20 -66Z') +
    tone.strand('-12 -82 -10 -104 6 -108', 2.4) +
    piece('M-26 -62C-32 -76 -28 -88 -24 -92Q0 -80 26 -92C30 -86 32 -74 26 -62Q0 -76 -26 -62Z', flower, 70, 1.8) +
    line('M-24 -80Q0 -68 26 -80', flower.light, 1.6, { opacity: 0.7 }),
  // A sail of gold before a high knot.
  sail: ({ tone, jewel, flower }) =>
    tone.lock('M-20 -62C-30 -96 -20 -128 -2 -130C18 -128 30 -98 20 -62Q0 -74 -20 -62Z') +
    tone.strand('-12 -72 -18 -104 -4 -122', 2.4) +
    piece('M-18 -74L-42 -92L-24 -66Z', flower, 60, 1.4) +
    golden('M-4 -64L-2 -124C18 -116 32 -94 36 -68Q16 -76 -4 -64Z', 40) +
    line('M2 -72L3 -112M10 -73L9 -106M18 -74L15 -98', ramps.gold.dark, 1.5) +
    gem(-3, -68, 4.6, jewel),
  // Smooth and tall, as if turned on the wheel.
  vase: ({ tone, jewel }) =>
    tone.lock(
      'M-17 -62C-36 -80 -34 -104 -13 -116C-11 -124 -17 -132 -21 -138Q0 -148 21 -138C17 -132 11 -124 13 -116C34 -104 36 -80 17 -62Q0 -72 -17 -62Z',
    ) +
    tone.strand('-16 -70 -26 -92 -8 -112', 2.6) +
    tone.strand('10 -70 20 -90 8 -110', 2) +
    piece('M-14 -122Q0 -114 14 -122L15 -113Q0 -105 -15 -113Z', jewel, 70, 1.4) +
    needle(0, -76, 66, 8, jewel),
  // A hairpin with the new moon and stars.
  crescent: ({ tone, jewel }) =>
    tone.lock(
      'M-24 -60C-66 -76 -72 -124 -38 -146C-50 -116 -38 -90 0 -88C38 -90 50 -116 38 -146C72 -124 66 -76 24 -60Q0 -74 -24 -60Z',
    ) +
    tone.strand('-48 -126 -50 -92 -14 -74', 2.8) +
    tone.strand('48 -126 50 -92 14 -74', 2.8) +
    [
      [0, -112, 11],
      [-21, -126, 6.4],
      [19, -130, 7],
    ]
      .map(([x, y, r]) => star(x!, y!, r!))
      .join('') +
    comb(0, -76, 16, jewel),
  // One thick plait from the crown of the head, for those who ride into the wind.
  braid: ({ tone, flower }) =>
    plaited(tone, '20 -100 54 -92 68 -56 66 -12 60 30 66 70', 12) +
    tone.lock('M-22 -64C-28 -98 6 -116 32 -104C38 -92 24 -72 14 -62Z') +
    tone.strand('-14 -72 -4 -96 22 -100', 2.6) +
    piece('M12 -110L34 -98L28 -86L6 -98Z', flower, 60, 1.5),
  // An arch of hair with a jewel at its top.
  arch: ({ tone, jewel }) =>
    tone.lock('M-48 -50C-60 -132 60 -132 48 -50L29 -62C34 -98 -34 -98 -29 -62Z') +
    tone.strand('-40 -62 -34 -92 0 -103 34 -92 40 -62', 2.6) +
    golden('M-9 -116H9L7 -92H-7Z', 60) +
    gem(0, -104, 4, jewel) +
    [-38, -21, 21, 38].map((x) => pearl(x, -107 + x * x * 0.022, 3)).join(''),
  // Flat rolls over the ears, pinned with the stones of the game.
  stones: ({ tone }) =>
    tone.lock('M-40 -54C-42 -84 -20 -94 0 -94C20 -94 42 -84 40 -54Q0 -76 -40 -54Z') +
    tone.strand('-28 -64 0 -84 28 -64', 2.6) +
    sides(
      tone.lock('M30 -62C34 -84 72 -80 70 -50C68 -22 34 -24 34 -46Z') +
        tone.strand('38 -56 48 -70 62 -58 58 -40 46 -44', 2.6) +
        dot(52, -53, 6, ramps.silver.light, { stroke: ramps.ink.deep, 'stroke-width': 1.4 }),
    ) +
    [-22, -11, 0, 11, 22]
      .map((x, i) =>
        dot(x, -88 + x * x * 0.02, 5.2, i % 2 ? ramps.ink.deep : ramps.silver.light, {
          stroke: i % 2 ? ramps.ink.light : ramps.ink.deep,
          'stroke-width': 1.3,
        }),
      )
      .join(''),
  // A snail's shell, winding upwards like smoke.
  spiral: ({ tone, jewel, flower }) =>
    tone.lock(
      'M-34 -56C-46 -88 -26 -112 -14 -128C-8 -140 2 -150 12 -150C8 -140 18 -130 24 -118C40 -100 44 -80 34 -56Q0 -74 -34 -56Z',
    ) +
    ['-36 -72 -6 -66 34 -82', '-32 -90 -4 -84 30 -100', '-22 -108 0 -102 24 -116', '-12 -124 2 -120 17 -130']
      .map((coil) => tone.strand(coil, 3, 0.7))
      .join('') +
    sides(pin(40, -64, 0.4, jewel)) +
    blossom(-22, -74, 13, flower) +
    blossom(-6, -80, 8, flower),
  // Two plaited rings beside the ears.
  rings: ({ tone, jewel, flower }) =>
    tone.lock('M-36 -56C-36 -82 -16 -88 0 -88C16 -88 36 -82 36 -56Q0 -74 -36 -56Z') +
    tone.strand('-26 -64 0 -80 26 -64', 2.4) +
    sides(
      plaited(tone, '44 -46 66 -52 78 -24 66 10 48 8 44 -14', 8) +
        piece('M38 -56C46 -66 58 -60 56 -50C50 -42 40 -44 38 -56Z', flower, 70, 1.4) +
        gem(48, -53, 3, jewel),
    ),
  // Hair that stands up in all directions like a firework.
  burst: ({ tone, flower }) =>
    [-58, -38, -19, 0, 19, 38, 58]
      .map((turn, i) =>
        group(
          `rotate(${turn} 0 -66)`,
          tone.lock(
            `M-8 -72C-12 ${-96 - (i % 2) * 8} -4 ${-112 - (i % 2) * 12} 3 ${-128 - (i % 2) * 14}C8 ${-110 - (i % 2) * 10} 12 -92 8 -72Z`,
          ),
          tone.strand(`-2 -78 -3 -98 2 ${-116 - (i % 2) * 12}`, 2),
          dot(3, -130 - (i % 2) * 14, 2.6, i % 2 ? cinnabar.light : gold.light),
        ),
      )
      .join('') +
    piece('M-23 -60C-25 -76 -14 -84 0 -84C14 -84 25 -76 23 -60Q0 -72 -23 -60Z', flower, 70, 1.7) +
    golden('M-22 -70Q0 -82 22 -70L21 -65Q0 -77 -21 -65Z'),
  // Hair held by several writing brushes.
  brushes: ({ tone, flower }) =>
    paintbrush(-38) +
    paintbrush(24) +
    tone.lock('M-36 -58C-52 -84 -30 -106 0 -102C30 -106 52 -84 36 -58Q0 -74 -36 -58Z') +
    tone.strand('-38 -74 -22 -94 0 -82', 2.8) +
    tone.strand('38 -74 22 -94 0 -82', 2.8) +
    piece('M-12 -84Q0 -92 12 -84L10 -66Q0 -74 -10 -66Z', flower, 70, 1.4),
};

export const coiffure = (kind: Coiffure, dressing: Dressing) => dressings[kind](dressing);
