const addressLine = /^ {0,3}\[((?:[^[\]\\]|\\.)+)\]:\s*\S/;
const brackets = /\[((?:[^[\]\\]|\\.)+)\]/g;

const keyOf = (name: string) => name.trim().replace(/\s+/g, ' ').toLowerCase();

/**
 * `[our site][1]` may have its address further down: `[1]: https://…`. Gives what to put before a part of the text, so
 * that it can be read alone.
 */
export function addressLinesOf(source: string): (part: string) => string {
  const lines = new Map<string, string>();
  let mayBegin = true;
  for (const line of source.split(/\r\n?|\n/)) {
    const name: string | undefined = mayBegin ? addressLine.exec(line)?.[1] : undefined;
    if (name !== undefined && !lines.has(keyOf(name))) lines.set(keyOf(name), line);
    mayBegin = name !== undefined || line.trim() === '';
  }
  return (part) => {
    if (lines.size === 0) return '';
    const names = new Set(Array.from(part.matchAll(brackets), ([, name = '']) => keyOf(name)));
    const named = [...names].flatMap((name) => lines.get(name) ?? []);
    return named.length > 0 ? `${named.join('\n')}\n\n` : '';
  };
}
