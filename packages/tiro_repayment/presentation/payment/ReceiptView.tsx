/*
 * Draws the receipt of a payment: a cheering heading, the contract with phone number and amount,
 * then the transaction with its number, provider and time. The data comes from the route
 * arguments, while the phone number and the two callbacks come from the screen around it. Nothing
 * is fetched or tracked here; copying and finishing are reported upwards.
 */
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, formatDate } from 'sarvo_shared_core';
import {
  ExtendedInfoListItem,
  FooterButton,
  MainHeading,
  Section,
  SectionDivider,
  SectionHeading,
} from 'sarvo_ui';
import { CopyButton, Mascot, StickyFooterShadow } from 'sarvo_ui_components';
import type { RepaymentTransactionSuccessRouteArgs } from '../../domain/screens.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

interface ReceiptViewProps extends RepaymentTransactionSuccessRouteArgs {
  readonly phoneNumber: string;
  /**
   * Reports that the copy button was pressed; the text to copy goes to `CopyButton` itself.
   */
  readonly onCopied: () => void;
  readonly onDone: () => void;
}

/**
 * `receipt` gathers the props that are left once the screen's own three are taken out, which are
 * the route arguments.
 */
export function ReceiptView({ phoneNumber, onCopied, onDone, ...receipt }: ReceiptViewProps) {
  const { contractNo, amount, date, provider, transactionNo } = receipt;
  const l10n = useL10n(L10nTiroRepayment);
  // A receipt without an amount shows an empty value instead of reaching the formatter. The time
  // is written day first and with 24 hours, so seven past two in the afternoon ends in `14:07`.
  return (
    <StickyFooterShadow
      content={
        <>
          <MainHeading
            title={l10n.paymentSuccessTitleMessage}
            subtitle={l10n.paymentSuccessBodyMessage(l10n.bankAccount)}
            icon={<Mascot pose="cheer" size={100} />}
            centerAlign
          />
          <SectionDivider />
          <Section heading={<SectionHeading title={l10n.contractDetailsSection} />}>
            <ExtendedInfoListItem title={l10n.repaymentContractNo} value={contractNo} />
            <ExtendedInfoListItem title={l10n.repaymentPhoneNumber} value={phoneNumber} />
            <ExtendedInfoListItem
              title={l10n.repaymentTotalAmount}
              value={amount ? CurrencyFormatter.formatCurrency(amount) : ''}
              boldValue
            />
          </Section>
          <SectionDivider />
          <Section heading={<SectionHeading title={l10n.paymentDetails} />}>
            <ExtendedInfoListItem
              title={l10n.transactionDetailsNo}
              value={transactionNo}
              iconButton={
                <CopyButton label={l10n.transactionDetailsNo} text={transactionNo} onPressed={onCopied} />
              }
            />
            <ExtendedInfoListItem title={l10n.transactionDetailsPaymentOption} value={provider} />
            <ExtendedInfoListItem
              title={l10n.transactionDetailsDateProcessed}
              value={formatDate(date, 'dd/MM/yyyy HH:mm')}
            />
          </Section>
        </>
      }
      footer={<FooterButton text={l10n.transactionDetailsDoneBtn} onPressed={onDone} />}
    />
  );
}
