/** Makes the separator that stands before the item of that index. */
type Separator<T> = (index: number) => T;

/** The items with a separator between each two. */
export function intersperse<T>(separator: Separator<T>, items: readonly T[]): T[] {
  return items.flatMap((item, index) => (index === 0 ? [item] : [separator(index), item]));
}

/** The items with a separator between each two and at both ends; no items give nothing. */
export function intersperseOuter<T>(separator: Separator<T>, items: readonly T[]): T[] {
  if (items.length === 0) return [];
  return [separator(0), ...intersperse(separator, items), separator(items.length)];
}
