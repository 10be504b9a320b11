import type { SarvoNavigator } from 'sarvo_core';
import type { AccountCheck, CheckedAccount } from './domain/AccountCheck.ts';
import { BankValidationScreens } from './domain/screens.ts';

interface CheckOptions extends AccountCheck {
  /** `perfios`: another firm looks at the account's statements. `manuall`: the customer says which account it is. */
  readonly mode: 'perfios' | 'manuall';
  /** The customer wants another account than the one that is checked already. */
  readonly isAnother: boolean;
}

/** Has the customer show which account is theirs. Gives nothing where they leave. */
export function checkAccount(
  navigator: SarvoNavigator,
  { mode, isAnother, ...check }: CheckOptions,
): Promise<CheckedAccount | undefined> {
  return mode === 'perfios'
    ? navigator.pushTyped(BankValidationScreens.BankValidationScreen, { arguments: { ...check, isAnother } })
    : navigator.pushTyped(BankValidationScreens.SelectBankScreen, { arguments: check });
}
