import { useState } from 'react';
import type { FocusNode } from '../editing/FocusNode.ts';

interface TypedValue {
  readonly value: string;
  readonly isRight: boolean;
  /** Nothing that follows could make it right. */
  readonly isWhole?: boolean;
}

/**
 * Whether a field says that its value is wrong: once the customer has left it or typed all of it, and then until it is
 * right. Half a value is no mistake yet, nor is none.
 */
export function useMistyped({ value, isRight, isWhole = false }: TypedValue) {
  const [hasFocus, setHasFocus] = useState(false);
  const [isTold, setIsTold] = useState(false);
  const isMistyped = value !== '' && !isRight && (isTold || isWhole || !hasFocus);
  if (isMistyped !== isTold) setIsTold(isMistyped);
  return { isMistyped, onFocusChanged: (field: FocusNode) => setHasFocus(field.hasFocus) };
}
