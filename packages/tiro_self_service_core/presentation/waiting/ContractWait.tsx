/*
 * Holds back a contract's screen until a bloc reports that the contract is ready. The bloc is
 * built from the loan and credit card APIs, and an init event sets it going. Its state then
 * decides: 'ready' gives way to the children, 'failed' offers another try, and anything else shows
 * the waiting screen. From both of the latter the customer can leave for the main screen.
 */
import type { ReactNode } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { GenericError, SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { CreditCardApi } from 'selfcareapi/creditCard';
import { LoansApi } from 'selfcareapi/loans';
import type { ContractType } from 'tiro_domain';
import { ContractWaitBloc, ContractWaitEvent } from '../../application/waiting/ContractWaitBloc.ts';
import { ContractReadiness } from '../../infrastructure/waiting/ContractReadiness.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';

interface ContractWaitProps {
  readonly contractNumber: string;
  readonly type: ContractType;
  /** The screen of the contract. */
  readonly children: ReactNode;
}

/** Stands before the screen of a contract that was only just signed, until there is something to show. */
export function ContractWait({ contractNumber, type, children }: ContractWaitProps) {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  const { tryAgain, goToHome } = useL10n(L10nSarvoUiComponents);
  // The bloc belongs to this component, and its number and type are those given when it is
  // created.
  const bloc = useOwnBloc(() => {
    const contracts = new ContractReadiness({ loans: di.get(LoansApi), creditCards: di.get(CreditCardApi) });
    const created = new ContractWaitBloc({ contracts, contractNumber, type });
    // The try-again button adds this same event to the same bloc, so a new try needs no new bloc.
    created.add(ContractWaitEvent.init());
    return created;
  });
  const state = useBloc(bloc);
  // The children are not rendered before this point, so nothing in them runs while the contract is
  // still awaited.
  if (state === 'ready') return children;
  const toHome = () => void navigator.toMainScreen();
  return (
    <SarvoScaffold
      body={
        state === 'failed' ? (
          <GenericError
            screenName={`contract_info_wait_screen_${type}`}
            primaryButtonText={tryAgain}
            onPrimaryButtonPressed={() => bloc.add(ContractWaitEvent.init())}
            secondaryButtonText={goToHome}
            onSecondaryButtonPressed={toHome}
          />
        ) : (
          <WaitingScreen
            title={l10n.pleaseWaitDesciption}
            message={l10n.loadingMessage}
            buttonText={l10n.continueLater}
            onButtonPressed={toHome}
          />
        )
      }
    />
  );
}
