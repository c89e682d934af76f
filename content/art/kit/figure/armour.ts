import { band, cloth } from './cloth.ts';
import { gilt, giltEdge, neck, skirtFolds, type Body, type Dress } from './dress.ts';
import { contour, mix, ramps } from '../palette.ts';
import { clip, dot, group, line, linear, mirror, path, pattern, radial } from '../svg.ts';

const { gold, cinnabar } = ramps;

/** The beast head that guards belts, shoulders and doors. */
export function beast(scale: number): string {
  const half =
    path('M0 -20C8 -26 16 -30 26 -24C22 -20 24 -14 28 -10C32 2 26 16 14 22Q6 28 0 27Z', gilt(60)) +
    path('M4 -7Q13 -17 23 -9Q14 -10 9 -4Z', gold.deep) +
    dot(13, -4, 3.1, '#fff6df') +
    dot(12.4, -3.8, 1.7, '#3a1a10') +
    path('M2 12Q12 12 18 6Q17 19 2 19Z', '#5a1210') +
    path('M7 11.6L10 17L13 10.4Z', '#fff6df') +
    line('M19 -2Q25 2 23 10', gold.deep, 1.6);
  return group(
    `scale(${scale})`,
    path(
      'M0 -20C8 -26 16 -30 26 -24C22 -20 24 -14 28 -10C32 2 26 16 14 22Q6 28 0 27C-6 28 -6 28 -14 22C-26 16 -32 2 -28 -10C-24 -14 -22 -20 -26 -24C-16 -30 -8 -26 0 -20Z',
      gold.dark,
      { stroke: gold.deep, 'stroke-width': 3 },
    ),
    half,
    mirror(half),
    path('M-5 2Q0 -8 5 2Q6 8 0 9Q-6 8 -5 2Z', gold.light, { stroke: gold.deep, 'stroke-width': 1 }),
    path('M0 -22L4 -14L0 -8L-4 -14Z', cinnabar.mid, { stroke: gold.deep, 'stroke-width': 1 }),
  );
}

/** Lamellar armour over a war robe, with a cloak. */
export function armour({ robe, trim, skin }: Dress, golden: boolean): Body {
  const metal = golden ? gold : ramps.silver;
  const plate = linear(
    [
      [0, metal.light],
      [0.5, metal.mid],
      [1, metal.dark],
    ],
    65,
  );
  const metalEdge = { stroke: mix(metal.deep, '#2b1b17', 0.35), 'stroke-width': 2, 'stroke-linejoin': 'round' };
  const scales = pattern(
    18,
    20,
    [20, 10, 0, -10]
      .flatMap((y) =>
        (y % 20 ? [-9, 9] : [0]).map((x) =>
          path(
            `M${x} ${y - 2}V${y + 7}Q${x} ${y + 16} ${x + 9} ${y + 16}Q${x + 18} ${y + 16} ${x + 18} ${y + 7}V${y - 2}Z`,
            plate,
            {
              stroke: metal.deep,
              'stroke-width': 1.4,
            },
          ),
        ),
      )
      .join(''),
  );
  const panel = (d: string, edge = trim) =>
    path(d, metal.dark) +
    path(d, scales) +
    clip(
      path(d, '#000'),
      path(
        d,
        linear([
          [0, '#fff6df', 0.25],
          [0.5, '#fff6df', 0],
          [1, '#1d0f0b', 0.5],
        ]),
      ),
      line(d, gold.mid, 15),
      line(d, mix(edge.mid, edge.dark, 0.5), 11),
    ) +
    line(d, contour(edge.deep), 2.4);
  const guard =
    path('M58 92C88 82 116 104 122 150C112 170 92 176 76 170C66 144 58 120 58 92Z', plate, metalEdge) +
    line('M64 106Q92 104 116 134M68 124Q92 124 116 150M73 144Q92 146 108 162', metal.deep, 1.8, { opacity: 0.7 }) +
    line('M61 94C88 86 113 106 119 149', gold.light, 2.6) +
    group('translate(92 122) rotate(24)', beast(0.62));
  return {
    back: cloth(
      'M-66 96C-116 210 -176 380 -232 520C-216 548 -178 556 -150 544C-120 574 -70 584 -30 570Q60 596 132 560C140 420 118 220 66 96Z',
      {
        ramp: trim,
        folds: [
          [
            [-84, 150],
            [-130, 340],
            [-190, 550],
          ],
          [
            [-74, 170],
            [-104, 360],
            [-136, 556],
          ],
          [
            [92, 170],
            [108, 360],
            [106, 580],
          ],
        ],
        ridges: [
          [
            [-92, 170],
            [-150, 360],
            [-212, 520],
          ],
        ],
        inside: band('M-240 508C-216 536 -178 544 -150 532C-120 562 -70 572 -30 558Q60 584 140 548', 14, robe),
      },
    ),
    front:
      [-1, 1]
        .map(
          (side) =>
            path(
              `M${side * 14} 520L${side * 62} 520L${side * 66} 596Q${side * 60} 614 ${side * 36} 614L${side * 16} 612Z`,
              linear(['#5a4a44', '#221817']),
              { stroke: '#120a0a', 'stroke-width': 2 },
            ) +
            line(`M${side * 14} 536L${side * 63} 536`, gold.mid, 4) +
            line(`M${side * 16} 606L${side * 62} 606`, '#f7ecd2', 3.6),
        )
        .join('') +
      cloth('M-62 220C-76 320 -92 430 -98 530Q-48 548 0 540Q48 548 98 530C92 430 76 320 62 220Z', {
        ramp: robe,
        weave: 'clouds',
        folds: skirtFolds,
        inside: band('M-104 518Q-48 536 0 528Q48 536 104 518', 18, trim),
      }) +
      panel('M8 232L68 232C82 310 92 390 96 448Q56 470 18 452Z') +
      mirror(panel('M8 232L68 232C82 310 92 390 96 448Q56 470 18 452Z')) +
      neck(skin) +
      panel('M-24 78C-44 90 -62 94 -74 106L-68 238L68 238L74 106C62 94 44 90 24 78Q0 104 -24 78Z') +
      [-1, 1]
        .map(
          (side) =>
            line(`M${side * 50} 98L${side * 18} 150L${side * 56} 214`, cinnabar.deep, 11) +
            line(`M${side * 50} 98L${side * 18} 150L${side * 56} 214`, cinnabar.mid, 7) +
            line(`M${side * 50} 98L${side * 18} 150L${side * 56} 214`, gold.mid, 1.6),
        )
        .join('') +
      group(
        'translate(0 164)',
        dot(0, 0, 33, gilt(55), giltEdge),
        dot(
          0,
          0,
          26,
          radial(
            [
              [0, '#ffffff'],
              [0.45, ramps.silver.light],
              [1, ramps.silver.dark],
            ],
            0.34,
            0.3,
            0.85,
          ),
          { stroke: gold.deep, 'stroke-width': 2 },
        ),
        Array.from({ length: 12 }, (_, i) => group(`rotate(${i * 30})`, dot(0, -29.5, 1.7, gold.light))).join(''),
        line('M-14 -6C-10 -16 2 -18 8 -14', '#ffffff', 3.4, { opacity: 0.9 }),
      ) +
      path(
        'M-30 68C-44 84 -56 96 -50 108C-24 98 -12 116 0 122C12 116 24 98 50 108C56 96 44 84 30 68Q0 104 -30 68Z',
        linear([cinnabar.light, cinnabar.mid, cinnabar.dark]),
        { stroke: cinnabar.deep, 'stroke-width': 2 },
      ) +
      path('M-6 112L0 104L6 112L0 124Z', gilt(), giltEdge) +
      path('M-74 220Q0 238 74 220L74 246Q0 264 -74 246Z', linear([cinnabar.mid, cinnabar.deep]), {
        stroke: cinnabar.deep,
        'stroke-width': 2,
      }) +
      line('M-73 225Q0 243 73 225M-73 241Q0 259 73 241', gold.mid, 2) +
      group('translate(0 246)', beast(1)) +
      [1, -1]
        .map((side) =>
          group(
            `scale(${side} 1)`,
            cloth('M74 130C102 138 116 172 118 214L90 260L66 240Z', {
              ramp: robe,
              folds: [
                [
                  [84, 160],
                  [96, 200],
                  [90, 246],
                ],
              ],
            }),
            guard,
          ),
        )
        .join(''),
  };
}
