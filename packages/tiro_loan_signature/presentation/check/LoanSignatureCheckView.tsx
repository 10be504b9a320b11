/*
 * Decides which screens a customer must pass in the check step, and gives the outcome to
 * `SignatureTask`. It asks the back-end whether the consent is there, opens the consent screen if
 * it isn't, and then the screen for the papers. The count of tries hangs on the navigation entry,
 * so a view mounted later on the same entry knows that the step has run before.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useJourney } from 'tiro_loan_shared/forms';
import type { LoanSignatureCheck } from '../../domain/check/LoanSignatureCheck.ts';
import { retryCounterOf } from '../../domain/check/LoanSignatureRetryCounter.ts';
import { type EServiceDetailsArguments, SignatureScreens } from '../../domain/SignatureScreens.ts';
import { eServiceRepository } from '../../infrastructure/consent/eServiceRepository.ts';
import { SignatureTask, type TaskResult } from '../host/SignatureTask.tsx';

/** The customer consents to the lender's electronic services, unless they have, and completes their papers. */
export function LoanSignatureCheckView({ element, dispatch }: ElementProps<LoanSignatureCheck>) {
  const { di, navigator } = useSarvoCore();
  const journey = useJourney();
  const { entry } = useEntry();

  // The check that was just fetched goes along, so the consent screen needn't ask for it again at
  // first.
  const consent = (check: EServiceDetailsArguments['check']): Promise<TaskResult> => {
    const { applicationCode, otpPhoneNumber } = element;
    return navigator.pushTyped(SignatureScreens.EServiceDetailsScreen, {
      arguments: { journey, applicationCode, otpPhoneNumber, check },
    });
  };

  const completePapers = (): Promise<TaskResult> => {
    const { applicationCode, posName, posAddress, posTime } = element;
    return navigator.pushTyped(SignatureScreens.PosCheckScreen, {
      arguments: {
        journey,
        applicationCode,
        currentFormId: 'loanSignatureCheckId',
        posName,
        posAddress,
        posTime,
      },
    });
  };

  const open = async (isThere: () => boolean): Promise<TaskResult> => {
    const counter = retryCounterOf(entry);
    // A count above zero means that the step ran to its end here and has come back. Asking first
    // breaks what could be an endless round of the same screens.
    if (counter.tries > 0) {
      const triesAgain = await navigator.pushTyped(SignatureScreens.EServiceLoopErrorScreen);
      if (!triesAgain) return undefined;
      // Without this the count would stay above zero while the customer is on their new try.
      counter.clearTry();
    }
    const check = await eServiceRepository(di).getCheck(element.applicationCode);
    // Nobody who has gone home meanwhile is called back.
    if (!isThere()) return undefined;
    // `alreadySigned` comes as an error, yet it is the good case here. Another error still leads
    // to the consent screen, which receives it in `check`.
    const isKnown = check.isErr() && check.error.case === 'alreadySigned';
    // The consent screen closes with true, false or undefined. Only true opens the papers; the
    // other two are passed on as they are, so that false still differs from a customer who left.
    const hasConsented = isKnown || (await consent(check));
    const result = hasConsented ? await completePapers() : hasConsented;
    // Counted whatever the result was. The early returns above don't count, since those rounds
    // never reached an end.
    counter.addTry();
    return result;
  };

  const done = FormElementEvent.changeValue(changeOf(element, 'isDone', true));
  return <SignatureTask dispatch={dispatch} open={open} done={done} />;
}
