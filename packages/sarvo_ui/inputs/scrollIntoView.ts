import type { ViewInstance } from 'react-native';
import { revealAboveKeyboard } from './editing/revealAboveKeyboard.ts';

/** `nearest` moves nothing that is in view already; phones never do. */
export function scrollIntoView(view: ViewInstance, _block?: 'center' | 'nearest'): void {
  revealAboveKeyboard(view, 0);
}
