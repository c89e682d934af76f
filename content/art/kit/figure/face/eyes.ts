import { mix } from '../../palette.ts';
import { clip, dot, group, line, n, oval, path, radial } from '../../svg.ts';
import { brush } from '../line.ts';

export type Eyes = 'almond' | 'phoenix' | 'round' | 'gentle' | 'heavy' | 'keen' | 'calm' | 'laughing' | 'tired';

interface Cut {
  wide: number;
  /** Height of the upper and the lower lid. */
  up: number;
  low: number;
  /** Degrees by which the outer corner is raised. */
  tilt: number;
  iris: number;
}

const cuts: Record<Exclude<Eyes, 'laughing'>, Cut> = {
  almond: { wide: 11.2, up: 6.6, low: 5, tilt: 0, iris: 5.6 },
  phoenix: { wide: 13.4, up: 5.4, low: 3.6, tilt: 7, iris: 5.1 },
  round: { wide: 10.6, up: 9, low: 7, tilt: -1, iris: 6.9 },
  gentle: { wide: 11.4, up: 6.6, low: 5, tilt: -8, iris: 5.8 },
  heavy: { wide: 12, up: 3.6, low: 4.8, tilt: -3, iris: 5.6 },
  keen: { wide: 11.8, up: 4.4, low: 3.2, tilt: 6, iris: 4.7 },
  calm: { wide: 12, up: 4.8, low: 4.4, tilt: 1, iris: 5.1 },
  tired: { wide: 11, up: 4.6, low: 5, tilt: -5, iris: 4.9 },
};

const lash = '#2a1d1b';

export interface EyeColours {
  iris: string;
  lid: string;
}

export type Bearer = 'man' | 'woman' | 'child';

/** One eye, its outer corner to the right, which it looks at by `glance`. Women and children have larger ones, and women longer lashes. */
export function eye(kind: Eyes, bearer: Bearer, { iris: tint, lid }: EyeColours, glance = 0): string {
  const bright = bearer !== 'man';
  const lashes = bearer === 'woman';
  if (kind === 'laughing')
    return (
      brush('-11 2.6 -5 -3.6 2 -5 8 -2.4 12.6 2.8', bright ? 4.2 : 3.8, lash, 1, 0.3, 0.15) +
      brush('-7 7 1 8.6 8 6.6', 1.2, lid, 0.6)
    );
  const cut = cuts[kind];
  const grow = bright ? 1.16 : 1;
  const [w, up, low, iris] = [cut.wide * (bright ? 1.02 : 0.9), cut.up * grow, cut.low * grow, cut.iris * grow];
  const opening = `M${n(-w)} 2.4C${n(-w * 0.62)} ${n(-up * 0.95)} ${n(w * 0.25)} ${n(-up * 1.3)} ${n(w)} -2C${n(w * 0.7)} ${n(low * 0.8)} ${n(-w * 0.35)} ${n(low * 1.15)} ${n(-w)} 2.4Z`;
  const height = -up * 0.08;
  const aim = glance * (w - iris * 0.5);
  return group(
    `rotate(${n(-cut.tilt)})`,
    path(opening, '#fffaf2'),
    clip(
      path(opening, '#000'),
      dot(
        0.2 + aim,
        height,
        iris,
        radial(
          [
            [0, mix(tint, '#ffe2a8', 0.35)],
            [0.5, tint],
            [1, mix(tint, '#140a0a', 0.75)],
          ],
          0.5,
          0.82,
          0.68,
        ),
      ),
      dot(0.2 + aim, height - 0.2, iris * 0.44, '#140b0b'),
      path(`M${n(-w)} -12H${n(w + 3)}V${n(-up * 0.5)}Q0 ${n(-up * 0.86)} ${n(-w)} 3Z`, '#5a3528', { opacity: 0.34 }),
    ),
    dot(aim - iris * 0.34, height - iris * 0.4, iris * 0.31, '#ffffff'),
    dot(aim + iris * 0.4, height + iris * 0.4, iris * 0.15, '#ffffff', { opacity: 0.75 }),
    brush(
      `${-w - 0.8} 3.2 ${-w * 0.55} ${-up * 0.56} ${w * 0.15} ${-up * 0.98} ${w * 0.78} ${-up * 0.62} ${w + (lashes ? 4.6 : 1)} ${lashes ? -5.6 : -0.8}`,
      bright ? 4.1 : 3.5,
      lash,
      1,
      0.22,
      0.05,
    ),
    lashes ? brush(`${w * 0.62} ${-up * 0.66} ${w * 0.95} ${-up * 0.9} ${w + 3.2} ${-up - 2.4}`, 1.9, lash, 0.9, 0.4, 0.02) : '',
    line(`M${n(-w * 0.5)} ${n(low * 0.98)}Q${n(w * 0.35)} ${n(low * 1.12)} ${n(w * 0.9)} 0.4`, lid, 1, { opacity: 0.65 }),
    line(`M${n(-w * 0.72)} ${n(-up * 0.98)}Q${n(w * 0.1)} ${n(-up * 1.68)} ${n(w * 1.02)} ${n(-up * 0.9)}`, lid, 1, {
      opacity: 0.7,
    }),
    kind === 'heavy'
      ? path(
          `M${n(-w - 0.6)} 2.6C${n(-w * 0.6)} ${n(-up - 6.4)} ${n(w * 0.5)} ${n(-up - 7)} ${n(w + 1)} -3C${n(w * 0.25)} ${n(-up * 1.3)} ${n(-w * 0.62)} ${n(-up * 0.95)} ${n(-w)} 2.4Z`,
          lid,
          { opacity: 0.34 },
        )
      : '',
    kind === 'tired'
      ? line(`M${n(-w * 0.6)} ${n(low + 4)}Q0 ${n(low + 7)} ${n(w * 0.8)} ${n(low + 1)}`, lid, 1.1, { opacity: 0.6 })
      : '',
    bright ? oval(0, low + 3, w * 0.7, 1.4, '#ffffff', { opacity: 0.25 }) : '',
  );
}
