import { ramps } from '../palette.ts';
import { gilt, wire } from '../surfaces.ts';
import { blur, group, line, linear, oval, path } from '../svg.ts';
import { band, cloth } from './cloth.ts';
import { face, skinOf } from './face/face.ts';
import { childHair } from './hair/child.ts';
import { black } from './hair/tone.ts';
import { blossom } from './hair/jewels.ts';
import { both, brush, golden, piece } from './line.ts';

const { cinnabar, gold, jade, paper, sandal } = ramps;

/** A newborn with a tiger's cap, asleep in its cradle, about 260 wide and 290 high around (0, 0). */
export function baby(): string {
  const infant = { woman: false, child: true, tan: 0 };
  const asleep = face({
    ...infant,
    turn: 0.3,
    age: 0,
    shape: 'round',
    eyes: 'laughing',
    iris: black,
    brows: 'short',
    nose: 'small',
    mood: 'smile',
    beard: 'none',
    mark: 'rosy',
    hairColour: black,
    look: { eyes: 0, apart: 0, jaw: 0, brows: 0, mouth: 0 },
  });
  const skin = skinOf(infant);
  /** The cap's flaps keep ears and hair warm. */
  const flap =
    piece('M-48 -19C-57 0 -58 28 -46 38C-40 42 -36 36 -37 28C-39 10 -39 -6 -34 -24Z', cinnabar, 60, 1.8) +
    brush('-34 -23 -39.5 0 -38 32', 6, '#fffaf0', 1, 0.7, 0.6);
  const edge = { stroke: sandal.deep, 'stroke-width': 2.6, 'stroke-linejoin': 'round' } as const;
  const lacquer = linear([cinnabar.mid, cinnabar.dark, cinnabar.deep]);
  const headboard =
    'M-108 20V-62C-108 -84 -92 -88 -80 -88C-66 -112 -34 -118 0 -118C34 -118 66 -112 80 -88C92 -88 108 -84 108 -62V20Z';
  const front = 'M-126 30Q0 70 126 30L110 104Q0 134 -110 104Z';
  const fist =
    path('M17 7C15 -5 24 -10 31 -8C40 -8 43 2 39 9C33 14 21 14 17 7Z', skin, { stroke: '#a5705c', 'stroke-width': 1.8 }) +
    line('M24 -7Q23 -1 25 3M31 -7Q31 -1 32 3', '#a5705c', 1.3);
  return (
    blur(7, oval(6, 134, 122, 9, '#2b1b17', { opacity: 0.45 })) +
    path(headboard, lacquer, edge) +
    line(headboard, gilt(70), 3, { transform: 'translate(0 2) scale(0.93)' }) +
    // The pillow.
    piece('M-88 -44C-96 -8 -92 20 -78 26H78C92 20 96 -8 88 -44C60 -58 -60 -58 -88 -44Z', jade, 80, 2.2) +
    group(
      'translate(0 -48) scale(1.08)',
      asleep,
      childHair('tiger', cinnabar).front,
      both(flap),
      brush('-38 -13 -20 -18 0 -20 20 -18 38 -13', 5, '#fffaf0', 1, 0.8, 0.8),
    ) +
    cloth('M-106 44C-112 8 -70 4 -40 13Q0 24 40 13C70 4 112 8 106 44L100 90H-100Z', {
      ramp: cinnabar,
      weave: 'coins',
      folds: ['-74 14 -60 40 -66 84', '72 14 58 40 62 84'],
      ridges: ['-30 34 -26 56 -30 84'],
      inside: band('M-114 30C-84 0 -60 8 -40 14Q0 28 40 14C60 8 84 0 114 30', 20, { ...paper, dark: paper.mid }),
    }) +
    both(group('translate(0 16)', fist)) +
    path(front, lacquer, edge) +
    line('M-113 42Q0 80 113 42L101 96Q0 124 -101 96Z', gold.mid, 2) +
    both(wire('M24 84C40 62 66 66 62 80C58 90 48 84 52 78M62 80C76 60 98 66 92 78', 3.4)) +
    blossom(0, 84, 15, paper) +
    line('M-126 30Q0 70 126 30', gold.deep, 10) +
    line('M-126 30Q0 70 126 30', gold.mid, 6) +
    path('M-138 100Q0 152 138 100L134 114Q0 166 -134 114Z', lacquer, edge) +
    line('M-130 107Q0 158 130 107', gold.mid, 2) +
    both(piece('M112 114V-8H128V108Z', { ...cinnabar, light: cinnabar.mid }, 0, 2.2) + golden('M110 -8C106 -24 134 -24 130 -8Z'))
  );
}
