import { codegenNativeCommands, Keyboard, type ViewInstance } from 'react-native';

type Element = NonNullable<ViewInstance['parentElement']>;
interface ScrollCommands {
  scrollTo(area: Element, x: number, y: number, isAnimated: boolean): void;
}
const { scrollTo } = codegenNativeCommands<ScrollCommands>({ supportedCommands: ['scrollTo'] });

/** Scrolls the nearest list or page around a view until the view stands in the middle of what the keyboard leaves. */
export function scrollIntoView(view: ViewInstance): void {
  let area = view.parentElement;
  while (area !== null && area.tagName !== 'RN:ScrollView') area = area.parentElement;
  if (area === null) return;
  const { top, bottom } = area.getBoundingClientRect();
  const visibleBottom = Math.min(bottom, Keyboard.metrics()?.screenY ?? bottom);
  const box = view.getBoundingClientRect();
  const shift = (box.top + box.bottom) / 2 - (top + visibleBottom) / 2;
  scrollTo(area, 0, Math.max(0, area.scrollTop + shift), true);
}
