import { aside } from '../../aside.ts';
import { fingerprint, type Made, withVersions } from '../../store.ts';
import { box, clip, move, picture } from './svg.ts';

/** One frame of an animation: where it lies on the sheet, and where in the untrimmed frame it belongs. */
export interface Frame {
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
  readonly offsetX: number;
  readonly offsetY: number;
}

export interface Recipe {
  readonly width: number;
  readonly height: number;
  readonly draw: () => string;
  /** Pixels to a unit: more for small pictures that the game shows enlarged, half for soft lights, which then weigh a third. */
  readonly density?: number;
  /** Only the sheet of an animation has them. */
  readonly frames?: readonly Frame[];
}

/**
 * Pictures by the path the client asks for, "def/assets/item_icon/item_10690.png". The paths keep the endings that data and
 * layouts name, but every picture is sent as WebP: browsers go by the content, and it weighs a tenth.
 */
export type Catalogue = ReadonlyMap<string, Recipe>;

/**
 * An animation as a recipe: `draw` paints one frame, and what sticks out of it is cut off. Put the sheet into a catalogue as
 * ".../NAME.png"; the atlas file with the key "NAME_atlas" that tells where each frame lies appears by itself.
 */
export function animation(width: number, height: number, count: number, draw: (frame: number) => string): Recipe {
  // Scaled pictures are read half a pixel beyond a frame's edge.
  const gap = 2;
  const columns = Math.ceil(Math.sqrt((count * height) / width));
  const frames = Array.from({ length: count }, (_, i): Frame => {
    const [x, y] = [(i % columns) * (width + gap), Math.floor(i / columns) * (height + gap)];
    return { x, y, w: width, h: height, offsetX: 0, offsetY: 0 };
  });
  const cell = box(0, 0, width, height, 0, '#ffffff');
  return {
    width: columns * (width + gap) - gap,
    height: Math.ceil(count / columns) * (height + gap) - gap,
    frames,
    draw: () => frames.map(({ x, y }, i) => move(x, y, clip(cell, draw(i)))).join(''),
  };
}

/** Raise its number when the renderer's settings change, so that stored pictures are made anew. */
const press = `${withVersions('@resvg/resvg-js', 'sharp')}, 3`;

/** A recipe changes only with its code, and then it is another object. */
const names = new WeakMap<Recipe, string>();

/**
 * Drawing the SVG takes a few milliseconds, turning it into pixels takes most of the time. So the SVG names the stored pixels, and
 * there is no list of what a picture depends on.
 */
export function paint(recipe: Recipe): Made {
  const draw = () => picture(recipe.width, recipe.height, recipe.draw, recipe.density).svg;
  const known = names.get(recipe);
  if (known) return { name: known, make: () => aside('print', draw()) };
  const svg = draw();
  const name = fingerprint(`${press}\n${svg}`);
  names.set(recipe, name);
  return { name, make: () => aside('print', svg) };
}
