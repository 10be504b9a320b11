/** A picture as a part of a larger one: `size` wide, its upper left corner at `x` and `y`. */
export function place(markup: string, x: number, y: number, size: number): string {
  const width = Number(/viewBox="0 0 ([\d.]+)/.exec(markup)?.[1] ?? size);
  const content = markup.slice(markup.indexOf('>') + 1, markup.lastIndexOf('<'));
  return `<g transform="translate(${x} ${y}) scale(${size / width})">${content}</g>`;
}
