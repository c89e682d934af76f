import type { Catalogue, Recipe } from './workshop.ts';

/** A picture as a row of a table: its size, its drawing, and its density if that isn't 1. */
export type Row = readonly [width: number, height: number, draw: () => string, density?: number];

/** Pictures by folder and file name. An animation is no row but a recipe of its own. */
export const folders = (tables: Readonly<Record<string, Readonly<Record<string, Row | Recipe>>>>): Catalogue =>
  new Map(
    Object.entries(tables).flatMap(([folder, rows]) =>
      Object.entries(rows).map(([file, row]): [string, Recipe] => {
        if (!Array.isArray(row)) return [`${folder}/${file}`, row as Recipe];
        const [width, height, draw, density = 1] = row as Row;
        return [`${folder}/${file}`, { width, height, draw, density }];
      }),
    ),
  );
