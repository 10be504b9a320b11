import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { PaymentSettlementToken } from '../../application/payment/PaymentSettlement.ts';
import { PaymentWaitBloc, PaymentWaitEvent } from '../../application/payment/PaymentWaitBloc.ts';
import type { BegunPayment } from '../../domain/payment/RepaymentTransaction.ts';
import type { RepaymentCheckResultRouteArgs } from '../../domain/screens.ts';
import { leaveRepayment } from '../leaveRepayment.ts';
import { PaymentWaitView } from './PaymentWaitView.tsx';
import { showPaymentEnd } from './showPaymentEnd.ts';

/** Nobody knows yet whether the money has arrived. Asking again is safe; paying again is not. */
export function PaymentWaitScreen({ payment }: RepaymentCheckResultRouteArgs) {
  const core = useSarvoCore();
  useBackGuard(() => false);
  const leave = () => leaveRepayment(core);
  return payment ? (
    <Wait payment={payment} onLeave={leave} />
  ) : (
    <PaymentWaitView status="inprogress" onLeave={leave} />
  );
}

interface WaitProps {
  readonly payment: BegunPayment;
  readonly onLeave: () => void;
}

function Wait({ payment, onLeave }: WaitProps) {
  const core = useSarvoCore();
  const { entry } = useEntry();
  const bloc = useOwnBloc(() => new PaymentWaitBloc(core.di.get(PaymentSettlementToken), payment));
  const { status } = useBloc(bloc);
  useBlocListener(bloc, (previous, { outcome }) => {
    if (outcome && !previous.outcome)
      showPaymentEnd(core, { outcome, payment, entry, numberedBy: 'provider' });
  });
  return (
    <PaymentWaitView
      status={status}
      onAskAgain={() => bloc.add(PaymentWaitEvent.askAgain())}
      onLeave={onLeave}
    />
  );
}
