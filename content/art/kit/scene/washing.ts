import { ramps, type RampName } from '../palette.ts';
import { line, linear, move, n, path } from '../svg.ts';

const { sandal } = ramps;

/** Lengths of dyed silk that dry on a frame; (x, y) is its left foot. */
export const dyedSilk = (x: number, y: number, width: number, tall: number) => {
  const tones: readonly RampName[] = ['cinnabar', 'gold', 'indigo', 'rose', 'jade', 'plum'];
  const step = width / tones.length;
  return move(
    x,
    y,
    line(`M0 0V${-tall - 10}M${width} 0V${-tall - 10}`, sandal.deep, tall * 0.075),
    line(`M0 0V${-tall - 10}M${width} 0V${-tall - 10}`, sandal.light, tall * 0.03),
    tones
      .map((tone, i) => {
        const { light, mid, dark, deep } = ramps[tone];
        const [left, right, sway] = [i * step + step * 0.1, (i + 1) * step - step * 0.08, (i % 2 ? 1 : -1) * step * 0.1];
        const foot = -tall * (0.12 + (i % 3) * 0.06);
        return path(
          `M${n(left)} ${-tall}H${n(right)}C${n(right + sway)} ${n(-tall * 0.7)} ${n(right - sway)} ${n(-tall * 0.4)} ${n(right + sway)} ${n(foot)}Q${n((left + right) / 2)} ${n(foot + 9)} ${n(left + sway)} ${n(foot)}C${n(left - sway)} ${n(-tall * 0.4)} ${n(left + sway)} ${n(-tall * 0.7)} ${n(left)} ${-tall}Z`,
          linear([light, mid, dark, mid], 10),
          { stroke: deep, 'stroke-width': 2.2 },
        );
      })
      .join(''),
    line(`M-8 ${-tall}H${width + 8}`, sandal.deep, tall * 0.06),
    line(`M-8 ${-tall - 1}H${width + 8}`, sandal.light, tall * 0.024),
  );
};
