/*
 * Holds back a contract's screen while a ContractWaitBloc asks the back-end for the contract. The
 * bloc gets a check built from the product's own calls, and the repository's refresh signal as a
 * reason to check sooner. Its state picks what is drawn: the waiting screen, an error with a
 * retry, or the children.
 */
import type { ReactNode } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { GenericError, SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { ContractRepositoryToken } from '../overview/ContractRepository.ts';
import type { Product } from '../products/FinancialCardState.ts';
import { featuresOf } from '../products/products.ts';
import { ContractWaitBloc } from './ContractWaitBloc.ts';

interface ContractWaitProps {
  readonly contractNumber: string;
  readonly product: Product;
  /** The screen of the contract. */
  readonly children: ReactNode;
}

/** Stands before the screen of a contract that was only just signed, until there is something to show. */
export function ContractWait({ contractNumber, product, children }: ContractWaitProps) {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  const { tryAgain, goToHome } = useL10n(L10nSarvoUiComponents);
  const wait = useOwnBloc(
    () =>
      new ContractWaitBloc({
        // A status other than 200 means not yet, and the bloc asks again up to its limit. A call
        // that throws ends the wait as failed at once.
        isReady: async () => {
          const { overview } = await featuresOf(product).calls(di);
          return (await overview(contractNumber)).status === 200;
        },
        refreshed: di.get(ContractRepositoryToken).refreshed,
      }),
  );
  // All hooks run above the early return, so their order holds when the state changes. The
  // children mount only once the state is 'ready', so their effects don't run before that.
  const state = useBloc(wait);
  if (state === 'ready') return children;
  const toHome = () => void navigator.toMainScreen();
  return (
    <SarvoScaffold
      body={
        state === 'failed' ? (
          <GenericError
            screenName={`contract_info_wait_screen_${product}`}
            primaryButtonText={tryAgain}
            onPrimaryButtonPressed={() => wait.retry()}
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
