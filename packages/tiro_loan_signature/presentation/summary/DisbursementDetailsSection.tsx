/*
 * Takes five fields from the element and passes them to infoRows as pairs of label and value. They
 * are shown as they come, without a formatter; just the ifcsCode is adjusted on the way.
 */
import type { ElementProps } from 'dynamic_forms/rendering';
import { useL10n } from 'sarvo_l10n';
import { Section, SectionHeading } from 'sarvo_ui';
import type { LoanSignatureProductSummaryDisbursementDetailsSection } from '../../domain/summary/summarySections.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { infoRows } from './infoRows.tsx';

/** The account that receives the loan. */
export function DisbursementDetailsSection({
  element: { accountHolderName, accountNumber, accountType, bankName, ifcsCode },
}: ElementProps<LoanSignatureProductSummaryDisbursementDetailsSection>) {
  const l10n = useL10n(L10nTiroLoanSignature);
  // The || makes an empty ifcsCode undefined, which ?? would let through as an empty text. The
  // other four are passed on unchanged.
  return (
    <Section heading={<SectionHeading title={l10n.disbursementDetails} />}>
      {infoRows([
        [l10n.bankName, bankName],
        [l10n.accountHolderName, accountHolderName],
        [l10n.accountNumber, accountNumber],
        [l10n.accountType, accountType],
        // Only banks of India have one.
        [l10n.ifscCode, ifcsCode || undefined],
      ])}
    </Section>
  );
}
