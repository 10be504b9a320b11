/*
 * Lays out the summary: contract number, phone number, way to pay and total above a footer with
 * two buttons. It holds no state of its own. The values arrive ready from the parent, apart from
 * the amount, which is formatted here. Clicks go straight to the two callbacks, so tracking and
 * the question before cancelling are the parent's work.
 */
import type { Decimal } from 'decimal.js';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import {
  ExtendedInfoListItem,
  HorizontalButtonsLayout,
  ListDivider,
  PrimaryButton,
  SecondaryButton,
  SectionDivider,
  SectionHeading,
} from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

interface PaymentSummaryViewProps {
  /**
   * Depends on the contract type: the parent passes the contract number label for `cel` and the
   * account number label otherwise.
   */
  readonly numberTitle: string;
  readonly contractNumber: string;
  /**
   * Empty when no phone number is known; the row is then still drawn, with an empty value.
   */
  readonly phoneNumber: string;
  readonly paymentOption: string;
  /**
   * Stays a `Decimal` until it is formatted, so this view adds no floating-point rounding of its
   * own.
   */
  readonly amount: Decimal;
  readonly onConfirm: () => void;
  /**
   * Only reports the click; the parent asks before anything is given up.
   */
  readonly onCancel: () => void;
}

/** What is about to be paid, before any money moves. */
export function PaymentSummaryView(props: PaymentSummaryViewProps) {
  const { numberTitle, contractNumber, phoneNumber, paymentOption, amount, onConfirm, onCancel } = props;
  const l10n = useL10n(L10nTiroRepayment);
  return (
    <StickyFooterShadow
      content={
        <>
          <SectionHeading
            title={l10n.repaymentPaymentInformation}
            subtitle={l10n.repaymentPleaseReviewYourInformation}
            testID="__repaymentPaymentInfoTitle__"
          />
          <ExtendedInfoListItem title={numberTitle} value={contractNumber} testID="__contractNumberInfo__" />
          <ListDivider />
          <ExtendedInfoListItem
            title={l10n.repaymentPhoneNumber}
            value={phoneNumber}
            testID="__phoneNumberInfo__"
          />
          <ListDivider />
          <ExtendedInfoListItem
            title={l10n.repaymentPaymentOption}
            value={paymentOption}
            testID="__paymentOptionInfo__"
          />
          <SectionDivider />
          <ExtendedInfoListItem
            title={l10n.repaymentTotalAmount}
            value={CurrencyFormatter.formatCurrency(amount)}
            boldValue
            testID="__totalAmountInfo__"
          />
        </>
      }
      footer={
        <HorizontalButtonsLayout
          primaryButton={
            <PrimaryButton
              text={l10n.paymentSummaryButtonConfirm}
              onPressed={onConfirm}
              testID="__confirmPaymentButton__"
            />
          }
          secondaryButton={
            <SecondaryButton
              text={l10n.paymentSummaryButtonCancel}
              onPressed={onCancel}
              testID="__cancelPaymentButton__"
            />
          }
        />
      }
    />
  );
}
