import { useState } from 'react';
import { useBackGuard, useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useLoaded } from 'sarvo_ui_components';
import { legalConsentRepository } from 'tiro_content/consent';
import { useTracking } from 'tiro_tracking';
import type { BankValidationMode } from '../domain/BankAnalysis.ts';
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
  const [isLooking, setIsLooking] = useState(!isAnother);
  const consent = useLoaded(() => legalConsentRepository(di).getConsentInfo('bank-verification-consent'));

  const analyse = async (statements: Omit<BankAnalysisScreenArguments, keyof typeof check> = {}) => {
    const account = await navigator.pushTyped(BankValidationScreens.BankAnalysisScreen, {
      arguments: { ...check, ...statements },
    });
    if (account) close(account);
  };
  useOnOpened(async (isThere) => {
    track('loanOriginationBankValidationScreenView');
    if (isAnother) return;
    // The firm may have been done with a customer who never came back here.
    const found = await accountCheckRepository(di).getAnalysis(check.applicationCode);
    const status = found.unwrapOr(undefined)?.status;
    if (!isThere()) return;
    setIsLooking(false);
    if (status === 'running' || status === 'verified') void analyse();
  });
  useBackGuard(() => {
    track('loanOriginationBankValidationBackButton');
    return true;
  });
  return (
    <BankValidationView
      mode={mode}
      isLoading={consent.isLoading || isLooking}
      onModeChosen={(chosen) => {
        track('loanOriginationBankValidationNetBankingSelection', { mode: chosen });
        setMode(chosen);
      }}
      onContinue={(validationMode) => {
        track('loanOriginationBankValidationContinueButton');
        void analyse({ validationMode, consentVersion: consent.value?.version ?? '' });
      }}
    />
  );
}
