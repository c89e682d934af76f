/** Methods that the oldest supported browsers (see the README) lack. Newer syntax is translated by the build. */
const additions = {
  toReversed(this: readonly unknown[]): unknown[] {
    return [...this].reverse();
  },
  toSorted(this: readonly unknown[], order?: (a: unknown, b: unknown) => number): unknown[] {
    return [...this].sort(order);
  },
  toSpliced(this: readonly unknown[], ...how: [start: number, count: number, ...items: unknown[]]): unknown[] {
    const copy = [...this];
    copy.splice(...how);
    return copy;
  },
  with(this: readonly unknown[], at: number, item: unknown): unknown[] {
    const copy = [...this];
    copy[at < 0 ? at + copy.length : at] = item;
    return copy;
  },
};
for (const [name, value] of Object.entries(additions)) {
  // oxlint-disable-next-line no-extend-native
  if (!(name in Array.prototype)) Object.defineProperty(Array.prototype, name, { value, writable: true, configurable: true });
}
