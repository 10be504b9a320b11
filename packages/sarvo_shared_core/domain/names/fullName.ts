/**
 * Joins the parts of a name in an order that the whole module shares. `initFullNameFormat` has to
 * run before the first `toFullName`, which throws otherwise; a later call changes the order for
 * all names after it.
 */
export type FullNameFormat = 'lastMidleFirst' | 'firstMiddleLast';

/** Anyone whose name is known in parts. */
export interface FullNameData {
  readonly firstName?: string | undefined;
  readonly middleName?: string | undefined;
  readonly lastName?: string | undefined;
}

let order: FullNameFormat | undefined;

/** Sets the market's order of names. */
export function initFullNameFormat(format: FullNameFormat): void {
  order = format;
}

export function toFullName({ firstName, middleName, lastName }: FullNameData): string {
  if (order === undefined) throw new Error('The order of names is not set yet');
  const parts = [firstName, middleName, lastName];
  // `filter(Boolean)` drops undefined and empty parts alike, so no double blank appears.
  return (order === 'lastMidleFirst' ? parts.toReversed() : parts).filter(Boolean).join(' ');
}
