import { useState } from 'react';
import { useDependency, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import {
  type ClassicWallet,
  classicWallets,
  paymentMethods,
} from '../../../domain/methods/RepaymentPaymentMethod.ts';
import type { RepaymentOnlinePaymentRouteArgs } from '../../../domain/screens.ts';
import { TiroRepaymentTrackingServiceToken } from '../../../infrastructure/tracking/TiroRepaymentTrackingService.ts';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';
import { startPayment } from '../../startPayment.ts';
import { OnlinePaymentView } from './OnlinePaymentView.tsx';

const events = {
  momo: 'trackOwnOnlinePaymentOptionClickMomo',
  shopee: 'trackOwnOnlinePaymentOptionClickShopeePay',
  zalo: 'trackOwnOnlinePaymentOptionClickZaloPay',
  grabmoca: 'trackOwnOnlinePaymentOptionClickGrabMoca',
  viettel: 'trackOwnOnlinePaymentOptionClickViettelPay',
} as const satisfies Record<ClassicWallet, string>;

/** The customer says with which wallet. */
export function RepaymentOnlinePaymentScreen({ contract, amount }: RepaymentOnlinePaymentRouteArgs) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const tracking = useDependency(TiroRepaymentTrackingServiceToken);
  const flags = useDependency(IFeatureFlagRepository);
  const [selected, setSelected] = useState<ClassicWallet>();

  const select = (method: ClassicWallet) => {
    tracking[events[method]]();
    setSelected(method);
  };
  const goOn = (method: ClassicWallet) => {
    tracking.trackOwnOnlinePaymentOptionClickContinue();
    void startPayment(core, { contract, amount, method });
  };
  return (
    <SarvoScaffold
      testID="__onlinePaymentBaseScreen__"
      appBar={<SarvoAppBar title={l10n.repaymentLoanRepayment} testID="__onlinePaymentBaseAppBar__" />}
      body={
        <OnlinePaymentView
          amount={amount}
          methods={classicWallets.filter((method) => flags.isEnabledCached(paymentMethods[method].flag))}
          selected={selected}
          onSelect={select}
          onContinue={goOn}
        />
      }
    />
  );
}
