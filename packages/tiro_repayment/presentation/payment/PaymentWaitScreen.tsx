/*
 * Waits for the outcome of a payment and shows how the asking stands. A `PaymentWait` created for
 * this payment holds the state; the view gets its status, and the first outcome to appear leads on
 * to `showPaymentEnd`. If the lease ends without an outcome, `tellLater` takes over.
 */
import { useState } from 'react';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { tellByScreen } from 'sarvo_shared/once';
import { PaymentSettlementToken } from '../../application/payment/PaymentSettlement.ts';
import { PaymentWait } from '../../application/payment/PaymentWait.ts';
import type { RepaymentCheckResultRouteArgs } from '../../domain/screens.ts';
import { leaveRepayment } from '../leaveRepayment.ts';
import { PaymentWaitView } from './PaymentWaitView.tsx';
import { showPaymentEnd } from './showPaymentEnd.ts';
import { tellLater } from './tellLater.ts';

/** Nobody knows yet whether the money has arrived. Asking again is safe; paying again is not. */
export function PaymentWaitScreen({ payment }: RepaymentCheckResultRouteArgs) {
  const core = useSarvoCore();
  const { entry, lease } = useEntry();
  useBackGuard(() => false);
  const wait = useOwnBloc(() => new PaymentWait(core.di.get(PaymentSettlementToken), payment));
  const { status } = useBloc(wait);
  // The state initialiser serves to run this once, during the first render; its value is not used.
  // On release, `leave` runs first, then `tellLater` if the outcome is still open.
  useState(() => {
    const leave = tellByScreen(core, payment);
    return lease(() => {
      leave();
      if (!wait.state.outcome) void tellLater(core, payment);
    });
  });
  useBlocListener(wait, (previous, { outcome }) => {
    // Later states may still carry the outcome; comparing with the previous one shows the end
    // once.
    if (outcome && !previous.outcome)
      showPaymentEnd(core, { outcome, payment, entry, numberedBy: 'provider' });
  });
  return (
    <PaymentWaitView
      status={status}
      onAskAgain={() => wait.askAgain()}
      onLeave={() => leaveRepayment(core)}
    />
  );
}
