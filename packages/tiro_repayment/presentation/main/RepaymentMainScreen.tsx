/*
 * Ties the repayment form to its bloc. openMain creates the bloc and starts loading; the hooks
 * turn taps, news about the contracts, a return to the app and balance messages into events; and
 * the state that comes back is drawn by RepaymentMainView. The bloc and the focus node are shared
 * between the hooks, so choosing and proceeding work on the same amount field. Until there is a
 * contract, the retry container stands in for the form.
 */
import { useState } from 'react';
import { delay } from 'rxjs';
import { IIdentityRepository } from 'sarvo_auth';
import { useBloc } from 'sarvo_bloc';
import { type ServiceLocator, useEntry, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { balanceChanges, useComeBack } from 'sarvo_shared';
import { GlobalTrackingProperties, IFeatureFlagRepository } from 'sarvo_shared_core';
import { useFocusNode, useSubscription } from 'sarvo_ui';
import { AdvancedRetryContainer, ProgressContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { RepaymentMainRouteArgs } from 'tiro_domain';
import { trackingOf } from 'tiro_tracking';
import { RepaymentMainBloc, RepaymentMainEvent } from '../../application/main/RepaymentMainBloc.ts';
import { isPossible } from '../../domain/methods/isPossible.ts';
import { paymentMethods, type RepaymentPaymentMethod } from '../../domain/methods/RepaymentPaymentMethod.ts';
import { RepaymentSettingsToken } from '../../domain/RepaymentSettingsToken.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { repaymentRepository } from '../../infrastructure/repaymentRepository.ts';
import { repaymentStorage } from '../../infrastructure/repaymentStorage.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { RepaymentBanner } from '../widgets/RepaymentBanner.tsx';
import { RepaymentMainView } from './RepaymentMainView.tsx';
import { useContractNews } from './useContractNews.ts';
import { useMainChoices } from './useMainChoices.tsx';
import { useProceed } from './useProceed.ts';

/** Repayment on a single screen: the contract, the amount and the way to pay. */
export function RepaymentMainScreen(opened: RepaymentMainRouteArgs) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const bloc = useOwnBloc(() => openMain(di, opened));
  const state = useBloc(bloc);
  const { selectedContract: contract } = state;
  const focusNode = useFocusNode();
  // Read once and kept, so the voucher section can't appear or vanish while the customer fills in
  // the form.
  const [hasVouchers] = useState(() =>
    di.get(IFeatureFlagRepository).isEnabledCached('us_77218_repayment_direct_discount'),
  );
  // choosePayable is taken out because the view has no such prop; the rest of the choices are
  // spread into the view as its callbacks.
  const { choosePayable, ...choices } = useMainChoices(bloc, focusNode);
  const { isPreparing, proceed } = useProceed(bloc, focusNode);
  // Passed on just when the screen was opened to show the list of contracts; for other view types
  // the hook gets undefined.
  useContractNews(bloc, opened.viewType === 'contractList' ? choosePayable : undefined);
  useAnalytics();
  // Amounts may have changed while the customer was away, for instance through a payment made in
  // another app.
  useComeBack(() => bloc.add(RepaymentMainEvent.comeBack()));
  // The back-end needs a moment after its message until it knows the new amounts.
  useSubscription(balanceChanges(di).pipe(delay(500)), () => bloc.add(RepaymentMainEvent.balanceChanged()));

  return (
    <SarvoScaffold
      testID="__repaymentMainScreen__"
      appBar={<SarvoAppBar title={l10n.repaymentMainTitle} testID="__repaymentMainAppBar__" />}
      body={
        <ProgressContainer isLoading={isPreparing} keepContentVisible>
          <AdvancedRetryContainer
            isLoading={state.isLoading}
            isLoaded={contract !== undefined}
            isError={state.isError}
            onRetry={() => bloc.add(RepaymentMainEvent.fetchContracts())}
            screenName="repayment_main_screen"
          >
            {contract && (
              <RepaymentMainView
                {...{ state, contract, focusNode, hasVouchers }}
                {...choices}
                banner={<RepaymentBanner />}
                onProceed={proceed}
              />
            )}
          </AdvancedRetryContainer>
        </ProgressContainer>
      }
    />
  );
}

/**
 * The methods are settled here, once for the life of the bloc: a flag that changes later does not
 * alter what is offered.
 */
function openMain(di: ServiceLocator, { selectedContract }: RepaymentMainRouteArgs): RepaymentMainBloc {
  const flags = di.get(IFeatureFlagRepository);
  const settings = di.get(RepaymentSettingsToken);
  // Object.keys returns plain strings, hence the cast. The table of methods is the source, so a
  // new entry there is considered here without a change.
  const all = Object.keys(paymentMethods) as RepaymentPaymentMethod[];
  // A method has to pass both tests: the settings must allow it and its own flag must be on. With
  // all flags off the list is empty.
  const bloc = new RepaymentMainBloc({
    repository: repaymentRepository(di),
    storage: repaymentStorage(di),
    identity: di.get(IIdentityRepository),
    paymentMethods: all.filter(
      (method) => isPossible(settings, method) && flags.isEnabledCached(paymentMethods[method].flag),
    ),
    wanted: selectedContract,
  });
  // Loading starts here, so whoever calls openMain must not add the event a second time.
  bloc.add(RepaymentMainEvent.initialize());
  return bloc;
}

/**
 * Sends the event from useOnOpened, since a call in the body of the component would repeat it at
 * each render. The clean-up is registered at the same moment.
 */
function useAnalytics(): void {
  const { di } = useSarvoCore();
  const { lease } = useEntry();
  useOnOpened(() => {
    trackingOf(di, repaymentEvents).track('repaymentOwnMainScreen');
    // Analytics hear of the page below as soon as this one leaves.
    lease(() => {
      di.get(GlobalTrackingProperties).abTest = undefined;
    });
  });
}
