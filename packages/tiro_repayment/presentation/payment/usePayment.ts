/*
 * Ties a PaymentCubit to the screen that calls the hook. The cubit decides the steps and gets what
 * it needs from the app as callbacks: the questions to the customer, the handing over to the
 * provider and the showing of the end. Resuming the app and coming back are passed on to it, and
 * the screen gets its progress and a function that starts paying. The customer may leave during an
 * await, so whenOnTop is asked again before anything is opened or shown.
 */
import { KubPlatform } from 'kub_platform';
import { useBloc, wait } from 'sarvo_bloc';
import { type SarvoNavigator, useEntry, useOwnBloc, useSarvoCore, whenOnTop } from 'sarvo_core';
import { BegunStoreToken, IAppLock, useComeBack, useLifecycle } from 'sarvo_shared';
import { askToLeaveIt, tellByScreen, tellEnds } from 'sarvo_shared/once';
import { CurrencyFormatter, ICurrentUserRepository } from 'sarvo_shared_core';
import { showToast } from 'sarvo_ui';
import { L10nTiroPayment } from 'tiro_payment/texts';
import { PaymentCubit, type PaymentEnd } from '../../application/payment/PaymentCubit.ts';
import { PaymentSettlementToken } from '../../application/payment/PaymentSettlement.ts';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import type { OnlineMethod } from '../../domain/payment/providers.ts';
import type { CreatedPayment } from '../../domain/payment/RepaymentTransaction.ts';
import { RepaymentSettingsToken } from '../../domain/RepaymentSettingsToken.ts';
import { paymentRepository } from '../../infrastructure/payment/paymentRepository.ts';
import { wayBackOf } from '../../infrastructure/payment/wayBackOf.ts';
import { readDebt } from '../../infrastructure/readDebt.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { askToPayAnyway } from '../debt/debtDialogs.ts';
import { askToPayAgain } from './askToPayAgain.ts';
import { openProvider } from './openProvider';
import { showPaymentEnd } from './showPaymentEnd.ts';
import { tellLater } from './tellLater.ts';

/** Pays an order through its provider, and shows what came of it in place of the calling screen. */
export function usePayment(method: OnlineMethod, order: PaymentOrder) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry, lease } = useEntry();

  // Gives 'notOpened' when the screen does not get to the top, and otherwise whatever openProvider
  // answers. The provider is not opened before that check.
  const handOver = async (created: CreatedPayment, mark: string) => {
    // What a link or a message has opened meanwhile is not covered, nor is the lock screen.
    if (!(await whenOnTop(navigator, entry))) return 'notOpened';
    lease(tellByScreen(core, { mark }));
    // The mark goes into the return address, so the way back is bound to this one payment. From
    // the addresses built, the one for the chosen method is taken.
    const wayBack = await wayBackOf(di);
    // The fields after the spread win over fields of the same name in the created payment.
    return openProvider(core, {
      ...created,
      method,
      returnAddress: wayBack(mark)[method],
      settings: di.get(RepaymentSettingsToken),
      isInsider: await di.get(ICurrentUserRepository).isInsider(),
    });
  };
  // Shows the end on this screen if it is or gets on top. Otherwise an unclear payment is asked
  // about further by tellLater, and an end that is known is left to tellEnds.
  const onEnd = async (end: PaymentEnd) => {
    // Taken before the first await, while the stack is still as the cubit's end found it.
    const isHere = navigator.stack.entries.includes(entry);
    if (end === 'notBegun') {
      // Without a begun payment there is no outcome to show, so a toast is all, and only for a
      // customer who still has this screen in the stack.
      if (isHere) showToast(L10nTiroRepayment.exceptionOccurred, { isFailure: true });
      return;
    }
    // Its provider may have forgotten to send the customer back.
    if (isHere && end.outcome.is !== 'left') closeProviderPage(navigator);
    // The provider's link may be showing the same.
    if (await whenOnTop(navigator, entry)) showPaymentEnd(core, { ...end, entry });
    else void (end.outcome.is === 'unclear' ? tellLater(core, end.payment) : tellEnds(core));
  };
  const payment = useOwnBloc(
    () =>
      new PaymentCubit(method, order, {
        repository: paymentRepository(di),
        begun: di.get(BegunStoreToken),
        settlement: di.get(PaymentSettlementToken),
        // Browsers open a page by themselves only right after the tap.
        pause: () => (isBrowser ? Promise.resolve() : wait(3000)),
        patience: () => wait(3000),
        holdLockOpen: () => di.get(IAppLock).holdOpen(),
        isBrowser,
        coversApp: method === 'vnpay' && KubPlatform.os === 'ios',
        name: nameOf(order),
        // The lender may have taken long to answer: whoever was led away meanwhile pays nothing here.
        askToPayAgain: async () => (await whenOnTop(navigator, entry)) && askToPayAgain(navigator),
        // True lets the new payment go on in spite of the earlier one.
        async askToPayMore(earlier) {
          if (!(await whenOnTop(navigator, entry))) {
            // The customer is no longer on this screen, so the question is not put to them here.
            // The ends are told by tellEnds, and the new payment is declined.
            void tellEnds(core);
            return false;
          }
          const amount = CurrencyFormatter.formatCurrency(order.amount);
          const otherButton = L10nTiroPayment.debtChangedPay(amount);
          // Only an explicit false counts as the wish to pay more. Any other answer, undefined
          // included, stops the new payment.
          return (await askToLeaveIt(core, earlier, { otherButton })) === false;
        },
        readDebt: () => readDebt(di, order.contract),
        confirmDebt: (current, isPaying) => askToPayAnyway(core, entry, order, current, isPaying),
        handOver,
        onEnd: (end) => void onEnd(end),
      }),
  );
  // The cubit hears of a return in two ways: the app's being resumed leads to comeBack, and
  // useComeBack leads to review.
  useLifecycle({ onResumed: () => void payment.comeBack() });
  useComeBack(() => void payment.review());
  return { progress: useBloc(payment), pay: () => void payment.pay() };
}

/**
 * Stands below the hook that reads it, which works because the hook runs only after the module has
 * been evaluated.
 */
const isBrowser = KubPlatform.os === 'web';

/**
 * For contract 1 and 50,000 this gives the repayment label, then "1:", then the formatted amount.
 */
const nameOf = ({ contract, amount }: PaymentOrder) =>
  `${L10nTiroRepayment.repaymentContractRepayment} ${contractNumberOf(contract)}: ${CurrencyFormatter.formatCurrency(amount)}`;

/**
 * Looks the page up by its route name wherever it is in the stack, and does nothing if there is
 * none, as when the provider was opened in another way.
 */
function closeProviderPage({ stack }: SarvoNavigator): void {
  const page = stack.entries.find(({ content }) => content.name === 'provider_page_screen');
  if (page) stack.pop(page);
}
