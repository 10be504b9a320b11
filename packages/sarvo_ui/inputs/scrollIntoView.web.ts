/*
 * Scrolls a view's DOM element smoothly into sight, to the centre unless told otherwise.
 */
import type { ViewInstance } from 'react-native';

export function scrollIntoView(view: ViewInstance, block: 'center' | 'nearest' = 'center'): void {
  const element = view as unknown as HTMLElement;
  element.scrollIntoView({ behavior: 'smooth', block });
}
