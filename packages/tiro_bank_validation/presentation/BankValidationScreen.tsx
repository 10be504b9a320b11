/*
 * Lets the customer pick a way to prove the account, unless an analysis is already there to go on
 * with. The state of the analysis is looked up on opening and again on continuing. In both cases
 * analyse opens BankAnalysisScreen, and this screen closes only if an account comes back;
 * otherwise the customer can choose again.
 */
import { useState } from 'react';
import { isEqual } from 'sarvo_bloc';
import { useEntry, useOnOpened, useOnTurnedBack, useSarvoCore } from 'sarvo_core';
import { useLoaded } from 'sarvo_ui_components';
import { legalConsentRepository } from 'tiro_content/consent';
import { useTracking } from 'tiro_tracking';
import type { BankAnalysis, BankValidationMode } from '../domain/BankAnalysis.ts';
import {
  type BankAnalysisScreenArguments,
  type BankValidationScreenArguments,
  BankValidationScreens,
} from '../domain/screens.ts';
import { accountCheckEvents } from '../infrastructure/accountCheckEvents.ts';
import { accountCheckRepository } from '../infrastructure/accountCheckRepository.ts';
import { BankValidationView } from './BankValidationView.tsx';

/** The customer chooses how another firm gets to see that the account is theirs. */
export function BankValidationScreen({ isAnother, ...check }: BankValidationScreenArguments) {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  const { track } = useTracking(accountCheckEvents);
  const [mode, setMode] = useState<BankValidationMode>();
  const [isLooking, setIsLooking] = useState(true);
  const consent = useLoaded(() => legalConsentRepository(di).getConsentInfo('bank-verification-consent'));

  // What was already there when the customer came to add another account. goOn compares with it,
  // so that the old result is not taken for the new one.
  const [before, setBefore] = useState<BankAnalysis>();
  const { getAnalysis } = accountCheckRepository(di);
  // A failed lookup counts as no analysis, so it does not keep the customer from going on.
  const look = async () => (await getAnalysis(check.applicationCode)).unwrapOr(undefined);

  // Called without statements it passes on no mode, and BankAnalysisScreen then waits for the
  // analysis without opening a firm's page. The type leaves out the fields that check already
  // brings.
  const analyse = async (statements: Omit<BankAnalysisScreenArguments, keyof typeof check> = {}) => {
    const account = await navigator.pushTyped(BankValidationScreens.BankAnalysisScreen, {
      arguments: { ...check, ...statements },
    });
    if (account) close(account);
  };
  useOnOpened(async (isThere) => {
    track('loanOriginationBankValidationScreenView');
    const found = await look();
    // The customer may have left during the lookup; nothing may be set or opened then.
    if (!isThere()) return;
    setIsLooking(false);
    // The firm may have been done with a customer who never came back here.
    if (isAnother) setBefore(found);
    else if (isUnderWay(found)) void analyse();
  });
  const goOn = async (validationMode: BankValidationMode) => {
    track('loanOriginationBankValidationContinueButton');
    setIsLooking(true);
    // Or have read the statements since, of one who had turned back from its page.
    const found = await look();
    setIsLooking(false);
    // If account 1 was verified on opening with isAnother and is still all that is found, it
    // equals before and new statements are asked for. If account 2 is found instead, it is news
    // and is picked up. Without isAnother, before stays undefined and any analysis under way is
    // news.
    const isNews = isUnderWay(found) && !isEqual(found, before);
    await analyse(isNews ? {} : { validationMode, consentVersion: consent.value?.version ?? '' });
  };
  useOnTurnedBack(() => track('loanOriginationBankValidationBackButton'));
  return (
    <BankValidationView
      mode={mode}
      isLoading={consent.isLoading || isLooking}
      onModeChosen={(chosen) => {
        track('loanOriginationBankValidationNetBankingSelection', { mode: chosen });
        setMode(chosen);
      }}
      onContinue={(validationMode) => void goOn(validationMode)}
    />
  );
}

/**
 * A verified analysis counts too, because BankAnalysisScreen still has to fetch its account and
 * hand it back.
 */
const isUnderWay = (analysis: BankAnalysis | undefined) =>
  analysis?.status === 'running' || analysis?.status === 'verified';
