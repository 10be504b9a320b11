/** What the app calls and the phones' engine lacks. An ordinary assignment would show up in every `for … in`. */
if (!('toSorted' in Array.prototype)) {
  Object.defineProperty(Array.prototype, 'toSorted', {
    configurable: true,
    writable: true,
    value: function toSorted<T>(this: readonly T[], compare?: (one: T, other: T) => number): T[] {
      return Array.from(this).sort(compare);
    },
  });
}

export {};
