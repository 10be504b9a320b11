import type { Decimal } from 'decimal.js';
import { err, ok } from 'neverthrow';
import { useState } from 'react';
import { useDependency, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useOrder } from 'sarvo_shared/once';
import { CurrencyFormatter, Failure, mediumDate, now } from 'sarvo_shared_core';
import { showNotice, useFocusNode } from 'sarvo_ui';
import { ProgressContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { Temporal } from 'temporal-polyfill';
import { useTracking } from 'tiro_tracking';
import type { PromiseToPay } from '../../domain/promise/PromiseToPay.ts';
import { promisedDate } from '../../domain/promise/promiseRules.ts';
import { type RepaymentPtpRouteArgs, RepaymentScreens } from '../../domain/screens.ts';
import { RepaymentRepositoryToken } from '../../infrastructure/RepaymentRepository.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { confirmPromise } from './confirmPromise.ts';
import { type PromisedAmount, PromisePlanView } from './PromisePlanView.tsx';

/** The customer says how much will be paid, and when. */
export function PromisePlanScreen({ ptpContract }: RepaymentPtpRouteArgs) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  const repository = useDependency(RepaymentRepositoryToken);
  const { entityId } = ptpContract;
  const { submit: send, isSending } = useOrder({
    operation: `promise to pay ${entityId}`,
    name: ({ promiseAmount, promiseDate }: PromiseToPay) =>
      `${l10n.promiseToPay}: ${CurrencyFormatter.formatCurrency(promiseAmount)}, ${mediumDate(promiseDate)}`,
    send: async (promise) =>
      (await repository.submitPtpEvaluation(promise)).andThen((it) =>
        it.status === 'rejected' ? err(Failure('rejected')) : ok(it),
      ),
    ask: async () =>
      (await repository.getPtpEligibility(entityId)).match(
        ({ hasActivePTP }) => (hasActivePTP ? 'done' : undefined),
        () => undefined,
      ),
  });
  const focusNode = useFocusNode();
  const [date, setDate] = useState<Temporal.PlainDateTime>();
  const [amount, setAmount] = useState<PromisedAmount>();

  const selectDays = (days: number) => {
    track('repaymentPromiseToPayPlanClickAfterNumberOfDay', { days: String(days) });
    setDate(promisedDate(ptpContract, days, now()));
  };
  const selectAmount = (option: PromisedAmount['option']) => {
    if (option === 'customAmount') track('repaymentPromiseToPayPlanClickCustomAmount');
    else track('repaymentPromiseToPayPlanClickDueAmount');
    if (option !== amount?.option) {
      setAmount({ option, value: option === 'dueAmount' ? ptpContract.totalAmount : undefined });
    }
  };
  const typeAmount = (value: Decimal | undefined) => {
    if (value) track('repaymentPromiseToPayPlanEnterCustomAmount');
    setAmount({ option: 'customAmount', value });
  };

  const goOn = (is: 'done' | 'refused') => {
    if (is === 'done') {
      const { RepaymentPtpProcessingScreen } = RepaymentScreens;
      void navigator.pushTyped(RepaymentPtpProcessingScreen, { arguments: { contractNumber: entityId } });
    } else {
      void showNotice(navigator, {
        title: l10n.repaymentPtpSubmitError,
        button: l10n.gotIt,
        dismissible: false,
      });
    }
  };
  const submit = async (promiseDate: Temporal.PlainDateTime, promiseAmount: Decimal) => {
    track('repaymentPromiseToPayPlanClickSubmit');
    focusNode.unfocus();
    track('repaymentPromiseToPayPlanViewPopupConfirmation');
    if (await confirmPromise(navigator)) {
      track('repaymentPromiseToPayPlanClickPopupConfirmationAgree');
      const { is } = await send({ entityId, promiseDate, promiseAmount });
      if (is === 'done' || is === 'refused') goOn(is);
    } else {
      track('repaymentPromiseToPayPlanClickPopupConfirmationCancel');
    }
  };
  return (
    <SarvoScaffold
      testID="__paymentPlanScreen__"
      appBar={<SarvoAppBar title={l10n.repaymentPaymentPlan} testID="__paymentPlanAppBar__" />}
      body={
        <ProgressContainer isLoading={isSending} keepContentVisible>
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
