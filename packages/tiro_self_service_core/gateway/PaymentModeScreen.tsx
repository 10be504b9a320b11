/*
 * Holds the chosen amount and way to pay, and sends them as one order through useOrder. On a tap,
 * `confirm` first checks the debt, then payByGateway opens the gateway, and `pay` decides by the
 * way the order ended whether to stay here or move on to the result screen. Unless the order was
 * refused, the products are told that a change is under way, even when the outcome is unknown.
 */
import { useState } from 'react';
import { useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useOrder } from 'sarvo_shared/once';
import { CurrencyFormatter, now } from 'sarvo_shared_core';
import { showNotice } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { ProductChangesToken } from 'tiro_domain';
import { type PaymentGateWayRouteArguments, SelfServiceScreens } from '../domain/screens.ts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { askForAmount } from './askForAmount.tsx';
import { confirmDebt } from './confirmDebt.ts';
import type { GatewayOrder, PaymentMode } from './GatewayOrder.ts';
import { openPayU } from './openPayU';
import { PaymentModeView } from './PaymentModeView.tsx';
import { payByGateway } from './payByGateway.ts';

/** What these cost was chosen before. */
const fixedAmounts = ['lumar loan', 'emi card'];

/** The customer chooses how to pay at the gateway, and pays there. */
export function PaymentModeScreen(due: PaymentGateWayRouteArguments) {
  const { contractIds, currency, loanType } = due;
  // The first contract stands for the payment as its subject and on the result screen, while the
  // order carries all of them.
  const [contractNumber = ''] = contractIds;
  const core = useSarvoCore();
  const { di, navigator } = core;
  const l10n = useL10n(L10nTiroSelfService);
  const { entry, close } = useEntry();
  const [amount, setAmount] = useState(due.amount);
  const [mode, setMode] = useState<PaymentMode>('netBanking');
  // Uses `mayEdit` and `edit` from further down, which works because it runs only after a tap,
  // when rendering has set both.
  const confirm = async (order: GatewayOrder) => {
    const answer = due.debt ? await confirmDebt({ navigator, entry }, due.debt, order) : 'pay';
    // What can't be edited here was chosen on the page below.
    if (answer === 'edit') mayEdit ? void edit() : close();
    // Gives true for 'pay' and undefined for any other answer, and without that proof the order is
    // not sent.
    return answer === 'pay' || undefined;
  };
  const { submit, isSending } = useOrder({
    kind: 'gateway payment',
    subject: contractNumber,
    // Formatted exactly, because a later question quotes this name: 1500.48 has to read ₹1,500.48
    // for the customer to recognise the payment.
    name: (order: GatewayOrder) =>
      `${l10n.Payment}: ${CurrencyFormatter.formatExactly(order.amount, currency)}`,
    amount: (order) => order.amount,
    isElsewhere: true,
    prove: confirm,
    send: (order, _proof, mayOpen, mark) => payByGateway({ core, openPayU, mayOpen, mark }, order),
    onEnd({ is }) {
      // The gateway tells the lender, who takes a while to note it.
      if (is !== 'refused') di.get(ProductChangesToken).underWay.next('account');
    },
  });

  const pay = async () => {
    const end = await submit({ contractIds, amount, currency, mode });
    // Neither success nor failure is known here, so the result screen, which tells only those two,
    // must not open.
    if (end.is === 'unknown' || end.is === 'left') return;
    if (end.is === 'refused' && end.failure.case === 'notOpened') {
      await showNotice(navigator, { text: l10n.paymentNotStarted, button: l10n.ok });
      return;
    }
    // A refused payment may carry its transaction number in the failure's data.
    const transactionId = end.is === 'done' ? end.reply : end.failure.data;
    void navigator.pushReplacementTyped(SelfServiceScreens.PaymentSuccessFaliureScreen, {
      entry,
      arguments: {
        amount,
        currency,
        contractNumber,
        loanType,
        transactionId: transactionId ?? '',
        paymentDateTime: now(),
        transactionMode: mode,
        isSuccess: end.is === 'done',
      },
    });
  };
  // Compared in lower case: 'Lumar loan' matches 'lumar loan' and stays fixed even where
  // isAmountEditable is true.
  const mayEdit = due.isAmountEditable && !fixedAmounts.includes(loanType.toLowerCase());
  const edit = async () => {
    const typed = await askForAmount(navigator, { amount, due: due.amount, currency });
    // Without a typed amount the earlier one stays. A Decimal of zero is an object and so passes
    // this check, but then isPayable turns the pay button off.
    if (typed) setAmount(typed);
  };
  const isPayable = amount.greaterThan(0) && contractNumber !== '';
  // Without an amount there is nothing else to do here.
  useOnOpened(() => mayEdit && !isPayable && void edit());

  return (
    <SarvoScaffold
      testID="__paymentModeSelectionScreen__"
      appBar={<SarvoAppBar title={l10n.Payment} />}
      body={
        <PaymentModeView
          {...{ amount, currency, mode, isSending }}
          onMode={setMode}
          onEdit={mayEdit ? () => void edit() : undefined}
          onPay={isPayable ? () => void pay() : undefined}
        />
      }
    />
  );
}
