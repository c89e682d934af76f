import { createHash } from 'node:crypto';
import svgpath from 'svgpath';

/**
 * Recipes are plain functions that return SVG markup. Gradients, clips and filters are kept here under an id made from
 * their content; a picture takes along those that its markup refers to. So a paint may be made anywhere, once.
 */
const definitions = new Map<string, string>();

export type Attributes = Record<string, string | number | undefined>;
export type Point = readonly [number, number];

export const n = (value: number) => String(Math.round(value * 100) / 100);

/**
 * Opacity of a whole element costs the renderer a layer, and it breaks off when that layer lies far outside the picture. A shape
 * with one paint only looks the same with the opacity on that paint.
 */
function lighter({ opacity, ...rest }: Attributes): Attributes {
  if (opacity === undefined || rest['filter'] !== undefined) return { opacity, ...rest };
  const [filled, drawn] = [rest['fill'] !== 'none', rest['stroke'] !== undefined];
  return filled && drawn ? { opacity, ...rest } : { ...rest, [filled ? 'fill-opacity' : 'stroke-opacity']: opacity };
}

export function el(tag: string, attributes: Attributes, ...children: string[]): string {
  const written = Object.entries(tag === 'g' ? attributes : lighter(attributes))
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => ` ${name}="${typeof value === 'number' ? n(value) : value}"`)
    .join('');
  return children.length ? `<${tag}${written}>${children.join('')}</${tag}>` : `<${tag}${written}/>`;
}

function define(build: (id: string) => string): string {
  const id = 'd' + createHash('sha1').update(build('')).digest('hex').slice(0, 10);
  if (!definitions.has(id)) definitions.set(id, build(id));
  return `url(#${id})`;
}

export type Stop = string | readonly [offset: number, colour: string, opacity?: number];

const stopList = (stops: readonly Stop[]) =>
  stops
    .map((stop, i) => {
      const [offset, colour, opacity] = typeof stop === 'string' ? [i / Math.max(1, stops.length - 1), stop] : stop;
      return el('stop', { offset, 'stop-color': colour, 'stop-opacity': opacity });
    })
    .join('');

/** Linear gradient across a shape's own box; 90 degrees runs from top to bottom. */
export function linear(stops: readonly Stop[], degrees = 90): string {
  const [x, y] = [Math.cos((degrees * Math.PI) / 180) / 2, Math.sin((degrees * Math.PI) / 180) / 2];
  return define((id) => el('linearGradient', { id, x1: 0.5 - x, y1: 0.5 - y, x2: 0.5 + x, y2: 0.5 + y }, stopList(stops)));
}

/** Linear gradient between two points of the drawing, for shapes that must share one light. */
export function linearAt([x1, y1]: Point, [x2, y2]: Point, stops: readonly Stop[]): string {
  return define((id) => el('linearGradient', { id, gradientUnits: 'userSpaceOnUse', x1, y1, x2, y2 }, stopList(stops)));
}

export function radial(stops: readonly Stop[], cx = 0.5, cy = 0.5, r = 0.5): string {
  return define((id) => el('radialGradient', { id, cx, cy, r }, stopList(stops)));
}

/** Radial gradient about a point of the drawing, the same for every shape it fills. */
export function radialAt([cx, cy]: Point, r: number, stops: readonly Stop[]): string {
  return define((id) => el('radialGradient', { id, gradientUnits: 'userSpaceOnUse', cx, cy, r }, stopList(stops)));
}

export function clip(shape: string, ...children: string[]): string {
  return el('g', { 'clip-path': define((id) => el('clipPath', { id }, shape)) }, ...children);
}

/** Lets a drawing sink into what lies behind it between two heights. */
export function sink(from: number, to: number, width: number, top: number, ...children: string[]): string {
  const mask = define((id) =>
    el(
      'mask',
      { id, maskUnits: 'userSpaceOnUse', x: 0, y: top, width, height: to - top },
      el('rect', {
        x: 0,
        y: top,
        width,
        height: to - top,
        fill: linearAt(
          [0, from],
          [0, to],
          [
            [0, '#ffffff'],
            [1, '#000000'],
          ],
        ),
      }),
    ),
  );
  return el('g', { mask }, ...children);
}

/** Keeps of a drawing only what the white of `shape` covers. */
export function masked(shape: string, ...children: string[]): string {
  return el(
    'g',
    {
      mask: define((id) => el('mask', { id, maskUnits: 'userSpaceOnUse', x: -2000, y: -2000, width: 4000, height: 4000 }, shape)),
    },
    ...children,
  );
}

export function pattern(width: number, height: number, tile: string): string {
  return define((id) => el('pattern', { id, patternUnits: 'userSpaceOnUse', width, height }, tile));
}

/**
 * Where shapes lie that nothing moves or turns. The renderer works on a filter's whole region, also where there is nothing to see:
 * the share that is added round a shape which isn't so simple costs a large one most of its time.
 */
function extent(markup: string): readonly [left: number, top: number, right: number, bottom: number] | undefined {
  if (/ transform=|<(?!path|rect|g|\/)/.test(markup)) return undefined;
  const xs: number[] = [];
  const ys: number[] = [];
  for (const [, d] of markup.matchAll(/ d="([^"]+)"/g))
    svgpath(d!)
      .abs()
      .unarc()
      .iterate(([command, ...values]) => {
        if (command === 'H') xs.push(values[0]!);
        else if (command === 'V') ys.push(values[0]!);
        else values.forEach((value, i) => (i % 2 ? ys : xs).push(value));
      });
  for (const [, attributes] of markup.matchAll(/<rect ([^>]+)>/g)) {
    const value = (name: string) => Number(new RegExp(`\\b${name}="([^"]+)"`).exec(attributes!)?.[1] ?? 0);
    xs.push(value('x'), value('x') + value('width'));
    ys.push(value('y'), value('y') + value('height'));
  }
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}

/** `reach` tells how far the filter spreads a drawing beyond itself. */
function filtered(children: readonly string[], reach: number, attributes: Attributes, ...steps: string[]): string {
  const drawing = children.join('');
  const found = extent(drawing);
  const strokes = Array.from(drawing.matchAll(/stroke-width="([^"]+)"/g), ([, width]) => Number(width) / 2);
  const margin = Math.ceil(reach + Math.max(0, ...strokes));
  const region: Attributes = found
    ? {
        filterUnits: 'userSpaceOnUse',
        x: found[0] - margin,
        y: found[1] - margin,
        width: found[2] - found[0] + 2 * margin,
        height: found[3] - found[1] + 2 * margin,
      }
    : reach
      ? { x: '-30%', y: '-30%', width: '160%', height: '160%' }
      : { x: '-5%', y: '-5%', width: '110%', height: '110%' };
  return el('g', { filter: define((id) => el('filter', { id, ...region, ...attributes }, ...steps)) }, drawing);
}

export function blur(radius: number, ...children: string[]): string {
  return filtered(children, radius * 3, {}, el('feGaussianBlur', { stdDeviation: radius }));
}

/** The one shadow of the game: warm ink, light from the upper left. */
export function shadow(size: number, ...children: string[]): string {
  return filtered(
    children,
    size * 2.6,
    {},
    el('feDropShadow', {
      dx: size * 0.35,
      dy: size * 0.8,
      stdDeviation: size * 0.6,
      'flood-color': '#1d0f0b',
      'flood-opacity': 0.5,
    }),
  );
}

/**
 * A drawing with a rim of light and a shadow, so that it stands out from a ground of its own colour. The rim is sharp, because a soft
 * one would make the file larger.
 */
export const setOff = (rim: number, colour: string, size: number, ...children: string[]): string =>
  filtered(
    children,
    size * 2.6,
    {},
    el('feMorphology', { in: 'SourceAlpha', operator: 'dilate', radius: rim, result: 'wide' }),
    el('feFlood', { 'flood-color': colour }),
    el('feComposite', { in2: 'wide', operator: 'in' }),
    el('feDropShadow', {
      dx: size * 0.35,
      dy: size * 0.8,
      stdDeviation: size * 0.6,
      'flood-color': '#1d0f0b',
      'flood-opacity': 0.5,
      result: 'raised',
    }),
    el('feMerge', {}, el('feMergeNode', { in: 'raised' }), el('feMergeNode', { in: 'SourceGraphic' })),
  );

/** Nothing of a drawing but the light along its upper edges. */
export const edgeLight = (wide: number, colour: string, ...children: string[]): string =>
  filtered(
    children,
    wide,
    {},
    el('feOffset', { in: 'SourceAlpha', dx: 0, dy: wide, result: 'lower' }),
    el('feFlood', { 'flood-color': colour }),
    el('feComposite', { in2: 'SourceAlpha', operator: 'in' }),
    el('feComposite', { in2: 'lower', operator: 'out' }),
  );

/** Nothing of a drawing but its outline, filled with one colour. */
export function silhouette(colour: string, ...children: string[]): string {
  return filtered(
    children,
    0,
    { 'color-interpolation-filters': 'sRGB' },
    el('feFlood', { 'flood-color': colour }),
    el('feComposite', { in2: 'SourceAlpha', operator: 'in' }),
  );
}

/** A brighter drawing with a rim of light: how a thing looks while it is pressed. */
export function aglow(size: number, colour: string, ...children: string[]): string {
  return filtered(
    children,
    size * 1.8,
    { 'color-interpolation-filters': 'sRGB' },
    el('feMorphology', { in: 'SourceAlpha', operator: 'dilate', radius: size * 0.3, result: 'fat' }),
    el('feGaussianBlur', { in: 'fat', stdDeviation: size * 0.5, result: 'soft' }),
    el('feFlood', { 'flood-color': colour, result: 'light' }),
    el('feComposite', { in: 'light', in2: 'soft', operator: 'in', result: 'rim' }),
    el(
      'feComponentTransfer',
      { in: 'SourceGraphic', result: 'bright' },
      ...['R', 'G', 'B'].map((channel) => el(`feFunc${channel}`, { type: 'linear', slope: 1.12, intercept: 0.06 })),
    ),
    el('feMerge', {}, el('feMergeNode', { in: 'rim' }), el('feMergeNode', { in: 'bright' })),
  );
}

/** Raises flat shapes into cast metal or carved stone by lighting their blurred outline. */
export function relief(depth: number, shine: string, ...children: string[]): string {
  return filtered(
    children,
    depth * 3,
    {},
    el('feGaussianBlur', { in: 'SourceAlpha', stdDeviation: depth, result: 'height' }),
    el(
      'feSpecularLighting',
      {
        in: 'height',
        surfaceScale: depth * 1.6,
        specularConstant: 0.9,
        specularExponent: 18,
        'lighting-color': shine,
        result: 'shine',
      },
      el('feDistantLight', { azimuth: 235, elevation: 42 }),
    ),
    el('feComposite', { in: 'shine', in2: 'SourceAlpha', operator: 'in', result: 'inside' }),
    el('feComposite', { in: 'SourceGraphic', in2: 'inside', operator: 'arithmetic', k1: 0, k2: 1, k3: 0.85, k4: 0 }),
  );
}

export const group = (transform: string, ...children: string[]) => el('g', { transform }, ...children);
export const move = (x: number, y: number, ...children: string[]) => group(`translate(${n(x)} ${n(y)})`, ...children);
/** Smaller about a point, so that the drawing keeps clear of its picture's edges. */
export const shrink = (share: number, [x, y]: Point, ...children: string[]) =>
  group(`translate(${n(x * (1 - share))} ${n(y * (1 - share))}) scale(${share})`, ...children);
export const fade = (opacity: number, ...children: string[]) => el('g', { opacity }, ...children);
export const mirror = (...children: string[]) => group('scale(-1 1)', ...children);

export function path(d: string, fill: string, attributes: Attributes = {}): string {
  return el('path', { d, fill, ...attributes });
}
export function line(d: string, stroke: string, width: number, attributes: Attributes = {}): string {
  return el('path', {
    d,
    fill: 'none',
    stroke,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
    ...attributes,
  });
}
export function box(
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  fill: string,
  attributes: Attributes = {},
): string {
  return el('rect', { x, y, width, height, rx: radius, fill, ...attributes });
}
export function dot(cx: number, cy: number, r: number, fill: string, attributes: Attributes = {}): string {
  return el('circle', { cx, cy, r, fill, ...attributes });
}
export function oval(cx: number, cy: number, rx: number, ry: number, fill: string, attributes: Attributes = {}): string {
  return el('ellipse', { cx, cy, rx, ry, fill, ...attributes });
}
export const polygon = (points: readonly Point[]) => 'M' + points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L') + 'Z';

export interface Picture {
  width: number;
  height: number;
  svg: string;
}

function definitionsIn(markup: string, found = new Map<string, string>()): Map<string, string> {
  for (const [, id] of markup.matchAll(/url\(#(d[0-9a-f]{10})\)/g)) {
    const definition = definitions.get(id!);
    if (!definition || found.has(id!)) continue;
    found.set(id!, definition);
    definitionsIn(definition, found);
  }
  return found;
}

/** `density` is the number of pixels to a unit of the drawing. */
export function picture(width: number, height: number, draw: () => string, density = 1): Picture {
  const body = draw();
  const defs = el('defs', {}, [...definitionsIn(body).values()].join(''));
  return {
    width,
    height,
    svg: el(
      'svg',
      {
        xmlns: 'http://www.w3.org/2000/svg',
        width: width * density,
        height: height * density,
        viewBox: `0 0 ${width} ${height}`,
      },
      defs,
      body,
    ),
  };
}
