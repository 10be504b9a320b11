/**
 * Tells the keypad's owner about each digit and each deletion; the owner keeps what was entered.
 */
export interface DigitKeys {
  readonly onNumber: (digit: number) => void;
  readonly onBackspace: () => void;
}
