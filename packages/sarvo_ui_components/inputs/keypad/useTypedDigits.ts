import type { DigitKeys } from './DigitKeys.ts';

/** Phones have no other keys. */
export function useTypedDigits(_keys: DigitKeys): void {}
