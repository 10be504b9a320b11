/*
 * Takes an order from the proceed button to the payment. An amount below what is due has to be
 * confirmed first; then the method is saved, and the two transfer methods fetch a virtual account
 * before the payment starts. As the customer can leave during a wait, the screen's place on the
 * stack is checked before the start and again after the fetch.
 */
import { useBloc } from 'sarvo_bloc';
import { useEntry, useSarvoCore } from 'sarvo_core';
import type { FocusNode } from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import { type RepaymentMainBloc, RepaymentMainEvent } from '../../application/main/RepaymentMainBloc.ts';
import { amountRulesOf } from '../../domain/amounts/amountRules.ts';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { startPayment } from '../startPayment.ts';
import { useVirtualAccounts } from '../useVirtualAccounts.ts';
import { lessThanDueDialog, showMainDialog } from './mainDialogs.ts';

/** From the choice to the payment itself: whoever pays less than is due is warned, and transfers get an account. */
export function useProceed(bloc: RepaymentMainBloc, focusNode: FocusNode) {
  const core = useSarvoCore();
  const { navigator } = core;
  const { entry } = useEntry();
  const { track } = useTracking(repaymentEvents);
  const accounts = useVirtualAccounts();
  const isOnTop = () => navigator.stack.top === entry;

  const pay = async (order: PaymentOrder) => {
    const { method, bank } = order;
    // Saved before the payment starts, so the choice is kept even if no account is found.
    bloc.add(RepaymentMainEvent.savePaymentMethod(method, bank));
    if (method !== 'bankTransferQr' && method !== 'mobileBanking') {
      void startPayment(core, order);
      return;
    }
    const found = await accounts.submit(order);
    // The customer may have gone on to something else.
    if (!found || !isOnTop()) return;
    // An answer without an account means that a transfer is not possible, which the customer is
    // told instead.
    const { virtualAccount } = found;
    if (virtualAccount) void startPayment(core, { ...order, virtualAccount });
    else void showMainDialog(navigator, track, 'noTransfer');
  };

  const proceed = async (order: PaymentOrder) => {
    // A second tap comes when the payment is already open.
    if (!isOnTop()) return;
    track('repaymentOwnMainClickProceed');
    focusNode.unfocus();
    // Strictly greater: with 1,735,000 due, paying 1,735,000 needs no warning and 1,734,999 does.
    // Where nothing is known to be due, there is no warning either.
    const isLess = amountRulesOf(order.contract).due?.gt(order.amount);
    const isMeant = !isLess || (await showMainDialog(navigator, track, lessThanDueDialog(order.contract)));
    if (isMeant) await pay(order);
    else if (isMeant === false) focusNode.requestFocus();
  };

  return {
    isPreparing: useBloc(accounts, ({ isLoading }) => isLoading),
    // Drops the promise, so the button's handler returns at once.
    proceed: (order: PaymentOrder) => void proceed(order),
  };
}
