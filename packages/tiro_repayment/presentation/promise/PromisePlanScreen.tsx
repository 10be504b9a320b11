/*
 * Keeps the customer's choice of day and amount, hands both to PromisePlanView, and sends the
 * promise when the view calls back. The day, the option and the typed amount are separate states;
 * the amount to show and send is worked out from them on render. Submitting first asks for consent
 * through confirmPromise, then goes through usePromise, whose answer decides between the success
 * screen, the processing screen and an error notice.
 */
import type { Decimal } from 'decimal.js';
import { useState } from 'react';
import { isEqual } from 'sarvo_bloc';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoShared } from 'sarvo_shared/texts';
import { now } from 'sarvo_shared_core';
import { showNotice, useFocusNode, useUnsaved } from 'sarvo_ui';
import { ProgressContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { Temporal } from 'temporal-polyfill';
import { useTracking } from 'tiro_tracking';
import { promisedDate } from '../../domain/promise/promiseRules.ts';
import { type RepaymentPtpRouteArgs, RepaymentScreens } from '../../domain/screens.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { confirmPromise } from './confirmPromise.ts';
import { type PromisedAmount, PromisePlanView } from './PromisePlanView.tsx';
import { usePromise } from './usePromise.ts';

/** The customer says how much will be paid, and when. */
export function PromisePlanScreen({ ptpContract }: RepaymentPtpRouteArgs) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroRepayment);
  const { okGotIt } = useL10n(L10nSarvoShared);
  const { track } = useTracking(repaymentEvents);
  const { entityId } = ptpContract;
  const promise = usePromise(entityId);
  const focusNode = useFocusNode();
  const [date, setDate] = useState<Temporal.PlainDateTime>();
  const [option, setOption] = useState<PromisedAmount['option']>();
  const [typed, setTyped] = useState<Decimal>();
  const plan = { date, option, typed };
  // The plan with nothing left to lose: the empty one at first, the sent one after a submit that
  // ended as 'done'.
  const [given, setGiven] = useState(plan);
  useUnsaved(!isEqual(plan, given) && !promise.isSending);
  // With a total of 80,000 and 50,000 typed, 'dueAmount' gives 80,000 and 'customAmount' gives
  // 50,000. The typed amount outlives a switch to the other option and back.
  const amount = option && { option, value: option === 'dueAmount' ? ptpContract.totalAmount : typed };

  const selectDays = (days: number) => {
    track('repaymentPromiseToPayPlanClickAfterNumberOfDay', { days: String(days) });
    setDate(promisedDate(ptpContract, days, now()));
  };
  const selectAmount = (selected: PromisedAmount['option']) => {
    if (selected === 'customAmount') track('repaymentPromiseToPayPlanClickCustomAmount');
    else track('repaymentPromiseToPayPlanClickDueAmount');
    setOption(selected);
  };
  // A cleared field arrives as undefined. That isn't tracked, but it does replace the typed
  // amount, so the view can't submit until another is entered.
  const typeAmount = (value: Decimal | undefined) => {
    if (value) track('repaymentPromiseToPayPlanEnterCustomAmount');
    setTyped(value);
    setOption('customAmount');
  };

  const submit = async (promiseDate: Temporal.PlainDateTime, promiseAmount: Decimal) => {
    track('repaymentPromiseToPayPlanClickSubmit');
    focusNode.unfocus();
    track('repaymentPromiseToPayPlanViewPopupConfirmation');
    // Undefined means no answer: nothing is sent, and it isn't tracked as a cancel either, hence
    // the strict comparison with false below.
    const isAgreed = await confirmPromise(navigator);
    if (isAgreed) {
      track('repaymentPromiseToPayPlanClickPopupConfirmationAgree');
      const end = await promise.submit({ entityId, promiseDate, promiseAmount });
      // This is the plan of the render that submit came from, so it matches what was sent even if
      // the state has changed since.
      if (end.is === 'done') setGiven(plan);
      // Needs both 'done' and an active reply. A 'done' with another status, or with no reply,
      // goes to the processing screen instead.
      if (end.is === 'done' && end.reply?.status === 'active') {
        void navigator.pushTyped(RepaymentScreens.RepaymentPtpSuccessScreen, {
          arguments: { promise: end.reply },
        });
      } else if (end.is === 'done') {
        void navigator.pushTyped(RepaymentScreens.RepaymentPtpProcessingScreen, {
          arguments: { contractNumber: entityId, promisedDay: promiseDate.toPlainDate() },
        });
      } else if (end.is === 'refused') {
        void showNotice(navigator, {
          title: l10n.repaymentPtpSubmitError,
          button: okGotIt,
          dismissible: false,
        });
      }
    } else if (isAgreed === false) {
      track('repaymentPromiseToPayPlanClickPopupConfirmationCancel');
    }
  };
  return (
    <SarvoScaffold
      testID="__paymentPlanScreen__"
      appBar={<SarvoAppBar title={l10n.repaymentPaymentPlan} testID="__paymentPlanAppBar__" />}
      body={
        <ProgressContainer isLoading={promise.isSending} keepContentVisible>
          <PromisePlanView
            contract={ptpContract}
            date={date}
            amount={amount}
            focusNode={focusNode}
            onDays={selectDays}
            onOption={selectAmount}
            onTyped={typeAmount}
            onSubmit={(promiseDate, promiseAmount) => void submit(promiseDate, promiseAmount)}
          />
        </ProgressContainer>
      }
    />
  );
}
