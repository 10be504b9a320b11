/*
 * Hears digits and Backspace pressed anywhere in the document and hands them to the callbacks of
 * the keypad, as long as its own entry is on top of the stack.
 */
import { useEffect, useEffectEvent } from 'react';
import { useEntry, useNavigator } from 'sarvo_core';
import type { DigitKeys } from './DigitKeys.ts';

/** Whoever has a keyboard types on it. */
export function useTypedDigits({ onNumber, onBackspace }: DigitKeys): void {
  const { entry } = useEntry();
  const { stack } = useNavigator();
  const onKey = useEffectEvent(({ key, ctrlKey, metaKey, altKey }: KeyboardEvent) => {
    // With a modifier held the key belongs to a shortcut: Ctrl+1 must not type a 1.
    if (stack.top !== entry || ctrlKey || metaKey || altKey) return;
    if (/^\d$/.test(key)) onNumber(Number(key));
    if (key === 'Backspace') onBackspace();
  });
  useEffect(() => {
    const listener = (event: KeyboardEvent) => onKey(event);
    document.addEventListener('keydown', listener);
    return () => document.removeEventListener('keydown', listener);
  }, []);
}
