export interface Range {
  readonly start: number;
  readonly end: number;
}

export type Thumb = keyof Range;

/** Moves a thumb, but not past the other one. */
export function moveThumb(range: Range, thumb: Thumb, value: number): Range {
  return thumb === 'start'
    ? { ...range, start: Math.min(value, range.end) }
    : { ...range, end: Math.max(value, range.start) };
}
