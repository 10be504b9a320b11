/*
 * Loads what can be repaid on an account, lets the customer set an amount and passes it to the
 * payment screen. ProductPage runs load and gives the payments to both the body and the footer.
 * Both get their amount from amountOf, so the button pays what the dial shows. The last good reply
 * is also kept in a ref, so that payment can still be offered when a later load fails.
 */
import { Decimal } from 'decimal.js';
import { useRef, useState } from 'react';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showQuestion } from 'sarvo_ui';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { DialFooter } from '../../../dial/DialFooter.tsx';
import { type InstallmentDetailRouteArguments, SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductPage } from '../../../page/ProductPage.tsx';
import { EmiDialView } from './EmiDialView.tsx';
import type { EmiPayments } from './emiPayments.ts';
import { getEmiPayments } from './getEmiPayments.ts';

const category = 'user_action_speedometer';

/** The customer turns a dial to what they repay on an EMI account, and pays it. */
export function EmiRepayScreen({ accountNumber }: InstallmentDetailRouteArguments) {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  const { entry, close } = useEntry();
  const tracking = di.get(TiroTrackingServiceToken);
  // Stays undefined until the dial is turned, which keeps an untouched dial apart from one turned
  // to zero.
  const [chosen, setChosen] = useState<Decimal>();
  // A ref, since nothing is drawn from it and setting it needn't render again.
  const known = useRef<EmiPayments>(undefined);

  // Worked out at each render, so it follows a reload. If 500 was chosen and the scale now ends at
  // 300, the amount is 300. An untouched dial stands at the minimum, or at zero if there is none.
  const amountOf = ({ minimum = new Decimal(0), scale }: EmiPayments) =>
    Decimal.min(chosen ?? minimum, scale.max);
  const choose = (amount: Decimal) => {
    // Tracks the first turn alone. A Decimal of zero is an object and thus truthy, so turning to
    // zero counts as a choice too.
    if (!chosen) tracking.trackClickEvent({ category, label: 'amount_meter' });
    setChosen(amount);
  };
  // Without an amount, the payment screen gets zero and may let the customer edit it; an amount
  // from the dial is fixed.
  const pay = ({ contractIds, currency, balance }: EmiPayments, amount?: Decimal) => {
    tracking.trackClickEvent({ category, label: 'pay_now' });
    // Fetches the balance anew whenever it is called, and gives undefined if that fails. The
    // payment screen gets it beside the balance seen here, so it can compare the two.
    const read = async () => (await getEmiPayments(di, accountNumber)).unwrapOr(undefined)?.balance;
    const debt = { seen: balance, read };
    const payment = { contractIds, currency, loanType: 'Emi loan', isAmountEditable: !amount, debt };
    void navigator.pushTyped(SelfServiceScreens.PaymentModeSelectionScreen, {
      arguments: { ...payment, amount: amount ?? new Decimal(0) },
    });
  };
  const postpone = () => tracking.trackClickEvent({ category, label: 'pay_later' });

  /** The dial can't be drawn, but what it would pay for is known. */
  const offerWithoutDial = async (payments: EmiPayments) => {
    const isChosen = await showQuestion(navigator, {
      text: l10n.speedometerSelectAmountMessage,
      button: l10n.speedometerSelectAmount,
      otherButton: l10n.speedometerPayLater,
    });
    // With no answer, this screen stays as it is. Otherwise it closes first, so that the payment
    // screen that pay pushes doesn't come to lie on top of it.
    if (isChosen === undefined) return;
    close();
    if (isChosen) pay(payments);
    else postpone();
  };
  const load = async (isQuiet = false) => {
    const reply = await getEmiPayments(di, accountNumber);
    if (reply.isOk()) {
      // Nothing is known before the first good reply, so the view is tracked once, however often
      // the page reloads. The check must come before the ref is set.
      if (!known.current) {
        tracking.trackViewEvent({ category: 'item_impression_speedometer', label: 'amount_meter' });
      }
      known.current = reply.value;
    } else if (!isQuiet && reply.error.case === 'unavailable' && navigator.stack.top === entry) {
      // Needs an earlier load that succeeded and named at least one contract. A quiet reload
      // doesn't get here, nor does a screen that another one covers. The question isn't awaited,
      // so the failed reply goes back to the page without waiting for the customer.
      if (known.current?.contractIds.length) void offerWithoutDial(known.current);
    }
    return reply;
  };

  return (
    <ProductPage
      title={l10n.chooseAmount}
      load={load}
      isPaying
      screenName="installment_detail_screen"
      reloadName="installment_detail"
      onHome={() => navigator.toMainScreen()}
      testID="__installmentDetailScreen__"
      scrollableTestID="__installmentDetail__"
      footer={(payments) => {
        const amount = amountOf(payments);
        // Below the minimum nothing can be paid: with a minimum of 100, an amount of 60 is refused
        // and 100 is accepted. Without a minimum, anything above zero will do.
        const isPayable =
          payments.contractIds.length > 0 && amount.greaterThan(0) && !payments.minimum?.greaterThan(amount);
        // When the amount can't be paid, the footer gets no onPay handler, while postponing stays
        // possible.
        return (
          <DialFooter
            onPay={isPayable ? () => pay(payments, amount) : undefined}
            onPostpone={postpone}
            testID="__installmentDetailPayNowButton__"
          />
        );
      }}
    >
      {(payments) => (
        <EmiDialView
          payments={payments}
          amount={amountOf(payments)}
          onChanged={choose}
          onHistory={() =>
            void navigator.pushTyped(SelfServiceScreens.PellorTransactionHistoryScreen, {
              arguments: { accountNumber },
            })
          }
        />
      )}
    </ProductPage>
  );
}
