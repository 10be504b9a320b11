import type { Endpoint } from './Endpoint.ts';
import type { Arguments } from './toTexts.ts';

/** Fills the endpoint's path. Whatever a value holds, it stays one segment, so it can't name another endpoint. */
export function toPath({ path, table }: Endpoint, values: Arguments): string {
  const filled = path.replace(/\{(\w+)\}/g, (_, name: string) => {
    const codec = table.path?.[name];
    const text = String(codec ? codec.toJson(values[name]) : values[name]);
    if (text === '.' || text === '..') throw new RangeError(`"${text}" can't stand in ${path}`);
    return encodeURIComponent(text);
  });
  return filled.replace(/\/{2,}/g, '/');
}
