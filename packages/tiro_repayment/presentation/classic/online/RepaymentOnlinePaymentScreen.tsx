/*
 * Lets the customer pick a wallet and starts the payment with it. Contract and amount come from
 * the route and are passed on unchanged; the selected wallet is the one piece of state, held here
 * and handed to OnlinePaymentView. A wallet is offered when both the settings and its feature flag
 * allow it.
 */
import { useState } from 'react';
import { useDependency, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { isPossible } from '../../../domain/methods/isPossible.ts';
import {
  type ClassicWallet,
  classicWallets,
  paymentMethods,
} from '../../../domain/methods/RepaymentPaymentMethod.ts';
import { RepaymentSettingsToken } from '../../../domain/RepaymentSettingsToken.ts';
import type { RepaymentOnlinePaymentRouteArgs } from '../../../domain/screens.ts';
import { repaymentEvents } from '../../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';
import { startPayment } from '../../startPayment.ts';
import { OnlinePaymentView } from './OnlinePaymentView.tsx';

/**
 * The satisfies clause makes the compiler ask for an event for each ClassicWallet, while as const
 * keeps the exact names instead of widening them to string.
 */
const events = {
  momo: 'repaymentOwnOnlinePaymentOptionClickMomo',
  shopee: 'repaymentOwnOnlinePaymentOptionClickShopeePay',
  zalo: 'repaymentOwnOnlinePaymentOptionClickZaloPay',
  grabmoca: 'repaymentOwnOnlinePaymentOptionClickGrabMoca',
  viettel: 'repaymentOwnOnlinePaymentOptionClickViettelPay',
} as const satisfies Record<ClassicWallet, string>;

/** The customer says with which wallet. */
export function RepaymentOnlinePaymentScreen({ contract, amount }: RepaymentOnlinePaymentRouteArgs) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  const flags = useDependency(IFeatureFlagRepository);
  const settings = useDependency(RepaymentSettingsToken);
  // Starts undefined even when a single wallet is offered, so the customer has to tap one before
  // they can go on.
  const [selected, setSelected] = useState<ClassicWallet>();

  // A second tap on the same wallet tracks its event again, though the selection stays as it was.
  const select = (method: ClassicWallet) => {
    track(events[method]);
    setSelected(method);
  };
  // Gets the wallet from the button's handler, which exists just while one is selected.
  const goOn = (method: ClassicWallet) => {
    track('repaymentOwnOnlinePaymentOptionClickContinue');
    void startPayment(core, { contract, amount, method });
  };
  return (
    <SarvoScaffold
      testID="__onlinePaymentBaseScreen__"
      appBar={<SarvoAppBar title={l10n.repaymentLoanRepayment} testID="__onlinePaymentBaseAppBar__" />}
      body={
        <OnlinePaymentView
          amount={amount}
          methods={classicWallets.filter(
            (method) => isPossible(settings, method) && flags.isEnabledCached(paymentMethods[method].flag),
          )}
          selected={selected}
          onSelect={select}
          onContinue={goOn}
        />
      }
    />
  );
}
