/** "TiroRepayment" gives "TIRO_REPAYMENT". Every capital, digit or sign after the first begins a new word. */
export function toSnakeCase(name: string): string {
  return [...name]
    .map((letter, index) =>
      index > 0 && letter === letter.toUpperCase() ? `_${letter}` : letter.toUpperCase(),
    )
    .join('');
}

/** Lower case, without one leading "/". */
function normalizePathName(name: string): string {
  return name.toLowerCase().replace(/^\//, '');
}

export function normalizePath(routeName: string, prefix: string): string {
  return `${normalizePathName(prefix)}/${normalizePathName(routeName)}`;
}
