/** A node's place on one axis. What isn't set is undefined. */
export interface Axis {
  pos: number;
  size?: number | undefined;
  near?: number | undefined;
  far?: number | undefined;
  center?: number | undefined;
  anchor?: number | undefined;
  pivot?: number | undefined;
}

/** A length in CSS; nothing for an unset one. */
export const px = (value: number | undefined): string => (value === undefined ? '' : `${value}px`);

/**
 * Near edge and shift. Only text, whose size is the browser's, is shifted: a shift may end between two pixels, and
 * nine-grids show seams there.
 */
export function edge(
  { pos, near, far, center, anchor = 0, pivot }: Axis,
  size: number | undefined,
): [edge: string, shift: string] {
  if (center !== undefined)
    return size === undefined ? [`calc(50% + ${center}px)`, '-50%'] : [`calc(50% + ${center - size / 2}px)`, '0'];
  if ((near ?? far) !== undefined) return [px(near) || 'auto', '0'];
  if (pivot === undefined && anchor && size === undefined) return [px(pos), `${-100 * anchor}%`];
  return [px(pos - (pivot ?? anchor * (size ?? 0))), '0'];
}

/** Scale and rotation keep the edge or centre in place that the node is placed by, unless it has an anchor. */
export function origin({ near, far, center, anchor, pivot }: Axis): string {
  if (pivot !== undefined) return `${pivot}px`;
  return `${100 * (anchor ?? (center !== undefined ? 0.5 : far !== undefined && near === undefined ? 1 : 0))}%`;
}
