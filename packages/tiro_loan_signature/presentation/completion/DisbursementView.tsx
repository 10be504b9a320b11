/*
 * Lists the ways in which the money can reach the customer, one row for each that the element has
 * switched on. The heading depends on the loan type, which the element doesn't carry itself but
 * looks up from the completed application around it. Rows come from a fixed table, so their order
 * is the table's.
 */
import type { ElementProps } from 'dynamic_forms/rendering';
import type { TextKey } from 'sarvo_l10n';
import { useL10n } from 'sarvo_l10n';
import { type Motif, Section, SectionHeading } from 'sarvo_ui';
import { LoanSignatureApplicationCompleted } from '../../domain/completion/ApplicationCompleted.ts';
import type { LoanSignatureDisbursement } from '../../domain/completion/afterSigning.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { InformationSection } from './InformationSection.tsx';

/**
 * Limits the table below to texts that exist, so a mistyped key fails when types are checked.
 */
type Key = TextKey<typeof L10nTiroLoanSignature>;

/**
 * The first item of each row is also the name of the field on the element that switches it on. An
 * element with `cash` and `eWallet` set shows the first and the last row, in that order.
 */
const ways: readonly (readonly [
  way: 'cash' | 'bankAccount' | 'cardAccount' | 'eWallet',
  motif: Motif,
  title: Key,
  subtitle: Key,
])[] = [
  ['cash', 'cash', 'cashTitle', 'cashSubtitle'],
  ['bankAccount', 'bank', 'bankAccountTitle', 'bankAccountSubtitle'],
  ['cardAccount', 'card', 'cardAccountTitle', 'cardAccountSubtitle'],
  ['eWallet', 'wallet', 'eWalletTitle', 'eWalletSubtitle'],
];

/**
 * Loan types, spelled as the application carries them, whose heading speaks of activation.
 */
const creditLines = ['LumarCard', 'PellorCard'];

/** How the customer gets the money. A credit line is activated in its place. */
export function DisbursementView({ element }: ElementProps<LoanSignatureDisbursement>) {
  const l10n = useL10n(L10nTiroLoanSignature);
  // Outside a completed application the type is empty. That isn't in `creditLines`, so the
  // ordinary heading is used.
  const loanType = element.getFirstParentOfType(LoanSignatureApplicationCompleted)?.loanType ?? '';
  const heading = creditLines.includes(loanType) ? (
    <SectionHeading
      title={l10n.loanDisbursementTitleLumarEmi}
      subtitle={l10n.loanDisbursementSubtitleLumarEmi}
    />
  ) : (
    <SectionHeading title={l10n.loanDisbursementTitle} subtitle={l10n.loanDisbursementSubtitle} />
  );
  return (
    <Section heading={heading}>
      {ways.map(
        ([way, motif, title, subtitle]) =>
          element[way] && (
            <InformationSection key={way} motif={motif} title={l10n[title]} subtitle={l10n[subtitle]} />
          ),
      )}
    </Section>
  );
}
