/*
 * Offers the kinds of payment for one contract and routes the chosen one: cash to an external URL,
 * the others to the amount screen that fits the contract's type. useFullContract supplies the
 * contract, either straight from the route or after a load, and the screen shows progress until it
 * is there. A failed load replaces this screen with the failure screen.
 */
import { KubPlatform } from 'kub_platform';
import { err, ok } from 'neverthrow';
import { useEffect } from 'react';
import { wait } from 'sarvo_bloc';
import { hasLostConnection, useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { ProgressContainer, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import type { RepaymentContract, RepaymentMethodSelectionRouteArgs } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { isSameContract } from '../../../domain/contracts/contractNumberOf.ts';
import { isPayable } from '../../../domain/contracts/isPayable.ts';
import { isPossible } from '../../../domain/methods/isPossible.ts';
import { RepaymentSettingsToken } from '../../../domain/RepaymentSettingsToken.ts';
import { RepaymentScreens } from '../../../domain/screens.ts';
import { repaymentEvents } from '../../../infrastructure/repaymentEvents.ts';
import { repaymentRepository } from '../../../infrastructure/repaymentRepository.ts';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';
import { showConsent } from '../../widgets/showConsent.tsx';
import { MethodSelectionView } from './MethodSelectionView.tsx';
import { methodTypes } from './methodTypes.ts';

/** The customer says by which kind of payment. */
export function RepaymentMethodSelectionScreen(opened: RepaymentMethodSelectionRouteArgs) {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  const contract = useFullContract(opened);
  const flags = di.get(IFeatureFlagRepository);
  const settings = di.get(RepaymentSettingsToken);
  // Either is enough for a bank transfer: a collection account in the settings or the flag for the
  // QR code.
  const hasAccount =
    settings.collectionAccount || flags.isEnabledCached('us_59342_repayment_bank_transfer_qr_code');
  // A row must pass all three tests. Cash has no flag and rests on isPossible alone, while
  // bankTransfer with its own flag on is still left out when hasAccount is false.
  const offered = methodTypes.filter(
    ({ flag, type }) =>
      (!flag || flags.isEnabledCached(flag)) &&
      isPossible(settings, type) &&
      (type !== 'bankTransfer' || hasAccount),
  );

  const choose = ({ type, event }: (typeof methodTypes)[number]) => {
    // Stands ahead of the branches, so a tap is tracked whichever of them follows, even if the
    // contract is still undefined and none does.
    track(event);
    // Tested first, so cash asks neither for a loaded contract nor for a payable one.
    if (type === 'cash') {
      void KubPlatform.launchUrl(settings.paymentPointsUrl);
    } else if (contract && !isPayable(contract)) {
      void showConsent(navigator, { message: l10n.repaymentNoPaymentIsRequired });
    } else if (contract) {
      const { RepaymentSelectAmountCelScreen, RepaymentSelectAmountRelScreen } = RepaymentScreens;
      // 'cel' leads to the Cel screen, any other type to the Rel one.
      const isLoan = contract.contractType === 'cel';
      void navigator.pushTyped(isLoan ? RepaymentSelectAmountCelScreen : RepaymentSelectAmountRelScreen, {
        arguments: { contract, methodType: type },
      });
    }
  };
  return (
    <SarvoScaffold
      testID="__methodSelectionScreen__"
      appBar={<SarvoAppBar title={l10n.repaymentMethodSelectionTitle} testID="__methodSelectionAppBar__" />}
      body={
        <ProgressContainer isLoading={!contract} keepContentVisible>
          <MethodSelectionView offered={offered} onTap={choose} />
        </ProgressContainer>
      }
    />
  );
}

/** In milliseconds. Networks come and go. */
const pauseBeforeRetry = 2000;

/** Whoever comes from a product's pay button knows little of the contract: the back-end tells what is owed. */
function useFullContract({ selectedContract, isFromPayNow }: RepaymentMethodSelectionRouteArgs) {
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  const { value, isError } = useLoaded<RepaymentContract>(async () => {
    if (!isFromPayNow) return ok(selectedContract);
    const { getContracts } = repaymentRepository(di);
    let contracts = await getContracts();
    // One retry at most, and just when the connection is lost. Any other error, or a second
    // failure, goes on as it is.
    if (contracts.isErr() && hasLostConnection()) {
      await wait(pauseBeforeRetry);
      contracts = await getContracts();
    }
    // andThen passes an error through untouched. In a good answer that lacks the contract, 'gone'
    // makes it an error too, so both end on the failure screen.
    return contracts.andThen((all) => {
      const contract = all.find((other) => isSameContract(selectedContract, other));
      return contract ? ok(contract) : err('gone' as const);
    });
  });
  useEffect(() => {
    if (isError) {
      // The connection is looked at when the effect runs, so isOffline tells the state at that
      // moment and not the cause of the error.
      void navigator.pushReplacementTyped(RepaymentScreens.RepaymentTransactionFailedScreen, {
        entry,
        arguments: { isOffline: hasLostConnection() },
      });
    }
  }, [isError, navigator, entry]);
  // A contract that came complete is returned from the first render on, without waiting for the
  // loader, so no progress shows for it.
  return isFromPayNow ? value : selectedContract;
}
