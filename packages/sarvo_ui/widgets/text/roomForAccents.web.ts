import type { TextStyle } from 'react-native';

// A text that is clipped so does not make room for its neighbours by itself.
const oneLine = { overflow: 'clip', overflowClipMargin: '4px', minWidth: 0 };
// Room above only: below, the first line that is left out would show.
const manyLines = { overflow: 'visible', clipPath: 'inset(-4px 0 0 0)' };

/** A limit of lines makes the browser cut the text at its box, and with it the accents of "Ổ" and "Ễ". */
export function roomForAccents(maxLines: number | undefined): TextStyle | undefined {
  if (maxLines === undefined) return undefined;
  return (maxLines === 1 ? oneLine : manyLines) as TextStyle;
}
