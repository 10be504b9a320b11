/*
 * Picks from the order's method how a summary is confirmed. For `mobileBanking` and
 * `bankTransferQr`, confirming launches a banking link and nothing more is followed up here. For
 * the other methods it starts `pay` from `usePayment`, whose progress flows into the shared
 * summary.
 */
import { KubPlatform } from 'kub_platform';
import { useDependency } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showToast } from 'sarvo_ui';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import { bankingAppLink } from '../../domain/payment/bankingAppLink.ts';
import { type OnlineMethod, providers } from '../../domain/payment/providers.ts';
import { RepaymentSettingsToken } from '../../domain/RepaymentSettingsToken.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { PaymentSummary } from './PaymentSummary.tsx';
import { usePayment } from './usePayment.ts';

/** The last look at what will be paid, before the customer is led to whoever takes the money. */
export function PaymentSummaryScreen(order: PaymentOrder) {
  // Pulled out so that the test below narrows it to `OnlineMethod`, the type that `OnlineSummary`
  // takes. With two components, `usePayment` runs for online methods only.
  const { method } = order;
  return method === 'mobileBanking' || method === 'bankTransferQr' ? (
    <BankingAppSummary {...order} />
  ) : (
    <OnlineSummary order={order} method={method} />
  );
}

interface OnlineSummaryProps {
  readonly order: PaymentOrder;
  readonly method: OnlineMethod;
}

function OnlineSummary({ order, method }: OnlineSummaryProps) {
  const { progress, pay } = usePayment(method, order);
  return <PaymentSummary {...{ order, progress }} paymentOption={providers[method].name} onConfirm={pay} />;
}

/** The app never learns whether the transfer was made. */
function BankingAppSummary(order: PaymentOrder) {
  const l10n = useL10n(L10nTiroRepayment);
  const { baoKim } = useDependency(RepaymentSettingsToken);
  const open = async () => {
    const link = bankingAppLink(baoKim.baseUrl, order);
    // A missing link is not launched; it ends in the same error toast as a launch that gives
    // false.
    if (!link || !(await KubPlatform.launchUrl(link))) showToast(l10n.exceptionOccurred, { isFailure: true });
  };
  // `filter(Boolean)` drops a missing bank name together with its dash: `App` and `ABC` give `App
  // - ABC`, `App` alone stays `App`.
  const paymentOption = [l10n.repaymentMobileBankingApp, order.bank?.shortName].filter(Boolean).join(' - ');
  // No `progress` is passed, so the veil stays down and the link can be opened again.
  return <PaymentSummary {...{ order, paymentOption }} onConfirm={() => void open()} />;
}
