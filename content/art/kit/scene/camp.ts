import { mix, ramps, type RampName } from '../palette.ts';
import { blur, box, dot, group, line, linear, move, n, oval, path } from '../svg.ts';

const { gold, sandal, cinnabar } = ramps;

/** Shape of a banner cloth at one moment of the wind; `phase` runs from 0 to 1. */
function cloth(length: number, width: number, phase: number, tails = false): string {
  const at = (k: number, across: number) => {
    const lift = Math.sin((k * 1.6 - phase) * Math.PI * 2) * length * 0.07 * (0.25 + k);
    return `${n(k * length)} ${n(across * width + lift)}`;
  };
  const steps = Array.from({ length: 11 }, (_, i) => i / 10);
  const end = tails ? `L${at(0.78, 0.5)}` : '';
  return `M${steps.map((k) => at(k, 0)).join('L')}${end}L${[...steps]
    .reverse()
    .map((k) => at(k, 1))
    .join('L')}Z`;
}

/** A banner on its pole; (x, y) is the pole's foot. `phase` tells the moment of its wave, 0 to 1. */
export function banner(x: number, y: number, tall: number, tone: RampName = 'cinnabar', phase = 0.2, word = ''): string {
  const ramp = ramps[tone];
  const [long, wide] = [tall * 0.46, tall * 0.3];
  const d = cloth(long, wide, phase, true);
  return move(
    x,
    y,
    line(`M0 0V${-tall}`, sandal.deep, tall * 0.045),
    line(`M${-tall * 0.006} 0V${-tall}`, sandal.light, tall * 0.016),
    path(`M${n(-tall * 0.025)} ${-tall}L0 ${n(-tall * 1.09)}L${n(tall * 0.025)} ${-tall}Z`, gold.mid, {
      stroke: gold.deep,
      'stroke-width': 1,
    }),
    group(
      `translate(2 ${n(-tall * 0.97)})`,
      path(d, linear([ramp.light, ramp.mid, ramp.dark], 20), { stroke: ramp.deep, 'stroke-width': Math.max(1, tall * 0.014) }),
      word ? '' : dot(long * 0.4, wide * 0.5, wide * 0.2, gold.mid, { stroke: ramp.deep, 'stroke-width': 1 }),
    ),
  );
}

/** A round felt tent of the steppe; (x, y) is the middle of its foot. */
export function tent(x: number, y: number, size: number, tone: RampName = 'paper'): string {
  const ramp = ramps[tone];
  const trim = tone === 'paper' ? cinnabar : gold;
  return move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      blur(4, oval(10, 2, 62, 12, '#1d0f0b', { opacity: 0.4 })),
      path('M-50 -2V-34Q0 -22 50 -34V-2Q0 12 -50 -2Z', linear([ramp.mid, mix(ramp.light, ramp.mid, 0.3), ramp.dark], 0), {
        stroke: ramp.deep,
        'stroke-width': 2,
      }),
      path('M-54 -33Q-30 -72 -9 -78H9Q30 -72 54 -33Q0 -20 -54 -33Z', linear([ramp.light, ramp.mid, ramp.dark], 50), {
        stroke: ramp.deep,
        'stroke-width': 2,
      }),
      line('M-28 -28Q-18 -60 -7 -77M28 -28Q18 -60 7 -77M0 -26V-77', ramp.deep, 1.4, { opacity: 0.7 }),
      line('M-51 -31Q0 -18 51 -31', trim.dark, 5.5),
      line('M-51 -31Q0 -18 51 -31', trim.mid, 2.4, { 'stroke-dasharray': '5 4' }),
      path('M-12 5V-20Q0 -27 12 -20V5Z', linear([sandal.dark, sandal.deep]), { stroke: trim.dark, 'stroke-width': 3 }),
      oval(0, -78, 10, 4, sandal.deep, { stroke: trim.dark, 'stroke-width': 2.4 }),
    ),
  );
}

/** A war tent with a pointed roof and a striped hem. */
export function pavilion(x: number, y: number, size: number, tone: RampName = 'cinnabar'): string {
  const ramp = ramps[tone];
  return move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      blur(4, oval(10, 2, 60, 11, '#1d0f0b', { opacity: 0.4 })),
      path('M-46 0L-42 -44H42L46 0Q0 10 -46 0Z', linear([ramp.mid, ramp.light, ramp.dark], 0), {
        stroke: ramp.deep,
        'stroke-width': 2,
      }),
      path('M-54 -40Q-18 -62 0 -98Q18 -62 54 -40Q0 -26 -54 -40Z', linear([ramp.light, ramp.mid, ramp.dark], 40), {
        stroke: ramp.deep,
        'stroke-width': 2,
      }),
      line('M0 -96Q-8 -58 -24 -34M0 -96Q8 -58 24 -34', ramp.deep, 1.6, { opacity: 0.6 }),
      Array.from({ length: 9 }, (_, i) =>
        path(`M${-54 + i * 12} ${n(-40 + Math.sin(((i + 0.5) / 9) * Math.PI) * 11)}h12l-6 12Z`, gold.mid, {
          stroke: gold.deep,
          'stroke-width': 1,
        }),
      ).join(''),
      path('M0 4Q-16 2 -14 -30H0H14Q16 2 0 4Z', linear([sandal.deep, '#120a08']), { stroke: gold.dark, 'stroke-width': 2 }),
      path('M-4 -96H4L0 -108Z', gold.mid, { stroke: gold.deep, 'stroke-width': 1.2 }),
    ),
  );
}

/** A fence of sharpened logs, seen from the front. */
export const palisade = (x: number, y: number, width: number, tall = 34) =>
  move(
    x,
    y,
    box(4, -2, width, 7, 3, '#1d0f0b', { opacity: 0.3 }),
    Array.from({ length: Math.round(width / 11) }, (_, i) => {
      const h = tall - ((i * 7) % 5);
      return path(
        `M${i * 11} 2V${-h}L${i * 11 + 5} ${-h - 8}L${i * 11 + 10} ${-h}V2Z`,
        linear([sandal.light, sandal.mid, sandal.dark], 0),
        {
          stroke: sandal.deep,
          'stroke-width': 1.4,
        },
      );
    }).join(''),
    box(-2, -tall * 0.62, width + 4, 6, 2, sandal.mid, { stroke: sandal.deep, 'stroke-width': 1.4 }),
  );
