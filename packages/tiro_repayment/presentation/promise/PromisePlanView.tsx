/*
 * Draws the form for a promise: day chips, the resulting date, the choice of amount and a Send
 * button in the footer. It keeps no state of its own; choices go up through the callbacks and come
 * back as props. The whole set of props is spread into both sections, and each picks what it
 * needs. Send gets a handler only once there are a date and an amount that the promise rules
 * accept.
 */
import type { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, mediumDate } from 'sarvo_shared_core';
import {
  Alert,
  ExtendedInfoListItem,
  type FocusNode,
  FooterButton,
  ListDivider,
  SectionDivider,
  SectionHeading,
  SelectableContainer,
  spacing,
} from 'sarvo_ui';
import { SarvoChoiceChip, StickyFooterShadow } from 'sarvo_ui_components';
import type { Temporal } from 'temporal-polyfill';
import { paidBy } from '../../domain/amounts/amountRules.ts';
import type { RepaymentPtpContract } from '../../domain/promise/PromiseToPay.ts';
import { canBePromised, minimumPromise } from '../../domain/promise/promiseRules.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { AmountField } from '../widgets/AmountField.tsx';

/**
 * The chosen option together with the amount it stands for at the moment.
 */
export interface PromisedAmount {
  readonly option: 'dueAmount' | 'customAmount';
  /**
   * Undefined while the custom field is empty, or where the due amount is chosen on a contract
   * without a total. An option can thus be selected with nothing to send yet.
   */
  readonly value: Decimal | undefined;
}

interface PromisePlanViewProps {
  readonly contract: RepaymentPtpContract;
  /** None before the customer has chosen one. */
  readonly date: Temporal.PlainDateTime | undefined;
  readonly amount: PromisedAmount | undefined;
  readonly focusNode: FocusNode;
  readonly onDays: (days: number) => void;
  readonly onOption: (option: PromisedAmount['option']) => void;
  /**
   * Gets undefined when the field holds no amount.
   */
  readonly onTyped: (amount: Decimal | undefined) => void;
  /**
   * Called only with both values present, so the receiver needs no checks for missing ones.
   */
  readonly onSubmit: (date: Temporal.PlainDateTime, amount: Decimal) => void;
}

export function PromisePlanView(props: PromisePlanViewProps) {
  const { contract, date, amount, onSubmit } = props;
  const l10n = useL10n(L10nTiroRepayment);
  const value = amount?.value;
  // A Decimal is an object and therefore truthy even at zero, so `value &&` only rules out a
  // missing amount. Whether the size is acceptable is up to canBePromised. The check also narrows
  // both types for the onSubmit call below.
  const isReady = date && value && canBePromised(contract, value);
  const minimum = CurrencyFormatter.formatCurrency(minimumPromise(contract));
  return (
    <StickyFooterShadow
      content={
        <>
          <DateSection {...props} />
          <SectionDivider />
          <AmountSection {...props} />
          <Alert
            type="info"
            text={`${l10n.repaymentMinPaymentAmountIs} ${minimum}`}
            hasPadding
            allCornersRounded
          />
        </>
      }
      footer={
        <FooterButton
          text={l10n.repaymentSend}
          onPressed={isReady ? () => onSubmit(date, value) : undefined}
          testID="__paymentPlanSendButton__"
        />
      }
    />
  );
}

function DateSection({ contract, date, onDays }: PromisePlanViewProps) {
  const l10n = useL10n(L10nTiroRepayment);
  // Without a maximal length there are no chips, so no date can be picked and Send stays without a
  // handler.
  const { maximalLength = 0, dueDate } = contract;
  // Counts from 1, as today is no choice: a maximal length of 3 gives chips for 1, 2 and 3 days.
  // The count also serves as the chip's id, which is turned back into a number when selected.
  const days = Array.from({ length: maximalLength }, (_, index) => index + 1);
  return (
    <>
      <SectionHeading
        title={l10n.repaymentSelectPaymentDate}
        subtitle={l10n.repaymentPleaseCommitAsSelected}
      />
      <View style={styles.section}>
        <SarvoChoiceChip
          chips={days.map((count) => ({
            id: String(count),
            label: `${count} ${count === 1 ? l10n.repaymentDayLater : l10n.repaymentDaysLater}`,
          }))}
          onSelected={([{ id }]) => onDays(Number(id))}
          testID="__paymentPlanDayChoiceChips__"
        />
      </View>
      <ExtendedInfoListItem
        title={l10n.repaymentCurrentDueDate}
        value={dueDate ? mediumDate(dueDate) : ''}
        testID="__paymentPlanDueDate__"
      />
      <ListDivider />
      <ExtendedInfoListItem
        title={l10n.repaymentExtendUtilDate}
        value={date ? mediumDate(date) : '---'}
        boldValue
        testID="__paymentPlanExtendUtilDate__"
      />
    </>
  );
}

/**
 * The due amount is offered only where the contract has a total, while the custom amount can be
 * chosen regardless. The field exists only while the custom option is selected; it is filled from
 * `amount`, so a number typed earlier reappears on return. Typed amounts pass through paidBy with
 * the total as maximum before they go up, and an empty field skips that step.
 */
function AmountSection({ contract, amount, focusNode, onOption, onTyped }: PromisePlanViewProps) {
  const l10n = useL10n(L10nTiroRepayment);
  const { totalAmount } = contract;
  return (
    <>
      <SectionHeading title={l10n.repaymentMainPaymentAmount} />
      <View style={styles.section}>
        {totalAmount && (
          <SelectableContainer
            title={CurrencyFormatter.formatCurrency(totalAmount)}
            subtitle={l10n.repaymentTotalDueAmount}
            isSelected={amount?.option === 'dueAmount'}
            onTap={() => onOption('dueAmount')}
            testID="__paymentPlanDueAmountOptions__"
          />
        )}
        <SelectableContainer
          title={l10n.repaymentMainCustomAmount}
          subtitle={l10n.repaymentMainCustomAmountDescription}
          isSelected={amount?.option === 'customAmount'}
          onTap={() => onOption('customAmount')}
          testID="__paymentPlanCustomAmountOptions__"
        />
      </View>
      {amount?.option === 'customAmount' && (
        <AmountField
          label={l10n.repaymentMainCustomAmountHeader}
          testID="__paymentPlanCustomAmountInputText__"
          inputKey="__paymentPlanSelectAmountCustomAmountInputText__"
          rules={{ minimum: minimumPromise(contract), maximum: totalAmount }}
          help=""
          amount={amount.value}
          focusNode={focusNode}
          onTyped={(typed) => onTyped(typed && paidBy({ maximum: totalAmount }, typed))}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: spacing.m, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
