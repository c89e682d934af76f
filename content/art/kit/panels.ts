import { lighten, mix, ramps, type Ramp, type RampName } from './palette.ts';
import { nocturne, nocturneSize } from './scene/nocturne.ts';
import { cloudCorner, gilt, notched, plaque, watermark } from './surfaces.ts';
import { blur, box, clip, dot, fade, group, line, linear, mirror, move, n, path, shadow } from './svg.ts';

const { gold, cinnabar, sandal, paper } = ramps;

/** Dark silk: the quiet ground under light text. */
export const silk = ({ dark, deep }: Ramp) => mix(dark, deep, 0.72);

/** A shade along all four edges of a page, made of gradients: blurring an area of that size would take very long. */
function dusk(width: number, height: number): string {
  const [reach, falling] = [90, [0.35, 0.29, 0.2, 0.12, 0.06, 0.024, 0.007, 0]];
  const fade = (degrees: number) =>
    linear(
      falling.map((share, i) => [i / (falling.length - 1), '#120a08', share]),
      degrees,
    );
  return (
    box(0, 0, reach, height, 0, fade(0)) +
    box(width - reach, 0, reach, height, 0, fade(180)) +
    box(0, 0, width, reach, 0, fade(90)) +
    box(0, height - reach, width, reach, 0, fade(270))
  );
}

/** The body of a full page: dark silk with a lake under the moon woven into its foot. As a nine-grid cut at 15. */
export function pageBody(width: number, height: number, tone: RampName): string {
  const ramp = ramps[tone];
  const field = path(`M0 0H${width}V${height}H0Z`, '#000');
  return (
    box(0, 0, width, height, 0, linear([mix(ramp.dark, ramp.deep, 0.4), silk(ramp), ramp.deep])) +
    clip(
      field,
      // On a low page text and controls would cover the lake.
      height > 1000 ? move(0, height - nocturneSize[1], nocturne(tone)) : '',
      watermark(`M0 0H${width}V${height}H0Z`, ramp.mid, 0.07),
      dusk(width, height),
    ) +
    box(0, 0, width, 4, 0, ramp.deep) +
    box(6.5, 6.5, width - 13, height - 13, 4, 'none', { stroke: gold.deep, 'stroke-width': 4 }) +
    box(6.5, 6.5, width - 13, height - 13, 4, 'none', { stroke: gold.mid, 'stroke-width': 1.8 })
  );
}

/** The lacquered beam above a full page, with a key pattern and a gold sill. */
export function pageTop(width: number, height: number): string {
  const key = (x: number) => `M${x} ${height - 20}v-14h26v10h-14v-5h6`;
  return (
    box(0, 0, width, height, 0, linear([sandal.deep, mix(cinnabar.deep, sandal.deep, 0.5), cinnabar.deep, cinnabar.dark])) +
    watermark(`M0 0H${width}V${height - 44}H0Z`, cinnabar.light, 0.12) +
    box(0, height - 42, width, 30, 0, linear([mix(cinnabar.deep, '#1d0f0b', 0.35), cinnabar.deep])) +
    line(Array.from({ length: Math.ceil(width / 40) }, (_, i) => key(i * 40 + 8)).join(''), gold.dark, 2.6, { opacity: 0.8 }) +
    box(0, height - 44, width, 3, 0, gilt(90)) +
    box(0, height - 13, width, 9, 0, gilt(90), { stroke: gold.deep, 'stroke-width': 1.6 }) +
    box(
      0,
      height - 4,
      width,
      4,
      0,
      linear([
        [0, '#120a08', 0.8],
        [1, '#120a08', 0.3],
      ]),
    )
  );
}

/** Lacquer frame of a dialog round dark silk. As a nine-grid cut at 65: all ornament lies within the corners. */
export function dialogFrame(width: number, height: number, lining: RampName, wood: RampName): string {
  const ramp = ramps[wood];
  const [rim, field] = [notched(3, 3, width - 6, height - 6, 20), notched(24, 24, width - 48, height - 48, 16)];
  const corner = group('translate(1 1)', cloudCorner(62));
  return (
    path(rim, linear([mix(ramp.dark, ramp.mid, 0.25), ramp.dark, ramp.deep])) +
    line(rim, gold.deep, 6.5) +
    line(rim, gilt(80), 3.8) +
    line(notched(12, 12, width - 24, height - 24, 18), gold.mid, 1.4, { opacity: 0.7 }) +
    path(field, silk(ramps[lining])) +
    clip(path(field, '#000'), blur(7, line(field, '#0d0706', 18, { opacity: 0.6 }))) +
    line(field, gold.deep, 4.6) +
    line(field, gilt(80), 2.4) +
    [
      [1, 1, 0, 0],
      [-1, 1, width, 0],
      [1, -1, 0, height],
      [-1, -1, width, height],
    ]
      .map(([sx, sy, x, y]) => group(`translate(${x} ${y}) scale(${sx} ${sy})`, corner))
      .join('')
  );
}

/**
 * A field let into a dark page or dialog, for texts and lists. `edge` is the widest corner that its nine-grid allows. Through one
 * that isn't opaque the scene of the page shows where a list ends.
 */
export function inlay(width: number, height: number, tone: RampName, edge = 10, opacity = 1): string {
  const ramp = ramps[tone];
  const d = notched(2, 2, width - 4, height - 4, edge * 0.7);
  return (
    (opacity < 1 ? path(d, mix(ramp.deep, '#120a08', 0.6), { opacity }) : path(d, mix(ramp.deep, '#120a08', 0.3))) +
    clip(path(d, '#000'), blur(edge * 0.3, line(d, '#0a0504', edge * 0.7, { opacity: 0.7 }))) +
    line(d, gold.deep, 3) +
    line(d, mix(gold.dark, gold.mid, 0.5), 1.6)
  );
}

/** A sheet of rice paper with a gold line: rows and cards whose text is dark. */
export function sheet(width: number, height: number, bite = 14, marked = true): string {
  const d = notched(4, 3, width - 8, height - 10, bite);
  return (
    shadow(
      3,
      path(d, linear([lighten(paper.light, 0.2), paper.mid, mix(paper.mid, paper.dark, 0.5)]), {
        stroke: gold.deep,
        'stroke-width': 2,
      }),
    ) +
    (marked ? watermark(d, paper.dark, 0.3) : '') +
    line(notched(10, 9, width - 20, height - 22, bite * 0.8), gold.mid, 1.8)
  );
}

/** A row in dark lacquer with a gold rim: rows and cards whose text is light. */
export function slab(width: number, height: number, tone: RampName, bite = 14): string {
  const ramp = ramps[tone];
  const d = notched(4, 3, width - 8, height - 10, bite);
  return (
    shadow(3, path(d, linear([mix(ramp.dark, ramp.mid, 0.35), ramp.dark, mix(ramp.dark, ramp.deep, 0.7)]))) +
    watermark(d, ramp.light, 0.08) +
    clip(path(d, '#000'), blur(5, line(d, ramp.deep, 12, { opacity: 0.75 }))) +
    line(d, gold.deep, 4.6) +
    line(d, gilt(80), 2.6) +
    line(notched(10, 9, width - 20, height - 22, bite * 0.8), gold.mid, 1.2, { opacity: 0.5 })
  );
}

/** A band of dark silk that fades at both ends, between two gold threads. As a nine-grid cut at `edge` above and below. */
export function band(width: number, height: number, tone: RampName = 'sandal', edge = 40): string {
  const deep = mix(ramps[tone].deep, '#120a08', 0.35);
  const faded = (colour: string, opacity: number) =>
    linear(
      [
        [0, colour, 0],
        [0.16, colour, opacity],
        [0.84, colour, opacity],
        [1, colour, 0],
      ],
      0,
    );
  const knot = 'M-46 0H-16C-16 -12 -2 -14 0 -4C2 -14 16 -12 16 0H46M-16 0C-12 9 -2 8 0 2C2 8 12 9 16 0';
  // The knot rises 14 above its thread, and must stay within the picture.
  const small = Math.min(1, (edge * 0.3) / 14);
  const thread = (y: number, way: number) =>
    box(0, y - 1.5, width, 3, 0, faded(gold.mid, 1)) +
    box(0, y + way * 7 - 0.6, width, 1.2, 0, faded(gold.mid, 0.55)) +
    move(
      width / 2,
      y,
      group(`scale(${n(small)} ${n(small * way)})`, line(knot, gold.deep, 6), line(knot, gold.mid, 3), dot(0, 1, 4, gold.light)),
    );
  return (
    box(0, edge * 0.3, width, height - edge * 0.6, 0, faded(deep, 0.9)) + thread(edge * 0.3, 1) + thread(height - edge * 0.3, -1)
  );
}

/** Name plate of dialogs and pages with cloud ends; stretches in its middle when cut at the ends. */
export const plate = (width: number, height: number, tone: RampName) =>
  plaque(width / 2, height / 2 - 3, width - height * 0.86, height - 18, ramps[tone]);

/** A dark channel for numbers and bars, its ends round. */
export function channel(width: number, height: number, rim = 3): string {
  const r = height / 2;
  return (
    box(0.8, 0.8, width - 1.6, height - 1.6, r, gilt(88), { stroke: gold.deep, 'stroke-width': 1.6 }) +
    box(
      rim + 0.6,
      rim + 0.6,
      width - 2 * rim - 1.2,
      height - 2 * rim - 1.2,
      r - rim,
      linear(['#120a08', sandal.deep, sandal.dark]),
    )
  );
}

/** What fills a channel of the same size; its light stays at the upper edge, clear of the numbers written on it. */
export function filling(width: number, height: number, tone: RampName, rim = 3): string {
  const ramp = ramps[tone];
  const [w, h] = [width - 2 * rim - 1.2, height - 2 * rim - 1.2];
  return (
    box(
      rim + 0.6,
      rim + 0.6,
      w,
      h,
      h / 2,
      linear([
        [0, ramp.mid],
        [0.42, mix(ramp.mid, ramp.dark, 0.6)],
        [1, mix(ramp.dark, ramp.deep, 0.4)],
      ]),
    ) + box(rim + h * 0.4, rim + h * 0.08, w - h * 0.8, h * 0.1, h * 0.05, ramp.light, { opacity: 0.8 })
  );
}

/** A fine separating line that fades at both ends, with a bead in its middle. */
export const rule = (width: number, height: number, colour: string = gold.mid) =>
  box(
    0,
    height / 2 - 1,
    width,
    2,
    0,
    linear(
      [
        [0, colour, 0],
        [0.2, colour, 0.9],
        [0.8, colour, 0.9],
        [1, colour, 0],
      ],
      0,
    ),
  );

/** Speech bubble of rice paper; `tail` tells where along its lower edge it points down, unless it gets one that moves. */
export function bubble(width: number, height: number, tail?: number, tone?: RampName): string {
  const [b, r, x] = [height - 30, 24, (tail ?? 0) * width];
  const tip = tail === undefined ? '' : `H${n(x + 20)}L${n(x - 4)} ${b + 22}L${n(x - 12)} ${b}`;
  const d = `M${4 + r} 4H${width - 4 - r}Q${width - 4} 4 ${width - 4} ${4 + r}V${b - r}Q${width - 4} ${b} ${width - 4 - r} ${b}${tip}H${4 + r}Q4 ${b} 4 ${b - r}V${4 + r}Q4 4 ${4 + r} 4Z`;
  const ramp = tone && ramps[tone];
  return (
    shadow(
      2.4,
      path(d, linear(ramp ? [ramp.mid, ramp.dark, ramp.deep] : [paper.light, paper.mid]), {
        stroke: gold.deep,
        'stroke-width': 3.4,
      }),
    ) +
    line(d, gold.mid, 1.6) +
    fade(0.6, box(12, 11, width - 24, b - 19, 17, 'none', { stroke: ramp ? gold.light : gold.mid, 'stroke-width': 1.2 }))
  );
}

/** Lies over the lower edge of a bubble of rice paper, 4 below its own top. */
export function bubbleTail(): string {
  const sides = 'M4 4L22 26L40 4';
  return path(`${sides}V0H4Z`, paper.mid) + line(sides, gold.deep, 3.4) + line(sides, gold.mid, 1.6);
}

/** A tab that stands on the panel below it. At rest it is wood with a trace of its colour. */
export function tabSkin(width: number, height: number, tone: RampName, lit: boolean): string {
  const ramp = ramps[tone];
  const top = lit ? 4 : 14;
  const d = `M6 ${height}V${top + 18}A18 18 0 0 0 24 ${top}H${width - 24}A18 18 0 0 0 ${width - 6} ${top + 18}V${height}`;
  const curl = 'M0 0C14 -16 34 -8 28 6C24 16 10 12 14 4M-4 8C-22 10 -24 -10 -8 -10M-4 8H34';
  const ends = [1, -1].map((side) =>
    move(
      width / 2 + side * (width / 2 - 46),
      height * 0.56,
      side > 0 ? mirror(line(curl, ramp.light, 2.4)) : line(curl, ramp.light, 2.4),
    ),
  );
  return (
    path(
      d,
      linear(
        lit
          ? [lighten(ramp.mid, 0.3), ramp.mid, ramp.dark]
          : [mix(ramp.deep, sandal.dark, 0.4), mix(ramp.deep, sandal.deep, 0.6)],
      ),
    ) +
    fade(lit ? 0.3 : 0.12, ...ends) +
    line(d, gold.deep, 6) +
    line(d, lit ? gilt(90) : gold.dark, 3.2)
  );
}

/** A darker, upright name plate: names are written on it from top to bottom. */
export function hangingPlate(width: number, height: number, tone: RampName = 'cinnabar'): string {
  const ramp = ramps[tone];
  const d = notched(7, 18, width - 14, height - 44, 10);
  return (
    line(`M${width / 2} 2V20`, gold.dark, 4) +
    dot(width / 2, 8, 6, gilt(60), { stroke: gold.deep, 'stroke-width': 1.6 }) +
    line(`M${width / 2} ${height - 28}V${height - 6}`, cinnabar.mid, 7) +
    line(`M${width / 2 - 6} ${height - 18}V${height - 4}M${width / 2 + 6} ${height - 18}V${height - 4}`, cinnabar.mid, 3) +
    shadow(2.4, path(d, linear([ramp.mid, ramp.dark, ramp.deep], 0))) +
    line(d, gold.deep, 5) +
    line(d, gilt(80), 3) +
    line(notched(13, 24, width - 26, height - 56, 8), gold.mid, 1.2, { opacity: 0.7 })
  );
}

/** A ribbon across the upper left corner, for a word written at a slant. */
export function cornerRibbon(size: number, tone: RampName): string {
  const ramp = ramps[tone];
  const d = `M${n(size * 0.5)} 2H${size - 2}L2 ${size - 2}V${n(size * 0.5)}Z`;
  return (
    shadow(2, path(d, linear([ramp.mid, ramp.dark], 45))) +
    line(`M${n(size * 0.55)} 5L5 ${n(size * 0.55)}M${size - 8} 5L5 ${size - 8}`, gold.mid, 2) +
    line(d, gold.deep, 1.6)
  );
}

/** The dark band behind speeches and results, as wide as the page, with a gold edge and a cloud knot at its top. */
export function speechBand(width: number, height: number, tone: RampName = 'sandal'): string {
  const ramp = ramps[tone];
  const knot =
    'M-70 0C-70 -18 -46 -20 -40 -6C-34 -26 -2 -28 0 -8C2 -28 34 -26 40 -6C46 -20 70 -18 70 0M-40 -6C-42 6 -26 8 -24 0M40 -6C42 6 26 8 24 0';
  return (
    box(
      0,
      14,
      width,
      height - 22,
      0,
      linear([
        [0, mix(ramp.dark, ramp.deep, 0.75), 0.97],
        [0.5, mix(ramp.deep, '#120a08', 0.25), 0.95],
        [1, mix(ramp.deep, '#120a08', 0.4), 0.95],
      ]),
    ) +
    watermark(`M0 26H${width}V${height - 16}H0Z`, ramp.light, 0.07) +
    box(0, 12, width, 6, 0, gilt(90), { stroke: gold.deep, 'stroke-width': 1.6 }) +
    box(0, 24, width, 1.4, 0, gold.mid, { opacity: 0.6 }) +
    box(0, height - 12, width, 6, 0, gilt(90), { stroke: gold.deep, 'stroke-width': 1.6 }) +
    box(0, height - 19, width, 1.4, 0, gold.mid, { opacity: 0.6 }) +
    group(
      `translate(${width / 2} 24) scale(0.72)`,
      line(knot, gold.deep, 11),
      line(knot, gold.mid, 6),
      line(knot, gold.light, 2, { transform: 'translate(-0.6 -1)' }),
    )
  );
}

/** Lacquer with a key pattern, on which a speech band stands; its upper 8 lie over the band's foot. */
export function plinth(width: number, height: number): string {
  const key = (x: number) => `M${x} ${height - 14}v-20h28v14h-16v-7h8`;
  return (
    box(0, 0, width, height, 0, linear([cinnabar.deep, mix(cinnabar.deep, '#120a08', 0.6)])) +
    line(Array.from({ length: width / 40 }, (_, i) => key(i * 40 + 6)).join(''), gold.dark, 2.6, { opacity: 0.7 }) +
    box(0, 0, width, 4, 0, gilt(90))
  );
}

/** A silk ribbon with swallow tails, for headings. */
export function titleRibbon(width: number, height: number, tone: RampName): string {
  const ramp = ramps[tone];
  const [top, bottom, cut] = [height * 0.06, height * 0.84, height * 0.34];
  const tail = `M${n(cut * 0.2)} ${n(top + height * 0.12)}H${n(height)}V${n(bottom + height * 0.1)}H${n(cut * 0.2)}L${n(cut)} ${n((top + bottom) / 2 + height * 0.11)}Z`;
  const body = `M${n(height * 0.62)} ${n(top)}H${n(width - height * 0.62)}V${n(bottom)}H${n(height * 0.62)}Z`;
  const end = path(tail, linear([ramp.dark, ramp.deep], 0), { stroke: gold.dark, 'stroke-width': 2.4 });
  return shadow(
    3,
    end,
    move(width, 0, mirror(end)),
    path(body, linear([ramp.mid, mix(ramp.mid, ramp.dark, 0.6), ramp.dark]), { stroke: gold.deep, 'stroke-width': 2.4 }),
    watermark(body, ramp.light, 0.12),
    line(
      `M${n(height * 0.62)} ${n(top + 7)}H${n(width - height * 0.62)}M${n(height * 0.62)} ${n(bottom - 7)}H${n(width - height * 0.62)}`,
      gold.mid,
      2.6,
    ),
    line(
      `M${n(height * 0.62)} ${n(top + 12)}H${n(width - height * 0.62)}M${n(height * 0.62)} ${n(bottom - 12)}H${n(width - height * 0.62)}`,
      gold.light,
      1,
      { opacity: 0.6 },
    ),
  );
}

/** A lacquer card whose upper strip, set off by a gold line, takes a title. */
export function titledSlab(width: number, height: number, tone: RampName, strip: number, bite = 16): string {
  const ramp = ramps[tone];
  const body = notched(4, 3, width - 8, height - 10, bite);
  return (
    slab(width, height, tone, bite) +
    clip(
      path(body, '#000'),
      box(6, 5, width - 12, strip - 5, 0, linear([mix(cinnabar.mid, ramp.mid, 0.2), cinnabar.dark, cinnabar.deep], 0)),
      watermark(`M6 5H${width - 6}V${strip}H6Z`, cinnabar.light, 0.14),
      box(0, strip - 2, width, 4, 0, gilt(0), { stroke: gold.deep, 'stroke-width': 1.2 }),
    ) +
    line(body, gold.deep, 4.6) +
    line(body, gilt(80), 2.6)
  );
}
