import type { TextStyle } from 'react-native';

/** Phones don't cut what rises above a line. */
export function roomForAccents(_maxLines: number | undefined): TextStyle | undefined {
  return undefined;
}
