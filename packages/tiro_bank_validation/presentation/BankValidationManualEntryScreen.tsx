/*
 * Connects the entry form with its view and with the validation of the account. Typed text goes
 * through enter into the form, and accountOf turns the form's state into an account once there is
 * one to send. confirm has that account validated, shows that it was accepted, and closes the
 * screen with the validated account.
 */
import { useState } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { mayLeaveAll, useUnsaved } from 'sarvo_ui';
import { bankIfscRepository, FinderScreens } from 'tiro_direct_debit/finder';
import { LegalLogTrackingBlocToken, LegalLogTrackingEvent, useTracking } from 'tiro_tracking';
import { accountOf, ManualEntryForm } from '../application/ManualEntryForm.ts';
import type { ManualEntryArguments } from '../domain/screens.ts';
import { accountCheckEvents } from '../infrastructure/accountCheckEvents.ts';
import { type EnteredField, ManualEntryView } from './ManualEntryView.tsx';
import { useAccountValidation } from './useAccountValidation.ts';

/** For analytics. */
const fieldNames: Readonly<Record<EnteredField, string>> = {
  holderName: 'account_holder_name',
  accountNumber: 'account_number',
  ifsc: 'ifsc_code',
};

/** The customer enters the account that the loan is paid out to. */
export function BankValidationManualEntryScreen({ isAddBankDetails, ...check }: ManualEntryArguments) {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  const { track } = useTracking(accountCheckEvents);
  const form = useOwnBloc(() => new ManualEntryForm(bankIfscRepository(di)));
  const state = useBloc(form);
  const { isLoading, validate } = useAccountValidation(check, ({ accountNumber }) => {
    track('loanOriginationBankAccountsDetailsConfirm');
    // Read from the form at the time of the call, not from the state of the render that made this
    // callback.
    const place = form.state.branch?.districtName;
    // Without a known district there is no entry in the legal log. With one, only the end of the
    // number is logged: 'Pune' and 50100220063 give 'Pune,0063'.
    if (!place) return;
    di.get(LegalLogTrackingBlocToken).add(
      LegalLogTrackingEvent.trackBankVerificationBankAccountDetail({
        bankAccountDetail: `${place},${accountNumber.slice(-4)}`,
        authenticationMode: 'Manual Bank Entry Screen',
      }),
    );
  });
  const [isAccepted, setIsAccepted] = useState(false);
  const entered = accountOf(state);
  const { holderName, accountNumber, ifsc } = state;
  // One filled field is enough to count as unsaved. Once accepted, nothing is, so the closing
  // below is not held up by a question.
  useUnsaved(!isAccepted && [holderName, accountNumber, ifsc].some((text) => text !== ''));
  // There is only one type, which stands there from the start.
  useOnOpened(() => track('accountTypeGiven'));
  const goHome = async () => {
    if (await mayLeaveAll(navigator)) void navigator.toMainScreen();
  };

  const enter = (field: EnteredField, text: string) => {
    track(text ? 'accountEntered' : 'accountDeleted', { field: fieldNames[field] });
    // The code has a method of its own because it also leads to a branch, which takes time; the
    // other fields are just stored.
    if (field === 'ifsc') void form.enterIfsc(text);
    else form.enter({ [field]: text });
  };
  const findBranch = async () => {
    track('ifscFinderOpened');
    const branch = await navigator.pushTyped(FinderScreens.FindIfscCodeScreen);
    // Turning back from the finder gives no branch, and the form keeps what it had.
    if (branch) form.chooseBranch(branch);
  };
  const confirm = async () => {
    if (!entered) return;
    const account = await validate(entered);
    // A refused account leaves the customer on the form with the entered text.
    if (!account) return;
    setIsAccepted(true);
    // Leaves the accepted state on screen for a second before the screen closes.
    setTimeout(() => close(account), 1000);
  };
  // Turning back is barred during validation and in that last second, so the customer can not
  // leave before the result is handed over.
  useBackGuard(() => !isLoading && !isAccepted);
  return (
    <ManualEntryView
      state={state}
      isAddBankDetails={isAddBankDetails}
      isLoading={isLoading}
      isAccepted={isAccepted}
      onEntered={enter}
      onFindBranch={() => void findBranch()}
      onContinue={entered && (() => void confirm())}
      onClose={isAddBankDetails ? undefined : () => void goHome()}
    />
  );
}
