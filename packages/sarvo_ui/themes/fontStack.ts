/** Phones take one family and look for missing glyphs in the system's own fonts. */
export function fontStack(family: string): string {
  return family;
}
