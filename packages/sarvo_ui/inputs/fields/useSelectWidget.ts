import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import type { FocusNode } from '../editing/FocusNode.ts';
import { scrollIntoView } from '../scrollIntoView';

/** The keyboard needs this long to open. */
const keyboardDelay = 350;

/** Gives a field the focus and brings its box into view. */
export function useSelectWidget(focusNode: FocusNode) {
  const box = useRef<ViewInstance>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const selectWidget = () => {
    focusNode.requestFocus();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (box.current) scrollIntoView(box.current);
    }, keyboardDelay);
  };
  return { box, selectWidget };
}
