let collator: Intl.Collator | undefined;

/** Sorts by the alphabet of the device's language. `localeCompare` reads its rules anew for each pair on Android. */
export function compareTexts(one: string, other: string): number {
  collator ??= new Intl.Collator();
  return collator.compare(one, other);
}
