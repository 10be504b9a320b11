/*
 * Shows an order for a last check, with one button to confirm and one to cancel, and covers itself
 * while a payment is under way. The payment itself belongs to the caller, which passes `progress`
 * in and receives `onConfirm`. Both clicks are tracked before they act. Cancelling first puts a
 * question to the customer, and a yes leads out of repayment.
 */
import { useBackGuard, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { usePhoneNumber } from 'sarvo_shared_core';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { PaymentProgress } from '../../application/payment/PaymentCubit.ts';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { leaveRepayment } from '../leaveRepayment.ts';
import { askToCancel } from './askToCancel.ts';
import { PaymentSummaryView } from './PaymentSummaryView.tsx';
import { PaymentVeil } from './PaymentVeil.tsx';

interface PaymentSummaryProps {
  readonly order: PaymentOrder;
  /**
   * Shown as it is in the view, and put before the opening message in the veil.
   */
  readonly paymentOption: string;
  /** What keeps the customer waiting. */
  readonly progress?: PaymentProgress | undefined;
  readonly onConfirm: () => void;
}

export function PaymentSummary({ order, paymentOption, progress, onConfirm }: PaymentSummaryProps) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  const phoneNumber = usePhoneNumber() ?? '';
  // Back works only while no payment is under way, the same condition that keeps the veil down.
  // Change both together, or the customer could walk off a payment that has begun.
  useBackGuard(() => progress === undefined);

  const confirm = () => {
    track('repaymentOwnOnlinePaymentSummaryClickConfirm');
    onConfirm();
  };
  const cancel = async () => {
    track('repaymentOwnOnlinePaymentSummaryClickCancel');
    // The answer must be awaited before leaving; a no keeps the customer on the summary.
    if (await askToCancel(core)) leaveRepayment(core);
  };
  return (
    <SarvoScaffold
      testID="__paymentSummaryScreen__"
      appBar={<SarvoAppBar title={l10n.repaymentPaymentSummary} testID="__paymentSummaryAppBar__" />}
      body={
        <PaymentVeil
          isShown={progress !== undefined}
          message={progress === 'opening' ? `${paymentOption} ${l10n.repaymentGatewayIsOpening}` : ''}
        >
          <PaymentSummaryView
            {...{ phoneNumber, paymentOption }}
            numberTitle={
              order.contract.contractType === 'cel' ? l10n.repaymentContractNumber : l10n.accountNo
            }
            contractNumber={contractNumberOf(order.contract)}
            amount={order.amount}
            onConfirm={confirm}
            onCancel={() => void cancel()}
          />
        </PaymentVeil>
      }
    />
  );
}
