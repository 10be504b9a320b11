import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

export interface DrawnSignature {
  /** It shows the strokes and nothing else. */
  readonly area: RefObject<ViewInstance | null>;
  /** The data of an SVG path each. */
  readonly strokes: readonly string[];
}
