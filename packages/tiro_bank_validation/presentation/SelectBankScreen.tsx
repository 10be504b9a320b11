/*
 * Loads the customer's known accounts, then either offers them for selection or gives its place to
 * manual entry. Both adding and confirming end in `close` with an account. Without one the screen
 * stays open, so the customer can choose again.
 */
import { useState } from 'react';
import { useEntry, useOnOpened, useOnTurnedBack, useSarvoCore } from 'sarvo_core';
import { useTracking } from 'tiro_tracking';
import type { AccountCheck, KnownAccount } from '../domain/AccountCheck.ts';
import { BankValidationScreens } from '../domain/screens.ts';
import { accountCheckEvents } from '../infrastructure/accountCheckEvents.ts';
import { accountCheckRepository } from '../infrastructure/accountCheckRepository.ts';
import { SelectBankView } from './SelectBankView.tsx';
import { useAccountValidation } from './useAccountValidation.ts';

/** The customer picks one of the accounts that the lender knows, or adds one. */
export function SelectBankScreen(check: AccountCheck) {
  const { di, navigator } = useSarvoCore();
  const { entry, close } = useEntry();
  const { track } = useTracking(accountCheckEvents);
  // Undefined until a list with at least one account has arrived. The view shows progress until
  // then.
  const [accounts, setAccounts] = useState<readonly KnownAccount[]>();
  const [selected, setSelected] = useState<KnownAccount>();
  const { isLoading, validate } = useAccountValidation(check);

  const manualEntry = { ...check, isAddBankDetails: true };
  useOnOpened(async (isThere) => {
    // A failed request counts as an empty list, so the customer can still enter an account by
    // hand.
    const known = (await accountCheckRepository(di).getAccounts()).unwrapOr([]);
    // The customer may have left during the request. Without this check the screen could still
    // navigate afterwards.
    if (!isThere()) return;
    if (known.length > 0) {
      track('loanOriginationApplicationFormBankAccounts');
      return setAccounts(known);
    }
    // Replaces this screen, as there is no list to come back to. `entry` goes along because,
    // unlike in `add`, nothing here waits for the account.
    void navigator.pushReplacementTyped(BankValidationScreens.BankValidationManualEntryScreen, {
      entry,
      isContinuation: true,
      arguments: manualEntry,
    });
  });
  useOnTurnedBack(() => track('loanOriginationSelectBankcrossButton'));
  // Pushes on top of the list, which is still there if the customer comes back without an account.
  const add = async () => {
    track('accountSelected', { choice: 'add_bank_account' });
    const account = await navigator.pushTyped(BankValidationScreens.BankValidationManualEntryScreen, {
      arguments: manualEntry,
    });
    if (account) close(account);
  };
  // `validate` gives nothing when the check fails and shows the notice itself, so nothing more is
  // needed here.
  const confirm = async (chosen: KnownAccount) => {
    track('loanOriginationSelectBankConfirmButton');
    const account = await validate(chosen);
    if (account) close(account);
  };
  // `onConfirm` stays undefined until an account is selected, so `confirm` can't run without one.
  return (
    <SelectBankView
      accounts={accounts}
      selected={selected}
      isLoading={isLoading}
      onSelected={(account) => {
        track('accountSelected', { choice: 'select_bank' });
        setSelected(account);
      }}
      onAdd={() => void add()}
      onConfirm={selected && (() => void confirm(selected))}
    />
  );
}
