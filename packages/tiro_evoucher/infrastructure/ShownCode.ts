/*
 * Carries a shown code to `saveCode`: devices capture `area`, browsers redraw `lines`.
 */
import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

export interface ShownCode {
  readonly area: RefObject<ViewInstance | null>;
  /** What stands there. */
  readonly lines: readonly string[];
}
