/*
 * Finds the nearest scroll view around a view, measures both against the keyboard, and sends one
 * native scroll command for the difference.
 */
import { codegenNativeCommands, Keyboard, type ViewInstance } from 'react-native';

type Element = NonNullable<ViewInstance['parentElement']>;
interface ScrollCommands {
  scrollTo(area: Element, x: number, y: number, isAnimated: boolean): void;
}
const { scrollTo } = codegenNativeCommands<ScrollCommands>({ supportedCommands: ['scrollTo'] });

/** Scrolls the nearest list or page around a view until it stands between the top and the keyboard. */
export function revealAboveKeyboard(view: ViewInstance, padding: number): void {
  let area = view.parentElement;
  while (area !== null && area.tagName !== 'RN:ScrollView') area = area.parentElement;
  if (area === null) return;
  const { top, bottom } = area.getBoundingClientRect();
  const box = view.getBoundingClientRect();
  // With the area ending at 800, the keyboard at 500, the view at 520 and a padding of 20, `below`
  // is 40. When both edges stick out, the lower one wins.
  const below = box.bottom + padding - Math.min(bottom, Keyboard.metrics()?.screenY ?? bottom);
  const above = box.top - padding - top;
  const shift = below > 0 ? below : Math.min(0, above);
  if (shift !== 0) scrollTo(area, 0, Math.max(0, area.scrollTop + shift), true);
}
