import { useState } from 'react';
import type { FocusNode } from '../editing/FocusNode.ts';

interface TypedValue {
  readonly value: string;
  readonly isRight: boolean;
  /** Nothing that follows could make it right. */
  readonly isWhole?: boolean;
}

/**
 * Whether a field says that its value is wrong: once the customer has typed all of it or left it, and then until it is
 * right. Half a value is no mistake yet, nor is none.
 */
export function useMistyped({ value, isRight, isWhole = false }: TypedValue) {
  const [hasFocus, setHasFocus] = useState(false);
  const [isLeft, setIsLeft] = useState(false);
  const isWrong = value !== '' && !isRight;
  if (isLeft && !isWrong) setIsLeft(false);
  return {
    // Browsers fill in a field that nobody has entered.
    isMistyped: isWrong && (isWhole || isLeft || !hasFocus),
    onFocusChanged(field: FocusNode) {
      setHasFocus(field.hasFocus);
      if (!field.hasFocus) setIsLeft(true);
    },
  };
}
