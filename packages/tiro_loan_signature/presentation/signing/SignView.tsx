/*
 * Leads the customer through the POS check and then the contract, each a pushed screen whose
 * answer decides what follows. SignatureTask is handed open, which counts the tries before it
 * calls sign. Once the tries are used up, the loop error screen comes first.
 */
import type { ElementProps } from 'dynamic_forms/rendering';
import { useEntry, useNavigator } from 'sarvo_core';
import { useJourney } from 'tiro_loan_shared/forms';
import { retryCounterOf, signCounterOf } from '../../domain/check/LoanSignatureRetryCounter.ts';
import { SignatureScreens } from '../../domain/SignatureScreens.ts';
import type { LoanSignatureSign } from '../../domain/signing/signingElements.ts';
import { SignatureTask, type TaskResult } from '../host/SignatureTask.tsx';

const mostTries = 3;

/** Who may sign here and now reads the contract and signs it by a code. */
export function SignView({ element, dispatch }: ElementProps<LoanSignatureSign>) {
  const navigator = useNavigator();
  const journey = useJourney();
  const { entry } = useEntry();
  const { applicationCode, otpPhoneNumber } = element;
  const sign = async (isThere: () => boolean): Promise<TaskResult> => {
    const canSign = await navigator.pushTyped(SignatureScreens.PosCheckScreen, {
      arguments: { journey, applicationCode, currentFormId: 'loanSignatureSignId' },
    });
    // The view may have gone while the check was open, so isThere is asked again before the
    // contract is pushed.
    if (!canSign || !isThere()) return canSign;
    const isSigned = await navigator.pushTyped(SignatureScreens.EContractScreen, {
      arguments: { journey, applicationCode, otpPhoneNumber },
    });
    // This is the retry counter, not the one that open counts with.
    if (isSigned) retryCounterOf(entry).clearTry();
    return isSigned;
  };
  const open = async (isThere: () => boolean): Promise<TaskResult> => {
    const counter = signCounterOf(entry);
    // Tries 0, 1 and 2 pass. At 3 a truthy answer clears the counter and addTry makes it 1;
    // otherwise the count stays at 3.
    if (counter.tries >= mostTries) {
      if (!(await navigator.pushTyped(SignatureScreens.EServiceLoopErrorScreen))) return undefined;
      counter.clearTry();
    }
    counter.addTry();
    return sign(isThere);
  };
  return <SignatureTask dispatch={dispatch} open={open} />;
}
