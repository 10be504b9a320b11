import type { ViewInstance } from 'react-native';
import { revealAboveKeyboard } from './editing/revealAboveKeyboard.ts';

export function scrollIntoView(view: ViewInstance): void {
  revealAboveKeyboard(view, 0);
}
