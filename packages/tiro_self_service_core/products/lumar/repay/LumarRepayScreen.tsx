/*
 * Loads what can be repaid, lets the customer choose an amount and hands it to the screen where
 * the way of paying is selected. Only the customer's choice is kept as state; the amount in effect
 * is worked out from it and the loaded data at each render, by the same function for the dial and
 * the pay button, so the two cannot differ. A reload cuts a choice that has become larger than the
 * debt.
 */
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Debouncer } from 'sarvo_shared_core';
import { accountNumberOf } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { DialFooter } from '../../../dial/DialFooter.tsx';
import type { LumarRouteArguments } from '../../../domain/screens.ts';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductPage } from '../../../page/ProductPage.tsx';
import type { LumarSpeedometerDataModel } from '../LumarDrawdown.ts';
import { lumarRepository } from '../lumarRepository.ts';
import { LumarDialView } from './LumarDialView.tsx';

const category = 'user_action_lumar_repay';

const zero = new Decimal(0);
/**
 * A missing or negative debt counts as zero, so the dial has no range below zero and nothing can
 * be paid.
 */
const mostOf = ({ outstandingAmount = zero }: LumarSpeedometerDataModel) =>
  Decimal.max(zero, outstandingAmount);
/**
 * Without an overdue checkpoint nothing is overdue, and the proposed amount is zero.
 */
const overdueOf = ({ checkpoints }: LumarSpeedometerDataModel) =>
  checkpoints.find(({ type }) => type === 'overDuePayment')?.value ?? zero;

/** The customer turns a dial to what they repay on a Lumar credit line, or types it, and pays it. */
export function LumarRepayScreen({ contractInfo }: LumarRouteArguments) {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  const tracking = di.get(TiroTrackingServiceToken);
  // Undefined until the customer chooses, and the overdue amount is proposed meanwhile. Zero is a
  // choice like any other and does not bring the proposal back.
  const [chosen, setChosen] = useState<Decimal>();
  // Kept in state so that all renders share one debouncer; a new one at each render could not hold
  // back the event of the one before.
  const [settling] = useState(() => new Debouncer(500));

  // In whole rupees, and never less than what is overdue: the rest would stay so. Only all of the debt has its paise.
  const amountOf = (payments: LumarSpeedometerDataModel) => {
    // With a debt of 520.75, a choice of 5200 is above 521 and stays, so that the field can
    // explain it and the button refuse it. A choice of 521 becomes 520.75, and 520 stays 520.
    // Overdue amounts shape only the proposal: 100.25 gives 101, but a smaller choice by the
    // customer is kept.
    const most = mostOf(payments);
    return chosen?.greaterThan(most.ceil())
      ? chosen
      : Decimal.min(chosen ?? overdueOf(payments).ceil(), most);
  };
  // The amount changes at once; only the tracking waits, so that turning the dial does not send an
  // event for each step.
  const choose = (amount: Decimal) => {
    setChosen(amount);
    settling.debounce(() => tracking.trackEnterEvent({ category, label: `repay_amt_${amount.toFixed(0)}` }));
  };
  const pay = (payments: LumarSpeedometerDataModel, amount: Decimal) => {
    tracking.trackClickEvent({ category, label: 'pay_now' });
    const { contractIds, currency } = payments;
    // The next screen gets the debt as seen here and this way to ask for it again. A failed
    // request gives undefined and not zero, which would look like a debt already paid.
    const read = async () => {
      const reply = await lumarRepository(di).getPayments(accountNumberOf(contractInfo));
      return reply.map(mostOf).unwrapOr(undefined);
    };
    void navigator.pushTyped(SelfServiceScreens.PaymentModeSelectionScreen, {
      arguments: {
        amount,
        contractIds,
        currency,
        loanType: 'Lumar loan',
        isAmountEditable: false,
        debt: { seen: mostOf(payments), read },
      },
    });
  };
  const openHistory = () => {
    tracking.trackClickEvent({ category, label: 'transaction_history' });
    void navigator.pushTyped(SelfServiceScreens.LumarTransactionHistoryScreen, {
      arguments: { contractInfo },
    });
  };
  // A quiet load leaves out the event but still cuts the choice: 13,515 becomes 2000 if that is
  // all that is left. The cut works on the choice as it is when the reply arrives, since the
  // customer may have turned the dial meanwhile. No choice stays no choice, so the proposal goes
  // on following the overdue amount.
  const load = async (isQuiet: boolean) => {
    const reply = await lumarRepository(di).getPayments(accountNumberOf(contractInfo));
    // Analytics know it by this name, whatever came.
    if (!isQuiet) tracking.trackAnalyticsEvent({ category, action: 'error', label: 'reapy_amt' });
    // Some of it may have been paid since the customer chose.
    if (reply.isOk()) setChosen((amount) => amount && Decimal.min(amount, mostOf(reply.value)));
    return reply;
  };

  return (
    <ProductPage
      title={l10n.repayLumarLoan}
      load={load}
      isPaying
      screenName="lumar_repay"
      testID="__lumarRepayScreen__"
      appBarTestID="__lumarRepayAppBar__"
      footer={(payments) => {
        const amount = amountOf(payments);
        // Zero cannot be paid, nor can an amount above the debt, which amountOf lets through while
        // it is being typed.
        const isWithin = amount.greaterThan(0) && amount.lessThanOrEqualTo(mostOf(payments));
        // The payment is made for these contracts, so without their ids the button gets no
        // handler, whatever the amount.
        const isPayable = payments.contractIds.length > 0 && isWithin;
        return (
          <DialFooter
            onPay={isPayable ? () => pay(payments, amount) : undefined}
            onPostpone={() => tracking.trackClickEvent({ category, label: 'pay_late' })}
            testID="__lumarPayNowButton__"
          />
        );
      }}
    >
      {(payments) => (
        <LumarDialView
          max={mostOf(payments)}
          overdue={overdueOf(payments)}
          currency={payments.currency}
          outstanding={payments.outstandingAmount}
          amount={amountOf(payments)}
          onChanged={choose}
          onHistory={openHistory}
        />
      )}
    </ProductPage>
  );
}
