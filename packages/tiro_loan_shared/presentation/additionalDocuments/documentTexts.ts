/*
 * Gives each type of additional document the keys of its texts, to be looked up in the l10n object
 * where they are shown.
 */
import type { TextKey } from 'sarvo_l10n';
import type { AdditionalDocumentType } from '../../domain/elements/AdditionalDocuments.ts';
import type { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

/**
 * Only keys that exist in `L10nTiroLoanShared` compile, so a mistyped one is found before it runs.
 */
type Text = TextKey<typeof L10nTiroLoanShared>;

interface DocumentTexts {
  readonly title: Text;
  /** For lists in running text. */
  readonly shortTitle: Text;
  readonly description: Text;
}

/**
 * Where there is no shorter wording, `shortTitle` repeats the key of `title`, as for
 * `labContract`.
 */
export const documentTexts: Readonly<Record<AdditionalDocumentType, DocumentTexts>> = {
  billAny: { title: 'utilityBills', shortTitle: 'utilityBillsShort', description: 'utilityBillsDesc' },
  labContract: { title: 'laborContract', shortTitle: 'laborContract', description: 'laborContractDesc' },
  paySlipAny: { title: 'payslip', shortTitle: 'payslipShort', description: 'payslipDesc' },
  bankStatement3: {
    title: 'bankStatement',
    shortTitle: 'bankStatementShort',
    description: 'bankStatementDesc',
  },
  medicalInsCard: {
    title: 'medicalInsCard',
    shortTitle: 'medicalInsCard',
    description: 'medicalInsCardDesc',
  },
  socialInsurance: {
    title: 'socialInsurance',
    shortTitle: 'socialInsurance',
    description: 'socialInsuranceText',
  },
};
