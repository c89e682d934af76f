/*
 * Draws the moving pictures: sparks, lanterns, a tapping hand, a sword cut, light, petals and
 * chests, a frame at a time. animation asks for a frame by its number, and loop turns that into a
 * share of the whole, from which most drawings compute their state afresh; nothing is carried from
 * one frame to the next. What looks random comes from a Chance made anew with a fixed seed in each
 * call, so a petal or spark keeps its character through all frames. fine and soft copy a finished
 * recipe and set another density.
 */
import { Chance } from '../../kit/chance.ts';
import { glint } from '../../kit/effects.ts';
import { openChest } from '../../kit/openChest.ts';
import { skinOf } from '../../kit/figure/face/face.ts';
import { folders } from '../../kit/folder.ts';
import { chest } from '../../kit/items/goodsBoxes.ts';
import { letters } from '../../kit/lettering.ts';
import { ramps } from '../../kit/palette.ts';
import { blur, box, dot, fade, group, line, linear, move, n, oval, path, radial, radialAt } from '../../kit/svg.ts';
import { animation, type Recipe } from '../../kit/workshop.ts';

const { cinnabar, gold, indigo, paper, rose, sandal } = ramps;
/**
 * Turns a share of a round into radians. A sine of it has the same value at share 0 and 1, which
 * is why breathing and swinging close without a jump.
 */
const turn = (share: number) => share * Math.PI * 2;

/** Two sparks chase each other round a side button, in a breathing ring of light. */
function buttonGlow(size: number, share: number): string {
  const r = size * 0.4;
  // Swings between 0.2 and 0.9, so the ring never goes out.
  const breath = 0.55 + 0.35 * Math.sin(turn(share));
  const trail = [0, 0.5].flatMap((start) =>
    Array.from({ length: 26 }, (_, i) => {
      // In one loop a spark covers half a round and arrives where the other one began. Its 26 dots
      // trail over 0.275 of a round, and the quarter turn taken off puts the start at the top.
      const a = turn(start + share / 2 - i * 0.011) - Math.PI / 2;
      return dot(
        size / 2 + Math.cos(a) * r,
        size / 2 - 13 + Math.sin(a) * r,
        size * 0.03 * (1 - i / 28),
        i ? '#ffd25e' : '#ffffff',
        { opacity: 1 - i / 26 },
      );
    }),
  );
  // The brightest stop, 0.82 of a disc of 1.22 r, falls at just about r, so the ring glows where
  // the sparks run. Change one of the two numbers and the other has to follow. The breath dims the
  // ring alone, not the sparks.
  return (
    fade(
      breath,
      dot(
        size / 2,
        size / 2 - 13,
        r * 1.22,
        radial([
          [0, '#ffd25e', 0],
          [0.7, '#ffd25e', 0.1],
          [0.82, '#fff3c0', 0.9],
          [0.9, '#ffd25e', 0.4],
          [1, '#ffd25e', 0],
        ]),
      ),
    ) +
    blur(4, ...trail) +
    trail.join('')
  );
}

/** A paper lantern with a sign on it, swinging on its cord. */
const signLantern = (sign: string, share: number) =>
  group(
    `translate(40.5 4) rotate(${n(9 * Math.sin(turn(share)))})`,
    dot(
      0,
      36,
      38,
      radial([
        [0, '#ffcf6a', 0.75],
        [1, '#ffcf6a', 0],
      ]),
    ),
    line('M0 0V12', gold.dark, 3),
    path('M-11 10H11V17H-11ZM-11 56H11V63H-11Z', gold.mid, { stroke: gold.deep, 'stroke-width': 1.6 }),
    path('M-14 16C-34 22 -34 50 -14 57H14C34 50 34 22 14 16Z', linear(['#ff9a5a', cinnabar.mid, cinnabar.dark], 30), {
      stroke: cinnabar.deep,
      'stroke-width': 2,
    }),
    letters(sign, 0, 36, 40, { face: 'heavy', fill: '#fff6d8', edge: cinnabar.deep, edgeWidth: 2.4 }),
  );

/** A hand in a silk cuff that taps; the finger's tip touches the middle of the picture. */
function tappingHand(size: number, frame: number): string {
  // The cast lets skinOf be called with these two fields alone, so the type checker won't tell if
  // it comes to need a third.
  const skin = skinOf({ woman: true, tan: 0.05 } as Parameters<typeof skinOf>[0]);
  const edge = '#6a3122';
  // The dark line beneath is 4 wider and shows as an outline of 2 at either side. Fingers are
  // drawn after the palm, and their skin covers its edge where they join.
  const finger = (d: string, width: number) => line(d, edge, width + 4) + line(d, skin, width);
  // Frame 0 holds the hand 12 away to the lower right; frames 1 and 2 touch.
  const away = frame ? 0 : 12;
  const middle = size / 2;
  // The ring appears with the touch and then spreads: radius 20 and strong in frame 1, radius 38,
  // thinner and fainter in frame 2.
  const ring = frame
    ? dot(middle, middle, frame === 1 ? 20 : 38, 'none', {
        stroke: '#fff3c0',
        'stroke-width': frame === 1 ? 7 : 4,
        opacity: frame === 1 ? 0.95 : 0.5,
      })
    : '';
  // The pointing finger ends close to 0 0, the point round which the group turns. The tilt can
  // therefore be changed without moving the tip from its target; the cuff swings out to the lower
  // right.
  return (
    ring +
    group(
      `translate(${middle + away} ${middle + away}) rotate(-38)`,
      path('M-27 74L27 74L34 112H-34Z', linear([cinnabar.light, cinnabar.mid, cinnabar.dark], 0), {
        stroke: cinnabar.deep,
        'stroke-width': 3,
      }),
      path('M-29 72H29V85H-29Z', linear([gold.light, gold.mid, gold.dark]), { stroke: gold.deep, 'stroke-width': 2.6 }),
      path('M-22 74C-30 54 -26 36 -10 32H14C26 36 28 56 20 74Z', linear([skin, '#eab79c'], 60), {
        stroke: edge,
        'stroke-width': 3,
      }),
      finger('M-3 40L0 8', 14),
      finger('M10 38Q17 32 12 46', 11),
      finger('M20 46Q26 42 20 56', 10),
      finger('M-20 56Q-26 40 -12 38', 11),
    )
  );
}

const risingLight = (size: number, share: number) => {
  // The seed is the same in each frame, so the twelve lights keep their place, start and length.
  // Another draw inside the loop would reshuffle all lights after it.
  const chance = new Chance('rank');
  return (
    dot(
      size / 2,
      size / 2,
      size * 0.46,
      radial([
        [0, '#fffbe0', 1],
        [0.55, '#ffd25e', 0.9],
        [1, '#ffd25e', 0],
      ]),
      // The page shows it at less than half its strength.
      { opacity: 0.7 + 0.3 * Math.sin(turn(share)) },
    ) +
    Array.from({ length: 12 }, () => {
      const [x, start, long] = [chance.between(0.14, 0.86) * size, chance.next(), chance.between(0.14, 0.3) * size];
      // A light that has left at the top comes in again at the bottom. The sine in its opacity is
      // 0 at both ends, which hides that leap.
      const t = (start + share) % 1;
      return box(x, size * (1 - t) - long / 2, size * 0.03, long, 1, '#fffbe0', { opacity: Math.sin(t * Math.PI) });
    }).join('')
  );
};

const treasure = (grade: number) => chest(cinnabar, gold, grade);

/** A sword's cut across a foe: the stroke draws itself, flashes and fades. */
function cut(size: number, share: number): string {
  // The stroke is at full reach from a share of about 0.417, and the fading starts at 0.42, so the
  // cut is drawn out before it pales. In the last of ten frames, at 0.9, fading is about 0.83.
  const [reach, fading] = [Math.min(1, share * 2.4), Math.max(0, (share - 0.42) / 0.58)];
  const blade = (turned: number, wide: number, delay: number) => {
    // The delay holds the second blade back: with 0.35 it begins at a share of about 0.11, and
    // ends at 0.95 of its length. The first is complete at about 0.32. While k is 0 nothing is
    // drawn, so frame 0 shows no blade.
    const k = Math.max(0, Math.min(1, reach * 1.3 - delay));
    // At most 0.94 of the size; the group begins 0.47 left of the middle, so a full blade is
    // centred and grows from one end.
    const long = size * 0.94 * k;
    return k
      ? group(
          `translate(${size / 2} ${size / 2}) rotate(${turned}) translate(${n(-size * 0.47)} 0)`,
          path(
            `M0 0Q${n(long * 0.6)} ${n(-wide)} ${n(long)} 0Q${n(long * 0.6)} ${n(wide * 0.5)} 0 0Z`,
            linear(
              [
                [0, '#ffffff', 0.2],
                [0.7, '#fffbe6', 1],
                [1, '#ffffff', 1],
              ],
              0,
            ),
          ),
        )
      : '';
  };
  const chance = new Chance('cut');
  const flying = Array.from({ length: 18 }, () => {
    // Angle and distance are drawn once for a spark and stay the same over the frames; just the
    // factor 0.3 + share grows, which drives it straight outwards. The sparks stay unseen up to a
    // share of 0.2.
    const [a, far] = [chance.between(0, Math.PI * 2), chance.between(0.12, 0.48) * size * (0.3 + share)];
    return dot(
      size / 2 + Math.cos(a) * far,
      size / 2 + Math.sin(a) * far * 0.8,
      size * chance.between(0.006, 0.018),
      chance.pick(['#ffd25e', '#ff8a3a', '#ffffff']),
      { opacity: (1 - fading) * (share > 0.2 ? 1 : 0) },
    );
  });
  // The glow is the same two blades at twice the width, with their cream swapped for orange in the
  // finished markup. That swap looks for the literal '#fffbe6', so a new colour in blade has to be
  // changed here too. With ten frames the flash shows in frames 4 and 5.
  return fade(
    1 - fading,
    blur(
      size * 0.022,
      fade(0.8, group('scale(1)', blade(-34, size * 0.11, 0), blade(28, size * 0.1, 0.35)).replaceAll('#fffbe6', '#ff8a3a')),
    ),
    blade(-34, size * 0.055, 0),
    blade(28, size * 0.05, 0.35),
    share > 0.3 && share < 0.6
      ? dot(
          size / 2,
          size / 2,
          size * 0.3,
          radial([
            [0, '#ffffff', 0.95],
            [0.4, '#ffd25e', 0.5],
            [1, '#ff8a3a', 0],
          ]),
        )
      : '',
    ...flying,
  );
}

/** An open book that lies on a desk, in a small light, while its pages turn. It is seen as the desk is, from slightly above. */
const leafing = (share: number) => {
  const [near, far] = [92, 68];
  /** The pages rise from the edge and sink into the fold. */
  const across = (y: number, from: 'M' | 'L', way: 1 | -1) =>
    `${from}${60 - way * 52} ${y}Q${60 - way * 26} ${y - 11} 60 ${y - 1}Q${60 + way * 26} ${y - 11} ${60 + way * 52} ${y}`;
  // Ten columns of writing, in pairs at equal distance from the fold at 60: the first pair stands
  // at 46 and 74.
  const columns = [14, 21, 28, 35, 42].flatMap((out) => [60 - out, 60 + out]);
  // The leaf's free edge travels on half an ellipse from x 10 to 110 and is 40 high at the middle
  // of the turn.
  const [x, rise] = [60 - Math.cos(share * Math.PI) * 50, Math.sin(share * Math.PI) * 40];
  // Paper lags behind the hand.
  const bend = 60 + (x - 60) * 0.35 + rise * 0.2;
  // Gives the bending point and the end of a curve that starts at the fold. Halfway, with x at 60
  // and a rise of 40, the bend lies at 68, so the leaf still bulges when its edge is upright.
  const edge = (y: number) => `${n(bend)} ${n(y - 6 - rise * 0.7)} ${n(x)} ${n(y - rise)}`;
  // Painted from the bottom up: light, cover, the thickness of the paper, the open pages, fold and
  // writing, then the turning leaf over all. The far edge of a page is run from right to left, so
  // that the closed outline doesn't cross itself. The leaf's near edge repeats the sums of edge in
  // reverse order, because it leads back to the fold; a change of the bend belongs in both.
  return (
    oval(
      60,
      74,
      58,
      25,
      radial([
        [0, '#fff3c0', 0.9],
        [1, '#ffd25e', 0],
      ]),
    ) +
    path(`M4 ${near + 5}H116L113 ${far}H7Z`, linear([indigo.mid, indigo.deep]), { stroke: indigo.deep, 'stroke-width': 2 }) +
    path(`${across(near + 3, 'M', 1)}${across(far, 'L', -1)}Z`, paper.deep) +
    path(`${across(near, 'M', 1)}${across(far, 'L', -1)}Z`, linear(['#fffaf0', '#ecd9ae']), {
      stroke: sandal.deep,
      'stroke-width': 1.6,
    }) +
    line(`M60 ${far}V${near}`, sandal.mid, 1.8) +
    line(columns.map((at) => `M${at} ${far}V${near - 9}`).join(''), sandal.mid, 1.3, { opacity: 0.8 }) +
    path(
      `M60 ${far - 1}Q${edge(far)}L${n(x)} ${n(near - rise)}Q${n(bend)} ${n(near - 6 - rise * 0.7)} 60 ${near - 1}Z`,
      '#fffdf6',
      {
        stroke: sandal.mid,
        'stroke-width': 1.6,
        'stroke-linejoin': 'round',
      },
    )
  );
};

/** A column of light that falls on a book and closes in a ring. */
const descent = (share: number) => {
  const [w, h] = [120, 170];
  // The light lands at a share of about 0.56, in frame 6 of ten. Math.min makes the value exactly
  // 1 from then on, which the test for the ring relies on.
  const fall = Math.min(1, share * 1.8);
  // From 0.7 on everything pales, to a third in the last frame. While it falls, the column ends in
  // a bright oval; once landed, the ring takes its place and widens, from 44 to 56 between shares
  // 0.6 and 0.9, which still fits the half width of 60.
  return fade(
    share > 0.7 ? (1 - share) / 0.3 : 1,
    // Its foot is as round as the ring that it falls into.
    path(
      `M${w / 2 - 24} 0V${n(h * 0.86 * fall - 8)}A24 8 0 0 0 ${w / 2 + 24} ${n(h * 0.86 * fall - 8)}V0Z`,
      linear(
        [
          [0, '#ffffff', 0],
          [0.2, '#ffd25e', 0.7],
          [0.5, '#ffffff', 0.95],
          [0.8, '#ffd25e', 0.7],
          [1, '#ffffff', 0],
        ],
        0,
      ),
    ),
    fall < 1 ? oval(w / 2, h * 0.86 * fall - 8, 24, 8, '#ffffff', { opacity: 0.8 }) : '',
    fall === 1
      ? `<ellipse cx="${w / 2}" cy="${h * 0.86}" rx="${n(20 + share * 40)}" ry="${n(6 + share * 12)}" fill="none" stroke="#fff3c0" stroke-width="4"/>`
      : '',
  );
};

const climbing = (size: number, share: number) =>
  [0, 1, 2]
    .map((i) => {
      // The three arrows follow each other a third of the way apart, so one takes the place of the
      // next after a third of the loop. Each is invisible when it leaps from the top to the
      // bottom.
      const t = (share + i / 3) % 1;
      const y = size * (0.95 - t * 0.9);
      return path(
        `M${n(size * 0.26)} ${n(y)}L${n(size / 2)} ${n(y - size * 0.2)}L${n(size * 0.74)} ${n(y)}L${n(size * 0.74)} ${n(y + size * 0.1)}L${n(size / 2)} ${n(y - size * 0.1)}L${n(size * 0.26)} ${n(y + size * 0.1)}Z`,
        linear(['#fffbe0', gold.mid]),
        { opacity: Math.sin(t * Math.PI) },
      );
    })
    .join('');

/** Petals that drift from the upper right, for feasts. */
const drifting = (width: number, height: number, share: number) => {
  const chance = new Chance('banquet');
  return Array.from({ length: 16 }, () => {
    // A petal drifts left by half the width while it falls, so the starts reach to 1.1, beyond the
    // right edge.
    const [start, x, size, spin] = [chance.next(), chance.between(0.1, 1.1), chance.between(0.5, 1), chance.between(0, 360)];
    const t = (start + share) % 1;
    // The 260 degrees aren't a full turn, and the place jumps as well when t wraps; neither shows,
    // since the petal's opacity is 0 there.
    return group(
      `translate(${n(width * (x - t * 0.5))} ${n(height * t)}) rotate(${n(spin + t * 260)}) scale(${n(size)})`,
      path('M-9 0C-6 -7 5 -7 9 0C5 5 -5 6 -9 0Z', chance.pick([rose.light, rose.mid, '#fff0ee']), {
        opacity: Math.sin(t * Math.PI),
      }),
    );
  }).join('');
};

/** The burst of a caught sky lantern. */
const burst = (size: number, share: number) =>
  fade(
    1 - share * share,
    Array.from({ length: 14 }, (_, i) => {
      const a = turn(i / 14);
      // The root makes the glints shoot out and then slow down: at 300 they go from 18 to about
      // 132 in the last frame. Odd ones stay at 0.72 of that, which gives two rings; an even
      // number keeps them alternating all the way round.
      const far = size * (0.06 + 0.4 * Math.sqrt(share)) * (i % 2 ? 0.72 : 1);
      // A glint is placed by its corner, so half its size of 0.14 is taken off to centre it.
      return move(size / 2 + Math.cos(a) * far - size * 0.07, size / 2 + Math.sin(a) * far - size * 0.07, glint(size * 0.14));
    }).join(''),
    dot(
      size / 2,
      size / 2,
      size * 0.4 * (0.3 + share),
      radialAt([size / 2, size / 2], size * 0.4 * (0.3 + share), [
        [0, '#ffffff', 0.9 * (1 - share)],
        [0.5, '#ffd25e', 0.4],
        [1, '#ffd25e', 0],
      ]),
    ),
  );

/** For animations that the game shows enlarged. */
const fine = (sheet: Recipe): Recipe => ({ ...sheet, density: 2 });
/** For light alone. */
const soft = (sheet: Recipe): Recipe => ({ ...sheet, density: 0.5 });

/**
 * The share stops short of 1, at 0.9 for ten frames, since 1 would show the first picture twice in
 * a closed loop. The number given here has to be the one given to animation.
 */
const loop = (frames: number, draw: (share: number) => string) => (frame: number) => draw(frame / frames);

/**
 * The shaking chest turns about 64 116, a point at its foot, which lands at 29.5 51.9. At rest
 * that comes to a shift of about 2 2, the same as in the opening animation, so one can follow the
 * other without a jump. Opening divides by 7, not 8, because its last frame has to reach 1. In the
 * progress bar Math.min keeps the gradient's stops from passing 1 when the gleam nears the right
 * end.
 */
export const motion = folders({
  'def/assets/basic': {
    'home_icon.png': soft(
      animation(
        164,
        166,
        12,
        loop(12, (share) => buttonGlow(164, share)),
      ),
    ),
    'main_task_exclamation.png': animation(
      81,
      81,
      8,
      loop(8, (share) => signLantern('!', share)),
    ),
    'main_task_question.png': animation(
      81,
      81,
      8,
      loop(8, (share) => signLantern('?', share)),
    ),
    'fight_boss.png': soft(
      animation(
        360,
        360,
        10,
        loop(10, (share) => cut(360, share)),
      ),
    ),
    'light_down.png': fine(animation(120, 170, 10, loop(10, descent))),
    'up.png': animation(
      120,
      120,
      9,
      loop(9, (share) => climbing(120, share)),
    ),
    'book_effect.png': fine(animation(120, 100, 10, loop(10, leafing))),
  },
  'def/assets/preload': {
    'progressBar.png': animation(
      120,
      24,
      8,
      loop(8, (share) =>
        box(
          0,
          0,
          120,
          24,
          12,
          linear(
            [
              [0, '#ffffff', 0],
              [share, '#ffffff', 0.1],
              [Math.min(1, share + 0.12), '#ffffff', 0.8],
              [Math.min(1, share + 0.24), '#ffffff', 0],
            ],
            0,
          ),
        ),
      ),
    ),
  },
  'def/assets/story': { 'guide_finger.png': animation(250, 250, 3, (frame) => tappingHand(250, frame)) },
  'def/assets/user': {
    'upgrade_level.png': fine(
      animation(
        90,
        90,
        10,
        loop(10, (share) => risingLight(90, share)),
      ),
    ),
  },
  'def/assets/mission': {
    'shaking_animation.png': fine(
      animation(60, 60, 8, (frame) =>
        group(`translate(29.5 51.9) rotate(${[0, 8, -8, 6, -5, 0, 0, 0][frame]}) scale(0.43) translate(-64 -116)`, treasure(4)),
      ),
    ),
    'open_animation.png': fine(
      animation(60, 60, 8, (frame) => group('translate(2 2) scale(0.43)', openChest(frame / 7, Math.sin((frame / 8) * Math.PI)))),
    ),
  },
  'def/assets/world/restaurant': {
    'flower.png': fine(
      animation(
        300,
        360,
        10,
        loop(10, (share) => drifting(300, 360, share)),
      ),
    ),
  },
  'def/assets/festival': {
    'festival_star.png': animation(
      300,
      300,
      10,
      loop(10, (share) => burst(300, share)),
    ),
  },
});
