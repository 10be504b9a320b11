/*
 * Sends the customer to the page of another firm and acts on what the analysis says afterwards. On
 * opening, giveStatements shows the page and then lets the cubit wait. A new analysis in the
 * cubit's state reaches goOn through the listener, which closes with the account, shows a firm's
 * page again, or moves to manual entry or the error screen.
 */
import { useRef } from 'react';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useEntry, useOnOpened, useOnTurnedBack, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { mayLeaveAll } from 'sarvo_ui';
import { AdvancedRetryContainer, SarvoAppBar, SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { BankAnalysisCubit } from '../application/BankAnalysisCubit.ts';
import type { BankAnalysis } from '../domain/BankAnalysis.ts';
import { type BankAnalysisScreenArguments, BankValidationScreens } from '../domain/screens.ts';
import { accountCheckEvents } from '../infrastructure/accountCheckEvents.ts';
import { accountCheckRepository } from '../infrastructure/accountCheckRepository.ts';
import { L10nTiroBankValidation } from '../l10n/L10nTiroBankValidation.ts';

/** The customer gives statements to another firm and waits for what it finds. */
export function BankAnalysisScreen({
  validationMode,
  consentVersion = '',
  ...check
}: BankAnalysisScreenArguments) {
  const { di, navigator } = useSarvoCore();
  const { entry, close } = useEntry();
  const l10n = useL10n(L10nTiroBankValidation);
  const { track } = useTracking(accountCheckEvents);
  const cubit = useOwnBloc(() => new BankAnalysisCubit(accountCheckRepository(di), check.applicationCode));
  const { isUnreachable } = useBloc(cubit);
  // A ref and not state, because the name is read only when leaving is tracked and nothing drawn
  // depends on it. It stays undefined until the web view calls onOpened.
  const partner = useRef<string>(undefined);

  const giveStatements = async () => {
    // BankValidationScreen gives no mode when it has found an analysis that is already running or
    // verified. The firm's page is then skipped.
    if (!validationMode) return cubit.wait(true);
    const isSentBack = await navigator.pushTyped(BankValidationScreens.BankValidationWebViewScreen, {
      arguments: {
        ...check,
        validationMode,
        consentVersion,
        onOpened(name) {
          partner.current = name;
        },
      },
    });
    // Anything but true, such as the missing result of a customer who turned back, is passed on as
    // false.
    return cubit.wait(isSentBack === true);
  };
  // A status without a branch of its own closes the screen with no account, and
  // BankValidationScreen then stays open for another try. The same happens to nextProvider without
  // a mode, since there is nothing to open the next page with.
  const goOn = (analysis: BankAnalysis) => {
    if (analysis.status === 'verified') close(analysis.account);
    else if (analysis.status === 'nextProvider' && validationMode) void giveStatements();
    else if (analysis.status === 'dataMissing') {
      void navigator.pushReplacementTyped(BankValidationScreens.BankValidationManualEntryScreen, {
        entry,
        isContinuation: true,
        arguments: { ...check, isAddBankDetails: false },
      });
    } else if (analysis.status === 'failed') {
      void navigator.pushReplacementTyped(BankValidationScreens.ErrorScreen, { entry });
    } else close();
  };
  useOnOpened(giveStatements);
  useBlocListener(cubit, (previous, { analysis }) => {
    // The state also changes when only isUnreachable does. Without the comparison such a change
    // would run goOn again for the old analysis and could open the firm's page twice.
    if (analysis && analysis !== previous.analysis) goOn(analysis);
  });
  const trackLeaving = () => {
    const mode = validationMode === 'statement' ? 'upload_statement' : 'net_banking';
    track('loanOriginationNetBankingBackButton', { mode }, { bank_validation_partner: partner.current });
  };
  useOnTurnedBack(trackLeaving);
  // The close button tracks leaving before it asks, so an attempt that the customer then calls off
  // is tracked as well.
  const goHome = async () => {
    trackLeaving();
    if (await mayLeaveAll(navigator)) void navigator.toMainScreen();
  };
  return (
    <SarvoScaffold
      testID="__bankAnalysisScreen__"
      appBar={<SarvoAppBar leading="close" onClose={() => void goHome()} />}
      body={
        <AdvancedRetryContainer
          isError={isUnreachable}
          onRetry={() => void cubit.ask()}
          screenName="bank_verification_processing"
        >
          <WaitingScreen title={l10n.verifyBankDetailLoaderText} />
        </AdvancedRetryContainer>
      }
    />
  );
}
