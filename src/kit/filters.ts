/** A 4 x 5 colour matrix as a filter: rows for red, green, blue and alpha, the last column an offset of 0 to 255. */
export function colorMatrix(rows: readonly number[]): string {
  const values = rows.map((value, i) => (i % 5 === 4 ? value / 255 : value)).join(' ');
  const id = `matrix-${values.replace(/[^\d-]/g, '_')}`;
  if (!document.getElementById(id)) {
    document.body.insertAdjacentHTML(
      'beforeend',
      `<svg width="0" height="0" style="position:absolute"><filter id="${id}" color-interpolation-filters="sRGB">` +
        `<feColorMatrix values="${values}"/></filter></svg>`,
    );
  }
  return `url(#${id})`;
}
