import { ramps, type Ramp } from '../palette.ts';
import { blur, group, line, oval } from '../svg.ts';
import { band, cloth } from './cloth.ts';
import { face } from './face/face.ts';
import { black, toneOf } from './hair/tone.ts';
import { blossom } from './hair/jewels.ts';
import { both, brush, golden, piece } from './line.ts';

const { gold, cinnabar, paper } = ramps;

/** A newborn in its quilt, asleep, about 230 wide and 260 high around (0, 0). */
export function baby(quilt: Ramp = cinnabar): string {
  const tone = toneOf(black);
  const asleep = face({
    woman: false,
    child: true,
    turn: 0.3,
    tan: 0,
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
  return (
    blur(7, oval(6, 126, 100, 12, '#2b1b17', { opacity: 0.4 })) +
    cloth('M0 -134C66 -134 98 -86 96 -28C94 50 62 124 0 126C-62 124 -94 50 -96 -28C-98 -86 -66 -134 0 -134Z', {
      ramp: quilt,
      weave: 'coins',
      folds: ['-70 -60 -76 20 -40 104', '70 -60 76 20 40 104'],
    }) +
    group(
      'translate(0 -44) scale(1.12)',
      asleep,
      tone.lock('M-8 -58C-22 -70 -14 -86 -2 -80C2 -92 18 -84 12 -72C20 -66 14 -56 4 -57Z'),
      brush('-4 -62 -6 -74 2 -80', 2, '#c59c86', 0.5),
    ) +
    cloth('M-92 -10C-60 34 -20 40 12 26C44 14 70 -6 94 -40C96 50 62 124 0 126C-60 124 -92 56 -92 -10Z', {
      ramp: quilt,
      weave: 'coins',
      folds: ['-60 30 -40 80 -10 116', '70 0 54 60 24 112'],
      inside: band('M-96 -14C-60 34 -20 40 12 26C44 14 70 -6 98 -44', 17, { ...paper, mid: gold.mid, dark: gold.dark }),
    }) +
    line('M-86 56Q0 92 86 56', gold.deep, 9) +
    line('M-86 56Q0 92 86 56', gold.mid, 5) +
    both(piece('M2 76C20 58 36 64 34 78C32 92 16 92 2 80Z', gold, 70, 1.6)) +
    golden('M-9 70H9L11 84H-11Z') +
    blossom(-50, 88, 11, paper) +
    blossom(48, 90, 11, paper)
  );
}
