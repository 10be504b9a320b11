/*
 * Makes its content inert on the web and gives the focus back once it is reachable again, with
 * focusLeft holding the focused element in between.
 */
import { useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { focusLeft, keepFocus } from 'sarvo_core';
import type { ReachableProps } from './ReachableProps.ts';

/** Content that pointers, keys and screen readers can be kept out of. What had the focus has it again afterwards. */
export function Reachable({ isReachable, children }: ReachableProps) {
  const area = useRef<ViewInstance>(null);
  useLayoutEffect(() => {
    const element = area.current as unknown as HTMLElement;
    const { activeElement } = document;
    if (!isReachable) {
      // Has to come before inert is set, which takes the focus away from what is inside.
      if (activeElement && element.contains(activeElement)) focusLeft.set(element, activeElement);
      element.inert = true;
      return;
    }
    element.inert = false;
    const last = focusLeft.get(element);
    focusLeft.delete(element);
    // A focus that has moved elsewhere in the meantime is left there.
    if (activeElement !== document.body || !(last instanceof HTMLElement)) return;
    // A disabled button cannot take the focus through focus().
    if (last instanceof HTMLButtonElement && last.disabled) keepFocus(last);
    else last.focus({ preventScroll: true });
  }, [isReachable]);
  return (
    <View ref={area} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
