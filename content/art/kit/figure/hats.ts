import { stroke } from '../brush.ts';
import { lighten, mix, ramps, type Ramp } from '../palette.ts';
import { dot, group, line, linear, mirror, oval, path, radial } from '../svg.ts';
import { manHair, topknot } from './hair.ts';

const { gold, cinnabar } = ramps;
const gilt = (angle = 90) => linear([gold.light, gold.mid, gold.dark], angle);
const giltEdge = { stroke: gold.deep, 'stroke-width': 1.3, 'stroke-linejoin': 'round' };
const sides = (draw: string) => draw + mirror(draw);

export type Hat = 'gauze' | 'scholar' | 'coronet' | 'helmet' | 'winged' | 'ribbon';

export function hat(kind: Hat, jewel: Ramp, age: number): { back: string; front: string } {
  const hair = manHair(age);
  const black = { stroke: '#0f0808', 'stroke-width': 2, 'stroke-linejoin': 'round' };
  const weave = linear([
    [0, '#5c5048'],
    [0.4, '#372c2a'],
    [1, '#1b1212'],
  ]);
  switch (kind) {
    // The official's black gauze cap with two stiff wings.
    case 'gauze':
      return {
        back: sides(
          path('M40 -46C66 -58 108 -58 124 -48C130 -42 126 -34 118 -33C96 -30 62 -34 42 -38Z', weave, black) +
            line('M50 -44Q90 -52 118 -43', gold.mid, 1.4, { opacity: 0.7 }),
        ),
        front:
          hair +
          path('M-37 -58C-38 -100 -22 -118 0 -118C22 -118 38 -100 37 -58Z', weave, black) +
          stroke(
            [
              [-22, -66],
              [-24, -96],
              [-6, -112],
            ],
            3.4,
            '#a8998a',
            { opacity: 0.45 },
          ) +
          path(
            'M-46 -30C-48 -62 -34 -74 0 -76C34 -74 48 -62 46 -30C30 -48 -30 -48 -46 -30Z',
            linear(['#4b403b', '#1b1212']),
            black,
          ) +
          line('M-44 -36C-28 -54 28 -54 44 -36', gold.mid, 2.4) +
          path('M-8 -58L0 -70L8 -58L0 -46Z', linear([jewel.light, jewel.mid, jewel.dark]), giltEdge),
      };
    // Soft square cap of a man of letters.
    case 'scholar':
      return {
        back: sides(
          path('M22 -58C44 -40 56 0 58 52L48 56C44 10 34 -24 14 -50Z', linear([jewel.mid, jewel.dark]), {
            stroke: jewel.deep,
            'stroke-width': 1.6,
          }),
        ),
        front:
          hair +
          path(
            'M-40 -50L-34 -122Q0 -134 34 -122L40 -50Q0 -66 -40 -50Z',
            linear([lighten(jewel.dark, 0.16), jewel.dark, jewel.deep], 60),
            {
              stroke: jewel.deep,
              'stroke-width': 2,
            },
          ) +
          path('M-46 -34L-42 -86Q0 -104 42 -86L46 -34Q0 -58 -46 -34Z', linear([jewel.mid, jewel.dark], 70), {
            stroke: jewel.deep,
            'stroke-width': 2,
          }) +
          line('M-45 -40Q0 -64 45 -40', gold.mid, 1.8) +
          line('M0 -95L0 -54', jewel.deep, 1.4, { opacity: 0.5 }) +
          path('M-7 -66h14v12h-14z', linear(['#f4fff2', ramps.jade.mid]), giltEdge),
      };
    // A small gold coronet around the topknot, held by a long pin.
    case 'coronet':
      return {
        back: '',
        front:
          hair +
          topknot(age) +
          line('M-38 -80L38 -86', gold.dark, 4.4) +
          line('M-38 -80L38 -86', gold.light, 1.8) +
          dot(40, -86, 4.4, jewel.mid, giltEdge) +
          path(
            'M-20 -64C-28 -82 -22 -96 -14 -102L-9 -90L0 -108L9 -90L14 -102C22 -96 28 -82 20 -64Q0 -72 -20 -64Z',
            gilt(),
            giltEdge,
          ) +
          oval(0, -81, 5, 6.4, radial([jewel.light, jewel.mid, jewel.dark], 0.35, 0.3, 0.8), giltEdge),
      };
    case 'ribbon':
      return {
        back: sides(
          path('M10 -74C40 -66 62 -30 60 30L50 34C50 -14 34 -48 6 -64Z', linear([jewel.light, jewel.mid, jewel.dark]), {
            stroke: jewel.deep,
            'stroke-width': 1.5,
          }),
        ),
        front:
          hair +
          topknot(age) +
          path('M-19 -62Q0 -74 19 -62L18 -78Q0 -88 -18 -78Z', linear([jewel.light, jewel.mid, jewel.dark]), {
            stroke: jewel.deep,
            'stroke-width': 1.5,
          }) +
          path('M-42 -30Q0 -58 42 -30L42 -23Q0 -50 -42 -23Z', linear([jewel.mid, jewel.dark]), {
            stroke: jewel.deep,
            'stroke-width': 1.3,
          }),
      };
    case 'helmet':
    case 'winged': {
      const steel = linear(
        [
          [0, '#fdf6e8'],
          [0.35, '#b9bcc0'],
          [0.75, '#6b727c'],
          [1, '#3b414b'],
        ],
        65,
      );
      const plume =
        path(
          'M0 -130C-30 -170 -10 -196 22 -190C64 -182 74 -140 60 -96C52 -128 34 -140 0 -130Z',
          linear([cinnabar.light, cinnabar.mid, cinnabar.dark], 50),
          { stroke: cinnabar.deep, 'stroke-width': 1.8 },
        ) +
        stroke(
          [
            [4, -138],
            [30, -168],
            [58, -128],
          ],
          2.6,
          cinnabar.light,
          { opacity: 0.7 },
        ) +
        stroke(
          [
            [0, -148],
            [14, -178],
            [50, -160],
          ],
          2.2,
          cinnabar.deep,
          { opacity: 0.5 },
        );
      const wings = sides(
        [0, 1, 2, 3]
          .map((i) =>
            group(
              `rotate(${i * 13 - 8} 42 -48)`,
              path('M40 -46C62 -62 84 -86 96 -112C96 -82 80 -54 48 -38Z', gilt(40), giltEdge),
            ),
          )
          .join(''),
      );
      return {
        back:
          plume +
          (kind === 'winged' ? wings : '') +
          path('M-48 -20C-58 20 -56 44 -46 62L46 62C56 44 58 20 48 -20Z', linear([cinnabar.dark, cinnabar.deep]), {
            stroke: cinnabar.deep,
            'stroke-width': 1.6,
          }),
        front:
          path(
            'M-47 -28C-50 -84 -30 -112 0 -120C30 -112 50 -84 47 -28Q0 -52 -47 -28Z',
            kind === 'winged'
              ? linear(
                  [
                    [0, gold.light],
                    [0.4, gold.mid],
                    [1, gold.dark],
                  ],
                  65,
                )
              : steel,
            { stroke: '#2b2626', 'stroke-width': 2 },
          ) +
          [-24, 0, 24]
            .map((x) => line(`M${x * 1.15} -40Q${x * 1.1} -86 ${x * 0.2} -116`, '#3b3434', 1.6, { opacity: 0.5 }))
            .join('') +
          path('M-7 -116L0 -146L7 -116Z', gilt(), giltEdge) +
          sides(
            path('M38 -34C54 -24 58 14 46 44C38 46 34 40 35 30C40 8 38 -10 34 -24Z', kind === 'winged' ? gilt(70) : steel, {
              stroke: '#2b2626',
              'stroke-width': 1.8,
            }) +
              [0, 16, 32]
                .map((y) => dot(46 - y * 0.1, y - 8, 1.7, gold.light, { stroke: gold.deep, 'stroke-width': 0.6 }))
                .join(''),
          ) +
          path(
            'M-50 -24C-44 -56 -20 -56 0 -46C20 -56 44 -56 50 -24C34 -40 14 -38 0 -26C-14 -38 -34 -40 -50 -24Z',
            gilt(),
            giltEdge,
          ) +
          dot(0, -44, 6.4, radial(['#ffd9cd', cinnabar.mid, cinnabar.deep], 0.35, 0.3, 0.8), giltEdge),
      };
    }
  }
}

export const hairPaint = (age: number) => mix('#2a1c1b', '#e9e2d6', age > 0.7 ? 0.75 : 0);
